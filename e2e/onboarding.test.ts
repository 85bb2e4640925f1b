/*
 * Follows newcomers from the welcome into the app: as guests, by signing in, through a link, and
 * while services or the network are away. The locator helpers name what the tests look for,
 * control sets the conditions, and requestsTo and outbox tell what the app has sent. In the tests
 * opened with os: 'ios' a consent card comes up on the way, and answerTrackingQuestion has to
 * clear it before the test can go on.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, fillSignInForm, openLink, outbox, pressBack, requestsTo } from './app';

const app = appInBrowser();

const BOOK = '/w/the-hound-of-the-baskervilles/1204?ean=9780000120403';

/**
 * A Playwright click throws when its locator matches several elements, so last() picks one in case
 * more than one page is mounted.
 */
const enterAsGuest = (page: Page) => page.getByTestId('welcome_EnterAsGuest').last().click();
const homeTab = (page: Page) => page.getByRole('tab', { name: 'Home' });
const book = (page: Page) => page.getByRole('heading', { name: 'The Hound of the Baskervilles' }).last();
const consent = (page: Page) => page.getByText('Our app uses cookies.');

/**
 * Answers in two steps: 'Continue' on the consent card, then the button of the question that
 * follows. The answer has to be the name of that button, such as 'Allow'.
 */
async function answerTrackingQuestion(page: Page, answer: string) {
  await consent(page).waitFor();
  await page.getByText('Continue', { exact: true }).click();
  await page.getByRole('button', { name: answer }).click();
}

test('a newcomer enters as a guest, and is still one the next time', async () => {
  const page = await app.open();
  await page.getByText('Welcome to the Q&F App!').first().waitFor();
  await enterAsGuest(page);
  await homeTab(page).waitFor();
  // isVisible answers at once instead of waiting. The home tab is awaited first, or a page that is
  // still loading would pass this check.
  assert.equal(await consent(page).isVisible(), false);
  const guestSessions = await requestsTo('/generateToken');
  assert.ok(guestSessions.length > 0);

  // A reload keeps the storage of the browser context, so this start finds what the first one left
  // behind.
  await page.reload();
  await homeTab(page).waitFor();
  assert.equal(await page.getByTestId('welcome_EnterAsGuest').isVisible(), false);
});

test('what a newcomer has put into the cart is still there when they enter as a guest', async () => {
  const page = await app.open({ path: BOOK });
  await page.getByRole('button', { name: 'Add to Cart', exact: true }).click();
  await page.getByText('Added to cart').waitFor();
  await page.getByRole('button', { name: 'Back button' }).last().click();
  await enterAsGuest(page);
  await page.getByRole('tab', { name: 'Cart' }).click();
  await page.getByText('The Hound of the Baskervilles').last().waitFor();
});

test('a newcomer gets in while every service is away', async () => {
  // Set before the app opens, so that the first requests of the start meet it as well.
  await control('faults', { path: '/', status: 0 });
  const page = await app.open();
  await enterAsGuest(page);
  await homeTab(page).waitFor();
});

test('a newcomer who loses the network before they enter finds the home page as soon as it is back', async () => {
  const page = await app.open();
  // Lets the guest token arrive before the network goes. Without this wait the test could turn
  // into the one above, where the services are away from the start.
  await page.waitForResponse('**/generateToken');
  await control('faults', { path: '/', status: 0 });
  await page.context().setOffline(true);
  await enterAsGuest(page);
  await page.getByText('Page Not Loading').waitFor();
  // The faults are lifted before the browser goes online again, so that what the app requests on
  // regaining the network gets an answer.
  await control('reset');
  await page.context().setOffline(false);
  await page.getByRole('heading', { name: 'Staff Picks' }).waitFor();
});

test('an iPhone asks a guest about tracking once, over the home page', async () => {
  const page = await app.open({ os: 'ios' });
  await enterAsGuest(page);
  await answerTrackingQuestion(page, 'Ask App Not to Track');
  await homeTab(page).waitFor();
  await consent(page).waitFor({ state: 'hidden' });
  // Takes the first pauseUpload call. If there was none, uploads is undefined and the comparison
  // below fails with a readable difference instead of a TypeError.
  const [uploads] = (await outbox('engagement')).filter(({ call }) => call === 'pauseUpload');
  assert.deepEqual(uploads?.details, { isPaused: true });
});

test('an iPhone asks a guest about tracking although a link arrives at the same moment', async () => {
  const page = await app.open({ os: 'ios' });
  await enterAsGuest(page);
  // Follows the click without waiting for the home page, so that the link competes with the
  // question about tracking. The question is then looked for after Back has left the book.
  await openLink(page, BOOK);
  await book(page).waitFor();
  await pressBack(page);
  await answerTrackingQuestion(page, 'Allow');
  await consent(page).waitFor({ state: 'hidden' });
});

test('whoever signs in on the page of a link is in the app, where Back leads to the home page', async () => {
  const page = await app.open({ path: BOOK, os: 'ios' });
  await page.getByRole('button', { name: 'Add to Wishlist' }).click();
  await page.getByRole('button', { name: 'Sign in' }).click();
  await fillSignInForm(page);
  await answerTrackingQuestion(page, 'Allow');
  await homeTab(page).waitFor();
  // Signing in has to leave the book open. Back then must show the home page with its 'My Lists'
  // button, not the sign-in form or the welcome.
  await book(page).waitFor();
  await pressBack(page);
  await page.getByRole('button', { name: 'My Lists' }).waitFor();
});

test('who goes back from signing in finds the welcome again, not the question about tracking', async () => {
  const page = await app.open({ os: 'ios' });
  await page.getByTestId('welcome_Signin').last().click();
  await answerTrackingQuestion(page, 'Allow');
  await page.getByRole('tab', { name: 'Create Account' }).waitFor();
  await page.getByRole('button', { name: 'Back button' }).click();
  await page.getByTestId('welcome_Signin').last().waitFor();
  assert.equal(await consent(page).isVisible(), false);
});
