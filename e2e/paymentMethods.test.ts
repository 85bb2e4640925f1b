/*
 * Adds cards to an account while the services refuse, lose or delay what is sent. Both tests start
 * from openPaymentMethods, which signs in and leaves the list of cards open. Faults are set right
 * before the press they are meant for, and DEBOUNCE_MS is waited out before a button is pressed
 * again.
 */
import { equal } from 'node:assert/strict';
import { test } from 'node:test';
import { appInBrowser, control, requestsTo, signIn } from './app';
import { DEBOUNCE_MS } from './checkoutSteps';
import { fillAddress, fillCard } from './forms';
import { openAccount } from './myAccount';

const app = appInBrowser();

async function openPaymentMethods() {
  const page = await app.open();
  await signIn(page);
  await openAccount(page);
  await page.getByText('Payment Methods').click();
  return page;
}

test('a customer saves a card under a new address, which is refused, then lost, and stands in their book once', async () => {
  const page = await openPaymentMethods();
  await page.getByText('+ Add New Payment').click();
  await page.getByText('Add NEW BILLING ADDRESS').click();
  await fillAddress(page, '1 Main St');
  await page.getByTestId('checkoutScreen_guestAddShippingAddressForm_continueButton').last().click();

  const path = '/addAddressToProfile';
  // The refusal is in the body, while the HTTP status stays 200; the app has to read success and
  // show the message.
  const body = { response: { success: false, code: 'QF601', message: 'We do not know this street.' } };
  await control('faults', { path, times: 1, status: 200, body });
  await page.getByText('Use As Entered').click();
  // A click fails on what something else covers.
  await page.getByText('We do not know this street.').click({ trial: true });

  // Nor does anybody say what has become of the second try.
  await control('faults', { path, times: 1, status: 0, after: true });
  // Reading the address book fails as well, so the app can't find out whether the address was
  // saved, and has to say that it got no answer.
  await control('faults', { path: '/getAddressDetails', times: 2, status: 0 });
  await page.waitForTimeout(DEBOUNCE_MS);
  await page.getByText('Use As Entered').click();
  await page.getByText(/We got no answer/).waitFor();
  await page.waitForTimeout(DEBOUNCE_MS);
  await page.getByText('Use As Entered').click();
  await page.getByText('1 Main St').last().waitFor();
  // Three presses but two requests: one refused, one lost. By the third press the book can be read
  // again and already holds the address, so it must not be sent once more.
  equal((await requestsTo(path)).length, 2);

  await fillCard(page, '5555555555554444');
  await page.getByRole('button', { name: 'Save card' }).click();
  await page.getByText('Mastercard *4444').waitFor();
});

test('the next card can be typed while the last one is still being saved', async () => {
  const page = await openPaymentMethods();
  await page.getByText('+ Add New Payment').click();
  await fillCard(page, '5555555555554444');
  // Holds the answer back for three seconds, long enough to close the form and open a new one
  // while the first card is still being saved.
  await control('faults', { path: '/addCreditCardOnProfile', delayMs: 3000 });
  await page.getByRole('button', { name: 'Save card' }).click();
  await page.getByLabel('close').last().click();
  await page.waitForTimeout(DEBOUNCE_MS);

  await page.getByText('+ Add New Payment').click();
  const number = page.locator('input[autocomplete="cc-number"]').last();
  await number.fill('4012888888881881');
  // The first card in the list marks the end of its saving, the moment at which the new form could
  // be closed or emptied. The field shows its digits in groups of four, hence the blanks in the
  // expected value.
  await page.getByText('Mastercard *4444').waitFor();
  equal(await number.inputValue(), '4012 8888 8888 1881');
});
