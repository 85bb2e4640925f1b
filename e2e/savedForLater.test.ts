/*
 * Checks how things move between the cart and the list of what is saved for later, for customers
 * and for a guest who signs in on the way. The tests fill the cart with buy, turn to it with
 * openCart, and then press the save button. Faults on /moveItemsFromCart stand for a refusal and
 * for a lost answer, and the requests to that path show how often a move was sent.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, fillSignInForm, followLink, requestsTo, signIn } from './app';

const app = appInBrowser();

const HOUND = '/w/the-hound-of-the-baskervilles/1201?ean=9780000120403';
const JANE_EYRE = '/w/jane-eyre/1102?ean=9780000110206';
const E_READER = '/w/pagelyn-glow/6101?ean=2100000610105';

/**
 * Returns right after the click, without waiting for the product to be in the cart. The caller has
 * to wait for that, by itself or through openCart.
 */
async function buy(page: Page, path: string) {
  await followLink(page, path);
  await page.getByRole('button', { name: 'Add to Cart', exact: true }).click();
}

async function openCart(page: Page) {
  await page.getByText('Added to cart').waitFor();
  await page.getByRole('tab', { name: 'Cart' }).click();
}

const saveButton = (page: Page) => page.getByRole('button', { name: 'Save for later' });
const savedCount = (page: Page) => page.getByTestId('saveForLaterSection_numOfItems');

test('a customer sets a book aside, and takes it back into the cart', async () => {
  const page = await app.open();
  await signIn(page);
  await buy(page, HOUND);
  await openCart(page);

  await saveButton(page).click();
  await page.getByText('Your Cart is Empty!').waitFor();
  await savedCount(page).getByText('1 items').waitFor();

  await page.getByRole('button', { name: 'Move To Cart' }).click();
  await saveButton(page).waitFor();
  // With nothing left aside the count has to go altogether, not fall to "0 items".
  await savedCount(page).waitFor({ state: 'detached' });

  // The refusal comes with status 200 and shows only in the body, so an app that went by the
  // status would take the book for saved.
  await control('faults', {
    path: '/moveItemsFromCart',
    times: 1,
    status: 200,
    body: { formError: true, formExceptions: [{ localizedMessage: 'Your list is full.' }] },
  });
  await saveButton(page).click();
  await page.getByText('Unable to save The Hound of the Baskervilles').waitFor();
  await page.getByText('Please try again later').waitFor();
  await page.getByText('Dismiss').click();
  await saveButton(page).waitFor();
});

test('all that stands below a book moves up together when it is set aside', async () => {
  const page = await app.open();
  await signIn(page);
  for (const path of [HOUND, JANE_EYRE]) {
    await buy(page, path);
    await page.getByText('Added to cart').waitFor();
  }
  await openCart(page);
  // Handles stay with these very elements. A locator would be resolved again after the first book
  // has gone, and could then mean another line.
  const lastLine = await page
    .getByTestId(/^cartScreen_line_/)
    .last()
    .elementHandle();
  const headingBelow = await page.getByRole('heading', { name: 'A Light for the Last Chapter' }).elementHandle();
  // Looks at every frame and resolves at the first in which the line reaches below the top of the
  // heading, say with its bottom at 410 and the heading at 400. Running into the timeout is thus
  // the good outcome.
  const overlap = page.waitForFunction(
    ([line, heading]) => line && heading && line.getBoundingClientRect().bottom > heading.getBoundingClientRect().top,
    [lastLine, headingBelow] as const,
    { polling: 'raf', timeout: 4000 },
  );
  // The watch is already running when the click sets the lines moving. Only a timeout passes; an
  // overlap, or another error, fails the test.
  await Promise.all([assert.rejects(overlap, /Timeout/), saveButton(page).first().click()]);
  assert.equal(await saveButton(page).count(), 1);
});

test('what a guest wants to set aside is, once they have signed in', async () => {
  const page = await app.openAsGuest();
  await buy(page, E_READER);
  await page.getByText('Continue without PAGELYN Protect').click();
  await openCart(page);
  await page.getByRole('radio', { name: '3-Year Plan' }).click();
  await page.getByRole('button', { name: 'Switch Plan' }).waitFor();

  await saveButton(page).click();
  await page.getByRole('button', { name: 'Sign in' }).click();
  await fillSignInForm(page);

  await savedCount(page).getByText('1 items').waitFor();
  await page.getByText('Your Cart is Empty!').waitFor();
  // Signing in must complete the move that the guest began, and not send it a second time.
  assert.equal((await requestsTo('/moveItemsFromCart')).length, 1);
});

test('nobody pays for the plan of an e-reader that was set aside, though the answer was lost', async () => {
  const page = await app.open();
  await signIn(page);
  await buy(page, E_READER);
  await page.getByText('Continue without PAGELYN Protect').click();
  await openCart(page);
  await page.getByRole('radio', { name: '3-Year Plan' }).click();
  await page.getByRole('button', { name: 'Switch Plan' }).waitFor();

  await control('faults', { path: '/moveItemsFromCart', times: 1, status: 0, after: true });
  await saveButton(page).click();
  await savedCount(page).getByText('1 items').waitFor();
  await page.getByText('Your Cart is Empty!').waitFor();
  // This looks only once, so it stands after both waits, when the outcome is already on the
  // screen.
  assert.equal(await page.getByText('Unable to save').count(), 0);
});
