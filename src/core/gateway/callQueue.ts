import { onCustomerLeaving, whileCustomerStays } from '#/core/customer';
import { type ApiResponse, getCancelledAPIResponse } from '#/core/http/apiResponse';

type WaitingCall = { send(): Promise<void>; drop(): void };

/**
 * The commerce gateway takes one call at a time, because each may change the session's cookies. So nothing that runs
 * within a call may wait for another one.
 */
export const queue = makeCallQueue();
onCustomerLeaving(queue.clear);

/**
 * Sends calls one at a time, in the order in which they were made; those that only fill the background wait until
 * nobody else does. Every one of them ends, also a dropped one.
 */
function makeCallQueue() {
  const waitingCalls: WaitingCall[] = [];
  const backgroundCalls: WaitingCall[] = [];
  const nextCall = () => waitingCalls.shift() ?? backgroundCalls.shift();
  let isSending = false;

  async function sendInOrder() {
    if (isSending) return;
    isSending = true;
    for (let call = nextCall(); call; call = nextCall()) {
      // The next customer's calls don't wait for a former one's.
      await whileCustomerStays(call.send(), () => {});
    }
    isSending = false;
  }

  return {
    add<Data>(send: () => Promise<ApiResponse<Data>>, isBackground = false) {
      return new Promise<ApiResponse<Data>>((resolve, reject) => {
        (isBackground ? backgroundCalls : waitingCalls).push({
          send: () => send().then(resolve, reject),
          drop: () => resolve(getCancelledAPIResponse()),
        });
        sendInOrder();
      });
    },

    /** Drops the calls that wait: each ends with the cancelled reply. The one under way goes on. */
    clear() {
      for (const call of [...waitingCalls.splice(0), ...backgroundCalls.splice(0)]) call.drop();
    },
  };
}
