/*
 * Drives the reviews of one novel in a browser, once as a reader and once as a writer. Both tests
 * start from openReviews, which gives a page on which the full list is already in sight. The
 * reader's test filters, sorts and then uncovers one review. The writer's test is refused, fills
 * in the form, posts, and then looks up the request itself, because the screen only says that the
 * review is being moderated.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, requestsTo } from './app';

const app = appInBrowser();

const BUTTON_DEBOUNCE_DELAY = 1000;

/** It has 45 reviews, some of which give away how it ends. */
const NOVEL = '9780000120403';

async function openReviews(): Promise<Page> {
  const page = await app.openAsGuest({ path: `/w/the-hound-of-the-baskervilles/1204?ean=${NOVEL}` });
  await page.getByTestId('pdpScreen_customerReviewsSection_seeAllButton').last().click();
  await page.getByText('45 Reviews').last().waitFor();
  return page;
}

const close = (page: Page) => page.getByRole('button', { name: 'close' }).click();

test('a customer picks reviews, and learns how the story ends only on request', async () => {
  const page = await openReviews();
  await page.getByLabel('Contains Spoilers').click();
  await page.getByLabel('Yes, unselect').click();
  await close(page);
  await page.getByLabel('sort by').click();
  await page.getByLabel('Lowest to Highest Rating, unselect').click();
  await close(page);

  await page.getByText('The dog is the victim').click();
  const complaint = page.getByText(/^Starved, painted/);
  // count() looks once without waiting, and zero means that the text is not in the page at all,
  // not even hidden. The locator is resolved anew at each use, so the same one finds the text
  // after the next click.
  assert.equal(await complaint.count(), 0);
  await page.getByText('Read anyway').click();
  await complaint.waitFor();
});

test('a reviewer is told what is missing, mends it, and has the review posted', async () => {
  const page = await openReviews();
  await control('faults', { path: '/submitreview.json', times: 1, delayMs: 1500 });
  await page.getByText('Write a review', { exact: true }).click();
  const post = page.getByText('Post Review');
  await post.click();
  // Nothing has been filled in yet, so a single press has to bring up all four refusals. Each has
  // its own wait, so their order doesn't matter.
  for (const refusal of [/choose a rating/, /give your review a title/, /valid email address/, /must agree/]) {
    await page.getByText(refusal).first().waitFor();
  }

  await page.getByLabel('4 stars').last().click();
  await page.getByRole('textbox', { name: /^Review Title/ }).fill('Read it on a train');
  await page
    .getByRole('textbox', { name: /^Review,/ })
    .fill('I missed my stop, and the one after that, and I would do it again.');
  await page.getByLabel('Page-Turner, unselect').click();
  await page.getByRole('textbox', { name: /^Username/ }).fill('nightbus74');
  await page.getByRole('textbox', { name: /^Email Address/ }).fill('reader@example.com');
  await page.getByRole('checkbox').press('Space');
  // No hand is so fast, and buttons take two quick presses for one.
  await page.waitForTimeout(BUTTON_DEBOUNCE_DELAY);
  await post.click();
  await page.getByText(/Your review is being moderated/).waitFor();

  // Had nothing been posted, the optional chaining would give undefined, and the comparison below
  // would fail with a readable difference instead of a TypeError.
  const posted = (await requestsTo('/submitreview.json')).at(-1)?.query;
  assert.deepEqual(
    [posted?.ProductId, posted?.Rating, posted?.Title, posted?.tagid_BookTags_PageTurner],
    [NOVEL, '4', 'Read it on a train', 'true'],
  );
});
