import { config } from '#/core/config/config';
import { onCustomerLeaving } from '#/core/customer';
import { makeGate } from '#/core/gate';
import { pause } from '#/core/pause';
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

/** One for each request that goes with the present session, and whether that changes something. It opens with the reply. */
const repliesToCome = new Map<ReturnType<typeof makeGate>, boolean>();

// The next one has nothing to do with what the last one has asked for.
onCustomerLeaving(() => {
  for (const reply of repliesToCome.keys()) reply.open();
  repliesToCome.clear();
});

/** How long a new session waits for what belongs to the former one. */
const PATIENCE_MS = 2000;

/** The same for what a guest has just put into the cart that the customer is to take over. */
const HAND_OVER_MS = config.api.longRequestTimeoutMs;

/**
 * Lets a request out that the session's next change must not overtake: what it puts into the order would stay behind. Gives
 * what to call when it has been answered.
 */
export async function holdSession(isChange: boolean) {
  while (gate.isClosed()) await gate.waitUntilOpen();
  const reply = makeGate();
  reply.close();
  repliesToCome.set(reply, isChange);
  return () => {
    repliesToCome.delete(reply);
    reply.open();
  };
}

/** Settles when everything is answered that was asked in the session's name. Only then do its cookies tell whose it is. */
export async function waitForReplies({ isHandOver = false } = {}) {
  const replies = [...repliesToCome];
  const waitFor = (some: typeof replies) => Promise.all(some.map(([reply]) => reply.waitUntilOpen()));
  await Promise.race([waitFor(replies), pause(PATIENCE_MS)]);
  if (isHandOver) await Promise.race([waitFor(replies.filter(([, isChange]) => isChange)), pause(HAND_OVER_MS)]);
}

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
