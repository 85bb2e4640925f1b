import { makeGate } from '#/core/gate';

/** Closed while somebody signs in or enters as a guest. At its end all screens are replaced. */
const gate = makeGate();

/** For what opens by itself: on the way into the app it would get lost. */
export const waitIfEntering = gate.waitUntilOpen;

/** Runs the way into the app, from the customer's press to the first screen behind it. */
export async function whileEntering<Result>(enter: () => Promise<Result>) {
  gate.close();
  try {
    return await enter();
  } finally {
    gate.open();
  }
}
