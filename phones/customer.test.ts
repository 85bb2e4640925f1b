import { endApp, newPhones, startApp } from './app';
import { press, see, type } from './hands';
import { isIos, phone } from './native/phone';

newPhones();

test('a customer signs in, is known after a restart, signs out, and comes back by face or finger', async () => {
  phone.hasFaceOrFinger = true;
  startApp();
  await press({ id: 'welcome_Signin' });
  if (isIos) await press('Continue');
  await type({ id: 'loginForm_emailAddress' }, 'reader@example.com');
  await type({ id: 'loginForm_password' }, 'Passw0rd1');
  await press({ id: 'loginForm_biometrics_toggleButton' });
  await press({ id: 'loginForm_continueButton' });
  await see('Staff Picks');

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
