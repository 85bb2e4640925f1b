import { AtgPidSession, AtgUserIdSession, AtgUserSession } from '#/auth/storage/accessors';
import { AtgCookiesStore, decodeCookieStringIntoCookieStrings } from '#/auth/storage/cookieJar';
import type { SessionPort } from '#/core/ports';
import { doesDeviceHaveCredentials, getCredentialsFromDevice } from './credentials';
import { atgFetchGuestSession } from './guestSession';
import { isAppLaunchInProgress, waitIfAppLaunchInProgress } from './launchGate';
import { isLoginInProgress, waitIfLoginInProgress } from './loginGate';
import { nukeState } from './nukeState';
import { resetSignedInState } from './resetSignedInState';
import { loginAnewOrRestoreLogin, sendSignInRequest } from './signIn';

/** What the core needs of the session. The shell plugs it in when the app starts. */
export const sessionPort: SessionPort = {
  isAppLaunchInProgress,
  waitIfAppLaunchInProgress,
  isLoginInProgress,
  waitIfLoginInProgress,
  doesDeviceHaveCredentials,
  getCredentialsFromDevice,
  loginAnewOrRestoreLogin,
  sendSignInRequest,
  atgFetchGuestSession,
  nukeState,
  resetSignedInState,
  atgUserSession: AtgUserSession,
  atgPidSession: AtgPidSession,
  atgUserIdSession: AtgUserIdSession,
  storedUserName: async () => (await getCredentialsFromDevice()).username || null,
  atgCookies: AtgCookiesStore,
  decodeCookieStringIntoCookieStrings,
};
