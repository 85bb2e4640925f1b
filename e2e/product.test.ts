/*
 * Covers the product page: choosing a format or store, adding to the cart, reserving, following
 * links, and staying still while it loads. Most tests open the same paperback through
 * openBookAsGuest with a position near Union Square, and read the result from the price, the
 * number on the Cart tab, or what the server has received. The tests of layout differ: they put
 * watchHeadings into the page before it loads and read its record at the end.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, followLink, openLink, outbox, pressBack, requestsTo } from './app';

const app = appInBrowser();

const PAPERBACK = '9780000110107';
const BOOK = `/w/pride-and-prejudice/1101?ean=${PAPERBACK}`;
const HARDCOVER = '9780000110121';
/**
 * Milliseconds to let pass between two presses of one button; with a shorter pause the second add
 * would be swallowed and the cart's number would stay behind.
 */
const BUTTON_DEBOUNCE_DELAY = 1000;
const NEAR_UNION_SQUARE = {
  permissions: ['geolocation'],
  geolocation: { latitude: 40.7359, longitude: -73.9911 },
};

/**
 * The position has to be passed when the app opens, as the page names a nearby store. The title is
 * awaited so that callers find the product loaded.
 */
async function openBookAsGuest() {
  const page = await app.openAsGuest({ path: BOOK, ...NEAR_UNION_SQUARE });
  await page.getByTestId(/^pdpScreen_title_.*Pride_and_Prejudice$/).waitFor();
  return page;
}

const addButton = (page: Page) => page.getByRole('button', { name: 'Add to Cart', exact: true });
const cartTab = (page: Page) => page.getByRole('tab', { name: 'Cart' });
const price = (page: Page) => page.getByTestId('priceHeader_salePriceText');

test('a guest follows a link to a book, picks its hardcover, finds a store that has it, and buys it', async () => {
  const page = await openBookAsGuest();
  await page.getByText('Unavailable at Union Square').waitFor();

  await page.getByTestId('pdpScreen_itemFormat_Hardcover').click();
  // The hardcover's price shows that the format has changed. Going on earlier could look for
  // stores that have the paperback.
  await price(page).getByText('$25.00').waitFor();

  await page.getByRole('button', { name: 'Find in stores' }).click();
  await page.getByRole('button', { name: 'Change store' }).click();
  await page.getByRole('button', { name: 'Show more of the stores' }).click();
  await page.getByRole('button', { name: 'Select Store Upper West Side' }).click();
  await page.getByRole('button', { name: 'close' }).click();
  await page.getByText('Get it at Upper West Side').waitFor();

  await addButton(page).click();
  await page.getByText('Added to cart').waitFor();
  await cartTab(page).getByText('1').waitFor();
  // The link named the paperback, so the EAN in this request proves that the chosen format is what
  // gets bought.
  const [added] = await requestsTo('/addItemToOrder');
  assert.deepEqual(added?.body, {
    catalogRefIds: HARDCOVER,
    quantity: 1,
    productId: `prd${HARDCOVER}`,
    clientId: 'zarer',
  });

  // The number on the tab has to come back after a reload, so it can't live in the page's memory
  // alone.
  await page.reload();
  await cartTab(page).getByText('1').waitFor();
});

test('a guest buys two copies of a reduced book, and a used one from another seller', async () => {
  const page = await app.openAsGuest({ path: '/w/the-hound-of-the-baskervilles/1204?ean=9780000120403' });
  await price(page).getByText('$9.59').waitFor();
  for (const copies of ['1', '2']) {
    await addButton(page).click();
    await cartTab(page).getByText(copies).waitFor();
    // A button that was pressed a moment ago takes no second press.
    await page.waitForTimeout(BUTTON_DEBOUNCE_DELAY);
  }

  await followLink(page, '/w/on-the-origin-of-species/1504?ean=9780000150400');
  await price(page).getByText('$29.95').waitFor();
  // The choice changes the price from $29.95 to $17.50, and the used copy then raises the cart
  // from 2 to 3.
  await page.getByRole('radio', { name: 'Buy Used' }).click();
  await price(page).getByText('$17.50').waitFor();
  await addButton(page).click();
  await cartTab(page).getByText('3').waitFor();
});

test('when the shop refuses, the customer learns why and nothing is in the cart', async () => {
  const page = await openBookAsGuest();
  // The shop refuses with status 200 and formError in the body. Its message contains markup, and
  // the customer has to read 'Sold out a minute ago.' without the tags.
  await control('faults', {
    path: '/addItemToOrder',
    status: 200,
    body: {
      formError: true,
      formExceptions: [{ errorCode: 'QF302', localizedMessage: '<b>Sold out</b> a minute ago.' }],
    },
  });
  await addButton(page).click();
  await page.getByText('Sold out a minute ago.').waitFor();
  await page.getByText('Dismiss').click();
  // These counts don't wait, so they come after the refusal has been shown and dismissed.
  assert.equal(await page.getByText('Added to cart').count(), 0);
  assert.equal(await cartTab(page).getByText('1').count(), 0);
  // A trial click checks that the button is enabled and uncovered without pressing it, so the
  // customer could try again.
  await addButton(page).click({ trial: true });
});

test('a customer who looks at another book finds the first one as it was', async () => {
  const page = await openBookAsGuest();
  await page.getByTestId('pdpScreen_itemFormat_Hardcover').click();
  await price(page).getByText('$25.00').waitFor();

  const others = page.getByTestId('pdpScreen_YMAL_section');
  await others.getByRole('button').first().click();
  // The lookahead accepts a title id without 'Pride' in it, so this waits for the other book
  // whichever one is suggested first.
  await page.getByTestId(/^pdpScreen_title_(?!.*Pride)/).waitFor();
  await page.getByRole('button', { name: /^back/i }).last().click();

  // Back has to find the hardcover still chosen; a page built anew from the link would show the
  // paperback's price.
  await price(page).getByText('$25.00').waitFor();
  assert.match(await page.getByTestId('pdpScreen_reviewsContainer').last().innerText(), /Reviews/);
});

