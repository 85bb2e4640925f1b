import { create } from 'zustand';
import { timeAway } from '#/platform/appState';
import { untilConnected } from '#/platform/reachability';

const LONG_MS = 60 * 60_000;

/** How often the customer has come back after an hour or more. What they see may be true no longer by then. */
export const useLongAbsences = create(() => 0);

/** How long they had been away in all when they came back last. */
let awayBefore = timeAway();

/** For a customer who has come back: counts their absence if it was long, as soon as anything can be loaded anew. */
export async function noteReturn() {
  const awayMs = timeAway() - awayBefore;
  awayBefore += awayMs;
  if (awayMs < LONG_MS) return;
  await untilConnected();
  useLongAbsences.setState((count) => count + 1);
}
