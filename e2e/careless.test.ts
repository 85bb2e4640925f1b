import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, followLink, pressBack, signIn } from './app';
import { openScreen } from './openScreen';
import { watchRequests } from './quiet';

const app = appInBrowser();

const product = (ean: string): [string, object] => ['Pdp_Main', { ean }];

/** The pages behind each tab. Those of a product are opened from its own. */
const pages: Record<string, [string, object?][]> = {
  Home: [
    ['Home_Main'],
    ['Home_Categories'],
    ['Home_Browse', { browseUrl: '/b/books/_/N-29Z8q8' }],
    ['Search_Search', { searchQuery: 'holmes', hide_search_field: true }],
    product('9780000120403'),
    product('2100000210206'),
    product('2100000610105'),
    product('9780000150400'),
    ['  ACCOUNT__ORDER_HISTORY'],
    ['Account_OrderDetails', { orderId: '2800000103' }],
    ['Account_Payment_Methods'],
  ],
  Stores: [
    ['MyQuillfield_SearchStore'],
    ['MyQuillfield_StoreDetails', { store_id: '2676' }],
    ['MyQuillfield_Events', { store_id: '2676' }],
    ['MyQuillfieldTab', { screen: 'MyQuillfield_Coupons' }],
    ['MyQuillfieldTab', { screen: 'MyQuillfield_Membership' }],
  ],
  Cart: [['Cart_Main'], ['Cart_Gift_Options'], ['Cart_Checkout']],
};

/** What leads on from a product's page. Each is missing where the service has forgotten its content. */
const waysOn = [
  'viewAllFormatsButton',
  'overviewSection_seeMoreButton',
  'customerReviewsSection_seeAllButton',
  'customerReviewsSection_writeReviewButton',
  'additionalInfoSection_Product_Details',
  'additionalInfoSection_Table_of_Contents',
  'additionalInfoSection_Tracks',
  'additionalInfoSection_Album_Credits',
  'additionalInfoSection_Features_&_Specs',
];

for (const seed of [1, 2, 4]) {
  test(`whatever careless services leave out, every page stands and says nothing odd (${seed})`, async () => {
    const page = await app.open();
    await signIn(page);
    await followLink(page, '/w/t/1?ean=9780000110107');
    await page.getByRole('button', { name: 'Add to Cart', exact: true }).click();
    await page.getByText('Added to cart').waitFor();
    await control('faults', { path: '/', careless: seed });
    const answered = watchRequests(page);
    const slips: string[] = [];
    const look = async (place: string) => {
      await answered();
      for (const slip of await slipsOn(page)) slips.push(`${place}: ${slip}`);
    };

    for (const [tab, screens] of Object.entries(pages)) {
      await page.getByRole('tab', { name: tab }).click();
      for (const [route, params] of screens) {
        const place = `${route} ${JSON.stringify(params ?? {})}`;
        await openScreen(page, route, params);
        await look(place);
        if (route !== 'Pdp_Main') continue;
        // The lower half loads when it comes into sight.
        await page.mouse.move(195, 400);
        await page.mouse.wheel(0, 5000);
        await look(place);
        for (const way of waysOn) {
          const button = page.getByTestId(`pdpScreen_${way}`).last();
          if (!(await button.isVisible())) continue;
          await button.click();
          await look(`${place}, ${way}`);
          await pressBack(page);
        }
      }
    }
    assert.deepEqual(slips, []);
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
