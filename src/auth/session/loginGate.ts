import { makeGate } from './gate';
import type { GuestSessionResult, SignInResult } from './sessionPayloads';

/** What a piece of work under the gate came to. */
type SessionChange =
  | { kind: 'signIn'; hash: string; result: SignInResult }
  | { kind: 'guestSession'; result: GuestSessionResult }
  | { kind: 'signOut' };

/** Closed while the session changes. Requests wait for it, so nothing that runs meanwhile may wait for a request. */
const gate = makeGate();

/** What the last change came to; null when it failed unexpectedly. */
let lastChange: SessionChange | null = null;

export const isLoginInProgress = gate.isClosed;
export const waitIfLoginInProgress = gate.waitUntilOpen;

/**
 * Changes the session, one change at a time. The work ends when everything is stored that the next request needs.
 * Whoever had to wait may find its own change made by the one it waited for: `takeOver` then gives that as the outcome.
 */
export async function runUnderGate<Change extends SessionChange>(
  work: () => Promise<Change>,
  takeOver?: (ended: SessionChange) => Change | null,
): Promise<Change> {
  // All who waited wake together, so each looks again.
  while (gate.isClosed()) {
    await gate.waitUntilOpen();
    const outcome = lastChange && takeOver?.(lastChange);
    if (outcome) return outcome;
  }
  gate.close();
  let change: Change | null = null;
  try {
    change = await work();
    return change;
  } finally {
    lastChange = change;
    gate.open();
  }
}
