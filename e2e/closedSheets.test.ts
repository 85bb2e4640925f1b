/*
 * Checks what happens when a sheet is closed, or worked on, while the reply to its save is still
 * on its way. pressAndClose holds the reply back, presses the button and closes the sheet; the
 * test then goes on as a customer would, and untilAnswered lets the late reply arrive at a chosen
 * point. What counts in the end is mostly the order itself, which factsOf reads from the commit
 * reply, or else the address, card or notice that the page shows.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page, Response } from 'playwright-core';
import { appInBrowser, control, outbox, requestsTo, signIn } from './app';
import {
  confirmation,
  confirmCvv,
  DEBOUNCE_MS,
  goOnFromPayment,
  goToCheckout,
  HOUND,
  placeOrder,
  press,
  quiet,
} from './checkoutSteps';
import { fillAddress, fillCard, input } from './forms';
import { openAccount } from './myAccount';

const app = appInBrowser();

/**
 * Must stay well above DEBOUNCE_MS, which pressAndClose waits out: of 2500 ms, about 1400 are left
 * for the test to act before the reply comes.
 */
const LATE_MS = 2500;

/** Presses a button whose reply comes late, and closes the sheet before. */
async function pressAndClose(page: Page, button: string, reply: { path: string; status?: number; body?: object }) {
  // A caller's status and body replace the reply, as in the test of the refused card; with a path
  // alone it is just delayed, and once only.
  await control('faults', { times: 1, delayMs: LATE_MS, ...reply });
  await page.getByText(button, { exact: true }).last().click();
  await page.getByLabel('close').last().click();
  // A press that follows sooner would be counted together with the last one and have no effect.
  await page.waitForTimeout(DEBOUNCE_MS);
}

/**
 * Counts the full delay from now. After pressAndClose the request is already some 1100 ms old, so
 * its reply is due well before this ends.
 */
const untilAnswered = (page: Page) => page.waitForTimeout(LATE_MS);

/**
 * Stops when the sheet offers the address as entered, without accepting it, so that callers decide
 * when and how it is saved.
 */
async function typeAddress(page: Page, street: string) {
  await fillAddress(page, street);
  await press(page, 'checkoutScreen_guestAddShippingAddressForm_continueButton');
  await page.getByText('Use As Entered').last().waitFor();
}

/**
 * Locators look the element up anew at each use, so these also find what a later save has put
 * there.
 */
const chosenAddress = (page: Page) => page.getByTestId('checkoutScreen_shippingAddressSection_addressText');
const chosenCard = (page: Page) => page.getByTestId('checkoutScreen_paymentDetails_creditCardNumber');

/** Opens the sheet for a new address, or for a new card, and closes it while what was entered is being saved. */
async function leaveNewAddress(page: Page) {
  await press(page, 'checkoutScreen_shippingAddressSection_editButton');
  await page.getByText('Add new shipping address').click();
  await typeAddress(page, '1 Main St');
  await pressAndClose(page, 'Use As Entered', { path: '/addShippingAddress' });
}
/**
 * Without a reply the card is saved late; the test of the refused card passes a body that turns it
 * down.
 */
async function leaveNewCard(page: Page, reply = {}) {
  await press(page, 'checkoutScreen_paymentDetails_editButton');
  await page.getByText('Add NEW', { exact: true }).click();
  await fillCard(page, '5555555555554444');
  await pressAndClose(page, 'Apply in checkout', { path: '/addBillingAddressAndCardDetails', ...reply });
}

/** Where an order goes and who pays it, as the gateway has taken it. */
async function factsOf(reply: Promise<Response>) {
  // The caller has to start waiting for the response before pressing "Place order", or a quick
  // reply could be missed. The card number is expected as its last four digits, such as '1111'.
  const { order } = await (await reply).json();
  return [order.shippingGroups[0].shippingAddress.address1, order.paymentGroups[0].creditCardNumber];
}

