import { chromium } from 'playwright-core';
import sharp from 'sharp';
import { findChromium } from './chromium';

const APP_URL = 'http://localhost:8081';
const PHONE = { width: 390, height: 844 };
const GAP = 36;

/** The screens of the picture in the README, left to right. Needs the app that `npm start` serves. */
const paths = ['/', '/w/hound?ean=9780000120403', '/w/film?ean=2100000310104'];

async function takePictures() {
  const browser = await chromium.launch({ executablePath: findChromium() });
  const screens: Buffer[] = [];
  for (const path of paths) {
    const page = await browser.newPage({ viewport: PHONE, deviceScaleFactor: 1.5 });
    await page.goto(`${APP_URL}${path}${path.includes('?') ? '&' : '?'}os=ios`);
    await page.waitForLoadState('networkidle');
    await page.waitForTimeout(4000);
    screens.push(await page.screenshot());
  }
  await browser.close();

  const width = PHONE.width * 1.5;
  const height = PHONE.height * 1.5;
  const background = { width: (width + GAP) * screens.length + GAP, height: height + 2 * GAP, channels: 3 as const };
  await sharp({ create: { ...background, background: '#E1D9C9' } })
    .composite(screens.map((input, index) => ({ input, left: GAP + index * (width + GAP), top: GAP })))
    .png({ palette: true })
    .toFile('docs/app.png');
}

takePictures();
