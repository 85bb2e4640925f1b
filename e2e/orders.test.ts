/*
 * Works on orders that the account already has: finding, tracking, canceling and changing them,
 * and what the customer reads when a service fails. Most tests go through openHistory and then
 * open an order by the number in its test id. Where a refused attempt must not reach the server,
 * the test counts the requests afterwards. Pauses stand between two presses of the same button.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { appInBrowser, control, requestsTo, signIn } from './app';
import { openAccount } from './myAccount';

const app = appInBrowser();

const HOUND = '9780000120403';
const ORDERS = { justPlaced: '2800000101', readyForPickup: '2800000102', inTwoParcels: '2800000103' };

/**
 * Returns as soon as the search field is there, which doesn't mean that the orders have arrived;
 * callers wait for the order they need. Faults for requests made on the way have to be set before
 * this call.
 */
async function openHistory() {
  const page = await app.open();
  await signIn(page);
  await openAccount(page);
  await page.getByTestId('accountScreen_seeAllOrderHistoryButton').click();
  await page.getByTestId('searchTab_searchField').last().waitFor();
  return page;
}

test('a customer finds an order by its number and follows a parcel to the door', async () => {
  const page = await openHistory();
  const order = page.getByTestId(`orderHistory_order_${ORDERS.inTwoParcels}`);
  await order.waitFor();
  const search = page.getByTestId('searchTab_searchField').locator('input').last();
  await search.fill('12345');
  await search.press('Enter');
  await page.getByText('Sorry, we didn’t find any orders.').waitFor();
  // With two zeros in front, 002800000103 still has to find order 2800000103. The search for 12345
  // before it shows that a number without a match gives a message.
  await search.fill(`00${ORDERS.inTwoParcels}`);
  await search.press('Enter');
  await page.getByTestId(`orderHistory_order_${ORDERS.justPlaced}`).waitFor({ state: 'detached' });
  await order.click();

  await page.getByText('Delivery (1 of 1)').waitFor();
  await page.getByText('Preparing Shipment').waitFor();
  await page.getByText('View Tracking').last().click();
  // The tracking page is in an iframe, which locators of the outer page don't look into.
  await page.frameLocator('iframe').getByText('Your parcel is on its way').waitFor();
});

test('a customer cancels one of several things, and the order shows it', async () => {
  const page = await openHistory();
  await page.getByTestId(`orderHistory_order_${ORDERS.justPlaced}`).click();
  await page.getByText('Cancel item').first().click();
  const jane = page.getByRole('checkbox', { name: 'Cancel Jane Eyre' });
  await jane.check();
  // Ticked and unticked again, so that a withdrawn choice is part of the test and just the other
  // book gets canceled.
  await jane.uncheck();
  await page.getByTestId(`orderDetails_cancel_${HOUND}`).click();
  // Submitted without a reason on purpose: the message has to come up, and the count of requests
  // below shows that this attempt wasn't sent.
  await page.getByText('SUBMIT CANCELLATION').click();
  await page.getByText('Please select the reason to cancel the selected item(s)!').waitFor();
  await page.getByTestId(`orderDetails_reason_${HOUND}`).click();
  await page.getByText('Changed my mind').last().click();
  // The same button was pressed a moment ago and would ignore another press; 1100 ms is meant to
  // outlast that pause.
  await page.waitForTimeout(1100);
  await page.getByText('SUBMIT CANCELLATION').click();
  await page.getByText('CONFIRM CANCELLATION').click();
  await page.getByText('Item(s) canceled successfully').waitFor();
  assert.equal((await requestsTo('/cart-checkout/cancelItem')).length, 1);

  await page.getByTestId(`orderHistory_order_${ORDERS.justPlaced}`).click();
  await page.getByTestId('orderDetails_progress').getByText('Canceled').waitFor();
  // count() doesn't wait, so it comes after 'Canceled' has appeared. Two things can still be
  // canceled, and the canceled one no longer offers it.
  assert.equal(await page.getByText('Cancel item').count(), 2);
});

test('what waits in a store says where', async () => {
  const page = await openHistory();
  await page.getByTestId(`orderHistory_order_${ORDERS.readyForPickup}`).click();
  await page.getByText('Go to checkout at Port Morris.').waitFor();
  await page.getByRole('button', { name: 'Directions' }).click();
  await page.getByText('View Port Morris in Maps to get directions.').waitFor();
});

test('orders that can’t be loaded are not told as none', async () => {
  // Has to be set before the account opens, as that is where the history is fetched. The limited
  // number of failures lets 'Try again' succeed later.
  await control('faults', { path: '/getOHApp', times: 2, status: 500 });
  const page = await app.open();
  await signIn(page);
  await openAccount(page);
  await page.getByText(/^Something went wrong while fetching your order history/).waitFor();
  await page.getByText('Try again').click();
  await page.getByTestId(`accountScreen_orderHistoryItem_${ORDERS.justPlaced}`).waitFor();
});

test('an order goes to an address of the address book', async () => {
  const page = await openHistory();
  await page.getByTestId(`orderHistory_order_${ORDERS.justPlaced}`).click();
  await page.getByText('CHANGE SHIPPING ADDRESS').click();
  await page.getByText('Use this address').click();
  await page.getByText('Phone Number is required').waitFor();
  // The address chosen at first has no phone number, which stops it. Choosing another one has to
  // take the message away before the button is pressed again.
  await page.getByRole('radio', { name: /12 Garden Street/ }).click();
  await page.getByText('Phone Number is required').waitFor({ state: 'detached' });
  await page.waitForTimeout(1100);
  await page.getByText('Use this address').click();
  await page.getByText('Choose Shipping Speed').waitFor();
  // One request for two presses: the address without a phone number was stopped in the app.
  assert.equal((await requestsTo('/v1/selectShippingAddress')).length, 1);
});

test('a refused security code is told, and the order shown as it is by now', async () => {
  const page = await openHistory();
  await page.getByTestId(`orderHistory_order_${ORDERS.justPlaced}`).click();
  await page.getByText('CHANGE BILLING INFORMATION').click();
  await page.getByText('USE THIS PAYMENT METHOD').click();
  // This test relies on 999 being refused, whereas the other tests confirm with 123.
  await page.getByTestId('orderDetails_cvvField').locator('input').last().fill('999');
  await page.getByText('CONFIRM & CONTINUE').click();
  await page.getByText('Order cannot be updated at this time.').waitFor();
  // Opening the order fetches its details, so more than one request means that they were fetched
  // again after the refusal.
  assert.ok((await requestsTo('/v1/getOrderDetails')).length > 1);
});

test('a speed whose answer got lost is told as that, and the order shown as it is by now', async () => {
  // The test expects an error message and yet the new price of $12.99, so this fault loses the
  // answer while the change itself is made.
  await control('faults', { path: '/updateShippingMethodForModifiedOrder', times: 1, status: 0, after: true });
  const page = await openHistory();
  await page.getByTestId(`orderHistory_order_${ORDERS.justPlaced}`).click();
  await page.getByText('CHANGE SHIPPING PREFERENCES').first().click();
  await page.getByText('Express Shipping - $12.99').click();
  await page.getByText('Update', { exact: true }).click();
  await page.getByTestId('orderDetails_cvvField').locator('input').last().fill('123');
  await page.getByText('CONFIRM & CONTINUE').click();
  await page.getByText('Error updating shipping method. Please try again later.').waitFor();
  // exact matters here: without it the text 'Express Shipping - $12.99' would match too, and prove
  // nothing about the order.
  await page.getByText('$12.99', { exact: true }).waitFor();
});
