import { onCustomerLeaving, whileCustomerStays } from '#/core/customer';
import { type ApiResponse, getCancelledAPIResponse } from '#/core/http/apiResponse';
import type { Awaiter } from './awaiter';

type WaitingCall = { send(): Promise<void>; drop(): void };

/** A new session or a reply often leads to the next call that somebody waits for. What nobody waits for lets it come. */
const QUIET_MS = 800;

/**
 * The commerce gateway takes one call at a time, because each may change the session's cookies. So nothing that runs
 * within a call may wait for another one.
 */
export const queue = makeCallQueue();
onCustomerLeaving(queue.clear);

/**
 * Sends calls one at a time: those first for which the customer waits, and those that nobody waits for when it has become
 * quiet; otherwise in the order in which they were made. Every one of them ends, also a dropped one.
 */
function makeCallQueue() {
  const lanes: Record<Awaiter, WaitingCall[]> = { customer: [], page: [], nobody: [] };
  let isSending = false;
  let quietTimer: ReturnType<typeof setTimeout> | undefined;

  async function sendInOrder(isQuiet = false) {
    if (isSending) return;
    isSending = true;
    clearTimeout(quietTimer);
    while (true) {
      const awaited = lanes.customer.shift() ?? lanes.page.shift();
      if (awaited) isQuiet = false;
      const call = awaited ?? (isQuiet ? lanes.nobody.shift() : undefined);
      if (!call) break;
      // The next customer's calls don't wait for a former one's.
      await whileCustomerStays(call.send(), () => {});
    }
    isSending = false;
    if (lanes.nobody.length > 0) quietTimer = setTimeout(sendInOrder, QUIET_MS, true);
  }

  return {
    add<Data>(awaiter: Awaiter, send: () => Promise<ApiResponse<Data>>) {
      return new Promise<ApiResponse<Data>>((resolve, reject) => {
        lanes[awaiter].push({
          send: () => send().then(resolve, reject),
          drop: () => resolve(getCancelledAPIResponse()),
        });
        sendInOrder();
      });
    },

    /** Drops the calls that wait: each ends with the cancelled reply. The one under way goes on. */
    clear() {
      for (const lane of Object.values(lanes)) for (const call of lane.splice(0)) call.drop();
    },
  };
}
