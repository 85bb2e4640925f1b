/*
 * Takes the search through its whole course: suggestions, results, filters, paging, failures, and
 * the ways from a result to a product and back. The tests open the search tab, type through field
 * or search, and find results by the label of their row, which begins with its place, as in "2 of
 * 33, ". Many of them slow down or break single services with control, and then check that what is
 * on the screen still belongs to the last thing the customer did. Where the order matters, it is
 * read from the positions on the screen or from the requests that were received.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, pressBack, requestsTo, signIn } from './app';

const app = appInBrowser();

async function openSearchTab() {
  const page = await app.openAsGuest();
  await page.getByRole('tab', { name: 'Search' }).click();
  return page;
}

const field = (page: Page) => page.getByRole('textbox').last();
const cartTab = (page: Page) => page.getByRole('tab', { name: 'Cart' });
/**
 * The title goes into the expression as it is, so callers may pass a pattern such as '.*copy
 * 61\\b'; a title with special characters would need escaping. Only the start is anchored, so
 * whatever follows the title in the label is ignored.
 */
const row = (page: Page, title: string) => page.getByRole('button', { name: new RegExp(`^\\d+ of \\d+, ${title}`) });
const count = (page: Page) => page.getByTestId('searchScreen_totalResultsText');

async function search(page: Page, words: string) {
  await field(page).fill(words);
  await field(page).press('Enter');
}

/** The titles in the order in which they stand on the screen. */
const titles = (page: Page) =>
  page.getByLabel(/^\d+ of \d+, /).evaluateAll((rows) =>
    rows
      .map((each) => ({ top: each.getBoundingClientRect().top, label: each.getAttribute('aria-label') ?? '' }))
      .sort((a, b) => a.top - b.top)
      .map(({ label }) => label.replace(/^.*?, /, '')),
  );

test('three letters lead a guest to a book, and the book into the cart', async () => {
  const page = await openSearchTab();
  // Types key by key, as a person does, whereas fill would set the whole value at once.
  await field(page).pressSequentially('dra');
  await page.getByTestId('searchAutocompleteResult_Dracula').click();
  await row(page, 'Dracula').waitFor();
  await page.getByRole('button', { name: 'Button, add to cart, Dracula' }).click();
  await page.getByText('Added to cart').waitFor();
  await cartTab(page).getByText('1').waitFor();

  await row(page, 'Dracula').click();
  await page.getByTestId(/^pdpScreen_title_.*Dracula$/).waitFor();
  await page
    .getByRole('button', { name: /^back to/i })
    .last()
    .click();
  await row(page, 'Dracula').waitFor();
  // The field has to hold the title that was chosen, not the three letters that were typed.
  assert.equal(await field(page).inputValue(), 'Dracula');
});

test('whoever turns from one book to the next waits only for the one before them', async () => {
  const page = await openSearchTab();
  await search(page, 'classic');
  const rowAt = (place: number) => page.getByRole('button', { name: new RegExp(`^${place} of \\d+, `) });
  const book = page.getByTestId(/^pdpScreen_title_/);
  await rowAt(1).waitFor();
  // Set only once the results are there, and without a limit on the number of times, so each
  // product call from here on is held for three seconds.
  await control('faults', { path: '/ecom/', delayMs: 3000 });
  for (const place of [1, 2, 3]) {
    await rowAt(place).click();
    await page.waitForTimeout(500);
    await pressBack(page);
    // A trial click waits until the row could be clicked but doesn't click it. It passes once the
    // results are uncovered again, and the next line checks that no product is left over them.
    await rowAt(place).click({ trial: true });
    assert.equal(await book.count(), 0);
  }
  // If the four calls ran strictly one after another at 3000 ms each, the last reply would be due
  // 12 s after the first click, far beyond the limit below.
  await rowAt(4).click();
  // One reply, and what is left of patience with the call under way.
  await book.waitFor({ timeout: 6500 });
  // The rest comes, too.
  await page.getByText('Overview').last().waitFor({ timeout: 20_000 });
});

