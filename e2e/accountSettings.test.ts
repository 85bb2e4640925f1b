/*
 * Walks through the settings, the address book and the notifications of an account, and checks
 * after a change what the page shows and, in places, how many requests it took. The small
 * functions at the top find rows, buttons and fields by the names a customer meets. Faults at the
 * sandbox refuse, delay or lose an answer, and are set just before the step they are meant for.
 * The last test searches page, storage and memory for the customer's data, first to find it and
 * then to find none.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, enterAsGuest, fillSignInForm, followLink, outbox, requestsTo, signIn } from './app';
import { leaveCheckout } from './checkoutSteps';
import { visitEveryPage } from './everyPage';
import { fillAddress, input } from './forms';
import { textsInMemory } from './memory';
import { openMyAccount, signOut } from './myAccount';
import { watchRequests } from './quiet';

const app = appInBrowser();

const PATH = '/updateUserDetails';
const NEW_PASSWORD = 'Analytical1';

/**
 * Pages that were left can stay in the document, hidden. Those are filtered out first, because
 * last() alone could settle on one of them and wait in vain.
 */
const isShown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).last().waitFor();
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).last().click();

async function openSettings(page: Page) {
  await openMyAccount(page);
  await press(page, /^Account Settings/);
}

/** Fills in the page that a row of the settings opens, and saves it. */
async function change(page: Page, setting: string, entries: Record<string, string>) {
  await press(page, new RegExp(`^${setting}`));
  for (const [label, text] of Object.entries(entries)) {
    // Anchored at the start: “Phone Number,” would otherwise match “Confirm Phone Number,” too,
    // and Playwright refuses to fill in two fields at once.
    await page.getByRole('textbox', { name: new RegExp(`^${label},`) }).fill(text);
  }
  await press(page, 'Save Changes');
}

const newNumber = (number: string) => ({ 'Phone Number': number, 'Confirm Phone Number': number });

async function enterOneTimeCode(page: Page) {
  await page.getByText('Text my phone number').click();
  await press(page, 'Send Code');
  const [message] = await outbox('sms');
  // The whole code goes into the first box, and the form has to spread it over all six.
  await page.getByLabel('Digit 1 of 6').fill(String(message?.code));
  await press(page, 'Verify');
}

test('a customer changes name, phone number and password, and signs in with the new one', async () => {
  const page = await app.open();
  await signIn(page);
  await openSettings(page);

  await change(page, 'Name', { 'First Name': 'Augusta', 'Last Name': 'King' });
  await isShown(page, 'Augusta King');

  await change(page, 'Mobile Phone Number', newNumber('2125550199'));
  await isShown(page, 'Changing your phone number will remove your saved payment methods');
  await enterOneTimeCode(page);
  await isShown(page, '(212) 555-0199');

  // Who has just entered a code isn't asked for another.
  await change(page, 'Change Password', {
    'Current Password': 'Passw0rd1',
    'New Password': NEW_PASSWORD,
    'Confirm New Password': NEW_PASSWORD,
  });
  await isShown(page, 'Changes saved');

  await signOut(page);
  await page.getByTestId('welcome_Signin').last().click();
  await fillSignInForm(page, 'reader@example.com', NEW_PASSWORD);
  await page.getByRole('tab', { name: 'Home' }).waitFor();
  // After a new sign-in the name has to come from the account, not from what the page still held.
  await openSettings(page);
  await isShown(page, 'Augusta King');
});

test('a customer learns what has become of a change that is refused, slow, lost on its way or lost on the way back', async () => {
  const page = await app.open();
  await signIn(page, 'newcomer@example.com');
  await openSettings(page);

  const message = 'This name is taken.';
  // The refusal comes with status 200, so success in the body has to decide, and the old name
  // stays.
  await control('faults', { path: PATH, times: 1, status: 200, body: { response: { success: false, message } } });
  await change(page, 'Name', { 'First Name': 'Augusta' });
  await isShown(page, message);
  await press(page, 'Dismiss');
  await isShown(page, 'Nora Newcomer');

  await control('faults', { path: PATH, times: 1, delayMs: 2000 });
  await change(page, 'Name', { 'First Name': 'Augusta' });
  // The answer takes two seconds, and until then the old name stands.
  await isShown(page, 'Nora Newcomer');
  await isShown(page, 'Changes saved');
  await isShown(page, 'Augusta Newcomer');

  await control('faults', { path: PATH, times: 1, status: 0 });
  await change(page, 'Name', { 'First Name': 'Ada' });
  await isShown(page, 'The connection was lost, and nothing has changed. Please try again.');
  await press(page, 'Dismiss');

  // Here the service makes the change and just its answer is lost, so the app must find out that
  // the new name holds. In the case before, the change itself didn't arrive.
  await control('faults', { path: PATH, times: 1, status: 0, after: true });
  await change(page, 'Name', { 'First Name': 'Ada' });
  await isShown(page, 'Ada Newcomer');
});

