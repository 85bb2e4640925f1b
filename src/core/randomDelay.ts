import { nodeConfig } from '#/core/config/remoteConfig';
import { logInfo } from '#/core/log/console';
import { pauseInFront } from '#/platform/appState';

const generateRandomNumber = (min: number, max: number) => min + Math.random() * (max - min);

/** The wait of random length, in seconds, that a guest's submissions take before they go on, or until the guest leaves. */
export function randomDelay(min = 0, max = 0) {
  logInfo(`RANDOM DELAY - BETWEEN ${min} AND ${max}`);
  // Operators write the limits by hand. Without a number nobody waits.
  const seconds = generateRandomNumber(min, max) || 0;
  logInfo(`RANDOM DELAY - FOR ${seconds}`);
  return pauseInFront(seconds * 1000);
}

/** The wait that operators have set for what a guest submits at present. */
export function guestDelay() {
  const { guestCheckoutDelayMin = 0, guestCheckoutDelayMax = 1 } = nodeConfig();
  return randomDelay(guestCheckoutDelayMin, guestCheckoutDelayMax);
}
