import { onCustomerLeaving, whileCustomerStays } from '#/core/customer';
import { type ApiResponse, getCancelledAPIResponse } from '#/core/http/apiResponse';
import { pause } from '#/core/pause';
import type { Awaiter } from './awaiter';

/** Who waits may change before a call has its turn: customers leave pages, and come back. */
export type AwaitedBy = Awaiter | (() => Awaiter);
export const awaiterNow = (awaitedBy: AwaitedBy) => (typeof awaitedBy === 'function' ? awaitedBy() : awaitedBy);

type WaitingCall = { awaitedBy: AwaitedBy; send(): Promise<void>; drop(): void };

/** A new session or a reply often leads to the next call that somebody waits for. What nobody waits for lets it come. */
const QUIET_MS = 800;

/** A page that hasn't opened by then isn't worth waiting for. */
const LONGEST_OPENING_MS = 1000;

/**
 * The commerce gateway takes one call at a time, because each may change the session's cookies. So nothing that runs
 * within a call may wait for another one.
 */
export const queue = makeCallQueue();
onCustomerLeaving(queue.clear);

/**
 * Sends calls one at a time, by who waits for them, and those that nobody waits for when it has become quiet; otherwise in
 * the order in which they were made. Every one of them ends, also a dropped one.
 */
function makeCallQueue() {
  let waiting: WaitingCall[] = [];
  let isSending = false;
  /** How many pages are about to open. */
  let openings = 0;
  /** Whoever has got the latest reply may need another call for the same press: it comes before those of the page. */
  let isReplyNew = false;
  let replyTimer: ReturnType<typeof setTimeout> | undefined;
  /** Nobody has waited for a call for a while. */
  let isQuiet = false;
  let quietTimer: ReturnType<typeof setTimeout> | undefined;

  function nextCall() {
    if (openings > 0) return;
    const urgent = take('customer');
    if (!urgent && isReplyNew) return;
    const awaited = urgent ?? take('page') ?? take('frame') ?? take('home');
    if (awaited) isQuiet = false;
    return awaited ?? (isQuiet ? take('nobody') : undefined);
  }

  function take(awaiter: Awaiter) {
    const next = waiting.find(({ awaitedBy }) => awaiterNow(awaitedBy) === awaiter);
    waiting = waiting.filter((call) => call !== next);
    return next;
  }

  async function sendInOrder() {
    if (isSending) return;
    isSending = true;
    for (let call = nextCall(); call; call = nextCall()) {
      // The next customer's calls don't wait for a former one's.
      await whileCustomerStays(call.send(), () => {});
      letCallerGoOn();
    }
    isSending = false;
    clearTimeout(quietTimer);
    if (waiting.length > 0) quietTimer = setTimeout(becomeQuiet, QUIET_MS);
  }

  /** What the customer waits for needs no timer: Android runs none once they have left the app. */
  function letCallerGoOn() {
    isReplyNew = true;
    clearTimeout(replyTimer);
    replyTimer = setTimeout(() => {
      isReplyNew = false;
      sendInOrder();
    });
  }

  function becomeQuiet() {
    if (isSending || openings > 0) return;
    isQuiet = true;
    sendInOrder();
  }

  function wait<Result>(awaitedBy: AwaitedBy, work: () => Promise<Result>, whenDropped: () => Result) {
    return new Promise<Result>((resolve, reject) => {
      waiting.push({
        awaitedBy,
        send: () => work().then(resolve, reject),
        drop: () => resolve(whenDropped()),
      });
      sendInOrder();
    });
  }

  return {
    add<Data>(awaitedBy: AwaitedBy, send: () => Promise<ApiResponse<Data>>) {
      return awaiterNow(awaitedBy) === 'turn' ? send() : wait(awaitedBy, send, getCancelledAPIResponse);
    },

    /** Gives one turn to several calls, all made by `work` and awaited by 'turn'. Undefined when it was dropped before. */
    inOneTurn: <Result>(work: () => Promise<Result>) => wait<Result | undefined>('customer', work, () => undefined),

    /**
     * Tells who waits for a call that several may come to want: whoever joins with more urgency counts, also while it
     * waits for its turn already.
     */
    createWaiters(first: Awaiter) {
      let waiter = first;
      return {
        awaitedBy: () => waiter,
        join(awaiter: Awaiter) {
          if (waiter === 'nobody' || awaiter === 'customer') waiter = awaiter;
          sendInOrder();
        },
        letOthersPass() {
          if (waiter === 'customer') waiter = 'page';
        },
      };
    },

    /** Drops the calls that wait: each ends with the cancelled reply. The one under way goes on. */
    clear() {
      isQuiet = false;
      for (const call of waiting.splice(0)) call.drop();
    },

    /**
     * Sends nothing before there is a session, and the page that opens with it has said what it needs: whatever was asked for
     * until then goes by who waits for it. Without a session no page opens.
     */
    async waitFor(session: Promise<unknown>, page: Promise<unknown>) {
      openings += 1;
      await session.then(() => Promise.race([page, pause(LONGEST_OPENING_MS)])).catch(() => {});
      openings -= 1;
      sendInOrder();
    },
  };
}
