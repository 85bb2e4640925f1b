/*
 * Uses the home page as guests and customers do: leaving it and coming back, searching, starting
 * with a stored page or with none, and being asked for a mobile number. The tests compare what
 * stands on the page before and after a step, mostly by its headings, and set faults to make
 * answers slow, wrong or lost. A fault must be in place before the page is opened or reloaded that
 * it should hit.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import { appInBrowser, control, enterAsGuest, followLink, outbox, pressBack, requestsTo, signIn } from './app';

const app = appInBrowser();

const HOME_PAGE = '/getZARerHomePageDetails';

async function openShopWindow() {
  const page = await app.open();
  await page.getByTestId('welcome_EnterAsGuest').last().click();
  return page;
}

/**
 * Pages beneath and in other tabs stay in the document, so headings are looked for among the
 * visible ones.
 */
const heading = (page: Page, name: string) =>
  page.getByRole('heading', { name, exact: true }).filter({ visible: true });
const back = (page: Page) =>
  page
    .getByRole('button', { name: /^back to/i })
    .filter({ visible: true })
    .last()
    .click();
/**
 * True when the whole height of the heading lies within the window. One that is half scrolled out
 * at the top has a negative `top` and doesn't count.
 */
const isInView = (page: Page, name: string) =>
  heading(page, name).evaluate((element) => {
    const { top, bottom } = element.getBoundingClientRect();
    return top >= 0 && bottom <= window.innerHeight;
  });

test('from the shop window to a book, a list and a genre, and each time back to where one was', async () => {
  const page = await openShopWindow();

  // The scrolling gives the later checks their sense: they ask whether the page has kept this
  // place on the way back.
  await heading(page, 'This week’s bestsellers').scrollIntoViewIfNeeded();
  await page
    .getByTestId(/^homecardFifteen_bookImageButton_/)
    .first()
    .click();
  await page.getByTestId(/^pdpScreen_title_/).waitFor();
  const reported = await outbox('engagement');
  // The report of the visit has to say which part of the home page led to the book.
  assert.ok(JSON.stringify(reported).includes('Home Ranked Lists'));
  await back(page);
  assert.ok(await isInView(page, 'This week’s bestsellers'));

  await page.getByRole('button', { name: 'See All (This week’s bestsellers)' }).click();
  await page
    .getByTestId(/^pdpListItem_/)
    .first()
    .waitFor();
  await back(page);
  assert.ok(await isInView(page, 'This week’s bestsellers'));

  await page.getByTestId('homeTab_footerSection_Adventure').click();
  await page.getByText('Treasure Island').filter({ visible: true }).first().waitFor();
  await back(page);
  await heading(page, 'Shop By Genre').waitFor();
});

test('a search begins on the home page, goes on in its own tab, and leaves the shop window as it was', async () => {
  const page = await openShopWindow();
  await heading(page, 'Staff Picks').waitFor();
  // A locator searches anew at each use, so after a change of tab this means the field that is
  // visible then.
  const field = page.getByRole('textbox').filter({ visible: true });

  await field.click();
  // The count doesn't wait: the shop window has to be gone as soon as the field is pressed.
  assert.equal(await heading(page, 'Staff Picks').count(), 0);
  await page.keyboard.type('moonst');
  await page.getByTestId('searchAutocompleteResult_The_Moonstone').click();
  await page.getByRole('button', { name: '1 of 1, The Moonstone' }).waitFor();

  await page.getByRole('tab', { name: 'Home' }).click();
  await heading(page, 'Staff Picks').waitFor();
  assert.equal(await field.inputValue(), '');

  const cancel = page.getByTestId('homepage_searchFieldHeader').getByRole('button', { name: 'cancel' });
  // Both ways out of the search must lead back to the shop window. They are functions so that each
  // happens in its own round, after the field was opened.
  for (const leave of [() => pressBack(page), () => cancel.click()]) {
    await field.click();
    await cancel.waitFor();
    await leave();
    await heading(page, 'Staff Picks').waitFor();
  }
});

test('a search on the home page leads to the one product that it means, also when nobody has to wait for it', async () => {
  const page = await openShopWindow();
  // Once the network is idle, whatever the page fetches ahead is there, and the search can be
  // answered without a wait.
  await page.waitForLoadState('networkidle');
  await page.getByRole('textbox').filter({ visible: true }).fill('book of the month');
  await page.keyboard.press('Enter');
  const product = page.getByRole('heading', { name: 'The Hound of the Baskervilles' }).filter({ visible: true });
  await product.waitFor();
  // Were it taken away again, it would take its time to slide out.
  await page.waitForTimeout(1000);
  assert.ok(await product.isVisible());
});

