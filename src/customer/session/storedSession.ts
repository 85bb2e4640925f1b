import { logInfo } from '#/core/log/console';
import {
  AtgPidSession,
  AtgUserIdSession,
  AtgUserSession,
  LoginCredentialStore,
  NodeJsSession,
  RavidedodSession,
} from '#/customer/storage/accessors';
import { AtgCookiesStore } from '#/customer/storage/cookieJar';

const storedSession = {
  'atg user id session': AtgUserIdSession,
  'login credential store': LoginCredentialStore,
  'atg user session': AtgUserSession,
  'atg pid session': AtgPidSession,
  'node session': NodeJsSession,
  'ravidedod session': RavidedodSession,
  cookies: AtgCookiesStore,
};

/** Asks the phone for all of it at once, so that a start doesn't wait for one text after the other. */
export const readStoredSession = () => Promise.all(Object.values(storedSession).map((store) => store.get()));

/**
 * Leaves nothing of a session on the device but the biometric credentials and the mark of a returning guest. It changes
 * the session, so it belongs under the gate.
 */
export async function eraseStoredSession() {
  for (const [name, store] of Object.entries(storedSession)) {
    logInfo(`Clearing ${name}`);
    await store.clear();
  }
}
