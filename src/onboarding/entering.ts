import { makeGate } from '#/core/gate';
import { queue } from '#/core/gateway/callQueue';
import { nextScreen } from '#/navigation/service';

/** Closed while somebody signs in or enters as a guest. At its end all screens are replaced. */
const gate = makeGate();

/** For what opens by itself: on the way into the app it would get lost. */
export const waitIfEntering = gate.waitUntilOpen;

/** Runs the way into the app, from the customer's press to the first screen behind it. */
export async function whileEntering<Result>(enter: () => Promise<Result>) {
  gate.close();
  const entering = enter().finally(gate.open);
  queue.waitFor(entering, nextScreen());
  return entering;
}
