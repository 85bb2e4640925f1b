import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, followLink, signIn } from './app';
import { watchMovements } from './movements';
import { openScreen } from './openScreen';
import { watchRequests } from './quiet';

const app = appInBrowser();

/** So long it must be quiet before the app asks for what nobody waits for. */
const QUIET_MS = 900;
const HOUND = '9780000120403';

/** Pages on which something can be pressed while more is on its way, and what leads on from there. */
const places: [tab: string, route: string, params?: object, ways?: ((page: Page) => Promise<unknown>)[]][] = [
  ['Home', 'Home_Categories'],
  ['Home', 'Account_OrderDetails', { orderId: '2800000102' }],
  ['Home', 'Account_OrderDetails', { orderId: '2800000103' }],
  [
    'Home',
    'Pdp_Main',
    { ean: HOUND },
    [(page) => page.mouse.wheel(0, 5000), (page) => page.getByText('Write A Review').click()],
  ],
  ['Stores', 'MyQuillfield_StoreDetails', { store_id: '2676' }],
  ['Cart', 'Cart_Main'],
  ['Cart', 'Cart_Checkout'],
];

test('nothing moves under the finger when something comes late', async () => {
  const page = await app.open();
  await signIn(page);
  await followLink(page, `/w/t/1?ean=${HOUND}`);
  await page.getByRole('button', { name: 'Add to Cart', exact: true }).click();
  await page.getByText('Added to cart').waitFor();
  await control('faults', { path: '/', delayMs: 400 });
  const requestsAnswered = watchRequests(page);
  const settled = async () => {
    await page.waitForTimeout(QUIET_MS);
    await requestsAnswered();
  };
  const takeMovements = await watchMovements(page);
  const moved: Record<string, string[]> = {};

  await page.mouse.move(195, 400);
  for (const [tab, route, params, ways = []] of places) {
    await page.getByRole('tab', { name: tab }).click();
    await openScreen(page, route, params);
    await settled();
    for (const goOn of ways) {
      await goOn(page);
      await settled();
    }
    const movements = await takeMovements();
    if (movements.length > 0) moved[`${route} ${JSON.stringify(params ?? {})}`] = movements;
  }
  assert.deepEqual(moved, {});
});
