/*
 * Checks that an order is placed at the price, speed, address and content the page showed, even
 * when replies come late, fail, or the same order is changed from elsewhere. A test fills a cart
 * and enters checkout through goToCheckout, then upsets something: control('faults') delays or
 * replaces replies, while gatewayOf(page) posts changes with the page's own session. After that it
 * goes on in the page and compares the totals shown with those of the confirmation or the commit
 * reply. Calls to quiet in between let pending requests go out first, so that they neither use up
 * a fault limited by times nor mix with the next step.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control } from './app';
import {
  commits,
  confirmation,
  confirmCvv,
  enterAddress,
  GIFT_CARDS,
  gatewayOf,
  goOnFromPayment,
  goToCheckout,
  JANE_EYRE,
  leaveCheckout,
  placeOrder,
  press,
  quiet,
} from './checkoutSteps';
import { fillCard } from './forms';

const app = appInBrowser();

/**
 * With an email, goToCheckout signs in; without one it goes on as a guest.
 */
const READER = { email: 'reader@example.com' };
/**
 * The street is left out here and is added as address1 where the address is sent.
 */
const READERS_ADDRESS = {
  shippingNNameId: 'Home',
  firstName: 'Ada',
  lastName: 'Reader',
  city: 'Hoboken',
  state: 'NJ',
  postalCode: '07030',
  country: 'US',
  phoneNumber: '2125550142',
};

/** What the bar at the foot of checkout says. */
const total = (page: Page, amount: string) =>
  page.getByTestId('checkoutScreen_orderTotal').last().getByText(amount, { exact: true }).waitFor();

/** Nothing is ordered but what the customer saw. */
async function isToldOf(page: Page, changed: string) {
  // The argument carries its own verb, so 'address of your order has' completes to "The address of
  // your order has changed. Please check". The count of commits must still be zero, so this serves
  // only before a test's first order. Pressing OK closes the notice, which frees the page for the
  // next attempt.
  await page.getByText(`The ${changed} changed. Please check`).waitFor();
  assert.equal((await commits()).length, 0);
  await page.getByRole('button', { name: 'OK' }).last().click();
}

test('who chooses a faster speed orders at its price, however late that comes', async () => {
  const page = await goToCheckout(app, READER);
  await total(page, '$15.25');
  await quiet(page);
  await press(page, 'checkoutScreen_deliveryOptions_editButton');
  // Set before the new speed is confirmed, so that the slow summary is the one that brings the new
  // price.
  await control('faults', { path: '/getOrderSummary', delayMs: 4000, times: 1 });
  await page.getByText('Express Shipping - $12.99').last().click();
  await press(page, 'checkoutScreen_deliveryOptions_continueButton');
  // Playwright waits until it can be pressed.
  await placeOrder(page);
  // Express costs 12.99 instead of 4.99, so 15.25 grows by 8.00 to 23.25.
  await total(page, '$23.25');
  await confirmCvv(page);
  assert.equal((await confirmation(page)).total, '$23.25');
});

test('nobody orders at a price that could not be loaded', async () => {
  // The card takes 5.00 off 15.25, which leaves 10.25; once it is unchecked below, the full 15.25
  // is due again.
  const page = await goToCheckout(app, { ...READER, giftCards: [GIFT_CARDS.of5] });
  await total(page, '$10.25');
  await quiet(page);
  await control('faults', { path: '/getOrderSummary', status: 0, times: 2 });
  await page.getByRole('checkbox', { name: 'Q&F Gift Card ending in 0456' }).click();
  await page.getByText("The total couldn't be loaded.").last().waitFor();
  // isDisabled looks once and doesn't wait, so the error message has to be there before the button
  // is examined.
  assert.ok(await page.getByTestId('checkoutScreen_placeOrderButton').last().isDisabled());
  await page.getByText('Try again').last().click();
  await total(page, '$15.25');
});

/**
 * A refusal that comes with status 200: only the body says that it failed. The page is expected to
 * show its own sentence, not this message.
 */
