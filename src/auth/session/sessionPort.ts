import { AtgPidSession, AtgUserIdSession, AtgUserSession } from '#/auth/storage/accessors';
import { AtgCookiesStore, decodeCookieStringIntoCookieStrings } from '#/auth/storage/cookieJar';
import type { SessionPort } from '#/core/ports';
import { doesDeviceHaveCredentials, getCredentialsFromDevice } from './credentials';
import { atgFetchGuestSession } from './guestSession';
import { waitIfAppLaunchInProgress } from './launchGate';
import { holdSession, isLoginInProgress, waitIfLoginInProgress } from './loginGate';
import { sessionState } from './sessionState';
import { loginAnewOrRestoreLogin, sendSignInRequest } from './signIn';
import { startAnew } from './startAnew';

/**
 * A token that an earlier run of the app has left counts only once its owner's session is open again. So the first call
 * after a start without network opens it.
 */
const atgUserSession = {
  ...AtgUserSession,
  get: async () => (sessionState.getState().isAuthenticated || isLoginInProgress() ? AtgUserSession.get() : null),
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
  sessionCameAt: () => sessionState.getState().user.obtained,
  atgPidSession: AtgPidSession,
  atgUserIdSession: AtgUserIdSession,
  storedUserName: async () => (await getCredentialsFromDevice()).username || null,
  atgCookies: AtgCookiesStore,
  decodeCookieStringIntoCookieStrings,
};
