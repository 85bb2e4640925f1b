/*
 * Takes customers and guests through signing in, creating an account, unlocking one and signing
 * out, and checks where they end up. The helpers for both forms send them off without waiting for
 * the outcome, so the same steps serve for successes and refusals; the tests then wait for the
 * app's tabs or a message. Faults are set at the sandbox before the step that meets them. Both
 * forms can be in the document at once, so a field has to be sought with care.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, followLink, pressBack, requestsTo } from './app';
import { signOut } from './myAccount';

const app = appInBrowser();

const PASSWORD = 'Passw0rd1';
const NEW_PASSWORD = 'Analytical1';

const press = (page: Page, testId: string) => page.getByTestId(testId).last().click();
const isShown = (page: Page, text: string) => page.getByText(text).last().waitFor();
/**
 * This tab is there once the app has let somebody in, so its arrival stands for a successful
 * sign-in.
 */
const home = (page: Page) => page.getByRole('tab', { name: 'Stores' }).waitFor();

/**
 * Expects the form to be open already. Enter sends it, and what comes of that is left to the
 * caller, who may want a refusal.
 */
async function signIn(page: Page, email: string, password: string) {
  await page.getByLabel('Your email address, edit box').fill(email);
  await page.getByLabel('Password, edix box').fill(password);
  await page.keyboard.press('Enter');
}

test('nobody learns the password of a customer who signs in', async () => {
  const page = await app.open();
  const consoleLines: string[] = [];
  // The event doesn't repeat earlier lines, so the listener has to be there before the password is
  // typed.
  page.on('console', (message) => consoleLines.push(message.text()));

  await press(page, 'welcome_Signin');
  await signIn(page, 'reader@example.com', PASSWORD);
  await home(page);

  const stored = await page.evaluate(() => JSON.stringify(window.localStorage));
  const sent = JSON.stringify(await requestsTo('/'));
  for (const [place, text] of Object.entries({ stored, sent, console: consoleLines.join('\n') })) {
    // Empty storage or an empty list would be “{}” or “[]”, two characters long, and the next
    // check would pass without having looked at anything.
    assert.ok(text.length > 2, `nothing was ${place}`);
    assert.ok(!text.includes(PASSWORD), `the password stands in clear where things are ${place}`);
  }
});

test('a customer who has mistyped the password is told, and gets in with the right one', async () => {
  const page = await app.open();
  await press(page, 'welcome_Signin');
  await signIn(page, 'reader@example.com', 'Passw0rd2');
  await isShown(page, 'Your email and password combination does not match our records.');
  await signIn(page, 'reader@example.com', PASSWORD);
  await home(page);
});

test('a customer who gets in at the second try hears no more of the first', async () => {
  const page = await app.open();
  await control('faults', { path: '/profiles/login', times: 1, status: 500 });
  await press(page, 'welcome_Signin');
  await signIn(page, 'reader@example.com', PASSWORD);
  const failure = page.getByText('An error occurred while logging you in.').last();
  await failure.waitFor();
  // The entries are still in the form, so the button is enough for the second try.
  await press(page, 'loginForm_continueButton');
  await home(page);
  // A second is allowed here instead of the page's fifteen: the message has to go with the
  // sign-in, not at some later time.
  await failure.waitFor({ state: 'hidden', timeout: 1000 });
});

test('a locked customer answers the security question and signs in with a new password', async () => {
  const page = await app.open();
  await press(page, 'welcome_Signin');
  await signIn(page, 'locked@example.com', PASSWORD);

  await isShown(page, 'Your account has been locked');
  await press(page, 'passwordAssitant_continueButton');
  await page.getByText('Answer my security question').click();
  await page.getByLabel('Security Answer, ', { exact: true }).fill('Boston');
  await page.keyboard.press('Enter');

  // Without exact, “New Password, ” would match the field that confirms it as well.
  await page.getByLabel('New Password, ', { exact: true }).fill(NEW_PASSWORD);
  await page.getByLabel('Confirm New Password, ', { exact: true }).fill(NEW_PASSWORD);
  await press(page, 'passwordChangeForm_submitButton');

  await isShown(page, 'Password Updated');
  await signIn(page, 'locked@example.com', NEW_PASSWORD);
  await home(page);
});

test('a guest who has left the sign-in on the way to checkout is led nowhere when they sign in for something else', async () => {
  const page = await app.openAsGuest({ path: '/w/pride-and-prejudice/1101?ean=9780000110107' });
  await page.getByRole('button', { name: 'Add to Cart', exact: true }).click();
  await page.getByRole('tab', { name: 'Cart' }).click();
  await press(page, 'cartScreen_checkoutButton');
  await page.getByRole('button', { name: 'Sign in' }).click();
  await page.getByLabel('Your email address, edit box').waitFor();
  await pressBack(page);

  // The tab opens with the book, and at another press with its first page.
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();
  await press(page, 'homepage_membershipDrawerClosed');
  await page.getByRole('button', { name: /Link/ }).click();
  await signIn(page, 'reader@example.com', PASSWORD);
  await home(page);
  // A late jump to the cart or checkout could come after the tabs are shown. isVisible doesn't
  // wait, so the network has to be quiet before it looks.
  await page.waitForLoadState('networkidle');
  assert.ok(await page.getByRole('tab', { name: 'Home', selected: true }).isVisible());
});

