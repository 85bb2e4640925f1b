import { newPhones, returnToNewScreens, startApp } from './app';
import { leaveApp, press, returnToApp, see } from './hands';
import { isIos } from './native/phone';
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

if (!isIos) {
  test('a customer who has changed the size of texts meanwhile is still signed in, and can go on', async () => {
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
}