test('a customer keeps another address, prefers it, corrects it, and gives up the former one', async () => {
  const page = await app.open();
  await signIn(page);
  await openMyAccount(page);
  await press(page, /^Address Book/);
  await press(page, '+ Add new address');
  await fillAddress(page, '1 Main St');
  await press(page, 'Continue');
  await press(page, 'Use As Entered');
  await page.getByRole('radio', { name: /^set as default, .*1 Main St/ }).click();
  // The address is the default by now, and a second press must send nothing: the count below stays
  // at one.
  await page.getByRole('radio', { name: /^default, .*1 Main St/ }).click();

  await press(page, /^Edit 1 Main St/);
  await input(page, 'addressForm_AddressLine1').fill('2 Main St');
  await press(page, 'Save address');
  await press(page, 'Use As Entered');
  await page.getByRole('radio', { name: /^default, .*2 Main St/ }).waitFor();
  assert.equal((await requestsTo('/updateAddressOnProfile')).length, 1);
  assert.equal((await requestsTo('/setDefaultAddressOnProfile')).length, 1);

  await press(page, /^Edit 12 Garden Street/);
  await press(page, 'Delete this address');
  // The address is deleted although the answer is lost, so it has to go from the page all the
  // same.
  await control('faults', { path: '/deleteAddress', times: 1, status: 0, after: true });
  await press(page, 'Delete Address');
  await page.getByText('12 Garden Street').waitFor({ state: 'detached' });
});

for (const who of ['guest', 'customer'] as const) {
  test(`a ${who} lets news be pushed to the phone, and finds that so at the next start`, async () => {
    const page = await app.open();
    if (who === 'guest') await enterAsGuest(page);
    else await signIn(page);
    // The state is part of the search: news(false) finds the box while it's unchecked, so the
    // click also proves that it was off at first.
    const news = (checked: boolean) => page.getByRole('checkbox', { name: /^Offers, news/, checked });
    await openMyAccount(page);
    await press(page, /^Notifications/);
    await news(false).click();
    await news(true).waitFor();

    // The app starts anew in the same browser, where its storage is kept.
    await followLink(page, '/');
    await openMyAccount(page);
    await press(page, /^Notifications/);
    await news(true).waitFor();
  });
}

/** Name, addresses and number of the customer, one of their lists and orders, and what they have searched for. */
const marksOfCustomer = [
  'Ada',
  'reader@example.com',
  '12 Garden Street',
  '2125550142',
  'Someday',
  '2800000103',
  'holmes',
];
/**
 * Whole words count: “Ada” isn't found in “Adapter”. The marks keep their order, so the result can
 * be compared with the full list.
 */
const marksIn = (texts: string[]) =>
  marksOfCustomer.filter((mark) => texts.some((text) => new RegExp(`\\b${mark}\\b`).test(text)));

test('after signing out nothing of the customer is left: not on the page, on the phone or in memory', async () => {
  const page = await app.open();
  await signIn(page);
  const answered = watchRequests(page);
  await followLink(page, '/w/t/1?ean=9780000110107');
  await page.getByRole('button', { name: 'Add to Cart', exact: true }).click();
  await isShown(page, 'Added to cart');
  await visitEveryPage(page, answered);
  // Unless each mark is found now, finding none after signing out would prove nothing.
  assert.deepEqual(marksIn(await textsInMemory(page)), marksOfCustomer);

  await leaveCheckout(page);
  await signOut(page);
  // The last page stays in memory until another one has opened.
  await page.getByTestId('welcome_Signin').last().click();
  await page.getByLabel('Your email address').waitFor();
  const shown = await page.locator('body').innerText();
  const stored = await page.evaluate(() => Object.values(localStorage));
  assert.deepEqual(marksIn([shown, ...stored, ...(await textsInMemory(page))]), []);
});
