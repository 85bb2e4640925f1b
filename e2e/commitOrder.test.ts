/*
 * Takes a customer through the checkout in a browser and checks when an order is sent, how often,
 * and what the customer is told if the answer is late, refused or lost. A test gets its page from
 * goToCheckout, sets faults through control to delay or spoil a gateway path, presses, waits for
 * what the page shows and then mostly counts what commits() reports. Faults, and promises that
 * wait for a request, have to be set up before the press that sends the request. Otherwise it may
 * have gone by already.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { appInBrowser, control, gatewayCallsDuring, outbox, requestsTo } from './app';
import {
  commits,
  confirmation,
  confirmCvv,
  DEBOUNCE_MS,
  enterAddress,
  enterEmail,
  GIFT_CARDS,
  gatewayOf,
  goOnFromPayment,
  goToCheckout,
  HOUND,
  leaveCheckout,
  payByCard,
  placeOrder,
  press,
  quiet,
} from './checkoutSteps';
import { input } from './forms';
import { signOut } from './myAccount';

const app = appInBrowser();

test('a customer confirms their card, and that is all', async () => {
  const page = await goToCheckout(app, { email: 'reader@example.com' });
  await placeOrder(page);
  await page.getByText('Cancel', { exact: true }).last().click();
  // Without this pause the next press could be taken for a repeat of the first and be dropped.
  await page.waitForTimeout(DEBOUNCE_MS);
  // The dialog has given the focus back to the button.
  await page.keyboard.press('Enter');
  // The field is still empty here. The dialog has to refuse that and stay open, because confirmCvv
  // goes on in it.
  await page.getByText('CONFIRM & CONTINUE').last().click();
  await page.getByText('Valid CVV is required').waitFor();
  await confirmCvv(page);
  await confirmation(page);

  // The gateway gets a token in place of the code.
  const [commit] = await commits();
  // The quotes make the pattern match the code as a whole value, so a longer number with 123 in it
  // does no harm. A missing commit fails here, too, as undefined is no string.
  assert.doesNotMatch(JSON.stringify(commit?.body), /"123"/);
});

test('at a press nobody waits for what could be had before', async () => {
  const page = await goToCheckout(app, { email: 'reader@example.com' });
  // Calls that opening the checkout has set off must be over, or they would be counted among those
  // of the press.
  await quiet(page);
  const untilAsked = await gatewayCallsDuring(async () => {
    await placeOrder(page);
    await input(page, 'checkoutScreen_cvvField').waitFor();
  });
  // The field appears without this question being asked after the press, so its answer must have
  // been there before.
  assert.ok(!untilAsked.includes('isCvvRequired'));

  await quiet(page);
  const untilPlaced = await gatewayCallsDuring(async () => {
    await confirmCvv(page);
    await confirmation(page);
  });
  // The order of these calls matters: the order is looked at again before it is committed. What
  // follows the third call is left open.
  assert.deepEqual(untilPlaced.slice(0, 3), ['getOrderSummary', 'detailed', 'commitOrder']);
});

test('nobody can place an order while its delivery speed, and so its price, is still being set', async () => {
  // The speed is set while the checkout opens, so the delay has to be in place before that.
  await control('faults', { path: '/updateShippingMethod', delayMs: 3000 });
  const page = await goToCheckout(app, { email: 'reader@example.com' });
  const button = page.getByTestId('checkoutScreen_placeOrderButton').last();
  await page.getByText('1 item to be delivered').waitFor();
  // isDisabled answers at once and doesn't retry. The line before makes sure that the page stands,
  // and the three seconds of delay leave time to look.
  assert.ok(await button.isDisabled());
  await page.getByText('Standard Shipping - $4.99').waitFor();
  // Playwright waits until it can be pressed.
  await button.click();
  await confirmCvv(page);
  await confirmation(page);
});

test('however often and slowly the button is pressed, there is one order', async () => {
  const page = await goToCheckout(app, { email: 'reader@example.com' });
  // The two delays keep answers outstanding, so that a press made DEBOUNCE_MS after the last one
  // can fall into the wait for them.
  await control('faults', { path: '/isCvvRequired', delayMs: 2500 });
  await control('faults', { path: '/commitOrder', delayMs: 2500 });
  await placeOrder(page);
  await page.waitForTimeout(DEBOUNCE_MS);
  await placeOrder(page);
  await confirmCvv(page);
  await page.waitForTimeout(DEBOUNCE_MS);
  await placeOrder(page);

  // Not even in another visit to checkout.
  await leaveCheckout(page);
  await press(page, 'cartScreen_checkoutButton');
  await confirmation(page);
  assert.equal((await requestsTo('/isCvvRequired')).length, 1);
  assert.equal((await commits()).length, 1);
});

test('who walks off while their order is under way is shown its confirmation', async () => {
  const page = await goToCheckout(app, { email: 'reader@example.com' });
  await control('faults', { path: '/commitOrder', delayMs: 4000 });
  await placeOrder(page);
  await confirmCvv(page);
  // The order has to be on its way before the customer leaves. Leaving earlier stops it, as the
  // next test shows.
  await page.waitForTimeout(DEBOUNCE_MS);
  await leaveCheckout(page);
  await page.getByRole('tab', { name: 'Home' }).click();
  await confirmation(page);
});

test('who goes back to the cart before their order has left places none, and is told so', async () => {
  const page = await goToCheckout(app, { email: 'reader@example.com' });
  // This request comes before the commit, so delaying it leaves three seconds in which the order
  // hasn't been sent and can still be stopped.
  await control('faults', { path: '/pay-page', delayMs: 3000 });
  const checking = page.waitForRequest(/pay-page/);
  await placeOrder(page);
  await confirmCvv(page);
  await checking;
  await press(page, 'checkoutScreen_reviewSubmit_editCartButton');
  await page.getByText('Your order was not placed, because you left the checkout.').waitFor();
  assert.equal((await commits()).length, 0);
});

test('who corrects the address just after the press orders nothing, and then what they have corrected', async () => {
  const page = await goToCheckout(app);
  await enterAddress(page);
  await payByCard(page);
  // Once is enough: the delay holds up the first press, while the second one further down gets its
  // summary without it.
  await control('faults', { path: '/getOrderSummary', delayMs: 2000, times: 1 });
  const looking = page.waitForRequest(/getOrderSummary/);
  await placeOrder(page);
  await looking;
  await press(page, 'checkoutScreen_shippingAddressSection_editButton');
  await page.getByRole('heading', { name: 'Nothing has been ordered' }).waitFor();
  await page.getByText('Your order was not placed, because you are changing it.').waitFor();
  await page.getByRole('button', { name: 'OK' }).last().click();
  await input(page, 'addressForm_AddressLine1').fill('7 Hill Road');
  await press(page, 'checkoutScreen_guestAddShippingAddressForm_continueButton');
  // The checking service doesn't know this street, so the customer has to insist on it.
  await page.getByText('Use As Entered').last().click();
  await page.getByTestId('checkoutScreen_shippingAddressSection_addressText').getByText('7 Hill Road').waitFor();
  // The first press is over for good. Saving the new address must not send the order that was
  // stopped.
  assert.equal((await commits()).length, 0);

  await control('faults', { path: '/commitOrder', delayMs: 2000 });
  const reply = page.waitForResponse(/commitOrder/);
  const sending = page.waitForRequest(/commitOrder/);
  await placeOrder(page);
  await sending;
  // What has left can't be changed any more.
  const editButton = page.getByTestId('checkoutScreen_shippingAddressSection_editButton').last();
  // The click has to time out. Its 500 ms lie well within the two seconds for which the commit is
  // held up, so the checkout is still there and it is the button that doesn't react.
  await assert.rejects(editButton.click({ timeout: 500 }));
  await confirmation(page);
  // The address is read from the gateway's answer, which shows what was really ordered and not
  // just what the page displays.
  const { order } = await (await reply).json();
  assert.equal(order.shippingGroups[0].shippingAddress.address1, '7 Hill Road');
});

test('the checkout of an order that was placed on another phone leads back to the cart', async () => {
  const page = await goToCheckout(app, { email: 'reader@example.com' });
  await quiet(page);
  // These calls go to the gateway past the page's own code, so the page still believes that its
  // order is open.
  const onAnotherPhone = gatewayOf(page);
  await onAnotherPhone('/ac', {});
  await onAnotherPhone('/../order-details/v1/commitOrder', {});
  await placeOrder(page);
  await confirmCvv(page);
  await page.getByText('There is nothing left to order.').waitFor();
  await page.getByText('Dismiss').click();
  await page.getByText('Your Cart is Empty!').waitFor();
  // Had the press placed the order a second time, there would be two.
  assert.equal((await commits()).length, 1);
});

test('an order whose confirmation got lost is found among those placed', async () => {
  const page = await goToCheckout(app, { email: 'reader@example.com' });
  // With `after` the gateway carries out the request first, and status 0 then loses the answer:
  // the order exists, but the page isn't told.
  await control('faults', { path: '/commitOrder', times: 1, status: 0, after: true });
  await placeOrder(page);
  await confirmCvv(page);
  const { number, total } = await confirmation(page);
  const [mail] = await outbox('mail');
  // The mail belongs to the order that was really placed, so the same number on the page shows
  // that the right one was found.
  assert.deepEqual([mail?.subject, total], [`Your order ${number}`, '$15.25']);
});

test('a guest whose confirmation got lost does not place the order again', async () => {
  // The gift card of $25 pays for this order, which is why no CVV step follows the press.
  const page = await goToCheckout(app, { pickedUp: [HOUND], eans: [], giftCards: [GIFT_CARDS.of25] });
  await enterEmail(page);
  await goOnFromPayment(page);
  await control('faults', { path: '/commitOrder', times: 1, status: 0, after: true });
  await placeOrder(page);
  await page.getByText('We could not confirm your order. Check your e-mail or order history').waitFor();
  await page.getByText('Dismiss').click();
  await page.getByText('Your Cart is Empty!').waitFor();
  assert.equal((await commits()).length, 1);
});

test('who signs out while their order is under way learns that it may have been placed', async () => {
  const page = await goToCheckout(app, { email: 'reader@example.com' });
  // The order is placed at once and its answer held back for six seconds, which leaves time to
  // walk off and sign out.
  await control('faults', { path: '/commitOrder', delayMs: 6000, after: true });
  await placeOrder(page);
  await confirmCvv(page);
  await page.waitForTimeout(DEBOUNCE_MS);
  await leaveCheckout(page);
  await signOut(page);
  await page.getByText('We could not confirm your order.').waitFor();
  assert.equal((await commits()).length, 1);
});

test("a refused order can be tried again, a guest's only so often", async () => {
  const page = await goToCheckout(app);
  await enterAddress(page);
  await payByCard(page);
  const refusal = { success: false, code: 'QF844', message: 'Declined' };
  // The refusal comes with status 200, so it has to be recognised by its body. Ten times is more
  // than the test needs: a fourth commit would be refused as well, and show up in the count.
  await control('faults', { path: '/commitOrder', status: 200, body: { response: refusal }, times: 10 });
  // The first two refusals invite another try; the third is told differently and ends it.
  for (const told of ['Failed to complete order.', 'Failed to complete order.', 'A verification error occurred.']) {
    await placeOrder(page);
    await page.getByText(told).waitFor();
    await page.waitForTimeout(DEBOUNCE_MS);
  }
  // The button may not be pressable any more, so a failed press is fine. What counts is that no
  // fourth commit leaves.
  await placeOrder(page).catch(() => {});
  assert.equal((await commits()).length, 3);
});
