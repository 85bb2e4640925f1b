import { create } from 'zustand';
import { untilConnected } from '#/platform/reachability';

const LONG_MS = 60 * 60_000;

/** How often the customer has come back after an hour or more. What they see may be true no longer by then. */
export const useLongAbsences = create(() => 0);

/** Counts an absence that was long, as soon as anything can be loaded anew. */
export async function noteAbsence(ms: number) {
  if (ms < LONG_MS) return;
  await untilConnected();
  useLongAbsences.setState((count) => count + 1);
}
