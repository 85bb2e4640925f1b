/*
 * Opens pages of the reading community for a signed-in customer and checks that they say it isn't
 * open, that no loading sign stays in view and that no request goes to /community. The requests
 * are counted at the end of each test, after its last page, so one stray call from any of these
 * pages fails it.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { appInBrowser, requestsTo, signIn } from './app';
import { openScreen } from './openScreen';

const app = appInBrowser();

test('while the reading community is closed its pages say so, and nothing is sent there', async () => {
  const page = await app.open();
  await signIn(page);

  await openScreen(page, 'Community_Questions_Categories', { categoryId: 3 });
  await page.getByText("The reading community isn't open yet.").waitFor();
  await page.getByRole('button', { name: 'Ask a Question' }).click();
  await page.getByRole('textbox', { name: 'Type your question' }).fill('What next?');
  await page.getByRole('button', { name: 'Post Question' }).click();
  // The page beneath carries the same sentence, so the search is limited to what is visible.
  await page.getByText("The reading community isn't open yet.").filter({ visible: true }).waitFor();

  await page
    .getByLabel(/^back to .*Categories button$/)
    .last()
    .click();
  // Going back with unsent text brings up a question first. This answer has to leave both the page
  // and the text as they were.
  await page.getByRole('button', { name: 'Keep Writing' }).click();
  await page.getByText('Unsaved post').waitFor({ state: 'detached' });
  assert.equal(await page.getByRole('textbox', { name: 'Type your question' }).inputValue(), 'What next?');

  await openScreen(page, 'Community_Answer', { questionId: 41 });
  const search = page.getByRole('textbox', { name: 'Search by Title, Author or ISBN' }).last();
  await search.fill('emma');
  await search.press('Enter');
  await page.getByText("This search isn't open yet.").waitFor();

  // The count is taken at once, without waiting, so it has to follow the message that shows the
  // page has settled.
  assert.equal(await page.getByLabel('Loading, please wait').filter({ visible: true }).count(), 0);
  assert.deepEqual(await requestsTo('/community'), []);
});

test('pages about its members say the same, and none waits for ever', async () => {
  const page = await app.open();
  await signIn(page);

  const pages = [
    ['Profile_Followers', { yarnix_member_uid: 'ann' }],
    ['Profile_QaPosts', { yarnix_member_uid: 'ann' }],
    ['Community_Recommended_User', { answerId: 501 }],
    ['Profile_EditPenName', {}],
  ] as const;
  for (const [position, [route, params]] of pages.entries()) {
    await openScreen(page, route, params);
    // The pages beneath say it, too.
    await page.getByText("The reading community isn't open yet.").nth(position).waitFor();
    assert.equal(await page.getByLabel('Loading, please wait').filter({ visible: true }).count(), 0);
  }
  assert.deepEqual(await requestsTo('/community'), []);
});
