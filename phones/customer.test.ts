import { endApp, newPhones, startApp } from './app';
import { press, see } from './hands';
import { phone } from './native/phone';
import { signIn } from './wayIn';

newPhones();

test('a customer signs in, is known after a restart, signs out, and comes back by face or finger', async () => {
  phone.hasFaceOrFinger = true;
  startApp();
  await signIn({ isKept: true });

  endApp();
  startApp();
  await press({ id: 'homepage_userProfileButton' });
  await see('Hi, Ada');
  await press(/^My Account/);
  await press({ id: 'myAccount_signOutButton' });
  await press({ id: 'welcome_Signin' });
  await press({ id: 'loginForm_password_biometricsLoginButton' });
  await see('Staff Picks');
});
