/*
 * Tests how the app starts and comes back: as a guest or a customer, through a link, on slow,
 * failing or absent services, offline, and after a glance at another app. Most tests first enter
 * while all is well, then set a fault with control, and then reload, follow a link or turn away
 * and back; the fault thus strikes the return and not the first entry. What counts is either what
 * the customer sees or the order and number of calls to the backend. A refused password, a failing
 * sign-in and one without an answer are kept apart, since each must end differently.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import type { Page } from 'playwright-core';
import {
  appInBrowser,
  control,
  enterAsGuest,
  followLink,
  gatewayCallsDuring,
  openLink,
  pressBack,
  requestsTo,
  signIn,
  turnTo,
} from './app';
import { watchRequests } from './quiet';

const app = appInBrowser();

const BOOK = '/w/the-hound-of-the-baskervilles/1204?ean=9780000120403';

/**
 * The one fault here that means a wrong password. It has no limit on the number of times, so
 * trying again can't get round it, and it leads to the welcome screen, whereas errors and silence
 * leave the customer where they are.
 */
const REFUSED = { path: '/profiles/login', status: 401, body: { response: { friendlyError: 'Refused' } } };

async function glanceAtAnotherApp(page: Page) {
  await turnTo(page, 'another');
  await turnTo(page, 'ours');
}

const tab = (page: Page, name: string) => page.getByRole('tab', { name });

for (const os of ['ios', 'android'] as const) {
  test(`a new customer is welcomed and goes on as a guest (${os})`, async () => {
    const page = await app.open({ os });
    await enterAsGuest(page);
    for (const name of ['Stores', 'Cart', 'Search', 'Home']) {
      await tab(page, name).click();
      assert.equal(await tab(page, name).getAttribute('aria-selected'), 'true');
    }
  });
}

// Two kinds of visitor times four kinds of trouble make eight tests, besides the link test for
// each visitor.
for (const [who, enter] of Object.entries({ guest: enterAsGuest, customer: signIn })) {
  for (const [trouble, fault] of Object.entries({
    'is slow': { delayMs: 1000 },
    'answers errors': { status: 500 },
    'is away': { status: 0 },
    'never answers': { delayMs: 60_000 },
  })) {
    test(`a returning ${who} gets in while every service ${trouble}`, async () => {
      const page = await app.open();
      await enter(page);
      // Set after entering, so that there is something to return to.
      await control('faults', { path: '/', ...fault });
      await page.reload();
      // With replies held for 60 s, the tabs can come within 10 s only if the app stops waiting
      // for them.
      await tab(page, 'Stores').waitFor({ timeout: 10_000 });
    });
  }

  test(`a link leads a returning ${who} to its page although the first try at a session fails`, async () => {
    const page = await app.open();
    await enter(page);
    // Each path fails once, so the page can open only if the app tries again by itself.
    for (const path of ['/generateToken', '/profiles/login']) await control('faults', { path, status: 500, times: 1 });
    await followLink(page, BOOK);
    await page.getByRole('heading', { name: 'The Hound of the Baskervilles' }).last().waitFor();
    await tab(page, 'Home').waitFor();
  });
}

test('the number at the cart and the membership come before all but a page that is empty', async () => {
  const page = await app.open();
  // What belongs to the guest who they are until then.
  await page.waitForResponse('**/genericOrderDetails');
  await control('faults', { path: '/ecom/', delayMs: 100 });
  // Each pair holds a way in and the order expected of it. After signing in, the home page has
  // nothing to show and goes first; on the second start its call goes last, behind the number at
  // the cart and the membership.
  for (const [open, order] of [
    [() => signIn(page), ['getZARerHomePageDetails', 'detailed', 'getMSS']],
    [() => followLink(page, '/'), ['detailed', 'getMSS', 'getZARerHomePageDetails']],
  ] as const) {
    // The wait for getUserDetails begins together with the opening, so a quick reply isn't missed,
    // and the recording runs on until that reply.
    const calls = await gatewayCallsDuring(() => Promise.all([open(), page.waitForResponse('**/getUserDetails')]));
    // Other calls may come in between, as they are filtered out. A repeated call would not be, and
    // would fail the comparison.
    assert.deepEqual(
      calls.filter((call) => order.some((name) => name === call)),
      order,
    );
    // Unloads the app, so that the link in the next round starts it afresh.
    await page.goto('about:blank');
  }
});

test("a link's page is asked for before what lies beneath it", async () => {
  const page = await app.open();
  await signIn(page);
  await page.goto('about:blank');
  const calls = await gatewayCallsDuring(async () => {
    await followLink(page, BOOK);
    await page.getByRole('heading', { name: 'Overview' }).last().waitFor();
  });
  assert.equal(calls[0], 'getProductDetails');
  // Covers everything that was asked for before the texts of the product. None of it may belong to
  // the home page or to the products viewed earlier.
  const untilTexts = calls.slice(0, calls.indexOf('getProductTabInformation'));
  assert.doesNotMatch(untilTexts.join(), /HomePage|RecentlyViewed/);
});

