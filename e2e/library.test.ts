/*
 * Drives the app in a browser through a customer's digital content and their own book lists, and
 * waits for texts and buttons that show what a step has led to. Lists are opened by screen name
 * after signing in, and search results are put straight into the app's store. Faults set through
 * control make chosen requests fail, which brings out the retry and the lost reply. The steps of a
 * test build on one another, so their order matters.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, signIn } from './app';
import { openScreen } from './openScreen';
import { tellStore } from './tellStore';

const app = appInBrowser();

const HOUND = '9780000120403';
const ORIGIN_OF_SPECIES = '9780000150400';

/**
 * A string matches as part of a text, whatever its case, so '1 book' would also be found in '11
 * books'. Several matches are no error, because the last visible one is taken.
 */
const isShown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).last().waitFor();
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true }).last();

/** A text that stands further down than another. */
const below = (lower: string, upper: string) => `:text("${lower}"):visible:below(:text("${upper}"):visible)`;

/** No button leads there yet. */
async function openLists(page: Page, email: string) {
  await signIn(page, email);
  await openScreen(page, 'MyBooks_CollectionsList');
}

/** The community's search is closed to this app, so somebody else has to find the books. */
async function findBooks(page: Page, ...eans: string[]) {
  await isShown(page, 'Search for books to add to this list');
  await tellStore(page, {
    type: 'SEARCH__RESULTS_SET',
    payload: { searchType: 'books', listings: eans.map((ean) => `books:${ean}`) },
  });
}

test('a customer finds their e-books, their subscription and its credits', async () => {
  const page = await app.open();
  await signIn(page, 'ebooks@example.com');
  // Only two answers fail. Once both are used up, the request behind 'Try again' gets through and
  // the credits can appear.
  await control('faults', { path: '/getSubscriptionDetails', times: 2, status: 500 });
  await page.getByTestId('homepage_userProfileButton').last().click();
  await button(page, /^My Account/).click();
  await button(page, /^Digital Content/).click();
  await isShown(page, "Your subscription couldn't be loaded.");
  await button(page, 'Try again').click();
  await isShown(page, '1 Credit/month');
  await isShown(page, /^2$/);

  await button(page, 'Open PAGELYN APP').click();
  // Waiting for the popup has to begin before the press, or a window that opens at once would be
  // missed.
  const [store] = await Promise.all([page.waitForEvent('popup'), button(page, 'SHOW IN APP STORE').click()]);
  assert.match(store.url(), /android/);
});

test('a list of books is made, filled, sorted, thinned out and deleted', async () => {
  const page = await app.open();
  await openLists(page, 'reader@example.com');
  await isShown(page, 'Start making your own lists today.');
  await button(page, 'Create a new list').click();
  await page.getByRole('textbox', { name: 'My List' }).fill('By the sea ');
  await page.keyboard.press('Enter');

  await isShown(page, 'This list is waiting for great reads.');
  await button(page, 'Add to this List').click();
  await findBooks(page, HOUND, ORIGIN_OF_SPECIES);
  await button(page, 'Add Book to this List').click();
  // The count must have reached one before the same button name is pressed again, so that the
  // second press adds the other book.
  await button(page, 'Done (1 book)').waitFor();
  await button(page, 'Add Book to this List').click();
  await button(page, 'Done (2 books)').click();
  await isShown(page, '2 books');

  await button(page, 'show list view').click();
  await page.locator(below('On the Origin of Species', 'The Hound of the Baskervilles')).last().waitFor();
  await button(page, 'sort and filter books').click();
  await button(page, 'Title').click();
  await button(page, 'close').click();
  // The order has turned round: by title, 'On the Origin' comes before 'The Hound', as O comes
  // before T when the leading article counts.
  await page.locator(below('The Hound of the Baskervilles', 'On the Origin of Species')).last().waitFor();

  await button(page, 'List options').click();
  await button(page, 'Edit List').click();
  await button(page, 'Remove On the Origin of Species').click();
  await isShown(page, '1 book');
  await button(page, 'Done').click();

  await button(page, 'List options').click();
  await button(page, 'Delete List').click();
  await page.getByTestId('alertModal_Delete_List_button').last().click();
  await isShown(page, 'Start making your own lists today.');
});

test('a change whose reply got lost is told as what it has become', async () => {
  const page = await app.open();
  await openLists(page, 'collector@example.com');
  await button(page, 'sort and filter lists').click();
  await button(page, 'Public').click();
  await button(page, 'close').click();
  await isShown(page, '1 list');
  await page.getByText('Tea with Jane').click();

  // With 'after', the new name is stored and only the reply is lost, so the app has to show the
  // new name.
  await control('faults', { path: '/v1/collections/', times: 1, status: 0, after: true });
  await rename(page, 'Jane’s tea');
  await isShown(page, 'Jane’s tea');

  // Without 'after', the change itself never takes hold. The name from the first renaming must
  // still stand there.
  await control('faults', { path: '/v1/collections/', times: 1, status: 0 });
  await rename(page, 'Coffee with Jane');
  await isShown(page, /nothing has changed/);
  await isShown(page, 'Jane’s tea');
});

/**
 * Needs an open list, and doesn't wait for the outcome, because the callers expect different ones.
 */
async function rename(page: Page, name: string) {
  await button(page, 'List options').click();
  await button(page, 'Rename List').click();
  await page.getByRole('textbox', { name: 'List name' }).fill(name);
  await page.getByTestId('alertModal_Rename_list_button').last().click();
}
