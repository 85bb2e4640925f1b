import { endApp, newPhones, returnToNewScreens, startApp } from './app';
import { leaveApp, linkTo, press, returnToApp, see, textsInSight } from './hands';
import { allReplies } from './native/modules/networking';
import { signIn } from './wayIn';

newPhones();

test('a customer who comes back after hours finds their page again, and is still signed in', async () => {
  startApp();
  await signIn();
  await press({ id: 'homepage_userProfileButton' });
  await see('Hi, Ada');
  await leaveApp();
  await returnToApp({ afterMs: 6 * 3600_000 });
  await see('Hi, Ada');
  await press(/^My Account/);
  await see({ id: 'myAccount_signOutButton' });
});

test('a customer who finds the screens started anew is still signed in, and can go on', async () => {
  startApp();
  await signIn();
  await press({ id: 'homepage_userProfileButton' });
  await see('Hi, Ada');
  await leaveApp();
  returnToNewScreens();
  await see('Staff Picks');
  await press({ id: 'homepage_userProfileButton' });
  await see('Hi, Ada');
});

test('the link that has started the app isn’t followed again when the screens start anew', async () => {
  startApp();
  await signIn();
  endApp();
  startApp(linkTo('/w/hound?ean=9780000120403'));
  await see(/Hound of the Baskervilles$/);
  await allReplies();
  await leaveApp();
  returnToNewScreens();
  await see('Staff Picks');
  await allReplies();
  expect(textsInSight()).not.toContain('Editorial Reviews');
});
