import { makeGate } from '#/core/gate';
import { queue } from '#/core/gateway/callQueue';

const gate = makeGate();

/**
 * A link opens its page over the first screen, and until there is a session the customer may open others: the gateway is
 * asked first for what is in sight by then.
 */
export function expectFirstPage(session: Promise<unknown>) {
  gate.close();
  queue.waitFor(session, gate.waitUntilOpen());
}

export const firstPageIsOpen = gate.open;
