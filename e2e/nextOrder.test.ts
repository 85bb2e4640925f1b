/*
 * Takes one page through two orders in a row and checks that the second starts without anything
 * left over from the first. Both tests begin with goToCheckout, finish or lose an order, and then
 * use buyAnother to bring the same page back to checkout. A fault has to be set before the step
 * that sends the request it names, so its place between the steps matters.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, openLink } from './app';
import {
  confirmation,
  confirmCvv,
  enterAddress,
  goToCheckout,
  JANE_EYRE,
  payByCard,
  placeOrder,
  press,
  quiet,
} from './checkoutSteps';

const app = appInBrowser();

/** Puts another book into the cart, and goes to checkout with it. */
async function buyAnother(page: Page) {
  await openLink(page, `/w/jane-eyre/1?ean=${JANE_EYRE}`);
  await page.getByRole('button', { name: 'Add to Cart', exact: true }).last().click();
  await page.getByText('Added to cart').waitFor();
  await page.getByRole('tab', { name: 'Cart' }).click();
  await press(page, 'cartScreen_checkoutButton');
}

test('a guest whose confirmation got lost is asked anew where the next order goes', async () => {
  const page = await goToCheckout(app);
  await enterAddress(page);
  await payByCard(page);
  // Set once the card is entered and just before the order is placed, so that it meets this
  // commit; with times: 1 the commit of the second order goes through.
  await control('faults', { path: '/commitOrder', times: 1, status: 0, after: true });
  await placeOrder(page);
  await page.getByText('We could not confirm your order.').waitFor();
  await page.getByText('Dismiss').click();
  await page.getByText('Your Cart is Empty!').waitFor();

  await buyAnother(page);
  await page.getByText('Continue as a Guest').click();
  // The address and the card are entered from the start again, so the test times out here if
  // checkout skips these forms because it still holds the first order's answers.
  await enterAddress(page);
  await payByCard(page);
  await placeOrder(page);
  await confirmation(page);
});

test('the speeds of the last order say nothing about the next one', async () => {
  const page = await goToCheckout(app, { email: 'reader@example.com' });
  await placeOrder(page);
  await confirmCvv(page);
  await confirmation(page);
  await page.getByText('CONTINUE SHOPPING').last().click();

  await control('faults', { path: '/getDeliveryOptions', times: 2, status: 0 });
  await buyAnother(page);
  await page.getByText("The delivery options couldn't be loaded.").waitFor();
  await quiet(page);
  // The first order had its speeds loaded. If they were still used here, the button would be
  // enabled although the request for this order's speeds failed.
  assert.ok(await page.getByTestId('checkoutScreen_placeOrderButton').last().isDisabled());
  await page.getByText('Try again').last().click();
  await page.getByText('Standard Shipping - $4.99').last().waitFor();
  await placeOrder(page);
  await confirmCvv(page);
  await confirmation(page);
});
