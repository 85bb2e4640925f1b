/*
 * Buys something and then changes that very order, once as a signed-in customer and once as a
 * guest. leaveConfirmation links the two halves: it reads the order number from the confirmation,
 * and the tests find the order by it. The guest's test also watches the page's requests from the
 * start, to learn which paths get to see the second card number.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, followLink, signIn } from './app';
import { fillAddress, fillCard, input } from './forms';
import { openAccount } from './myAccount';

const app = appInBrowser();

const HOUND = '/w/the-hound-of-the-baskervilles/1201?ean=9780000120403';
const AMERICAN_EXPRESS = '378282246310005';
const VISA = '4111111111111111';

async function buy(page: Page) {
  await page.getByRole('button', { name: 'Add to Cart', exact: true }).click();
  await page.getByText('Added to cart').waitFor();
}

async function goToCheckout(page: Page) {
  await page.getByRole('tab', { name: 'Cart' }).click();
  await page.getByTestId('cartScreen_checkoutButton').last().click();
}

const placeOrder = (page: Page) => page.getByTestId('checkoutScreen_placeOrderButton').last().click();

/** Goes on from the confirmation to the account. Gives the order's number. */
async function leaveConfirmation(page: Page) {
  const row = page.getByText('Order Number:').locator('..');
  await row.waitFor();
  // innerText puts the label and the number on separate lines, so the second piece is the number.
  // With no second line the id is empty, and the search for the order fails later on.
  const [, orderId = ''] = (await row.innerText()).split('\n');
  await page.getByText('Continue Shopping').click();
  await openAccount(page);
  return orderId;
}

/**
 * Expects the order's details to be open. It returns right after the last press, so callers wait
 * for the shipping speeds or their error themselves.
 */
async function changeAddress(page: Page) {
  await page.getByText('CHANGE SHIPPING ADDRESS').click();
  await fillAddress(page, '5 Elm St');
  await page.getByText('Use this address').click();
  await page.getByText('Use As Entered').last().click();
}

/**
 * Part of the customer's change of speed; the guest's change in this document goes through without
 * it.
 */
async function confirmCvv(page: Page) {
  await input(page, 'orderDetails_cvvField').fill('123');
  await page.getByText('CONFIRM & CONTINUE').click();
}

test('a customer sends the order just placed elsewhere, faster, and without one of two things', async () => {
  const page = await app.open();
  await signIn(page);
  await followLink(page, HOUND);
  await buy(page);
  await followLink(page, '/w/jane-eyre/1102?ean=9780000110206');
  await buy(page);
  await goToCheckout(page);
  await placeOrder(page);
  await input(page, 'checkoutScreen_cvvField').fill('123');
  // Enter in the field confirms the code here, in place of a press on a button.
  await page.keyboard.press('Enter');
  const orderId = await leaveConfirmation(page);
  // A locator is looked up anew at each use, so this one still works after the cancellation, when
  // the account page shows the order again.
  const order = page.getByTestId(`accountScreen_orderHistoryItem_${orderId}`);
  await order.click();

  await changeAddress(page);
  await page.getByText('Express Shipping - $12.99').click();
  await page.getByText('Update', { exact: true }).click();
  await confirmCvv(page);
  await page.getByText('Shipping method updated.').waitFor();
  await page.getByText('5 Elm St').waitFor();
  await page.getByText('$12.99').waitFor();

  await page.getByText('Cancel item').first().click();
  await page.getByRole('checkbox', { name: 'Cancel Jane Eyre' }).click();
  // The id ends in the EAN of Jane Eyre, the one from the link above, so the reason belongs to the
  // book that was ticked.
  await page.getByTestId('orderDetails_reason_9780000110206').click();
  await page.getByText('Changed my mind').last().click();
  await page.getByText('SUBMIT CANCELLATION').click();
  await page.getByText('CONFIRM CANCELLATION').click();
  await page.getByText('Item(s) canceled successfully').waitFor();
  await order.click();
  await page.getByTestId('orderDetails_progress').getByText('Canceled').waitFor();
});

test('a guest sends their order elsewhere and pays by another card, of which only the card processor hears', async () => {
  const page = await app.openAsGuest({ path: HOUND });
  // Collects paths, so several requests to one path count once. The listener is attached before
  // any card is typed, and requests without a body are passed over by the optional call.
  const hearing = new Set<string>();
  page.on('request', (request) => {
    if (request.postData()?.includes(AMERICAN_EXPRESS)) hearing.add(new URL(request.url()).pathname);
  });
  await buy(page);
  await goToCheckout(page);
  await page.getByText('Continue as a Guest').click();
  await fillAddress(page, '1 Main St');
  await page.getByTestId('checkoutScreen_guestAddShippingAddressForm_continueButton').last().click();
  await page.getByText('Use As Entered').last().click();
  // The order is paid with another card first, so the number being watched for is entered no
  // earlier than the change of billing.
  await fillCard(page, VISA);
  await input(page, 'checkoutScreen_paymentDetails_emailOptIn_emailField').fill('ada@example.com');
  await page.getByTestId('checkoutScreen_paymentDetails_continueButton').last().click();
  await page.getByText('1 item to be delivered').waitFor();
  await placeOrder(page);
  const orderId = await leaveConfirmation(page);
  // A guest has no list of orders and finds this one by its number together with the email address
  // given at checkout.
  await input(page, 'guestAccountScreen_orderHistoryEmailAddressField').fill('ada@example.com');
  await input(page, 'guestAccountScreen_orderHistoryOrderNumberField').fill(orderId);
  await page.getByText('Find Order').click();

  // Checkout shows shipping options too, so this waits until the order is placed; set earlier, the
  // failures could be used up there.
  await control('faults', { path: '/getDeliveryOptions', times: 2, status: 0 });
  await changeAddress(page);
  await page.getByText("The shipping speeds couldn't be loaded.").waitFor();
  await page.getByText('Try again').click();
  // No speed is picked, so the update goes out with the one already selected.
  await page.getByText('Update', { exact: true }).click();
  await page.getByText('Shipping method updated.').waitFor();
  await page.getByText('5 Elm St').waitFor();

  await page.getByText('CHANGE BILLING INFORMATION').click();
  await page.getByText('ADD A NEW CARD').click();
  await fillCard(page, AMERICAN_EXPRESS);
  await page.getByText('Use shipping address as billing address').last().click();
  await page.getByText('SAVE AND USE THIS PAYMENT').click();
  await page.getByText('Payment method updated').waitFor();
  await page.getByText('American Express *0005').waitFor();
  // Also fails when the set is empty, so the number must have been sent, and to this one path
  // alone.
  assert.deepEqual([...hearing], ['/card-processor/pay-page']);
  // Spreading turns both storages into plain objects that can be written as JSON. history.state is
  // included because navigation may keep parameters in it.
  const kept = await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }, history.state]));
  assert.ok(!kept.includes(AMERICAN_EXPRESS));
});