test('who leaves a new address and a new card and goes on with the former ones orders by these', async () => {
  const page = await goToCheckout(app, { email: 'reader@example.com' });
  await leaveNewAddress(page);
  // Goes on with the address that was in use before, while the new one may still be on its way to
  // the gateway.
  await press(page, 'checkoutScreen_selectShippingAddressCarousel_continueButton');
  await chosenAddress(page).getByText('12 Garden Street').waitFor();
  await leaveNewCard(page);
  await goOnFromPayment(page);
  await chosenCard(page).getByText('*1111').waitFor();

  const reply = page.waitForResponse(/commitOrder/);
  await placeOrder(page);
  await confirmCvv(page);
  assert.deepEqual(await factsOf(reply), ['12 Garden Street', '1111']);
});

test('what a customer types next stays when the last address and card are saved, and they order by it', async () => {
  const page = await goToCheckout(app, { email: 'reader@example.com' });
  await leaveNewAddress(page);
  await page.getByText('Add new shipping address').click();
  await typeAddress(page, '2 Main St');
  // The first address is answered now, after the second was typed but before it is accepted. If
  // that reply reset the form or closed the sheet, '2 Main St' would be lost here.
  await untilAnswered(page);
  await page.getByText('Use As Entered').last().click();
  await chosenAddress(page).getByText('2 Main St').waitFor();
  await leaveNewCard(page);
  await page.getByText('Add NEW', { exact: true }).click();
  await fillCard(page, '6011000990139424');
  await untilAnswered(page);
  await page.getByText('Apply in checkout').click();
  await chosenCard(page).getByText('*9424').waitFor();

  const reply = page.waitForResponse(/commitOrder/);
  // No confirmCvv follows: with a card typed in during this checkout, the commit comes without
  // that question, unlike with the stored card above.
  await placeOrder(page);
  assert.deepEqual(await factsOf(reply), ['2 Main St', '9424']);
});

test('who works on in a step that is still being saved finds it as they have left it, and orders by that', async () => {
  const page = await goToCheckout(app, { email: 'reader@example.com' });
  await press(page, 'checkoutScreen_shippingAddressSection_editButton');
  await page.getByText('Add new shipping address').click();
  await typeAddress(page, '1 Main St');
  await page.getByText('Use As Entered').last().click();
  await chosenAddress(page).getByText('1 Main St').waitFor();
  await press(page, 'checkoutScreen_shippingAddressSection_editButton');
  await page.getByText('12 Garden Street').click();
  // Set just before the press, so that choosing 12 Garden Street is what takes long. The customer
  // changes back to 1 Main St meanwhile, and the late reply must not undo that.
  await control('faults', { path: '/selectShippingAddress', times: 1, delayMs: LATE_MS });
  await press(page, 'checkoutScreen_selectShippingAddressCarousel_continueButton');
  await page.getByText('1 Main St').click();
  // The same button is pressed again, so this pause also has to outlast DEBOUNCE_MS.
  await quiet(page);
  await press(page, 'checkoutScreen_selectShippingAddressCarousel_continueButton');
  await chosenAddress(page).getByText('1 Main St').waitFor();

  await press(page, 'checkoutScreen_paymentDetails_editButton');
  await page.getByText('Add NEW', { exact: true }).click();
  await fillCard(page, '5555555555554444');
  await page.getByText('Apply in checkout').click();
  await chosenCard(page).getByText('*4444').waitFor();
  await press(page, 'checkoutScreen_paymentDetails_editButton');
  await page.getByLabel(/^Select, Visa/).click();
  // The same with a card: the choice of the Visa is held up while another card is typed, and the
  // typed one must win.
  await control('faults', { path: '/selectPayment', times: 1, delayMs: LATE_MS });
  await goOnFromPayment(page);
  await page.getByText('Add NEW', { exact: true }).click();
  await fillCard(page, '6011000990139424');
  await quiet(page);
  await page.getByText('Apply in checkout').click();
  await chosenCard(page).getByText('*9424').waitFor();

  const reply = page.waitForResponse(/commitOrder/);
  await placeOrder(page);
  assert.deepEqual(await factsOf(reply), ['1 Main St', '9424']);
});

