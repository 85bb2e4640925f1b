/*
 * Takes guests and customers through checkout up to the placed order, including the less straight
 * ways: corrected or deleted cards, gift cards, pickup and steps left half done. `goToCheckout`
 * sets up the cart and the account, the step helpers fill in address, card and email, and
 * `placeOrder` is followed by `confirmation` or by a look into the reply to `commitOrder`. Screens
 * can stay in the document below newer ones, which is why many locators end in `last()`.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, outbox } from './app';
import {
  CARD_NUMBER,
  commits,
  confirmation,
  confirmCvv,
  DEBOUNCE_MS,
  enterAddress,
  enterEmail,
  GIFT_CARDS,
  goOnFromPayment,
  goToCheckout,
  HOUND,
  JANE_EYRE,
  payByCard,
  placeOrder,
  press,
  quiet,
} from './checkoutSteps';
import { fillCard, input } from './forms';

const app = appInBrowser();

const PRIDE_AND_PREJUDICE = '9780000110107';
const E_READER = '2100000610105';
const GIFT_CARD_BY_EMAIL = '2100000510115';

test('a guest ships a book and pays with a new card, of which only the card processor hears', async () => {
  const page = await goToCheckout(app);
  // A step counts as reached when its heading has the focus, not merely when it is visible.
  const reach = (step: string) => page.getByRole('heading', { name: step }).and(page.locator(':focus')).waitFor();
  const hearing = new Set<string>();
  // Registered before the card is typed. It notes the path of each request whose body holds the
  // plain card number; `postData()` is null for a request without a body.
  page.on('request', (request) => {
    if (request.postData()?.includes(CARD_NUMBER)) hearing.add(new URL(request.url()).pathname);
  });
  await enterAddress(page);
  await reach('Payment Details');
  await payByCard(page);
  await reach('Review & Submit');
  await page.getByText('1 item to be delivered').waitFor();
  await placeOrder(page);

  const { number, total } = await confirmation(page);
  assert.equal(total, '$15.25');
  assert.equal((await commits()).length, 1);
  assert.deepEqual([...hearing], ['/card-processor/pay-page']);
  // Gathers what outlives the screen, both storages and the history state, into one string that
  // can be searched for the number.
  const kept = await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }, history.state]));
  assert.ok(!kept.includes(CARD_NUMBER));
  const [mail] = await outbox('mail');
  // Without a mail, `mail` is undefined, and thanks to `?.` the comparison fails rather than the
  // property access.
  assert.deepEqual([mail?.to, mail?.subject], ['ada@example.com', `Your order ${number}`]);

  await page.getByText('CONTINUE SHOPPING').last().click();
  await page.getByRole('tab', { name: 'Cart' }).click();
  await page.getByText('Your Cart is Empty!').waitFor();
});

test('a guest who corrects their card while it is being added pays by the one that they typed last', async () => {
  const page = await goToCheckout(app);
  await enterAddress(page);
  await fillCard(page, CARD_NUMBER);
  await enterEmail(page);
  // Holds the first card's request back by 1500 ms, so that the second number is typed while the
  // first is being added.
  await control('faults', { path: '/addBillingAddressAndCardDetails', times: 1, delayMs: 1500 });
  const isAdded = page.waitForResponse(/addBillingAddressAndCardDetails/);
  await goOnFromPayment(page);
  await fillCard(page, '5555555555554444');
  // The late reply to the first card must not win over the number typed since. Once it is in and
  // the page is quiet, going on again has to add the second card.
  await isAdded;
  await quiet(page);
  await goOnFromPayment(page);
  await page.getByText('*4444').waitFor();
});

test('a guest pays by gift cards alone, and gives no card', async () => {
  const page = await goToCheckout(app, { giftCards: [GIFT_CARDS.of25] });
  await enterAddress(page);
  await page.getByText('1 x Q&F Gift Card').waitFor();
  await page.getByText('1 item to be delivered').waitFor();
  // Nobody knows yet where the confirmation goes.
  await placeOrder(page);
  await enterEmail(page);
  await goOnFromPayment(page);
  await page.getByText('1 item to be delivered').waitFor();
  // Keeps the two presses on the order button `DEBOUNCE_MS` apart, so that the second is not taken
  // for a repeat of the one made before the email was known.
  await page.waitForTimeout(DEBOUNCE_MS);
  await placeOrder(page);
  assert.equal((await confirmation(page)).total, '$0.00');
});

test('a card that a guest has typed is still there when a gift card no longer pays for everything', async () => {
  const page = await goToCheckout(app);
  await enterAddress(page);
  await fillCard(page, CARD_NUMBER);
  const number = page.locator('input[autocomplete="cc-number"]').last();
  await page.getByRole('button', { name: 'Add Gift Card' }).click();
  await page.getByRole('textbox', { name: 'Gift Card Number' }).fill(GIFT_CARDS.of25);
  await page.getByRole('textbox', { name: 'PIN' }).fill('1234');
  await page.keyboard.press('Enter');
  // Once the gift card covers the order, the number field has to disappear. Unticking the gift
  // card has to bring it back with the digits as typed.
  await number.waitFor({ state: 'hidden' });
  await page.getByRole('checkbox', { name: 'Q&F Gift Card ending in 0123' }).click();
  await number.waitFor();
  // The field may show the digits in groups, so spaces are taken out before the comparison.
  assert.equal((await number.inputValue()).replaceAll(' ', ''), CARD_NUMBER);
});

test('a gift card pays for a part, and a new card for the rest', async () => {
  const page = await goToCheckout(app, { eans: [HOUND, PRIDE_AND_PREJUDICE, E_READER], giftCards: [GIFT_CARDS.of25] });
  await enterAddress(page);
  await payByCard(page);
  await page.getByText('3 items to be delivered').waitFor();
  // Read before ordering, so that the confirmation is held to what the customer was shown as left
  // to pay, not to a fixed amount.
  const toPay = await page.getByTestId('checkoutScreen_orderTotal').innerText();
  await placeOrder(page);
  assert.equal((await confirmation(page)).total, toPay);
});

test('a guest picks up in a store, sends somebody else and gets a text message', async () => {
  const page = await goToCheckout(app, { eans: [], pickedUp: [HOUND], os: 'ios' });
  await press(page, 'checkoutScreen_deliveryOptions_editButton');
  await page.getByText('Receive a text when your order is ready').click();
  await page.getByText('Will someone else pick up your order?').click();
  await press(page, 'checkoutScreen_deliveryOptions_continueButton');
  // Both boxes are ticked and their fields still empty, so going on has to be refused with all
  // three of these messages.
  for (const mistake of ['A valid phone number is required', 'Fist Name is required', 'Last Name is required']) {
    await page.getByText(mistake).waitFor();
  }
  const form = 'checkoutScreen_changeDeliveryOptionList';
  await input(page, `${form}_textNotificationPhoneField`).fill('2125550142');
  await input(page, `${form}_proxyPickupFirstNameField`).fill('Grace');
  await input(page, `${form}_proxyPickupLastNameField`).fill('Friend');
  await input(page, `${form}_proxyPickupEmailField`).fill('grace@example.com');
  await page.waitForTimeout(DEBOUNCE_MS);
  await press(page, 'checkoutScreen_deliveryOptions_continueButton');
  await page.getByText('Grace Friend').waitFor();

  // What is picked up says nothing about where the customer lives.
  await fillCard(page, CARD_NUMBER);
  await page.getByText('ADD BILLING ADDRESS').click();
  await enterAddress(page);
  await enterEmail(page);
  await goOnFromPayment(page);
  await page.getByText('1 item to be picked up in store').waitFor();
  await placeOrder(page);
  await confirmation(page);
});

test('whoever opens a step gets what it shows before anything that the cart below still lacks', async () => {
  const page = await goToCheckout(app, { email: 'reader@example.com', replyMs: 500 });
  // The wait is set up before the steps are opened, so the call cannot slip by. It marks the
  // moment at which the calls of the two steps must already have gone out.
  const isAskedOfCart = page.waitForRequest(/getSaveForLaterList/);
  const asked: string[] = [];
  page.on('request', (request) => asked.push(request.url()));
  await press(page, 'checkoutScreen_shippingAddressSection_editButton');
  await press(page, 'checkoutScreen_paymentDetails_editButton');
  await isAskedOfCart;
  // Looks at requests sent, not answered: what counts is the order of asking.
  for (const call of [/getAddressDetails$/, /getCreditCardList$/]) assert.ok(asked.some((url) => call.test(url)));
});

async function addCard(page: Page) {
  await fillCard(page, '5555555555554444');
  await page.getByText('Apply in checkout').click();
}

test('a customer sends the order to another address than usual, and pays with another card', async () => {
  const page = await goToCheckout(app, { email: 'reader@example.com' });
  await press(page, 'checkoutScreen_shippingAddressSection_editButton');
  await page.getByText('Add new shipping address').click();
  await enterAddress(page);
  await page.getByTestId('checkoutScreen_shippingAddressSection_addressText').getByText('1 Main St').waitFor();

  await press(page, 'checkoutScreen_paymentDetails_editButton');
  await page.getByText('Add NEW', { exact: true }).click();
  await addCard(page);
  await page.getByText('*4444').last().waitFor();

  // The bank has just seen the card's code, so nobody asks for it.
  const reply = page.waitForResponse(/commitOrder/);
  // The wait for the reply was begun before this press. It lets the test read the order as the
  // service took it, rather than as the screen shows it.
  await placeOrder(page);
  await confirmation(page);
  const { order } = await (await reply).json();
  assert.equal(order.shippingGroups[0].shippingAddress.address1, '1 Main St');
  assert.equal(order.paymentGroups[0].creditCardNumber, '4444');
});

test('who comes back by way of the cart can still send the order elsewhere', async () => {
  const page = await goToCheckout(app, { email: 'reader@example.com' });
  await press(page, 'checkoutScreen_shippingAddressSection_editButton');
  await page.getByText('Add new shipping address').click();
  await enterAddress(page);
  // A locator is looked up anew at each use, so `last()` means the first checkout's address here
  // and the second's after the way through the cart.
  const address = page.getByTestId('checkoutScreen_shippingAddressSection_addressText').last();
  await address.getByText('1 Main St').waitFor();

  // Until then, the review may still come and go.
  await page.waitForLoadState('networkidle');
  await press(page, 'checkoutScreen_reviewSubmit_editCartButton');
  await press(page, 'cartScreen_checkoutButton');
  // The first checkout stays below.
  const editButtons = page.getByTestId('checkoutScreen_shippingAddressSection_editButton');
  // `nth` counts from 0, so 1 is the second checkout. Unlike `last()`, it waits until that one
  // exists instead of pressing the button of the first.
  await editButtons.nth(1).click();
  await page.getByText('12 Garden Street').last().click();
  await press(page, 'checkoutScreen_selectShippingAddressCarousel_continueButton');
  await address.getByText('12 Garden Street').waitFor();

  const reply = page.waitForResponse(/commitOrder/);
  await placeOrder(page);
  // The usual card was not typed in during this checkout, so its code is asked for before the
  // order goes out.
  await confirmCvv(page);
  const { order } = await (await reply).json();
  assert.equal(order.shippingGroups[0].shippingAddress.address1, '12 Garden Street');
});

test('a new customer adds their first address and their first card', async () => {
  const page = await goToCheckout(app, {
    email: 'newcomer@example.com',
    eans: [HOUND, GIFT_CARD_BY_EMAIL],
    pickedUp: [JANE_EYRE],
  });
  await page.getByText('+ add shipping address').click();
  await enterAddress(page);
  await press(page, 'checkoutScreen_paymentDetails_addCreditDebitButton');
  await addCard(page);
  // One part each for the shipped book, the gift card by email and the book for pickup. `exact` is
  // needed because '1 item to be delivered' is also the beginning of the electronic one.
  for (const part of [
    '1 item to be delivered',
    '1 item to be delivered electronically',
    '1 item to be picked up in store',
  ]) {
    await page.getByText(part, { exact: true }).waitFor();
  }
  await placeOrder(page);
  await confirmation(page);
});

test('an order whose card is deleted is paid by the usual one', async () => {
  const page = await goToCheckout(app, { email: 'reader@example.com' });
  await press(page, 'checkoutScreen_paymentDetails_editButton');
  await page.getByText('Add NEW', { exact: true }).click();
  await addCard(page);
  const payer = page.getByTestId('checkoutScreen_paymentDetails_creditCardNumber').last();
  await payer.getByText('*4444').waitFor();

  await press(page, 'checkoutScreen_paymentDetails_editButton');
  // '../..' climbs two elements up from the text, so that EDIT is looked for beside this card and
  // not beside another.
  const tile = page.getByText('Mastercard *4444').last().locator('../..');
  await tile.getByText('EDIT', { exact: true }).click();
  await page.getByRole('button', { name: 'Delete this card' }).click();
  await page.getByRole('button', { name: 'DELETE CARD' }).click();
  // After the deletion another card has to be marked as chosen before the step is left; the payer
  // below then ends in 1111 instead of 4444.
  await page.getByText('Selected').last().waitFor();
  await goOnFromPayment(page);
  await payer.getByText('*1111').waitFor();
});

test('what the customer has opened and typed stays, however late everything else comes', async () => {
  // Replies come 400 ms late, so the fields are filled while data may still be arriving. Both are
  // read after `quiet`, when late answers have had their chance to overwrite them.
  const page = await goToCheckout(app, { email: 'reader@example.com', pickedUp: [JANE_EYRE], replyMs: 400 });
  await press(page, 'checkoutScreen_deliveryOptions_editButton');
  await page.getByText('Will someone else pick up your order?').click();
  const pickupName = input(page, 'checkoutScreen_changeDeliveryOptionList_proxyPickupFirstNameField');
  await pickupName.fill('Grace');
  await press(page, 'checkoutScreen_paymentDetails_editButton');
  await page.getByText('Add NEW', { exact: true }).click();
  const cardName = page.locator('input[autocomplete="cc-name"]').last();
  await cardName.fill('Ada Reader');

  await quiet(page);
  assert.equal(await cardName.inputValue(), 'Ada Reader');
  assert.equal(await pickupName.inputValue(), 'Grace');
});

test('who goes on with one step stays at another in which they have typed', async () => {
  const page = await goToCheckout(app);
  await enterAddress(page);
  await payByCard(page);
  await page.getByText('1 item to be delivered').waitFor();

  await press(page, 'checkoutScreen_shippingAddressSection_editButton');
  const street = input(page, 'addressForm_AddressLine1');
  await street.fill('2 Main St');
  // Leaves the address step open with a changed street and goes on with payment. The payment step
  // has to close, the address step must not.
  await press(page, 'checkoutScreen_paymentDetails_editButton');
  await goOnFromPayment(page);
  await page.getByTestId('checkoutScreen_paymentDetails_editButton').last().waitFor();
  assert.equal(await street.inputValue(), '2 Main St');
  // While the changed address is not confirmed, the order cannot be placed. Once it is, the order
  // has to carry the new street.
  assert.ok(await page.getByTestId('checkoutScreen_placeOrderButton').last().isDisabled());

  await press(page, 'checkoutScreen_guestAddShippingAddressForm_continueButton');
  await page.getByText('Use As Entered').last().click();
  const reply = page.waitForResponse(/commitOrder/);
  await placeOrder(page);
  const { order } = await (await reply).json();
  assert.equal(order.shippingGroups[0].shippingAddress.address1, '2 Main St');
});
