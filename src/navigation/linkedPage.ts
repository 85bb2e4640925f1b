import type { Page } from './openingActions';
import type { Destination } from './routes';

let kept: Destination | null = null;

/**
 * Keeps what a link has asked for, so that it comes along when all screens are replaced. Gives the way to end that, for
 * when the customer has it.
 */
export function keepLinkedPage(destination: Destination) {
  kept = destination;
  return () => {
    if (kept === destination) kept = null;
  };
}

export const linkedPages = (): Page[] => (kept ? [{ name: kept.route, params: kept.params }] : []);
