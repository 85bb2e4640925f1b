/*
 * Opens a series of screens with answers held back and checks that headings and controls don't
 * shift when late content arrives. The watcher is started once and emptied after each screen, so a
 * movement is noted under the screen where it was found. The cart is filled before the delays are
 * set.
 */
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

/**
 * The wheel acts where the mouse is, so the pointer must already be over the page.
 */
const scrollDown = (page: Page) => page.mouse.wheel(0, 5000);

const openReview = (page: Page) =>
  page.getByTestId('pdpScreen_customerReviewsSection_writeReviewButton').last().click();

type Way = (page: Page) => Promise<unknown>;

/** Pages on which something can be pressed while more is on its way, by tab, and what leads on from there. */
const places: Record<string, [route: string, params?: object, ways?: Way[]][]> = {
  Home: [
    ['Home_Categories'],
    ['Account_OrderDetails', { orderId: '2800000102' }],
    ['Account_OrderDetails', { orderId: '2800000103' }],
    ['Pdp_Main', { ean: HOUND }, [scrollDown, scrollDown, openReview]],
  ],
  Stores: [['MyQuillfield_StoreDetails', { store_id: '2677' }]],
  Cart: [['Cart_Main'], ['Cart_Checkout']],
};

test('nothing moves under the finger when something comes late', async () => {
  const page = await app.open();
  await signIn(page);
  await followLink(page, `/w/t/1?ean=${HOUND}`);
  await page.getByRole('button', { name: 'Add to Cart', exact: true }).click();
  await page.getByText('Added to cart').waitFor();
  await control('faults', { path: '/', delayMs: 500 });
  // These come after what stands below them.
  for (const path of ['/store-event', '/customer-favorites']) await control('faults', { path, delayMs: 1200 });
  const requestsAnswered = watchRequests(page);
  // The pause comes first: requests that start only after a quiet while would be missed if the
  // answers were awaited at once.
  const settled = async () => {
    await page.waitForTimeout(QUIET_MS);
    await requestsAnswered();
  };
  const takeMovements = await watchMovements(page);
  const moved: Record<string, string[]> = {};

  await page.mouse.move(195, 400);
  for (const [tab, pages] of Object.entries(places)) {
    await page.getByRole('tab', { name: tab }).click();
    await settled();
    for (const [route, params, ways = []] of pages) {
      await openScreen(page, route, params);
      await settled();
      for (const goOn of ways) {
        await goOn(page);
        await settled();
      }
      // Also empties the notes. What moved when a tab was opened is counted with that tab's first
      // screen.
      const movements = await takeMovements();
      if (movements.length > 0) moved[`${route} ${JSON.stringify(params ?? {})}`] = movements;
    }
  }
  // Compared only at the end, so a failure names all the screens with movements together, under
  // keys such as 'Home_Categories {}'.
  assert.deepEqual(moved, {});
});
