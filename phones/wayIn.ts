import { press, see, type } from './hands';
import { isIos } from './native/phone';

/** For newcomers, from the welcome page. */
export async function enterAsGuest() {
  await press({ id: 'welcome_EnterAsGuest' });
  await goOnFromTracking();
  await see('Staff Picks');
}

/** The same for the sandbox's ordinary customer or another one, who may want to come back by face or finger. */
export async function signIn({ email = 'reader@example.com', isKept = false } = {}) {
  await press({ id: 'welcome_Signin' });
  await goOnFromTracking();
  await type({ id: 'loginForm_emailAddress' }, email);
  await type({ id: 'loginForm_password' }, 'Passw0rd1');
  if (isKept) await press({ id: 'loginForm_biometrics_toggleButton' });
  await press({ id: 'loginForm_continueButton' });
  await see('Staff Picks');
}

/** An iPhone's newcomers are told first why the app would like to follow them. */
const goOnFromTracking = async () => isIos && press('Continue');
