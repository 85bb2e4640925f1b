/*
 * Drives the app in a browser to check its history, its keyboard focus and what it gives a screen
 * reader to say. The tests share one `app`, from which each opens its own page, as a guest, signed
 * in or at the welcome screen. Two helpers carry the spoken part: `repeatedNames` reads the names
 * of the visible buttons at one moment, while `listen` keeps a growing log of announcements and
 * has to be called before the steps whose words are awaited.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, enterAsGuest, openLink, pressBack, signIn } from './app';
import { gatewayOf, HOUND, JANE_EYRE } from './checkoutSteps';
import { input } from './forms';
import { openMyAccount } from './myAccount';
import { openScreen } from './openScreen';

const app = appInBrowser();

test("the browser's Back button closes the sheet, leads back through the screens, and then leaves", async () => {
  const page = await app.openAsGuest({ path: '/w/the-hound-of-the-baskervilles/1204?ean=9780000120403' });
  await page.getByRole('button', { name: 'Product Details' }).click();
  await page.getByText('ISBN-13').waitFor();
  await pressBack(page);
  await page.getByRole('button', { name: 'See more notes from your bookseller' }).first().waitFor();

  await page.getByRole('tab', { name: 'Stores' }).click();
  await page.getByRole('heading', { name: 'Stores' }).first().waitFor();
  await pressBack(page);

  await page.getByRole('button', { name: 'See how to enter' }).click();
  const sheet = page.getByRole('dialog', { name: 'Details' });
  await sheet.waitFor();
  await pressBack(page);
  // The browser's Back has to take the sheet out of the document; a dialog that is merely hidden
  // would not meet `detached`.
  await sheet.waitFor({ state: 'detached' });

  await page.getByRole('button', { name: /back/i }).last().click();
  await page.getByTestId('homepage_headerSection').waitFor();
  await pressBack(page);
  await page.waitForURL((address) => address.pathname === '/');
});

test('a link opens in front of the sheets of a page, and Back leads to them as they were left', async () => {
  const page = await app.open();
  await signIn(page);
  await openMyAccount(page);
  await page.getByRole('button', { name: /^Address Book/ }).click();
  await page.getByRole('button', { name: /^Edit 12 Garden Street/ }).click();
  await input(page, 'addressForm_AddressLine1').fill('2 Main St');
  await page.getByRole('button', { name: 'Delete this address' }).click();
  // Two sheets are open now, this question above the address form. The link below goes in front of
  // both, so three steps back follow: to the question, to the form and to the address book.
  const question = page.getByRole('dialog', { name: 'Delete Address' });
  await question.waitFor();

  await openLink(page, '/w/pride-and-prejudice/1101?ean=9780000110107');
  await page.getByRole('button', { name: 'Add to Wishlist' }).click();
  await page.keyboard.press('Escape');

  await pressBack(page);
  await question.locator(':focus').waitFor();
  await pressBack(page);
  await question.waitFor({ state: 'detached' });
  assert.equal(await input(page, 'addressForm_AddressLine1').inputValue(), '2 Main St');
  await pressBack(page);
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.getByRole('button', { name: /^Edit 12 Garden Street/ }).waitFor();
});

test('the app fills the window after it has been turned', async () => {
  const page = await app.open();
  await page.getByTestId('welcome_Signin').last().click();
  await page.getByRole('textbox').first().waitFor();
  await pressBack(page);
  await enterAsGuest(page);
  await page.setViewportSize({ width: 844, height: 390 });
  const tab = await page.getByRole('tab', { name: 'Home' }).boundingBox();
  // `boundingBox` gives null for a tab that is not visible, and that fails here as well. A tab at
  // y 340 with a height of 50 would just fit, as 340 + 50 = 390.
  assert.ok(tab && tab.y + tab.height <= 390, 'the tabs stand at the lower edge');
});

/** What a screen reader calls more than one of the page's buttons. */
async function repeatedNames(page: Page) {
  const buttons = page.getByRole('button').filter({ visible: true });
  const names = await buttons.evaluateAll((all) =>
    all.map((each) => each.getAttribute('aria-label') ?? each.textContent),
  );
  // Keeps the second and later places of a name: in ['Remove', 'Undo', 'Remove'] the last one has
  // its first index 0 before its position 2, so the result is ['Remove']. Without repeats the list
  // is empty.
  return names.filter((name, position) => names.indexOf(name) < position);
}