test('a link opens its product over the page that was opened for it, but shows another format by now', async () => {
  const page = await openBookAsGuest();
  // Read from the page while the paperback is still chosen, for comparison when the link is opened
  // again.
  const paperback = await price(page).innerText();
  await page.getByTestId('pdpScreen_itemFormat_Hardcover').click();
  await price(page).getByText('$25.00').waitFor();

  // The same link again, while its first page shows the hardcover. It has to open a page of its
  // own with the paperback, and Back has to uncover the hardcover unchanged.
  await openLink(page, BOOK);
  await price(page).getByText(paperback).waitFor();
  await pressBack(page);
  await price(page).getByText('$25.00').waitFor();
});

for (const [title, ean] of [
  ['The Hound of the Baskervilles', '9780000120403'],
  ['Great Expectations, also sold used', '9780000110503'],
]) {
  test(`nothing moves on the page of ${title} while the rest arrives`, async () => {
    const page = await app.openAsGuest({ ...NEAR_UNION_SQUARE });
    // Slows the answers down, so that sections arrive after the page is first drawn and have a
    // chance to push others away. It is set after the app has opened, which therefore isn't
    // slowed.
    await control('faults', { path: '/', delayMs: 150 });
    // An init script runs in documents loaded after it is added, so this has to come before the
    // link is followed.
    await page.addInitScript(watchHeadings);
    await followLink(page, `/w/any/1?ean=${ean}`);
    await page.getByRole('heading', { name: 'Recently Viewed' }).waitFor();
    // The string is evaluated in the page, where it reads the global that watchHeadings has set.
    // An empty object means that no heading moved.
    assert.deepEqual(await page.evaluate('movedHeadings'), {});
  });
}

/** Runs in the page: notes the sections' headings that leave the place where they first stood, and how far they go. */
function watchHeadings() {
  const places: Record<string, number> = {};
  const movedHeadings: Record<string, number> = {};
  // The page gets the object itself, so entries added in later frames are visible to the test.
  Object.assign(window, { movedHeadings });
  const look = () => {
    const cover = document.querySelector('[data-testid=pdpScreen_bookImage]');
    for (const heading of document.querySelectorAll('h2')) {
      // The home page beneath has headings, too.
      if (!cover || !(cover.compareDocumentPosition(heading) & Node.DOCUMENT_POSITION_FOLLOWING)) continue;
      const name = heading.textContent;
      let top = 0;
      // Adds up the offsets through all positioned ancestors. Scrolling doesn't change this sum,
      // so what counts as a move is a change of layout.
      for (let box: Element | null = heading; box instanceof HTMLElement; box = box.offsetParent) top += box.offsetTop;
      // Keeps the first place seen under each name. A heading first at 800 and later at 840 is
      // noted with 40, and the note stays even if it returns to 800; a difference of one pixel is
      // tolerated.
      places[name] ??= top;
      if (Math.abs(top - places[name]) > 1) movedHeadings[name] = top - places[name];
    }
    // Looks again before the next repaint, so that a short jump between two states is noticed too.
    requestAnimationFrame(look);
  };
  look();
}

test('an add whose reply is lost counts once', async () => {
  const page = await openBookAsGuest();
  await addButton(page).click();
  await cartTab(page).getByText('1').waitFor();
  await page.waitForTimeout(BUTTON_DEBOUNCE_DELAY);
  // Set after the first add has been counted, so it hits the second. The book is added although
  // the reply is lost: the cart must say 2, and neither a repeated add nor an error message may
  // follow.
  await control('faults', { path: '/addItemToOrder', times: 1, status: 0, after: true });
  await addButton(page).click();
  await cartTab(page).getByText('2').waitFor();
  assert.equal(await page.getByText('The connection was lost').count(), 0);
});

test('a guest has a store put a book aside, to pay for it there', async () => {
  const page = await openBookAsGuest();
  await page.getByRole('button', { name: 'Find in stores' }).click();
  await page.getByRole('radio', { name: 'Pay Later in Store' }).click();
  await page.getByLabel('First Name*, ', { exact: true }).fill('Ada');
  await page.getByLabel('Last Name*, ', { exact: true }).fill('Reader');
  await page.getByLabel('Email Address*, ', { exact: true }).fill('ada@example.com');

  // What they read on the way leaves the form as it is.
  const textAlert = page.getByRole('checkbox', { name: /^Get a text alert/ });
  // Ticked before the policy is read and unticked after it, with the form already filled in; what
  // was typed must survive the detour.
  await textAlert.click();
  await page.getByRole('link', { name: 'Privacy Policy.' }).click();
  await page.frameLocator('iframe').getByRole('heading', { name: 'Privacy Policy' }).waitFor();
  await page.getByRole('button', { name: 'close' }).last().click();
  await textAlert.click();

  await page.getByRole('button', { name: 'Change store' }).click();
  await page.getByRole('button', { name: 'Show more of the stores' }).click();
  await page.getByRole('button', { name: 'Select Store Upper West Side' }).click();
  await page.getByRole('button', { name: 'Reserve' }).click();
  await page.getByText('your reservation.').waitFor();
  const [mail] = await outbox('mail');
  // The address was typed before the store was changed, so the mail shows both that the form kept
  // it and that the reservation went to the new store.
  assert.deepEqual(mail, { to: 'ada@example.com', subject: 'Pride and Prejudice waits for you at Upper West Side' });
});
