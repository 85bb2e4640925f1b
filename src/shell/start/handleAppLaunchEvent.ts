import { logDanger } from '#/core/log/console';
import { customerId, useCustomer } from '#/customer/customer';
import { doesDeviceHaveCredentials, getCredentialsFromDevice } from '#/customer/session/credentials';
import { openGuestSessionAtLaunch } from '#/customer/session/firstSession';
import { eraseCustomer } from '#/customer/session/nukeState';
import { SignInError, sendSignInRequest } from '#/customer/session/signIn';
import { startAnew } from '#/customer/session/startAnew';
import { isSomethingUnclaimed } from '#/customer/session/storedSession';
import { FirstTimeGuest } from '#/customer/storage/accessors';
import { HOME_AREA, Routes } from '#/navigation/routes';
import type { AppLaunchResult } from './AppContext';

const WELCOME: AppLaunchResult = { routeName: Routes.ONBOARDING__WELCOME, stackName: '' };
const HOME: AppLaunchResult = { routeName: Routes.HOME__MAIN, stackName: HOME_AREA };
const SIGN_IN: AppLaunchResult = { ...WELCOME, routeName: Routes.ONBOARDING__LOGIN_SIGNUP };

/**
 * Signs a returning customer in, gives a returning guest a session, and welcomes everybody else. Never fails. What the
 * device holds is forgotten only when a backend refused it; while none answers, the customer goes on and the session
 * is renewed with the next request. A customer who is refused is led away by `leave` before anything of theirs goes.
 */
export async function handleAppLaunchEvent(leave: (result: AppLaunchResult) => void): Promise<AppLaunchResult> {
  const visitor = await lastVisitor();
  if (visitor === 'customer') return signInAgain(leave);
  return visitor === 'guest' ? continueAsGuest() : WELCOME;
}

/** What the launch comes to unless a backend refuses the customer, who is no guest until then. */
export async function expectLaunchResult() {
  const visitor = await lastVisitor();
  useCustomer.setState({ isReturning: visitor === 'customer' });
  return visitor === 'nobody' ? WELCOME : HOME;
}

export async function lastVisitor() {
  const [hasCredentials, firstTimeGuest] = await Promise.all([doesDeviceHaveCredentials(), FirstTimeGuest.get()]);
  if (hasCredentials) return 'customer';
  // They may be the customer whose things are still there.
  if (isSomethingUnclaimed()) return 'nobody';
  return firstTimeGuest === 'false' ? 'guest' : 'nobody';
}

async function signInAgain(leave: (result: AppLaunchResult) => void): Promise<AppLaunchResult> {
  useCustomer.setState({ isReturning: !customerId() });
  try {
    await sendSignInRequest(await getCredentialsFromDevice());
    return HOME;
  } catch (error) {
    const isRefused = error instanceof SignInError && !error.isUnanswered;
    if (!isRefused) return HOME;
    logDanger(`failed to signin on launch, running nuke state: ${error}`);
    await startAnew(() => leave(SIGN_IN));
    return SIGN_IN;
  }
}

async function continueAsGuest(): Promise<AppLaunchResult> {
  const session = await openGuestSessionAtLaunch();
  if (!session.succes && !session.isUnanswered) await eraseCustomer();
  return HOME;
}
