import { makeGate } from '#/core/gate';
import { queue } from '#/core/gateway/callQueue';
import { pause } from '#/core/pause';

/** A page that hasn't opened by then isn't worth waiting for. */
const LONGEST_OPENING_MS = 1000;

const gate = makeGate();

/**
 * A link opens its page over the first screen, and until there is a session the customer may open others: the gateway is
 * asked for nothing before the page in sight has said what it needs.
 */
export function expectFirstPage(session: Promise<unknown>) {
  gate.close();
  queue.waitFor(Promise.all([session, Promise.race([gate.waitUntilOpen(), pause(LONGEST_OPENING_MS)])]));
}

export const firstPageIsOpen = gate.open;