test('when the shop window can’t be had, there are books to look at, and a way to try again', async () => {
  // Both failures are used up before REFRESH is pressed, so the third request, which that button
  // sends, succeeds.
  await control('faults', { path: HOME_PAGE, times: 2, status: 500 });
  const page = await openShopWindow();
  await page.getByRole('heading', { name: 'Books', exact: true }).waitFor();
  await back(page);
  await page.getByText('Page Not Loading').waitFor();
  await page.getByRole('button', { name: 'REFRESH' }).click();
  await heading(page, 'Staff Picks').waitFor();
  assert.equal((await requestsTo(HOME_PAGE)).length, 3);
});

test('a start shows the last home page at once, and the new one when it comes', async () => {
  const page = await app.open();
  // The wait begins before the guest enters, as the answer might otherwise be missed.
  const lastPage = page.waitForResponse((reply) => reply.url().includes(HOME_PAGE));
  await enterAsGuest(page);
  await heading(page, 'Staff Picks').waitFor();

  // The new page is the last one with a single heading changed, which is enough to tell the two
  // apart.
  const newPage = (await (await lastPage).text()).replaceAll('Staff Picks', 'Summer Reading');
  // Three seconds leave time to see the stored page before the new one replaces it.
  await control('faults', { path: HOME_PAGE, delayMs: 3000, status: 200, body: JSON.parse(newPage) });
  await followLink(page, '/');
  await heading(page, 'Staff Picks').waitFor();
  await heading(page, 'Summer Reading').waitFor();
  // The new page takes the place of the old one and isn't added to it.
  assert.equal(await heading(page, 'Staff Picks').count(), 0);
});

test('covers come in without moving what is there already', async () => {
  // The delay makes the covers arrive when the texts around them are already laid out, which is
  // when they could push them about.
  await control('faults', { path: '/pimages/', delayMs: 600 });
  const page = await openShopWindow();
  await heading(page, 'Staff Picks').waitFor();
  const moved = page.evaluate(
    () =>
      new Promise<number>((resolve) => {
        // The browser reports a score for each shift of the layout from here on. After three
        // seconds, long past the 600 ms of delay, the sum must still be 0.
        let sum = 0;
        new PerformanceObserver((list) => {
          for (const entry of list.getEntries()) sum += (entry as PerformanceEntry & { value: number }).value;
        }).observe({ type: 'layout-shift' });
        setTimeout(() => resolve(sum), 3000);
      }),
  );
  assert.equal(await moved, 0);
});

test('nobody is asked for their mobile number while they search', async () => {
  const page = await app.open();
  await signIn(page, 'landline@example.com');
  // The profile arrives a second late, in the middle of the typing below: 29 characters at 100 ms
  // each take about three seconds.
  await control('faults', { path: '/profiles/login', delayMs: 1000 });
  await followLink(page, '/');
  const field = page.getByTestId('homepage_searchFieldHeader').getByRole('textbox');
  await field.click();
  await page.keyboard.type('the hound of the baskervilles', { delay: 100 });
  // A prompt that came up meanwhile would have taken the focus, and letters would be missing.
  assert.equal(await field.inputValue(), 'the hound of the baskervilles');
  await page.getByRole('button', { name: 'Cancel' }).click();
  // The question was put off, not dropped: it comes once the search is closed.
  await page.getByRole('heading', { name: 'Secure Your Account' }).waitFor();
});

test('who has given no mobile number is asked for it on the home page, until the account has one', async () => {
  const page = await app.open();
  await signIn(page, 'landline@example.com');
  const prompt = page.getByRole('heading', { name: 'Secure Your Account' });
  await page.getByTestId('secureYourAccount_CancelMobilePhone').last().click();
  await prompt.waitFor({ state: 'detached' });

  // Cancelling holds for this visit; a new start asks again.
  await followLink(page, '/');
  const input = (field: string) => page.getByTestId(`secureYourAccount_${field}`).first().getByRole('textbox');
  await input('MobilePhone').fill('2125550199');
  await input('ConfirmMobilePhone').fill('2125550199');
  const refusal = { success: false, message: 'This number belongs to somebody else.' };
  await control('faults', { path: '/updateUserDetails', times: 1, status: 200, body: { response: refusal } });
  await input('ConfirmMobilePhone').press('Enter');
  await page.getByText(refusal.message).waitFor();
  // The number arrives, and the answer gets lost.
  await control('faults', { path: '/updateUserDetails', times: 1, status: 0, after: true });
  // The numbers are still in the form after the refusal, so pressing the button is enough.
  await page.getByTestId('secureYourAccount_SaveMobilePhone').last().click();
  // The app has to find out by itself that the number was saved, since no answer told it so.
  await page.getByText('Mobile number saved').waitFor();

  await followLink(page, '/');
  await heading(page, 'Staff Picks').waitFor();
  // The count doesn't wait, so it follows the heading that shows the home page is there.
  assert.equal(await prompt.count(), 0);
});
