import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, fillSignInForm, followLink, signIn } from './app';
import { signOut } from './myAccount';

const app = appInBrowser();

const HOUND = '/w/the-hound-of-the-baskervilles/1201?ean=9780000120403';

const addButton = (page: Page) => page.getByRole('button', { name: 'Add to Wishlist' });
const changeButton = (page: Page) => page.getByRole('button', { name: 'Change Wishlist' });
const listInPicker = (page: Page, name: string, checked: boolean) =>
  page.getByRole('checkbox', { name, exact: true, checked });
const nameOfList = (page: Page, name: string) => page.getByTestId(`accountScreen_wishlistItemName_${name}`);

async function openMyLists(page: Page) {
  await page.getByRole('tab', { name: 'Home' }).click();
  await page.getByTestId('homepage_WishListsButton').filter({ visible: true }).click();
  await page.getByTestId('wishlistpage_myListsHeader').waitFor();
}

test('a guest finds a book, signs in, and puts it on a list that they make for it', async () => {
  const page = await app.openAsGuest({ path: HOUND });
  await addButton(page).click();
  await page.getByRole('button', { name: 'Sign in' }).click();
  await fillSignInForm(page, 'newcomer@example.com');

  // Somebody without a list is asked for one.
  await addButton(page).click();
  await page.getByRole('button', { name: 'Create list' }).click();
  await page.getByRole('textbox', { name: 'My List' }).fill('Moors and Fog');
  await page.getByTestId('alertModal_Create_list_button').last().click();
  await listInPicker(page, 'Moors and Fog', false).click();
  await listInPicker(page, 'Moors and Fog', true).waitFor();
  await page.getByRole('button', { name: 'close' }).click();
  // The keyboard goes on where it was, though one sheet has followed another.
  await changeButton(page).and(page.locator(':focus')).waitFor();

  await openMyLists(page);
  await nameOfList(page, 'Moors_and_Fog').click();
  await row(page, 'The Hound of the Baskervilles', '1 of 1').waitFor();
});

const row = (page: Page, title: string, place = '\\d+ of \\d+') =>
  page.getByRole('button', { name: new RegExp(`^${place}, ${title}( |$)`) });

/** Slides a row aside, to the left with a negative distance. */
async function slide(page: Page, title: string, distance: number) {
  // Waits until nothing moves any more.
  await row(page, title).click({ trial: true });
  const box = await row(page, title).boundingBox();
  assert.ok(box);
  const start = box.x + box.width / 2;
  await page.mouse.move(start, box.y + 10);
  await page.mouse.down();
  await page.mouse.move(start + distance, box.y + 10, { steps: 10 });
  await page.mouse.up();
}

async function remove(page: Page, title: string) {
  await slide(page, title, -130);
  await page
    .getByTestId(/^pdpList_item_removeButton_/)
    .filter({ visible: true })
    .last()
    .click();
  await page.getByRole('dialog').getByRole('button', { name: 'Remove' }).click();
}

/** Scrolls through the list to its end, and gives the titles by their places. */
async function walkThrough(page: Page, count: number) {
  const titles = new Map<number, string>();
  const read = async () => {
    const names = await page
      .getByLabel(new RegExp(`^\\d+ of ${count}, `))
      .evaluateAll((rows) => rows.map((each) => each.getAttribute('aria-label') ?? ''));
    for (const name of names) titles.set(Number.parseInt(name, 10), name.replace(/^.*?, /, ''));
  };
  await page.mouse.move(200, 400);
  for (const step of [400, -400]) {
    for (let turns = 0; turns < 100 && titles.size < count; turns++) {
      await page.mouse.wheel(0, step);
      await page.waitForTimeout(50);
      await read();
    }
  }
  return [...titles.values()];
}

/** The Tab key and a screen reader go through the rows as they stand in the document. */
const standInOrder = (page: Page) =>
  page.waitForFunction(() => {
    const rows = [...document.querySelectorAll('[aria-label*=" of 4"]')].filter((row) => row.checkVisibility());
    const places = rows.map((row) => Number.parseInt(row.ariaLabel ?? '', 10));
    return places.length > 1 && places.every((place, index) => index === 0 || place > (places[index - 1] ?? 0));
  });

test('a list of 45 is sorted by price, thinned out, undone and shared', async () => {
  const page = await app.open();
  await page.addInitScript(() => {
    navigator.share = async ({ text }: ShareData = {}) => {
      document.title = text ?? '';
    };
  });
  await page.reload();
  await signIn(page);
  await openMyLists(page);
  await nameOfList(page, 'To_Be_Read').click();
  await row(page, 'Pride and Prejudice', '1 of 45').waitFor();

  await page.getByRole('button', { name: 'Sort by' }).click();
  await page.getByRole('button', { name: /^Price - Low to High/ }).click();
  await row(page, 'Marginalia', '1 of 45').waitFor();

  await remove(page, 'The Call of the Wild');
  await page.getByText('The Call of the Wild removed from list').waitFor();
  await page.getByText('44 items').filter({ visible: true }).waitFor();
  await remove(page, 'The Time Machine');
  await page.getByText('The Time Machine removed from list').waitFor();
  await page
    .getByTestId(/^pdpList_undoItem_undoButton_/)
    .last()
    .click();
  await row(page, 'The Time Machine').waitFor();

  const titles = await walkThrough(page, 44);
  assert.equal(new Set(titles).size, 44);
  assert.ok(!titles.includes('The Call of the Wild'));
  await standInOrder(page);

  await page.getByRole('button', { name: 'Share' }).click();
  await page.waitForFunction(() => document.title.includes('giftlistId'));
  const friend = await page.context().newPage();
  await friend.goto(await page.title());
  await friend.getByRole('heading', { name: 'To Be Read' }).waitFor();
  assert.equal(await friend.getByRole('listitem').count(), 44);
});

