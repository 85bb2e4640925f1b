import { checkJwtExpiration } from '#/core/gateway/gatewayToken';
import { useCustomer } from '../customer';
import { doesDeviceHaveCredentials } from './credentials';
import { atgFetchGuestSession } from './guestSession';
import { prepareHandshake } from './handshake';
import { waitIfAppLaunchInProgress } from './launchGate';
import { waitIfLoginInProgress } from './loginGate';
import type { GuestSessionResult } from './sessionPayloads';

/** Null for a customer, whose sign-in comes later. */
let begun: Promise<GuestSessionResult | null> | undefined;

/**
 * Begins the session while the app still learns whether it may run. For a customer that is no more than the handshake:
 * a refused sign-in would already cost them what the phone has stored.
 */
export function beginFirstSession() {
  begun = begin();
}

async function begin() {
  if (!(await doesDeviceHaveCredentials())) return atgFetchGuestSession(false);
  prepareHandshake();
  return null;
}

/** A session for whoever hasn't signed in: once the one that was begun early, otherwise a new one. Never fails. */
export async function openGuestSessionAtLaunch(): Promise<GuestSessionResult> {
  const session = await begun;
  begun = undefined;
  // A refusal may have been due to the configuration, which is up to date by now.
  const isRefused = session?.succes === false && !session.isUnanswered;
  return session && !isRefused ? session : atgFetchGuestSession(false);
}

/** Opens the session that the start of the app has failed to open. Null when there is still none. */
export async function openMissingSession() {
  const isOpen = () => useCustomer.getState().isAuthenticated;
  await waitIfAppLaunchInProgress();
  if (!isOpen()) {
    // A refusal leads the customer to the sign-in screen.
    await checkJwtExpiration().catch(() => {});
    await waitIfLoginInProgress();
  }
  return isOpen() || null;
}
