import { readdirSync, readFileSync } from 'node:fs';
import { join, parse } from 'node:path';
import type { Browser } from 'playwright-core';
import { findChromium } from '../../scripts/chromium';

/** The bundler's address, from which an app in development has its own pictures. */
const BUNDLER = 'http://localhost:8081/assets/';

let browser: Promise<Browser> | undefined;

async function openBrowser() {
  const { chromium } = await import('playwright-core');
  return chromium.launch({ executablePath: findChromium(), args: ['--no-sandbox'] });
}

/** Makes a picture of what a phone shows. */
export async function takePicture(path: string, drawing: string) {
  browser ??= openBrowser();
  const page = await (await browser).newPage({ deviceScaleFactor: 2 });
  await page.route(`${BUNDLER}**`, (route) => {
    const { pathname } = new URL(route.request().url());
    return route.fulfill({ path: decodeURIComponent(pathname.slice('/assets/'.length)) });
  });
  const template = readFileSync(join(__dirname, 'page.html'), 'utf8');
  await page.setContent(template.replace('<main></main>', () => `<style>${fontFaces()}</style>${drawing}`));
  await page.screenshot({ path, fullPage: true });
  await page.close();
}

const fontFaces = () =>
  readdirSync('assets/fonts')
    .map((file) => `@font-face { font-family: '${parse(file).name}'; src: url('${BUNDLER}assets/fonts/${file}'); }`)
    .join('');

export async function closeCamera() {
  await (await browser)?.close();
  browser = undefined;
}
