import { logDanger } from '#/core/log/console';
import { pause } from '#/core/pause';
import { persistor } from '#/core/store/persistor';
import {
  AtgUserIdSession,
  AtgUserSession,
  LoginCredentialStore,
  NodeJsSession,
  RavidedodSession,
} from '#/customer/storage/accessors';
import { storeAutoAcceptCookies } from '#/customer/storage/cookieConsent';
import { AtgCookiesStore } from '#/customer/storage/cookieJar';
import { crashReporter } from '#/platform/crashReporter';
import { keyValue } from '#/platform/keyValue';
import { resetSignedInState } from './resetSignedInState';

/** Removing the snapshot may meet a writing that has already begun. */
const SETTLING_MS = 250;

/**
 * The way out when the app can't go on with what it has stored: empties the device's storage. Never fails. What the
 * running app holds stays, so the caller restarts it, or else calls `eraseCustomer` instead.
 */
export async function nukeState() {
  crashReporter.error(new Error('had to call nuke state for an unknown reasoon'), 'NUKE STATE');
  try {
    await NodeJsSession.clear();
    await RavidedodSession.clear();
    await LoginCredentialStore.clear();
    await AtgCookiesStore.clear();
    await storeAutoAcceptCookies(false);
    await keyValue.clear();
    await persistor.purge();
    await pause(SETTLING_MS);
  } catch (error) {
    logDanger('Unable to nuke state!');
    logDanger(String(error));
  }
  await AtgUserIdSession.clear();
  await AtgUserSession.clear();
}

/** The same for callers that go on without a restart. The memory comes first, or it would be written back. */
export async function eraseCustomer() {
  resetSignedInState();
  await nukeState();
}
