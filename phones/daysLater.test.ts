import { setTimeout as pause } from 'node:timers/promises';
import { control, endApp, newPhones, requestsTo, startApp } from './app';
import { goToCheckout } from './checkout';
import { followLink, goBack, leaveApp, press, returnToApp, see, seeNoMore, type } from './hands';
import { letTimePass } from './native/foreground';
import { signIn } from './wayIn';

newPhones();

const DAY = 24 * 3600_000;
const HOUND = '/w/hound?ean=9780000120403';

/** "January 9", so many days from now. */
function dayIn(days: number) {
  const date = new Date(Date.now() + days * DAY);
  return new RegExp(`\\b${date.toLocaleDateString('en-US', { month: 'long', day: 'numeric' })}\\b`);
}

async function goAwayFor(days: number) {
  await leaveApp();
  await returnToApp({ afterMs: days * DAY });
}

async function openCheckout() {
  await goToCheckout(signIn);
  await see({ id: 'checkoutScreen_placeOrderButton' });
}

async function placeOrder() {
  await press({ id: 'checkoutScreen_placeOrderButton' });
  await type({ id: 'checkoutScreen_cvvField' }, '123');
  await press('CONFIRM & CONTINUE');
}

test('who comes back to checkout days later reads by which day the order arrives now, and orders that', async () => {
  await openCheckout();
  const promise = dayIn(5);
  await see(promise);
  await goAwayFor(2);
  await see(dayIn(5));
  await seeNoMore(promise);
  await placeOrder();
  await see('Order Number:');
  expect(await requestsTo('/commitOrder')).toHaveLength(1);
});

test('an order isn’t sent when it would arrive on another day than its customer has read', async () => {
  await openCheckout();
  await see(dayIn(5));
  // The page has been in front all the time.
  outside.clock.aheadMs += DAY;
  await placeOrder();
  await see(/^The delivery of your order has changed/);
  expect(await requestsTo('/commitOrder')).toEqual([]);
  // Nobody has read it sooner.
  await pause(1000);
  await press('OK');
  await seeNoMore(/^The delivery/);
  await see(dayIn(5));
  await placeOrder();
  await see('Order Number:');
});

/** Until the app has sent so many of them. */
async function seeRequests(path: string, count: number) {
  while ((await requestsTo(path)).length < count) await pause(50);
}

test('the page in front is of today at once, those beneath it when they are looked at again', async () => {
  startApp();
  await signIn({ email: 'member@example.com' });
  await press('Stores');
  await press('Coupons');
  await see(dayIn(30));
  followLink(HOUND);
  await see(dayIn(5));
  const coupons = (await requestsTo('/coupon/graphql')).length;

  await goAwayFor(3);
  await see(dayIn(5));
  expect(await requestsTo('/coupon/graphql')).toHaveLength(coupons);
  await goBack();
  await see(dayIn(30));
});

test('nobody hears of a page that can’t be had anew: it stays', async () => {
  startApp();
  await signIn();
  followLink(HOUND);
  await see(dayIn(5));
  await control('faults', { path: '/getProductDetails', status: 500 });
  const asked = (await requestsTo('/getProductDetails')).length;
  await goAwayFor(3);
  await seeRequests('/getProductDetails', asked + 1);
  await pause(500);
  await see('Add to Cart');
  await seeNoMore(/can't show this product/);
});

const MAINTENANCE = {
  path: '/node/config',
  status: 200,
  body: { maintenancePageEnabled: true, atgSubscriptionKey: 'sandbox-subscription-key' },
};
const endMaintenance = () =>
  control('faults', { ...MAINTENANCE, body: { ...MAINTENANCE.body, maintenancePageEnabled: false } });

test('after a maintenance the app opens by itself, for a newcomer who has waited and a customer who comes back', async () => {
  await control('faults', MAINTENANCE);
  startApp();
  await see("We'll be back soon!");
  await endMaintenance();
  letTimePass(60_000);
  await signIn();

  endApp();
  await control('faults', MAINTENANCE);
  startApp();
  await see("We'll be back soon!");
  await leaveApp();
  await endMaintenance();
  await returnToApp();
  await press({ id: 'homepage_userProfileButton' });
  await see('Hi, Ada');
});

test('who is signed out on their return, because their password has expired, reads why', async () => {
  startApp();
  await signIn();
  const body = { response: { friendlyError: 'Your password has expired.' } };
  await control('faults', { path: '/profiles/login', status: 401, body });
  await goAwayFor(100);
  await see('You have been signed out. Your password has expired.');
});

test('a handshake that takes long is waited for by nobody, and serves the next return', async () => {
  startApp();
  await signIn();
  const [handshakes, signIns] = [await requestsTo('/handshake'), await requestsTo('/profiles/login')];
  await control('faults', { path: '/handshake', delayMs: 5000 });
  await leaveApp();
  await returnToApp();
  await press({ id: 'homepage_userProfileButton' });
  await see('Hi, Ada');
  await pause(5000);
  expect(await requestsTo('/profiles/login')).toHaveLength(signIns.length);

  await leaveApp();
  await returnToApp();
  await seeRequests('/profiles/login', signIns.length + 1);
  expect(await requestsTo('/handshake')).toHaveLength(handshakes.length + 1);
});
