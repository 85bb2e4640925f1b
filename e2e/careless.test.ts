import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, signIn } from './app';
import { openScreen } from './openScreen';
import { watchRequests } from './quiet';

const app = appInBrowser();

const product = (ean: string): [string, object] => ['Pdp_Main', { ean }];

/** The pages of the app, those of a product and its rows aside. */
const pages: [string, object?][] = [
  ['Home_Main'],
  ['Home_Categories'],
  ['Home_Browse', { browseUrl: '/b/books/_/N-29Z8q8' }],
  ['Search_Search', { searchQuery: 'holmes', hide_search_field: true }],
  product('9780000120403'),
  product('9780000120427'),
  product('2100000210206'),
  product('2100000310104'),
  product('2100000610105'),
  product('9780000150400'),
  ['StoreDetails', { store_id: '2676' }],
  ['MyQuillfield_Events', { store_id: '2676' }],
  ['MyQuillfield_Coupons'],
  ['MyQuillfield_Membership'],
  ['MyQuillfield_SearchStore'],
  ['  ACCOUNT__ORDER_HISTORY'],
  ['Account_OrderDetails', { orderId: '2800000103' }],
  ['Account_Payment_Methods'],
  ['Cart_Main'],
  ['Cart_Gift_Options'],
  ['Cart_Checkout'],
];

/** Each opens a page of its own, and is missing where the service has forgotten its content. */
const ROWS = 'pdpScreen_additionalInfoSection_';

for (const seed of [1, 2, 3]) {
  test(`whatever careless services leave out, every page stands and says nothing odd (${seed})`, async () => {
    const page = await app.open();
    await signIn(page);
    await control('faults', { path: '/', careless: seed });
    const answered = watchRequests(page);
    const slips: string[] = [];
    const look = async (place: string) => {
      await answered();
      for (const slip of await slipsOn(page)) slips.push(`${place}: ${slip}`);
    };

    for (const [route, params] of pages) {
      const place = `${route} ${JSON.stringify(params ?? {})}`;
      await openScreen(page, route, params);
      await look(place);
      const rows = page.locator(`[data-testid^="${ROWS}"]:visible`);
      for (let index = 0; index < (await rows.count()); index++) {
        await rows.nth(index).click();
        await look(`${place}, row ${index + 1}`);
        await page.goBack();
      }
    }
    assert.deepEqual(slips, []);
    await page.getByRole('tab', { name: 'Home' }).waitFor();
  });
}

/** What a customer would take for a fault, read or heard. */
const slipsOn = (page: Page) =>
  page.evaluate(() => {
    const slip = /\b(null|undefined|NaN)\b|Invalid Date|\[object Object\]|This (page )?can't be shown/;
    return [...document.querySelectorAll('body :not(script, style)')]
      .flatMap(({ ariaLabel, childNodes }) => [
        ariaLabel ?? '',
        ...[...childNodes].map((node) => (node instanceof Text ? node.data : '')),
      ])
      .filter((text) => slip.test(text));
  });
