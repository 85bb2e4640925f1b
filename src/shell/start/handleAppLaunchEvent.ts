import { logDanger } from '#/core/log/console';
import { useCustomer } from '#/customer/customer';
import { doesDeviceHaveCredentials, getCredentialsFromDevice } from '#/customer/session/credentials';
import { openGuestSessionAtLaunch } from '#/customer/session/firstSession';
import { eraseCustomer } from '#/customer/session/nukeState';
import { SignInError, sendSignInRequest } from '#/customer/session/signIn';
import { FirstTimeGuest } from '#/customer/storage/accessors';
import { HOME_AREA, Routes } from '#/navigation/routes';
import type { AppLaunchResult } from './AppContext';

export const WELCOME: AppLaunchResult = { routeName: Routes.ONBOARDING__WELCOME, stackName: '' };
const HOME: AppLaunchResult = { routeName: Routes.HOME__MAIN, stackName: HOME_AREA };
const SIGN_IN: AppLaunchResult = { ...WELCOME, routeName: Routes.ONBOARDING__LOGIN_SIGNUP };

/**
 * Signs a returning customer in, gives a returning guest a session, and welcomes everybody else. Never fails. What the
 * device holds is forgotten only when a backend refused it; while none answers, the customer goes on and the session
 * is renewed with the next request.
 */
export async function handleAppLaunchEvent(): Promise<AppLaunchResult> {
  const visitor = await lastVisitor();
  if (visitor === 'customer') return signInAgain();
  return visitor === 'guest' ? continueAsGuest() : WELCOME;
}

/** What the launch comes to unless a backend refuses the customer. */
export const expectedLaunchResult = async () => ((await lastVisitor()) === 'nobody' ? WELCOME : HOME);

async function lastVisitor() {
  const [hasCredentials, firstTimeGuest] = await Promise.all([doesDeviceHaveCredentials(), FirstTimeGuest.get()]);
  if (hasCredentials) return 'customer';
  return firstTimeGuest === 'false' ? 'guest' : 'nobody';
}

async function signInAgain(): Promise<AppLaunchResult> {
  useCustomer.setState({ isReturning: true });
  try {
    await sendSignInRequest(await getCredentialsFromDevice());
    return HOME;
  } catch (error) {
    const isRefused = error instanceof SignInError && !error.isUnanswered;
    if (!isRefused) return HOME;
    logDanger(`failed to signin on launch, running nuke state: ${error}`);
    await eraseCustomer();
    return SIGN_IN;
  } finally {
    useCustomer.setState({ isReturning: false });
  }
}

async function continueAsGuest(): Promise<AppLaunchResult> {
  const session = await openGuestSessionAtLaunch();
  if (!session.succes && !session.isUnanswered) await eraseCustomer();
  return HOME;
}
