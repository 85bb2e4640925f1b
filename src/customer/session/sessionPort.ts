import type { SessionPort } from '#/core/ports';
import { AtgPidSession, AtgUserIdSession, AtgUserSession } from '#/customer/storage/accessors';
import { AtgCookiesStore, decodeCookieStringIntoCookieStrings } from '#/customer/storage/cookieJar';
import { useCustomer } from '../customer';
import { doesDeviceHaveCredentials, getCredentialsFromDevice } from './credentials';
import { atgFetchGuestSession } from './guestSession';
import { waitIfAppLaunchInProgress } from './launchGate';
import { holdSession, isLoginInProgress, waitIfLoginInProgress } from './loginGate';
import { loginAnewOrRestoreLogin, sendSignInRequest } from './signIn';
import { startAnew } from './startAnew';

/**
 * A token that an earlier run of the app has left counts only once its owner's session is open again. So the first call
 * after a start without network opens it.
 */
const atgUserSession = {
  ...AtgUserSession,
  get: async () => (useCustomer.getState().isAuthenticated || isLoginInProgress() ? AtgUserSession.get() : null),
};

/** What the core needs of the session. The shell plugs it in when the app starts. */
export const sessionPort: SessionPort = {
  waitIfAppLaunchInProgress,
  waitIfLoginInProgress,
  holdSession,
  doesDeviceHaveCredentials,
  getCredentialsFromDevice,
  loginAnewOrRestoreLogin,
  sendSignInRequest,
  atgFetchGuestSession,
  startAnew,
  atgUserSession,
  sessionCameAt: () => useCustomer.getState().user.obtained,
  atgPidSession: AtgPidSession,
  atgUserIdSession: AtgUserIdSession,
  storedUserName: async () => (await getCredentialsFromDevice()).username || null,
  atgCookies: AtgCookiesStore,
  decodeCookieStringIntoCookieStrings,
};