test('the products that a customer has viewed are asked for once, when they are signed in', async () => {
  const page = await app.open();
  await signIn(page);
  await page.goto('about:blank');
  const path = '/getRecentlyViewedProducts';
  // Signing in may have asked for the products already, so only the difference is counted.
  const before = (await requestsTo(path)).length;
  // Has to be made before the link is followed, because it knows only the requests that start
  // after it.
  const answered = watchRequests(page);
  await followLink(page, '/');
  await page.waitForResponse(`**${path}`);
  // The first reply alone wouldn't do: a second request could still follow. This waits until
  // nothing is open and 250 ms have passed quietly, or until its patience of 10 s is over.
  await answered();
  assert.equal((await requestsTo(path)).length - before, 1);
});

test('a member whose sign-in takes its time is no guest meanwhile', async () => {
  const page = await app.open();
  await signIn(page, 'member@example.com');
  await control('faults', { path: '/profiles/login', delayMs: 6000 });
  await page.reload();
  await page.getByRole('button', { name: 'My Lists' }).waitFor();
  // Looks once, while the sign-in is still held back by its 6000 ms. An offer to join at this
  // moment would mean that the member is taken for a guest.
  assert.equal(await page.getByText('Join Membership').count(), 0);
  await page.getByRole('tab', { name: 'Stores' }).click();
  await page.getByRole('button', { name: 'Coupons' }).last().click();
  await page.getByText('10 offers').waitFor();
});

test('what a customer opens before they are signed in is theirs as soon as they are', async () => {
  const page = await app.open();
  await signIn(page);
  await followLink(page, BOOK);
  await page.getByRole('button', { name: 'Add to Cart', exact: true }).click();
  await page.getByText('Added to cart').waitFor();
  // Each round starts the app anew and so meets the slow sign-in again; what is opened has to fill
  // itself when the sign-in is through, without another press.
  await control('faults', { path: '/profiles/login', delayMs: 3000 });
  const press = (name: RegExp) => page.getByRole('button', { name }).last().click();
  async function openAddresses() {
    for (const name of [/^Profile button/, /^My Account/, /^Address Book/]) await press(name);
  }
  for (const [open, text] of [
    [() => page.getByText('My Lists').click(), 'Gifts'],
    [() => tab(page, 'Cart').click(), 'The Hound of the Baskervilles'],
    [openAddresses, '12 Garden Street'],
  ] as const) {
    await followLink(page, '/');
    await open();
    await page.getByText(text).last().waitFor();
  }
});

test('a customer whose sign-in gets no answer is no guest, and tries again from the page that they open', async () => {
  const page = await app.open();
  await signIn(page, 'member@example.com');
  await control('faults', { path: '/profiles/login', status: 0 });
  await page.reload();
  await tab(page, 'Stores').click();
  await page.getByRole('button', { name: 'Coupons' }).last().click();
  await page.getByText("Your account couldn't be loaded.").waitFor();
  // Lifts the fault, so that the next press alone decides whether the offers come.
  await control('reset');
  await page.getByRole('button', { name: 'Try again' }).last().click();
  await page.getByText('10 offers').waitFor();
});

test('a customer who can’t be signed in finds a way out wherever they are, and goes on as a guest', async () => {
  const page = await app.open();
  await signIn(page);
  await control('faults', { path: '/profiles/login', status: 500 });
  await page.reload();
  // Several screens can hold such a button at once, so only one that can be seen counts. The
  // locator is resolved again on each tab and on the product page.
  const signOut = page.getByRole('button', { name: 'Sign out' }).filter({ visible: true });
  for (const name of ['Stores', 'Cart']) {
    await tab(page, name).click();
    await signOut.waitFor();
  }
  // The product can't be shown either, and the way out has to be there too. Once the customer has
  // signed out and entered as a guest, the same link works although the sign-in still fails.
  await openLink(page, BOOK);
  await page.getByText("We can't show this product right now.").waitFor();
  await signOut.click();
  await enterAsGuest(page);
  await openLink(page, BOOK);
  await page.getByRole('heading', { name: 'The Hound of the Baskervilles' }).last().waitFor();
});

test('a guest whose start gets no answer finds the stores as soon as they try again', async () => {
  const page = await app.openAsGuest();
  await control('faults', { path: '/', status: 0 });
  await page.reload();
  await tab(page, 'Stores').click();
  await page.getByText("The stores couldn't be loaded.").waitFor();
  await control('reset');
  await page.getByRole('button', { name: 'Try again' }).last().click();
  await page.getByRole('heading', { name: 'Q&F Stores' }).waitFor();
});