/**
 * Exact, because “Password” is part of “Confirm New Password”, and “Email” of the sign-in form's
 * “Your email address”.
 */
const type = (page: Page, label: string, text: string) => page.getByLabel(label, { exact: true }).last().fill(text);

async function signUp(page: Page, email: string) {
  await press(page, 'welcome_Signin');
  await press(page, 'createAccount_tabBarButton');
  await type(page, 'First Name', 'Grace');
  await type(page, 'Last Name', 'O’Hopper');
  await type(page, 'Email', email);
  await type(page, 'Password', NEW_PASSWORD);
  await type(page, 'Confirm New Password', NEW_PASSWORD);
  await press(page, 'createAccountScreen_securityQuestion_dropDown');
  await page.getByText('What is your favorite film?').click();
  await type(page, 'Security Answer', 'Metropolis');
  await press(page, 'createAccountScreen_createAccountButton');
}

test('a guest creates an account, after trying an address that has one already', async () => {
  const page = await app.open();
  await signUp(page, 'reader@example.com');
  await isShown(page, 'This email already exists');
  await press(page, 'alertModal_cancelButton');

  await type(page, 'Email', 'grace@example.com');
  // A button that was pressed a moment ago takes no second press.
  await page.waitForTimeout(1000);
  await press(page, 'createAccountScreen_createAccountButton');
  await isShown(page, 'Your account was created successfully!');
  await home(page);
});

test('whoever never hears that their account was created gets in all the same', async () => {
  const page = await app.open();
  // The account is created and just the answer is lost. Asking again with the same address could
  // bring up that it has an account already, which mustn't keep the customer out.
  await control('faults', { path: '/createUser', times: 1, status: 0, after: true });
  await signUp(page, 'grace@example.com');
  await isShown(page, 'Your account was created successfully!');
  await home(page);
});

test('a press reaches its button although an error comes up above it', async () => {
  const page = await app.open();
  await press(page, 'welcome_Signin');
  await press(page, 'createAccount_tabBarButton');
  await page.getByLabel('Email', { exact: true }).last().fill('grace');
  const question = await page.getByTestId('createAccountScreen_securityQuestion_dropDown').last().boundingBox();
  assert.ok(question);
  // The press takes the focus from the unfinished address, and that brings up the error. A
  // locator's click would look for the button again, whereas the mouse presses where it was
  // measured, 5 pixels below its upper edge, even if the button is pushed down meanwhile.
  await page.mouse.click(question.x + 20, question.y + 5);
  await isShown(page, 'What is your favorite film?');
});

test('keys lead through the form that is in sight, and never into the one beside it', async () => {
  const page = await app.open();
  await press(page, 'welcome_Signin');
  await press(page, 'createAccount_tabBarButton');
  await page.getByLabel('First Name', { exact: true }).last().waitFor();
  await press(page, 'login_tabBarButton');

  // The first wrong field asks for the correction.
  await press(page, 'loginForm_continueButton');
  const focused = () => page.evaluate(() => document.activeElement?.getAttribute('aria-label'));
  assert.equal(await focused(), 'Your email address, edit box');
  // The other form was opened above and can still be in the document, so any of these fifteen
  // steps could land in it if its hidden fields took the focus.
  for (let step = 0; step < 15; step++) {
    await page.keyboard.press('Tab');
    assert.notEqual(await focused(), 'First Name');
  }
});

test('a customer whose password was changed elsewhere is asked to sign in again', async () => {
  const page = await app.open();
  await press(page, 'welcome_Signin');
  await signIn(page, 'reader@example.com', PASSWORD);
  await home(page);
  await followLink(page, '/w/pride-and-prejudice/1101?ean=9780000110107');
  const add = page.getByRole('button', { name: 'Add to Cart', exact: true });
  await add.waitFor();

  // Set after the customer is in, as their own sign-in uses this path. A refused token alone could
  // be made good by a silent sign-in with the old password; with that refused too, the app has to
  // ask.
  await control('faults', { path: '/profiles/login', status: 401, body: { response: { friendlyError: 'Refused' } } });
  await control('faults', { path: '/addItemToOrder', status: 401, body: { message: 'Invalid token' } });
  await add.click();
  await page.getByLabel('Your email address, edit box').waitFor();
});

test('after signing out there is no way back to the former customer', async () => {
  const page = await app.open();
  await press(page, 'welcome_Signin');
  await signIn(page, 'reader@example.com', PASSWORD);
  await home(page);
  await signOut(page);
  // A fresh start reads what the phone has stored, and must find nobody signed in.
  await page.reload();
  await page.getByTestId('welcome_Signin').last().waitFor();
});