test('by ear, too, each button of the cart and of an order tells which item it is about', async () => {
  const page = await app.open();
  const gateway = gatewayOf(page);
  await signIn(page);
  for (const ean of [HOUND, JANE_EYRE]) {
    await gateway('/addItemToOrder', { catalogRefIds: ean, productId: `prd${ean}`, quantity: 1 });
  }
  await page.getByRole('tab', { name: 'Cart' }).click();
  // `repeatedNames` does not wait for the cart, so the line of the book added last has to be there
  // first.
  await page.getByTestId(`cartScreen_line_${JANE_EYRE}`).waitFor();
  assert.deepEqual(await repeatedNames(page), []);

  await openScreen(page, 'Account_OrderDetails', { orderId: '2800000101' });
  await page.getByText('Write a review').last().waitFor();
  await page.getByText('Cancel item').last().waitFor();
  assert.deepEqual(await repeatedNames(page), []);
});

test('a key leads to the button that has opened an alert, also once that is closed', async () => {
  const page = await app.openAsGuest({ path: `/w/t/1?ean=${HOUND}` });
  const button = page.getByRole('button', { name: 'Add to Wishlist' });
  await button.press('Enter');
  await page.getByText('Not now').waitFor();
  await page.keyboard.press('Escape');
  // `and` matches an element that is both the button and in focus, so this waits until Escape has
  // given the focus back.
  await button.and(page.locator(':focus')).waitFor();
  assert.equal(await button.evaluate(({ tabIndex }) => tabIndex), 0);
});

declare global {
  /** All that a screen reader was given to say. */
  var said: string[];
}

/** Opens the app anew, and notes from then on what it has a screen reader say. */
async function listen(page: Page) {
  // An init script runs before the page's own scripts at the next load, which is why `listen`
  // reloads below. With each load the list starts empty again.
  await page.addInitScript(() => {
    globalThis.said = [];
    const { attachShadow } = Element.prototype;
    // An observer on the document does not see into a shadow root. The patched method gets hold of
    // each root as it is made, closed ones included, and hands it on to the caller unchanged.
    Element.prototype.attachShadow = function attach(options) {
      const root = attachShadow.call(this, options);
      const note = (changes: MutationRecord[]) => {
        // Notes paragraphs at the moment they are added, without the invisible left-to-right mark,
        // so that texts can be compared whole.
        for (const line of changes.flatMap(({ addedNodes }) => [...addedNodes])) {
          if (line instanceof HTMLParagraphElement) said.push(line.textContent.replaceAll('\u200e', ''));
        }
      };
      new MutationObserver(note).observe(root, { childList: true, subtree: true });
      return root;
    };
  });
  await page.reload();
  return {
    // Compares whole entries: 'Order Total $38.77' is not met by 'Jane Eyre, quantity 2, Order
    // Total $38.77'. An entry noted earlier in the same load does meet it at once.
    hear: (text: string) => page.waitForFunction((awaited) => said.includes(awaited), text),
    all: () => page.evaluate(() => said),
  };
}

test('by ear, too, customers learn what a search has found, and what a press has made of their cart', async () => {
  const page = await app.open();
  const { hear, all } = await listen(page);
  const gateway = gatewayOf(page);
  await enterAsGuest(page);
  await openLink(page, '/s/classic');
  await hear('33 results');
  await page.getByRole('button', { name: 'Sort by' }).click();
  await page.getByRole('button', { name: /^Price - High to Low/ }).click();
  await hear('33 results sorted Price - High to Low');
  await openLink(page, '/s/xyzzy');
  await hear("Sorry, we couldn't find what you're looking for");

  for (const ean of [HOUND, JANE_EYRE]) {
    await gateway('/addItemToOrder', { catalogRefIds: ean, productId: `prd${ean}`, quantity: 1 });
  }
  await page.getByRole('tab', { name: 'Cart' }).click();
  const increase = page.getByRole('button', { name: /^increase, .*Jane Eyre/ });
  await increase.press('Enter');
  await hear('Jane Eyre, quantity 2, Order Total $38.77');
  await increase.and(page.locator(':focus')).waitFor();
  await page.getByRole('button', { name: /^Remove, .*Jane Eyre/ }).click();
  await hear('Order Total $15.25');
  await page.getByRole('button', { name: /^Undo/ }).click();
  await hear('Jane Eyre is back in your cart');
  await hear('Order Total $38.77');
  // Both lists are sorted, so the order of the announcements is left open, but a missing, extra or
  // doubled one fails.
  assert.deepEqual(
    (await all()).sort(),
    [
      '33 results',
      '33 results sorted Price - High to Low',
      "Sorry, we couldn't find what you're looking for",
      'Jane Eyre, quantity 2, Order Total $38.77',
      'Order Total $15.25',
      'Removed from cart',
      'Order Total $38.77',
      'Jane Eyre is back in your cart',
    ].sort(),
  );
});