test('whatever order the replies come in, the results belong to the words above them', async () => {
  const page = await openSearchTab();
  // Only requests that hold this word are slow, so the second search overtakes the first.
  await control('faults', { path: '/getSearchDetails', bodyHolds: 'frankenstein', delayMs: 3000 });
  await search(page, 'frankenstein');
  await page.waitForTimeout(500);
  await search(page, 'treasure island');
  await row(page, 'Treasure Island').waitFor();
  // The first search started at least 500 ms before the second, so its reply, 3000 ms late, has
  // come by the end of this wait. Reading the titles sooner would prove nothing.
  await page.waitForTimeout(3000);
  assert.deepEqual(await titles(page), ['Treasure Island']);

  // Suggestions that come late push nothing away.
  await control('faults', { path: '/typeahead', delayMs: 1500 });
  await field(page).fill('moby');
  await page.waitForTimeout(700);
  await field(page).press('Enter');
  await row(page, 'Moby-Dick').waitFor();
  // A request for suggestions that went out within the 700 ms before Enter is answered by 2200 ms
  // at about the latest, which is when this wait ends.
  await page.waitForTimeout(1500);
  assert.deepEqual(await titles(page), ['Moby-Dick']);
});

test('a search shows before its stars and narrators, and nothing moves when they come', async () => {
  const page = await openSearchTab();
  // The results themselves are not held up. Stars and narrators follow at different times, so each
  // has its own chance to move the rows.
  await control('faults', { path: '/statistics.json', delayMs: 1000 });
  await control('faults', { path: '/getProductDetails', delayMs: 2000 });
  await search(page, 'audiobook');
  const last = row(page, 'Moby-Dick');
  await last.waitFor();
  const narrator = page.getByText(/^Narrated by /).first();
  // isVisible answers at once. This makes sure that the position below is taken before the
  // narrators are there; otherwise the comparison would be empty.
  assert.equal(await narrator.isVisible(), false);
  // Measured in the last row, because anything that grew in the rows above would push this text
  // down.
  const price = last.getByText('Audiobook');
  const place = await price.boundingBox();
  await narrator.waitFor();
  assert.deepEqual(await price.boundingBox(), place);
});

test('a row slides aside, and its book goes into a list', async () => {
  const page = await app.open();
  await signIn(page);
  await page.getByRole('tab', { name: 'Search' }).click();
  await search(page, 'dracula');
  const box = await row(page, 'Dracula').boundingBox();
  assert.ok(box);
  // Takes hold 20 pixels inside the corner of the row. The drag then goes 120 pixels to the right
  // in steps of 12, so that the page sees a movement and not a single jump.
  const [x, y] = [box.x + 20, box.y + 20];
  await page.mouse.move(x, y);
  await page.mouse.down();
  await page.mouse.move(x + 120, y, { steps: 10 });
  await page.mouse.up();
  await page.getByText('Add to list', { exact: true }).click();
  const list = page.getByRole('checkbox', { name: 'Beach' });
  await list.click();
  await page.getByRole('checkbox', { name: 'Beach', checked: true }).waitFor();
});

test('a customer narrows a search down, sorts it, and finds it as it was after looking at a book', async () => {
  const page = await openSearchTab();
  await search(page, 'classic');
  await count(page).getByText('33 results').waitFor();
  await page.getByRole('button', { name: 'filter by, button' }).click();
  await page.getByRole('button', { name: 'Romance in Subjects list' }).click();
  await page.getByRole('button', { name: 'clear, Romance' }).waitFor();
  await page.getByRole('button', { name: 'close' }).last().click();
  await count(page).getByText('3 results').waitFor();

  await page.getByRole('button', { name: 'Sort by' }).click();
  await page.getByRole('button', { name: /^Price - High to Low/ }).click();
  await count(page).getByText('3 results sorted Price - High to Low').waitFor();
  assert.deepEqual(await titles(page), ['Jane Eyre', 'Wuthering Heights', 'Pride and Prejudice']);

  // Taking the filter away must bring back all 33 results, which shows that narrowing down hasn't
  // lost any.
  await page.getByRole('button', { name: /^pressed, Romance/ }).click();
  await count(page).getByText('33 results').waitFor();
});

