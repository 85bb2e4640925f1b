import { createHolder } from '#/core/holders/createHolder';

declare module '#/core/holders/createHolder' {
  interface Holders {
    orderAttempt: { running: object | null };
  }
}

/** The attempt to place the order that is under way. It outlives the screen: who comes back finds it still running. */
export const { useHolder: useOrderAttempt } = createHolder('orderAttempt', () => ({ running: null }));

/** Runs one attempt at a time. A press that comes too early does nothing. */
export async function attempt(work: () => Promise<unknown>) {
  if (useOrderAttempt.getState().running) return;
  const running = {};
  useOrderAttempt.setState({ running });
  try {
    await work();
  } finally {
    // After a sign-out it may be the next customer's.
    if (useOrderAttempt.getState().running === running) useOrderAttempt.setState({ running: null });
  }
}
