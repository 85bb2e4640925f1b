import { endApp, newPhones, startApp } from './app';
import { press, see, waitUntil } from './hands';
import { allReplies } from './native/modules/networking';
import { storage } from './native/modules/packages';
import { phone } from './native/phone';
import { signIn } from './wayIn';

newPhones();

test('a customer signs in, is known after a restart, signs out, and comes back by face or finger', async () => {
  phone.hasFaceOrFinger = true;
  startApp();
  await signIn({ isKept: true });
  // A web page of the app knows them, too.
  phone.hasWebCookies = true;

  endApp();
  startApp();
  await press({ id: 'homepage_userProfileButton' });
  await see('Hi, Ada');
  await press(/^My Account/);
  expect(phone.hasWebCookies).toBe(true);
  await press({ id: 'myAccount_signOutButton' });
  await press({ id: 'welcome_Signin' });
  expect(phone.hasWebCookies).toBe(false);
  await press({ id: 'loginForm_password_biometricsLoginButton' });
  await see('Staff Picks');
});

/** What the phone has kept of its customer besides their secrets. */
const traces = () => [...storage.values()].filter((text) => text.includes('"Ada"'));
const untilKept = () =>
  waitUntil(
    () => traces().length > 0,
    () => 'The phone keeps nothing',
  );

test('a phone that can’t keep a secret lets customers in, and the next start knows nothing of them', async () => {
  phone.canWriteSecrets = false;
  startApp();
  await signIn();
  await press({ id: 'homepage_userProfileButton' });
  await see('Hi, Ada');
  await untilKept();

  endApp();
  startApp();
  await press({ id: 'welcome_EnterAsGuest' });
  await see('Staff Picks');
  expect(traces()).toEqual([]);
});

describe('a phone that doesn’t say at the start whether somebody is signed in', () => {
  beforeEach(async () => {
    startApp();
    await signIn();
    await press({ id: 'homepage_userProfileButton' });
    await see('Hi, Ada');
    await untilKept();
    endApp();
    phone.canReadSecrets = false;
    startApp();
    await see({ id: 'welcome_EnterAsGuest' });
    await allReplies();
  });

  async function openAccountAfterNextStart() {
    endApp();
    phone.canReadSecrets = true;
    startApp();
    await press({ id: 'homepage_userProfileButton' });
  }

  test('keeps what belongs to its customer, who is signed in again at the next start', async () => {
    expect(traces()).not.toEqual([]);
    await openAccountAfterNextStart();
    await see('Hi, Ada');
  });

  test('forgets it for whoever enters as a guest', async () => {
    await press({ id: 'welcome_EnterAsGuest' });
    await see('Staff Picks');
    await waitUntil(
      () => traces().length === 0,
      () => 'The phone still has something of theirs',
    );
    await openAccountAfterNextStart();
    await see('Create Account');
  });
});

test('a member shows their card at a till without a signal', async () => {
  startApp();
  await signIn({ email: 'member@example.com' });
  await see('Stamps 7/10');

  endApp();
  phone.isOffline = true;
  startApp();
  await press({ id: 'homepage_membershipDrawerClosed' });
  await press({ id: 'membershipModal_showHideBarcodeButton' });
  await see({ label: 'Barcode 850001234567' });
});