test('a guest who corrects an address while it is being saved has their order sent to the right one', async () => {
  const page = await goToCheckout(app);
  await typeAddress(page, '1 Main St');
  await pressAndClose(page, 'Use As Entered', { path: '/addShippingAddress' });
  // Only the street is typed again; the other fields must have kept what typeAddress entered.
  await input(page, 'addressForm_AddressLine1').fill('2 Main St');
  await untilAnswered(page);
  await press(page, 'checkoutScreen_guestAddShippingAddressForm_continueButton');
  await page.getByText('Use As Entered').last().click();
  await chosenAddress(page).getByText('2 Main St').waitFor();
  const sent = (await requestsTo('/addShippingAddress')).map(({ body }) => (body as { address1: string }).address1);
  // Both saves must have gone out, in this order: the correction is sent as a request of its own
  // and comes last.
  assert.deepEqual(sent, ['1 Main St', '2 Main St']);
});

test('a card that is refused late neither disturbs who types the next one, nor keeps that from the order', async () => {
  const page = await goToCheckout(app, { email: 'reader@example.com' });
  // The refusal is carried by the body, as the status is 200.
  const formExceptions = [{ errorCode: 'creditcardnotValid', localizedMessage: 'The bank says no.' }];
  await leaveNewCard(page, { status: 200, body: { formError: true, formExceptions } });
  await page.getByText('Add NEW', { exact: true }).click();
  await fillCard(page, '6011000990139424');
  await page.getByText('Apply in checkout').click();
  // The notice has to name the refused card, 4444, since the customer is already busy with the one
  // ending in 9424. Dismissing it must leave that one chosen.
  await page.getByText('Your card ending in 4444').waitFor();
  await page.getByText('Dismiss').click();
  await chosenCard(page).getByText('*9424').waitFor();
});

/** Has a code sent, and enters it. */
async function enterOneTimeCode(page: Page) {
  await page.getByText('Text my phone number').click();
  await page.getByText('Send Code').click();
  // Takes the latest message, because a test that asks for a second code finds the first one in
  // the outbox too.
  const message = (await outbox('sms')).at(-1);
  // The whole code is put into the first box.
  await page.getByLabel('Digit 1 of 6').fill(String(message?.code));
}

test('a one-time code that is accepted late leaves the next request for one alone', async () => {
  // The list holds the same number 60 times, so goToCheckout adds one copy after the other.
  // Placing an order of this size asks for a one-time code, which the single copies above do not.
  const page = await goToCheckout(app, { email: 'reader@example.com', eans: Array(60).fill(HOUND) });
  await placeOrder(page);
  await enterOneTimeCode(page);
  await pressAndClose(page, 'Verify', { path: '/rea/vot' });
  await placeOrder(page);
  await page.getByText('Two Step Verification').waitFor();
  // The first code is accepted only now, with the sheet for the second request open. That sheet
  // must stay, or there would be nowhere to enter the next code.
  await untilAnswered(page);
  await enterOneTimeCode(page);
  await page.getByText('Verify', { exact: true }).click();
  await confirmCvv(page);
  await confirmation(page);
});

test('who closes the sheet for another address of a placed order learns that the parcel still goes to the old one', async () => {
  const page = await app.open();
  await signIn(page);
  await openAccount(page);
  await page.getByTestId('accountScreen_orderHistoryItem_2800000101').click();
  await page.getByText('CHANGE SHIPPING ADDRESS').click();
  await fillAddress(page, '5 Elm St');
  await page.getByText('Use this address').click();
  // The address book turns the address down in a reply with status 200, after the sheet has been
  // closed.
  const body = { response: { success: false, code: 'QF601', message: 'We do not know this street.' } };
  await control('faults', { path: '/addAddressToProfile', times: 1, delayMs: LATE_MS, status: 200, body });
  await page.getByText('Use As Entered').last().click();
  // Waits until the offer is gone, so that the press on close meets the sheet that remains.
  await page.getByText('Use As Entered').last().waitFor({ state: 'detached' });
  await page.getByLabel('close').last().click();
  // The notice can only come with the late refusal, so this wait spans the rest of the delay and
  // needs no untilAnswered.
  await page.getByText('Your order', { exact: true }).waitFor();
});