test('whoever changes between rows and covers stays at the book where they were', async () => {
  const page = await app.open();
  await signIn(page);
  await openMyLists(page);
  await nameOfList(page, 'To_Be_Read').click();
  await row(page, '.*', '1 of 45').waitFor();
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, 2000);
  await page.waitForTimeout(1000);

  const [book] = await booksInSight(page);
  assert.ok(book && !book.startsWith('1 of'));
  for (const look of ['grid', 'list']) {
    await page.getByRole('button', { name: `show ${look} view` }).click();
    await page.waitForTimeout(1000);
    assert.ok((await booksInSight(page)).includes(book), look);
  }
});

/** Those that the bars above and below the list leave free, from above. */
const booksInSight = (page: Page) =>
  page.getByLabel(/^\d+ of \d+, /).evaluateAll((books) =>
    books
      .map((each) => ({ label: each.getAttribute('aria-label') ?? '', box: each.getBoundingClientRect() }))
      .filter(({ box }) => box.top > 180 && box.top < 700)
      .sort((one, other) => one.box.top - other.box.top)
      .map(({ label }) => label),
  );

test('two gifts move to another list, which gets a new name', async () => {
  const page = await app.open();
  await signIn(page);
  await openMyLists(page);
  await nameOfList(page, 'Gifts').click();
  await row(page, 'Ozma of Oz', '3 of 3').waitFor();
  await page.getByRole('button', { name: 'More options' }).click();
  await page.getByRole('button', { name: 'Edit List' }).click();

  await page.getByRole('checkbox', { name: 'Canvas Book Tote' }).click();
  await page.getByRole('checkbox', { name: 'Ozma of Oz' }).click();
  await page.getByRole('button', { name: 'Add to list' }).click();
  await page.getByRole('button', { name: 'Someday', exact: true }).click();
  await page.getByText('2 item(s) added successfully').waitFor();
  await page.getByRole('button', { name: 'Remove' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Remove' }).click();
  await row(page, 'Alice’s Adventures in Wonderland', '1 of 1').waitFor();

  await openMyLists(page);
  await nameOfList(page, 'Someday').click();
  await row(page, 'Canvas Book Tote', '\\d of 2').waitFor();
  await page.getByRole('button', { name: 'More options' }).click();
  await page.getByRole('button', { name: 'Rename List' }).click();
  await page.getByRole('textbox', { name: 'List name' }).fill('For Grace');
  await page.getByTestId('alertModal_Rename_list_button').last().click();
  await page.getByRole('button', { name: 'close' }).click();
  await page.getByRole('heading', { name: 'For Grace' }).waitFor();
});

test('a book moves from its only list to another, and the choice stays open meanwhile', async () => {
  const page = await app.open();
  await signIn(page);
  await openMyLists(page);
  await nameOfList(page, 'Beach').click();
  await row(page, 'Jane Eyre', '1 of 1').waitFor();
  await slide(page, 'Jane Eyre', 130);
  await page
    .getByTestId(/^pdpList_item_addToListButton_/)
    .filter({ visible: true })
    .click();

  await listInPicker(page, 'Beach', true).click();
  await listInPicker(page, 'Beach', false).waitFor();
  // The lists are read anew, and the book is in none of them.
  await page.waitForResponse(/getWishListDetails/);
  await listInPicker(page, 'Someday', false).click();
  await listInPicker(page, 'Someday', true).waitFor();
  await page.getByRole('button', { name: 'close' }).click();
  await page.getByText('This List is Lonely').waitFor();
});

test('nobody sees the lists of whoever had the phone before', async () => {
  const page = await app.open();
  await signIn(page);
  await openMyLists(page);
  await nameOfList(page, 'Beach').waitFor();

  // The last reply comes when they have left.
  await control('faults', { path: '/getWishListDetails', times: 1, delayMs: 3000 });
  await followLink(page, HOUND);
  await addButton(page).waitFor();
  await signOut(page);
  await signIn(page, 'member@example.com');

  await openMyLists(page);
  await page.getByText('1 list', { exact: true }).waitFor();
  await nameOfList(page, 'My_Wish_List').waitFor();
  assert.equal(await nameOfList(page, 'Beach').count(), 0);

  await followLink(page, HOUND);
  await addButton(page).click();
  await page.getByText('Saved to My Wish List').waitFor();
  await changeButton(page).waitFor();
});
