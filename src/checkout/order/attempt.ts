import { createHolder } from '#/core/holders/createHolder';
import { timeAway } from '#/platform/appState';
import { finishInBackground } from '#/platform/backgroundTime';
import { withTrace } from './cutOffOrder';

/** Whoever opens a step calls the attempt off. Nobody can do so any more once the order has been sent. */
type Stage = 'preparing' | 'calledOff' | 'sent';

declare module '#/core/holders/createHolder' {
  interface Holders {
    orderAttempt: {
      stage: Stage | null;
      /** How long the customer had been away when they pressed the button. Null when the attempt has gone with them. */
      awayBefore: number | null;
    };
  }
}

/** The attempt to place the order that is under way. It outlives the screen: who comes back finds it still running. */
export const { useHolder: useOrderAttempt } = createHolder('orderAttempt', () => ({ stage: null, awayBefore: null }));

/**
 * Whoever watches their order being placed may wait as long as the services need. Without them it leaves within a minute, or
 * not at all: the phone may stop the app in between, for hours.
 */
const LONGEST_ABSENCE_MS = 60_000;

let latest = {};

/** Runs one attempt at a time. A press that comes too early does nothing. */
export async function attempt(awayBefore: number, work: () => Promise<unknown>) {
  if (useOrderAttempt.getState().stage) return;
  const running = {};
  latest = running;
  useOrderAttempt.setState({ stage: 'preparing', awayBefore });
  try {
    await withTrace(finishInBackground(work));
  } finally {
    // After a sign-out it may be the next customer's.
    if (latest === running) useOrderAttempt.setState({ stage: null });
  }
}

/** The attempt has gone with the customer, who has signed out or was refused. */
export const isCustomerGone = () => useOrderAttempt.getState().awayBefore === null;

/** The order must not leave any more. */
export function isTooLate() {
  const { awayBefore } = useOrderAttempt.getState();
  return awayBefore === null || timeAway() - awayBefore > LONGEST_ABSENCE_MS;
}

/** The customer wants to change what they have just agreed to, and knows that nothing was ordered. */
export const isCalledOff = () => useOrderAttempt.getState().stage === 'calledOff';