test('a customer is signed in although the backend has forgotten the pass phrase of their start', async () => {
  const page = await app.open();
  await signIn(page);
  // Only the first sign-in is turned down, so the reply with the customer's details shows that a
  // second try was made and went through.
  await control('faults', { path: '/profiles/login', times: 1, status: 400, body: { message: 'Unreadable' } });
  await page.reload();
  await tab(page, 'Stores').waitFor();
  await page.waitForResponse('**/getUserDetails');
});

test('a customer whose password is refused is welcomed anew', async () => {
  const page = await app.open();
  await signIn(page);
  await control('faults', REFUSED);
  await page.reload();
  await page.getByTestId('welcome_Signin').last().waitFor();
});

test('what a link has asked for is there although the password is refused, and also once a guest has entered', async () => {
  const page = await app.open();
  await signIn(page);
  await control('faults', { ...REFUSED, delayMs: 300 });
  await followLink(page, BOOK);
  // Attached is enough here: the welcome screen may lie beneath the book, and comes to light only
  // when back is pressed.
  await page.getByTestId('welcome_Signin').last().waitFor({ state: 'attached' });
  const title = page.getByRole('heading', { name: 'The Hound of the Baskervilles' }).last();
  await title.waitFor();
  await pressBack(page);
  await enterAsGuest(page);
  // Entering as a guest must lead to the book again, although back was pressed on it before.
  await title.waitFor();
});

test('a link opens its page each time, also for somebody who never enters', async () => {
  const page = await app.open({ path: BOOK });
  const title = page.getByRole('heading', { name: 'The Hound of the Baskervilles' }).last();
  await title.waitFor();
  await page.reload();
  await title.waitFor();
});

// The last entry of each row names the calls that must succeed once the network is back; a
// customer's own details are among them only for the customer.
for (const [who, enter, loaded] of [
  ['guest', enterAsGuest, ['getZARerHomePageDetails']],
  ['customer', signIn, ['getZARerHomePageDetails', 'getUserDetails']],
] as const) {
  test(`a ${who} who starts without network keeps the last home page, and has everything when it comes back`, async () => {
    const page = await app.open();
    await enter(page);
    const shopWindow = page.getByRole('heading', { name: 'Staff Picks' }).filter({ visible: true });
    await shopWindow.waitFor();
    await control('faults', { path: '/', status: 0 });
    await page.reload();
    await tab(page, 'Stores').waitFor();
    // Two troubles follow each other: the services are silent during the start, and then the
    // browser itself goes offline, which brings up the notice.
    await page.context().setOffline(true);
    await page.getByText('No Internet Connection').waitFor();
    // Gives the page time to drop the old content, so that the check doesn't pass merely by being
    // early.
    await page.waitForTimeout(1000);
    assert.ok(await shopWindow.isVisible());

    await control('reset');
    // The waits are set up while the browser is still offline; a reply that came before them would
    // be missed.
    const replies = loaded.map((name) => page.waitForResponse(`**/${name}*`));
    await page.context().setOffline(false);
    for (const reply of await Promise.all(replies)) assert.ok(reply.ok());
    assert.ok(await shopWindow.isVisible());
  });
}

test('a customer who is refused on returning to the app leaves nothing open for others', async () => {
  const page = await app.open();
  await signIn(page);
  await tab(page, 'Cart').click();
  await control('faults', REFUSED);
  await glanceAtAnotherApp(page);
  // Going back from the sign-in must lead to the welcome screen, not to the cart that was open
  // before.
  await page.getByTestId('header_backButtonLoginSignup').last().click();
  await page.getByTestId('welcome_Signin').last().waitFor();
});

test('a customer who returns to the app goes on with their session while the new sign-in hangs', async () => {
  const page = await app.open();
  await signIn(page);
  await control('faults', { path: '/profiles/login', delayMs: 60_000 });
  await glanceAtAnotherApp(page);
  // The new sign-in is held for 60 s, so this product can open in time only with the session from
  // before.
  await openLink(page, BOOK);
  await page.getByRole('heading', { name: 'The Hound of the Baskervilles' }).last().waitFor();
});

for (const [config, heading] of [
  [{ maintenancePageEnabled: true }, "We'll be back soon!"],
  [{ comingSoonPageEnabled: '1' }, 'A New App is Coming Soon!'],
  [{ forceUpgradeMinimumVersion: '99.0' }, 'Welcome to the new Q&F!'],
] as const) {
  test(`the app is shut under ${JSON.stringify(config)}, and no longer`, async () => {
    // Set before the app opens, so that its very first start already meets this configuration.
    await control('faults', { path: '/node/config', status: 200, body: config });
    const page = await app.open();
    await page.getByRole('heading', { name: heading }).waitFor();

    await control('reset');
    // The page isn't reloaded. Turning away and back has to be enough for the app to notice that
    // it is open again.
    await glanceAtAnotherApp(page);
    await page.getByTestId('welcome_Signin').last().waitFor();
  });
}