const noSuchSpeed = { response: { success: false, message: 'This delivery option is no longer available.' } };

// The const assertion keeps each pair a tuple, so told stays a string and fault an object when
// they are taken apart.
for (const [told, fault] of [
  ["The delivery options couldn't be loaded.", { path: '/getDeliveryOptions', status: 0, times: 2 }],
  ["The delivery speed couldn't be set.", { path: '/updateShippingMethod', status: 200, body: noSuchSpeed, times: 1 }],
] as const) {
  test(`nobody orders before they can see how fast it travels: ${told}`, async () => {
    // Has to precede goToCheckout, because the options are loaded and the speed is set on the way
    // into checkout.
    await control('faults', fault);
    const page = await goToCheckout(app, READER);
    await page.getByText(told).waitFor();
    await quiet(page);
    assert.ok(await page.getByTestId('checkoutScreen_placeOrderButton').last().isDisabled());
    await page.getByText('Try again').last().click();
    await page.getByText('Standard Shipping - $4.99').waitFor();
    await placeOrder(page);
    await confirmCvv(page);
    assert.equal((await confirmation(page)).total, '$15.25');
  });
}

test('what changes on another phone is shown before anything is ordered', async () => {
  // The card of 25 covers the whole 15.25, so nothing is left to pay until it is removed.
  const page = await goToCheckout(app, { ...READER, giftCards: [GIFT_CARDS.of25] });
  const onAnotherPhone = gatewayOf(page);
  await total(page, '$0.00');
  await quiet(page);
  // The payment group is named after the card's last four digits, here pg-0123.
  await onAnotherPhone('/removeGiftCardOrWrenletCertifcate', { paymentGroupId: `pg-${GIFT_CARDS.of25.slice(-4)}` });
  await placeOrder(page);
  await confirmCvv(page);
  await isToldOf(page, 'payment and total of your order have');
  await total(page, '$15.25');

  await quiet(page);
  await onAnotherPhone('/v1/editShippingAddress', { ...READERS_ADDRESS, address1: '7 Hill Road' });
  await placeOrder(page);
  await confirmCvv(page);
  await isToldOf(page, 'address of your order has');
  await page.getByTestId('checkoutScreen_shippingAddressSection_addressText').getByText('7 Hill Road').waitFor();

  await quiet(page);
  await control('faults', { path: '/pay-page', delayMs: 3000, times: 1 });
  // The third change has to fall between the CVV and the commit. The reply of the pay page is held
  // for 3 seconds, and the item is added once that request is seen. The wait is set up before the
  // press, or the request could pass unnoticed.
  const checking = page.waitForRequest(/pay-page/);
  await placeOrder(page);
  await confirmCvv(page);
  await checking;
  await onAnotherPhone('/addItemToOrder', { catalogRefIds: JANE_EYRE, productId: `prd${JANE_EYRE}`, quantity: 1 });
  await isToldOf(page, 'content and total of your order have');
  await page.getByText('2 items to be delivered').waitFor();

  // Read only after the page shows two items, so that this is the total the customer has agreed
  // to.
  const seen = await page.getByTestId('checkoutScreen_orderTotal').last().innerText();
  await placeOrder(page);
  await confirmCvv(page);
  assert.equal((await confirmation(page)).total, seen);
});