test('an endless list grows without losing the place, and goes on after a lost page', async () => {
  const page = await openSearchTab();
  await search(page, 'half price');
  // The \b keeps "copy 1" from matching "copy 10" as well.
  await row(page, '.*copy 1\\b').waitFor();
  // The first page has arrived by now, so the two lost replies strike the second.
  await control('faults', { path: '/getSearchDetails', times: 2, status: 0 });
  const wheelTo = async (title: string) => {
    // Gives up after 200 turns without an error of its own; the steps after it then fail, as the
    // row isn't there. Pressing "Try again" inside the loop is what carries the list past the lost
    // page.
    for (let turns = 0; turns < 200 && !(await row(page, title).isVisible()); turns++) {
      await page.mouse.move(200, 500);
      await page.mouse.wheel(0, 400);
      await page.waitForTimeout(30);
      const retry = page.getByText('Try again');
      if (await retry.isVisible()) await retry.click();
    }
  };
  await wheelTo('.*copy 61\\b');
  assert.ok((await page.getByTestId(/^pdpListItem_/).count()) < 30, 'only the rows around those in sight exist');

  // Whoever reads a row has stopped scrolling.
  const book = row(page, '.*copy 61\\b');
  // isVisible is also true of a row that exists outside the viewport, so the row is brought into
  // sight before its place is measured. The pause lets the scrolling come to rest.
  await book.scrollIntoViewIfNeeded();
  await page.waitForTimeout(700);
  const place = await book.boundingBox();
  await book.click();
  await page.getByTestId(/^pdpScreen_title_/).waitFor();
  await page.waitForTimeout(500);
  await page
    .getByRole('button', { name: /^back to/i })
    .last()
    .click();
  // The product has to be gone before the row is measured, so that the box is that of the list
  // after the return.
  await page.getByTestId(/^pdpScreen_title_/).waitFor({ state: 'detached' });
  assert.deepEqual(await book.boundingBox(), place);

  const pages = (await requestsTo('/getSearchDetails')).map(({ body }) => (body as { pageNumber: number }).pageNumber);
  // Page 1 arrives, page 2 is lost twice and arrives at the third try, and only then is page 3
  // asked for. A skipped page or an early request for page 3 would change this order. Later pages
  // are cut off, as their number depends on the scrolling.
  assert.deepEqual(pages.slice(0, 5), [1, 2, 2, 2, 3]);
});

test('a search that can’t be carried out says so, and can be tried again', async () => {
  const page = await openSearchTab();
  // Two replies fail, yet the test presses "Try again" once, so the app has to get past both with
  // that single press.
  await control('faults', { path: '/getSearchDetails', times: 2, status: 500, body: {} });
  await search(page, 'dracula');
  await page.getByText('Try again').click();
  await row(page, 'Dracula').waitFor();
  await search(page, 'xyzzy');
  // The text stops before the apostrophe, so it matches whether that is straight or curly.
  await page.getByText('Sorry, we couldn').waitFor();
});

test('the number of a book opens it, and the name of a department leads through its page to a product', async () => {
  const page = await openSearchTab();
  await page.getByRole('button', { name: 'scan a barcode' }).click();
  await page.getByLabel('Number with 13 digits, ', { exact: true }).fill('9780000120403');
  await page.getByRole('button', { name: 'Find' }).click();
  await page.getByTestId(/^pdpScreen_title_.*Hound/).waitFor();
  await page
    .getByRole('button', { name: /^back to/i })
    .last()
    .click();

  // The name of a department leads to a page with test ids of its own, but its rows carry the same
  // kind of label, so row finds them too.
  await search(page, 'toys & games');
  await page.getByTestId('browseResultsWithFilter_nameText').getByText('Toys & Games').waitFor();
  await page.getByRole('button', { name: 'filter by, button' }).click();
  await page.getByRole('button', { name: 'Game in Formats list' }).click();
  await page.getByRole('button', { name: 'close' }).last().click();
  await page.getByTestId('browseResultsWithFilter_totalResultsText').getByText('2 results').waitFor();
  await row(page, 'Harbor Lights').click();
  await page.getByTestId(/^pdpScreen_title_.*Harbor/).waitFor();
});

test('a book that is found while the customer is in the cart waits for them in the search', async () => {
  const page = await openSearchTab();
  await control('faults', { path: '/getSearchDetails', delayMs: 1500 });
  await search(page, '9780000120403');
  await cartTab(page).click();
  await page.getByText('Your Cart is Empty!').waitFor();
  // Longer than the 1500 ms by which the reply is late, so the book has been found while the cart
  // is open. The check after it shows that the customer wasn't carried off.
  await page.waitForTimeout(2500);
  assert.ok(await page.getByText('Your Cart is Empty!').isVisible());
  await page.getByRole('tab', { name: 'Search' }).click();
  // No second search is made: the product must already be waiting in the tab.
  await page.getByTestId(/^pdpScreen_title_.*Hound/).waitFor();
});
