import sharp from 'sharp';
import { buildRelease, openToJourneys } from './release';

const PHONE = { width: 390, height: 844 };
const SCALE = 1.5;
const GAP = 36;

/** Takes the picture in the README: a newcomer's first page, then what a customer sees. */
async function main() {
  await buildRelease();
  await openToJourneys();
  const { followLink, openBrowser, signIn } = await import('../e2e/app');
  const { openAccount } = await import('../e2e/myAccount');
  const browser = await openBrowser();
  const page = await browser.newPage({ viewport: PHONE, deviceScaleFactor: SCALE });

  const screens: Buffer[] = [];
  async function take() {
    await page.waitForLoadState('networkidle');
    // Pictures fade in, and sheets slide.
    await page.waitForTimeout(2000);
    screens.push(await page.screenshot());
  }

  await followLink(page, '/', 'ios');
  await take();
  // An iPhone asks more questions on the way in.
  await followLink(page, '/', 'android');
  await signIn(page, 'member@example.com');
  await followLink(page, '/', 'ios');
  await take();
  await followLink(page, '/w/hound?ean=9780000120403', 'ios');
  await take();
  await openAccount(page);
  await take();

  await join(screens).toFile('docs/app.png');
  process.exit();
}

/** All of them side by side. */
function join(screens: Buffer[]) {
  const [width, height] = [PHONE.width * SCALE, PHONE.height * SCALE];
  const background = { width: (width + GAP) * screens.length + GAP, height: height + 2 * GAP, channels: 3 as const };
  return sharp({ create: { ...background, background: '#E1D9C9' } })
    .composite(screens.map((input, index) => ({ input, left: GAP + index * (width + GAP), top: GAP })))
    .png({ palette: true });
}

main();