test('an address and a card that were deleted on another phone are refused once, and gone', async () => {
  const page = await goToCheckout(app, READER);
  const onAnotherPhone = gatewayOf(page);
  // A second address is entered first, so that one remains to be chosen when 'Home' is gone.
  await press(page, 'checkoutScreen_shippingAddressSection_editButton');
  await page.getByText('Add new shipping address').click();
  await enterAddress(page);
  await press(page, 'checkoutScreen_shippingAddressSection_editButton');
  // The path steps out of cart-checkout, which gatewayOf puts in front, and into my-account.
  await onAnotherPhone('/../my-account/deleteAddressFromProfile', { addressNickName: 'Home' });
  await page.getByText('12 Garden Street').click();
  await press(page, 'checkoutScreen_selectShippingAddressCarousel_continueButton');
  await page.getByText('This address is no longer in your address book.').waitFor();
  await page.getByText('12 Garden Street').waitFor({ state: 'detached' });
  await page.getByText('1 Main St').click();
  // quiet lasts at least 1.5 seconds, longer than DEBOUNCE_MS, so the second press on the same
  // button counts as a new one.
  await quiet(page);
  await press(page, 'checkoutScreen_selectShippingAddressCarousel_continueButton');
  await page.getByTestId('checkoutScreen_shippingAddressSection_addressText').getByText('1 Main St').waitFor();

  // The same course for cards: a new one ending in 4444 is added, the Visa is deleted elsewhere
  // and then chosen, and after the refusal the new card must be the one in use.
  await press(page, 'checkoutScreen_paymentDetails_editButton');
  await page.getByText('Add NEW', { exact: true }).click();
  await fillCard(page, '5555555555554444');
  await page.getByText('Apply in checkout').click();
  await press(page, 'checkoutScreen_paymentDetails_editButton');
  await onAnotherPhone('/../my-account/deletePaymentFromProfile', { creditCardNickName: 'visa 1111' });
  await page.getByLabel(/^Select, Visa/).click();
  await goOnFromPayment(page);
  await page.getByRole('button', { name: 'OK' }).last().click();
  await page.getByLabel(/Visa/).first().waitFor({ state: 'detached' });
  await quiet(page);
  await goOnFromPayment(page);
  await page.getByTestId('checkoutScreen_paymentDetails_creditCardNumber').getByText('*4444').waitFor();
});

/** What may happen between the press on "Checkout" and the first moment in which "Place order" can be pressed. */
const meanwhile: Record<string, (page: Page) => Promise<unknown>> = {
  'one more copy was taken': (page) => page.getByRole('button', { name: 'increase' }).last().click(),
  'a coupon was taken back on another phone': (page) => gatewayOf(page)('/removeCoupon', {}),
  'the price of the order takes its time': () =>
    control('faults', { path: '/getOrderSummary', delayMs: 2500, times: 1 }),
  'the records of its products take their time': () =>
    control('faults', { path: '/getProductDetails', delayMs: 2500, times: 1 }),
};

for (const [event, happen] of Object.entries(meanwhile)) {
  test(`who is quick orders what they saw, though ${event}`, async () => {
    const page = await goToCheckout(app, READER);
    // Claimed in every round, so that the case which takes a coupon back has one to remove.
    // Leaving checkout then lets the test enter it again at its own pace.
    await gatewayOf(page)('/claimCoupon', { couponCode: 'HALFOFF' });
    await leaveCheckout(page);
    await quiet(page);
    // Without times, the delay isn't limited to a number of replies, which widens the gap between
    // entering checkout and the first moment to order.
    await control('faults', { path: '/', delayMs: 400 });
    await press(page, 'cartScreen_checkoutButton');
    await happen(page);

    const button = page.getByTestId('checkoutScreen_placeOrderButton').last();
    // Waits for the first moment in which the button is enabled; amount and quantity are read
    // right then, before anything else can settle.
    await button.and(page.locator(':enabled')).waitFor();
    const amount = await page.getByTestId('checkoutScreen_orderTotal').last().innerText();
    const quantity = await page.getByTestId('checkoutScreen_reviewSubmit_quantityText').last().innerText();
    const reply = page.waitForResponse(/commitOrder/);
    await button.click();
    await confirmCvv(page);
    const { order } = await (await reply).json();
    // Compares what the gateway committed with the text on the page: a quantity of 2 must have
    // been shown as "Qty: 2".
    assert.equal(`Qty: ${order.commerceItems[0].quantity}`, quantity);
    assert.equal((await confirmation(page)).total, amount);
  });
}
