import { performance } from 'node:perf_hooks';
import { setTimeout as pause } from 'node:timers/promises';
import { newPhones, startApp } from './app';
import {
  endWebPage,
  followLink,
  linkTo,
  moveWithinPage,
  press,
  see,
  seeNoMore,
  tapIntoPage,
  textsInSight,
  turnPhone,
  type,
  waitUntil,
} from './hands';
import { allReplies } from './native/modules/networking';
import { isIos, phone } from './native/phone';
import { KEYBOARD_HEIGHT } from './native/screen/keyboard';
import { INSETS, SCREEN } from './native/screen/layout';
import { allViews, placeOf } from './native/screen/views';
import { enterAsGuest, signIn } from './wayIn';

newPhones();

const opened = (what: string | RegExp) =>
  waitUntil(
    () => phone.opened.some((one) => (typeof what === 'string' ? one === what : what.test(one))),
    () => `${what} doesn't open, but: ${phone.opened.join(' | ')}`,
  );

/** As an app is that has much to do. */
function beSlow(ms: number) {
  const end = performance.now() + ms;
  while (performance.now() < end);
}

test('an alert shows over any page, and clear of the buttons of the phone', async () => {
  startApp();
  await signIn();
  await press({ id: 'homepage_membershipDrawerClosed' });
  await press({ id: 'membershipModal_joinRewardsButton' });
  await see(/^Collect Stamps/);
  const { showError } = require('#/navigation/showError');
  showError('cart', { title: 'Something', body: 'went wrong' });
  const button = { id: 'alertModal_Dismiss' };
  const { pageY = 0, height = 0 } = placeOf(await see(button)) ?? {};
  expect(pageY + height).toBeLessThan(SCREEN.height - INSETS.bottom);
  await press(button);
});

test('a sheet opens over a page though the clock of the phone has been set back meanwhile', async () => {
  startApp();
  await enterAsGuest();
  followLink('/w/pride?ean=9780000110107');
  await see(/Pride and Prejudice$/);
  await allReplies();
  outside.clock.aheadMs = -3600_000;
  await press('PICK UP IN STORE');
  await press('Pay Later in Store');
  await see(/^change store$/i);
});

test('on a phone that lies on its side, a sheet can be closed beside the buttons of the phone', async () => {
  startApp();
  await signIn();
  await turnPhone();
  await press({ id: 'homepage_membershipDrawerClosed' });
  const close = { label: 'close' };
  const { pageX = 0, width = 0 } = placeOf(await see(close)) ?? {};
  expect(pageX + width).toBeLessThan(SCREEN.width - INSETS.right);
  await press(close);
  await seeNoMore(close);
});

test('a toast shows clear of the tabs', async () => {
  startApp();
  await enterAsGuest();
  await press('Search');
  await type({ id: 'searchTab_searchField' }, 'holmes', { enter: true });
  await press(/^Add to cart$/i);
  const card = (await see('Added to cart')).parent;
  const { pageY = 0, height = 0 } = (card && placeOf(card)) ?? {};
  const tabs = allViews().find((view) => view.props.role === 'tablist');
  expect(pageY + height).toBeLessThan((tabs && placeOf(tabs)?.pageY) ?? 0);
});

test('the form of the wallet stays when the sheet before it has gone', async () => {
  startApp();
  await signIn({ email: 'member@example.com' });
  await press({ id: 'homepage_membershipDrawerClosed' });
  await press({ id: 'membershipModal_addToWalletButton' });
  beSlow(250);
  await opened(isIos ? 'wallet' : /wallet/);
  // What becomes of it shows when the sheet has gone.
  await pause(600);
});

if (!isIos) {
  test('the web store sells an e-book in the browser, though its link opens the app', async () => {
    startApp();
    await enterAsGuest();
    followLink('/w/hound?ean=9780000120410');
    await press('Get Book');
    await opened(/ean=9780000120410/);
    expect(phone.place).toBe('background');
  });

  test('an older Android phone shows all of a web page above the keyboard', async () => {
    phone.androidVersion = 28;
    startApp();
    await enterAsGuest();
    require('#/navigation/navigateToUrl').navigateToUrl(linkTo('/h/membership-terms-conditions'));
    await seeNoMore('Checking in the back...');
    const page = await tapIntoPage();
    const { pageY = 0, height = 0 } = placeOf(page) ?? {};
    expect(pageY + height).toBeCloseTo(SCREEN.height - KEYBOARD_HEIGHT, 0);
  });
}

test('a web page stays while it moves within itself, and comes back when the phone has ended it', async () => {
  startApp();
  await enterAsGuest();
  const cover = 'Checking in the back...';
  const address = linkTo('/h/membership-terms-conditions');
  require('#/navigation/navigateToUrl').navigateToUrl(address);
  await see(cover);
  await seeNoMore(cover);
  await moveWithinPage(`${address}#refunds`);
  await moveWithinPage(`${address}?tab=2`);
  await pause(100);
  expect(textsInSight()).not.toContain(cover);
  await endWebPage();
  await see(cover);
  await seeNoMore(cover);
});
