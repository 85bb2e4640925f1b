import { test } from 'node:test';
import { appInBrowser, control, signIn } from './app';
import { fillAddress, fillCard } from './forms';
import { openScreen } from './openScreen';

const app = appInBrowser();

test('a customer saves a card, and reads above its form why a new billing address was refused', async () => {
  const page = await app.open();
  await signIn(page);
  await openScreen(page, 'Account_Payment_Methods');
  await page.getByText('+ Add New Payment').click();

  await control('faults', {
    path: '/addAddressToProfile',
    times: 1,
    status: 200,
    body: { response: { success: false, code: 'QF601', message: 'We do not know this street.' } },
  });
  await page.getByText('Add NEW BILLING ADDRESS').click();
  await fillAddress(page, '1 Main St');
  await page.getByTestId('checkoutScreen_guestAddShippingAddressForm_continueButton').last().click();
  await page.getByText('Use As Entered').click();
  // A click fails on what something else covers.
  await page.getByText('We do not know this street.').click({ trial: true });

  await fillCard(page, '5555555555554444');
  await page.getByRole('button', { name: 'Save card' }).click();
  await page.getByText('Mastercard *4444').waitFor();
});
