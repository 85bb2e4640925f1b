import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, fillSignInForm, followLink, openLink, signIn } from './app';

const app = appInBrowser();

const HOUND = '/w/the-hound-of-the-baskervilles/1204?ean=9780000120403';
const MOONSTONE = '/w/the-moonstone/1206?ean=9780000120601';
const IN_MANHATTAN = { permissions: ['geolocation'], geolocation: { latitude: 40.7359, longitude: -73.9911 } };

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });

/** Where the book in front can be fetched. The pages in the other tabs may say the same of theirs. */
const placeOfPickup = (page: Page, store: string) =>
  page.getByText(`Get it at ${store}`).and(page.locator(':not([inert] *)'));

/** Puts the book on the page into the cart, to be fetched from the store that the page names. */
async function pickUpAt(page: Page, store: string) {
  await placeOfPickup(page, store).waitFor();
  await button(page, 'Pick up in store').click();
  await page.getByText('How do you want to pay?').waitFor();
  await button(page, 'Add To Cart').last().click();
  await page.getByText('Added to cart').waitFor();
}

async function chooseInFinder(page: Page, store: string) {
  await tab(page, 'Stores').click();
  await button(page, `Select Store ${store}`).click();
  await page.getByRole('heading', { name: 'My Q&F Store' }).waitFor();
}

const isInCartFor = async (page: Page, store: string) => {
  await tab(page, 'Cart').click();
  await page.getByText(`Pick up at ${store}`).waitFor();
};

test('what a guest picks up stays in its store when they choose another one of their own', async () => {
  const page = await app.openAsGuest({ path: HOUND, ...IN_MANHATTAN });
  await pickUpAt(page, 'Union Square');
  await chooseInFinder(page, 'Upper West Side');
  await isInCartFor(page, 'Union Square');
  // All that is picked up lies in one store, so another book would lie there, too.
  await openLink(page, MOONSTONE);
  await placeOfPickup(page, 'Union Square').waitFor();
});

test('nor does it move for a customer, who is asked before it does, also right after a start', async () => {
  const page = await app.open(IN_MANHATTAN);
  await signIn(page);
  await openLink(page, HOUND);
  await pickUpAt(page, 'Union Square');
  await chooseInFinder(page, 'Upper West Side');
  await page.reload();
  await isInCartFor(page, 'Union Square');

  // The page is there long before the cart.
  await control('faults', { path: '/detailed', delayMs: 3000 });
  await followLink(page, HOUND);
  await button(page, 'Check availability nearby').click();
  await page.getByText('Change Your Pickup Store').waitFor();
  await button(page, 'Change store').click();
  await button(page, 'Show more of the stores').click();
  await button(page, 'Select Store Upper West Side').click();
  await placeOfPickup(page, 'Upper West Side').waitFor();
  await isInCartFor(page, 'Upper West Side');
});

test('an account has one store on every phone, and an open store page keeps its own', async () => {
  const other = await app.open(IN_MANHATTAN);
  await signIn(other);
  await chooseInFinder(other, 'Upper West Side');

  const page = await app.openAsGuest(IN_MANHATTAN);
  await tab(page, 'Stores').click();
  await button(page, 'Store Details Cobble Hill').click();
  // The page of a book takes the nearest store for theirs.
  await openLink(page, HOUND);
  await placeOfPickup(page, 'Union Square').waitFor();
  await button(page, /^back/).click();
  await page.getByRole('heading', { name: 'Cobble Hill' }).waitFor();

  await button(page, /^back/).click();
  await button(page, 'Coupons').click();
  await button(page, 'Sign in').click();
  await fillSignInForm(page);
  await tab(page, 'Home').click();
  await openLink(page, HOUND);
  await placeOfPickup(page, 'Upper West Side').waitFor();
  assert.equal(await placeOfPickup(page, 'Union Square').filter({ visible: true }).count(), 0);
});
