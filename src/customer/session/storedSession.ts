import { onCustomerLeaving } from '#/core/customer';
import { logInfo } from '#/core/log/console';
import { storeBackDoor } from '#/core/store/backDoor';
import { persistor } from '#/core/store/persistor';
import {
  AtgPidSession,
  AtgUserIdSession,
  AtgUserSession,
  LoginCredentialStore,
  NodeJsSession,
  RavidedodSession,
} from '#/customer/storage/accessors';
import { AtgCookiesStore } from '#/customer/storage/cookieJar';
import { keyValue } from '#/platform/keyValue';
import { doesDeviceHaveCredentials } from './credentials';
import { resetSignedInState } from './resetSignedInState';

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

/** The same, but for what the customer has signed in with. */
export async function clearStoredSession() {
  const { 'login credential store': _, ...tokens } = storedSession;
  await Promise.all(Object.values(tokens).map((store) => store.clear()));
}

/** Whose things the phone has kept, where it hasn't said at the start whether they are still signed in. */
let unclaimedBy: string | undefined;
onCustomerLeaving(() => {
  unclaimedBy = undefined;
});

/** Whoever enters as a guest must not find those. */
export const isSomethingUnclaimed = () => unclaimedBy !== undefined;

/** For a customer who signs in: what isn't theirs goes. */
export function claimWhatIsKept(customerId: string) {
  if (isSomethingUnclaimed() && unclaimedBy !== customerId) resetSignedInState();
  unclaimedBy = undefined;
}

/**
 * For the start of the app. Some phones refuse to keep what a customer has signed in with: whoever opens the app next must
 * find nothing else of theirs. A phone that just doesn't say what it has may do so at the next start.
 */
export async function forgetUnkeptCustomer() {
  const isTold = await LoginCredentialStore.isTold();
  if (await doesDeviceHaveCredentials()) return;
  await persistor.restored;
  const { loggedIn, pId } = storeBackDoor.getState().atg.session;
  if (!loggedIn) return;
  if (!isTold) {
    unclaimedBy = pId;
    return;
  }
  resetSignedInState();
  await Promise.all([clearStoredSession(), keyValue.clear()]);
}
