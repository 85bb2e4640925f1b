import { logInfo } from '#/core/log/console';
import {
  AtgPidSession,
  AtgUserIdSession,
  AtgUserSession,
  FirstTimeGuest,
  LoginCredentialStore,
  NodeJsSession,
  RavidedodSession,
} from '#/customer/storage/accessors';
import { AtgCookiesStore } from '#/customer/storage/cookieJar';

const stores = [
  LoginCredentialStore,
  FirstTimeGuest,
  NodeJsSession,
  AtgUserSession,
  AtgPidSession,
  AtgUserIdSession,
  AtgCookiesStore,
];

/** Asks the phone at once for all that a start needs. One after the other, they would take their time. */
export const readStoredSession = () => Promise.all(stores.map((store) => store.get()));

const storedSession: [name: string, clear: () => Promise<void>][] = [
  ['atg user id session', AtgUserIdSession.clear],
  ['login credential store', LoginCredentialStore.clear],
  ['atg user session', AtgUserSession.clear],
  ['atg pid session', AtgPidSession.clear],
  ['node session', NodeJsSession.clear],
  ['ravidedod session', RavidedodSession.clear],
  ['cookies', AtgCookiesStore.clear],
];

/**
 * Leaves nothing of a session on the device but the biometric credentials and the mark of a returning guest. It changes
 * the session, so it belongs under the gate.
 */
export async function eraseStoredSession() {
  for (const [name, clear] of storedSession) {
    logInfo(`Clearing ${name}`);
    await clear();
  }
}
