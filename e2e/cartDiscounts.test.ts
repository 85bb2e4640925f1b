/*
 * Checks that coupons and a gift card change the total by the right amount, and that taking them
 * away restores it. `fillCart` supplies a guest's cart at $15.25, `enterCoupon` needs the coupon
 * field to be open already, and `total` is the wait that tells when a new sum has arrived. The
 * gift card test fills its cart by itself, because it signs in first.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, followLink, requestsTo, signIn } from './app';

const app = appInBrowser();

const HOUND = '/w/the-hound-of-the-baskervilles/1201?ean=9780000120403';

/** A guest with a book for $9.59 in the cart. */
async function fillCart() {
  const page = await app.openAsGuest({ path: HOUND });
  await page.getByRole('button', { name: 'Add to Cart', exact: true }).click();
  await page.getByText('Added to cart').waitFor();
  await page.getByRole('tab', { name: 'Cart' }).click();
  await total(page, '$15.25');
  return page;
}

/** Waits for the receipt to say so: checkout's lies over the cart's. */
const total = (page: Page, amount: string) =>
  page.getByTestId('checkoutScreen_orderSummary_orderTotalAmount').last().getByText(amount, { exact: true }).waitFor();

async function enterCoupon(page: Page, code: string) {
  await page.getByRole('textbox', { name: 'Coupon Code' }).fill(code);
  await page.keyboard.press('Enter');
}

test('a coupon takes off what it is worth, and gives it back', async () => {
  const page = await fillCart();
  await page.getByRole('button', { name: 'Add coupon code' }).click();
  await enterCoupon(page, 'BROKEN');
  await page.getByText('This coupon code is not valid. Please check it & try again.').waitFor();

  await enterCoupon(page, 'READMORE10');
  // Ten percent of $9.59 is $0.96, and the tax falls with it: $8.63 + $4.99 + $0.60 = $14.22.
  await total(page, '$14.22');
  const discount = page.getByTestId('checkoutScreen_orderSummary_discountSection');
  assert.equal((await discount.innerText()).replace('\n', ' '), 'Discounts -$0.96');

  await enterCoupon(page, 'HALFOFF');
  await page.getByText('Only one code can be used per order.').waitFor();
  // Three codes were entered but two requests sent, so one refusal came from the app without
  // asking the service.
  assert.equal((await requestsTo('/claimCoupon')).length, 2);

  await page.getByRole('button', { name: 'Remove READMORE10' }).click();
  await total(page, '$15.25');
});

test('a coupon whose answer is lost counts all the same', async () => {
  const page = await fillCart();
  await page.getByRole('button', { name: 'Add coupon code' }).click();
  // `after: true` lets the service take the coupon and then loses the reply, so the app has to
  // show a coupon for which it got no answer. The total becomes $4.79 + $4.99 + $0.34 = $10.12.
  await control('faults', { path: '/claimCoupon', times: 1, status: 0, after: true });
  await enterCoupon(page, 'HALFOFF');
  await page.getByRole('button', { name: 'Remove HALFOFF' }).waitFor();
  await total(page, '$10.12');
});

test('a customer pays a part with a gift card, and the total falls by just that', async () => {
  const page = await app.open();
  await signIn(page);
  await followLink(page, HOUND);
  await page.getByRole('button', { name: 'Add to Cart', exact: true }).click();
  await page.getByText('Added to cart').waitFor();
  await page.getByRole('tab', { name: 'Cart' }).click();
  await page.getByRole('button', { name: 'Add coupon code' }).click();
  await enterCoupon(page, 'READMORE10');
  await total(page, '$14.22');

  await page.getByTestId('cartScreen_checkoutButton').last().click();
  await page.getByRole('button', { name: 'Add Gift Card' }).click();
  await page.getByRole('textbox', { name: 'Gift Card Number' }).fill('6006 4912 3456 7890 456');
  await page.getByRole('textbox', { name: 'PIN' }).fill('1234');
  await page.keyboard.press('Enter');
  await page.getByText('Gift Card has been applied successfully.').waitFor();
  // This is $5.00 less than $14.22; unticking the card below gives the amount back.
  await total(page, '$9.22');

  // The name holds the last four digits, 0456, which stand across a gap in the number as typed.
  await page.getByRole('checkbox', { name: 'Q&F Gift Card ending in 0456' }).click();
  await total(page, '$14.22');
});
