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
  /** Nobody has waited for a call for a while. */
  let isQuiet = false;
  let quietTimer: ReturnType<typeof setTimeout> | undefined;

  function nextCall() {
    const awaited = lanes.customer.shift() ?? lanes.page.shift();
    if (awaited) isQuiet = false;
    return awaited ?? (isQuiet ? lanes.nobody.shift() : undefined);
  }

  async function sendInOrder() {
    if (isSending) return;
    isSending = true;
    for (let call = nextCall(); call; call = nextCall()) {
      // The next customer's calls don't wait for a former one's.
      await whileCustomerStays(call.send(), () => {});
    }
    isSending = false;
    clearTimeout(quietTimer);
    if (lanes.nobody.length > 0) quietTimer = setTimeout(becomeQuiet, QUIET_MS);
  }

  function becomeQuiet() {
    if (isSending) return;
    isQuiet = true;
    sendInOrder();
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
      isQuiet = false;
      for (const lane of Object.values(lanes)) for (const call of lane.splice(0)) call.drop();
    },
  };
}
