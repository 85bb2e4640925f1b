import { onCustomerLeaving, whileCustomerStays } from '#/core/customer';
import { type ApiResponse, getCancelledAPIResponse } from '#/core/http/apiResponse';
import { pause } from '#/core/pause';
import { CANCELLED_INSTANCE_STATUS_CODE } from '#/core/store/requestStatus';
import type { Awaiter } from './awaiter';

/** Who waits may change before a call has its turn: customers leave pages, and come back. */
export type AwaitedBy = Awaiter | (() => Awaiter);
export const awaiterNow = (awaitedBy: AwaitedBy) => (typeof awaitedBy === 'function' ? awaitedBy() : awaitedBy);

/** The most urgent first. */
const URGENCY: readonly Awaiter[] = ['turn', 'customer', 'page', 'frame', 'home', 'nobody', 'gone'];
export const urgencyOf = (awaitedBy: AwaitedBy) => URGENCY.indexOf(awaiterNow(awaitedBy));
export const isWanted = (awaitedBy: AwaitedBy) => urgencyOf(awaitedBy) < URGENCY.indexOf('nobody');

type WaitingCall = {
  awaitedBy: AwaitedBy;
  /** It ends early, to be made again later, when the signal aborts. Gives whether it is over. */
  send(turn: AbortSignal): Promise<boolean>;
  drop(): void;
  /** It may be broken off for a more urgent one. */
  givesWay: boolean;
};

/** A new session or a reply often leads to the next call that somebody waits for. What nobody waits for lets it come. */
const QUIET_MS = 800;

/** A page that hasn't opened by then isn't worth waiting for. */
const LONGEST_OPENING_MS = 1000;

/** What has been under way for less is as good as answered. To break it off would cost a new connection, too. */
const WORTH_WAITING_MS = 1500;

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
  let running: { call: WaitingCall; since: number; turn: AbortController } | undefined;
  let passTimer: ReturnType<typeof setTimeout> | undefined;
  /** How many pages are about to open with a session, and how many at a press. */
  let openings = 0;
  let pressedOpenings = 0;
  /** Whoever has got the latest reply may need another call for the same press: it comes before those of the page. */
  let isReplyNew = false;
  let replyTimer: ReturnType<typeof setTimeout> | undefined;
  /** Nobody has waited for a call for a while. */
  let isQuiet = false;
  let quietTimer: ReturnType<typeof setTimeout> | undefined;

  function nextCall() {
    if (openings > 0) return;
    for (let call = take('gone'); call; call = take('gone')) call.drop();
    const urgent = take('customer');
    if (!urgent && (isReplyNew || pressedOpenings > 0)) return;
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
    if (isSending) return letUrgentPass();
    isSending = true;
    for (let call = nextCall(); call; call = nextCall()) {
      const turn = new AbortController();
      running = { call, since: Date.now(), turn };
      // The next customer's calls don't wait for a former one's.
      const isOver = await whileCustomerStays(call.send(turn.signal), () => true);
      running = undefined;
      if (!isOver) waiting.unshift(call);
      letCallerGoOn();
    }
    isSending = false;
    clearTimeout(quietTimer);
    if (waiting.length > 0) quietTimer = setTimeout(becomeQuiet, QUIET_MS);
  }

  /** Nobody waits long for what fills another page or the background, and a press not even for what fills its own. */
  function letUrgentPass() {
    clearTimeout(passTimer);
    if (!running?.call.givesWay) return;
    const awaiter = awaiterNow(running.call.awaitedBy);
    const isLeft = !isWanted(awaiter);
    const others = waiting.map(({ awaitedBy }) => awaiterNow(awaitedBy));
    if (!others.some((other) => (isLeft ? isWanted(other) : other === 'customer' && awaiter !== 'customer'))) return;
    const restMs = running.since + WORTH_WAITING_MS - Date.now();
    if (restMs <= 0) running.turn.abort();
    else passTimer = setTimeout(letUrgentPass, restMs);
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

  function wait(call: WaitingCall) {
    waiting.push(call);
    sendInOrder();
  }

  return {
    /** Gives the reply when the call has had its turn. With `givesWay`, `send` has to end its request when the signal aborts. */
    add<Data>(awaitedBy: AwaitedBy, send: (turn?: AbortSignal) => Promise<ApiResponse<Data>>, givesWay = false) {
      if (awaiterNow(awaitedBy) === 'turn') return send();
      return new Promise<ApiResponse<Data>>((resolve, reject) => {
        wait({
          awaitedBy,
          givesWay,
          async send(turn) {
            try {
              const reply = await send(turn);
              if (turn.aborted && reply.status === CANCELLED_INSTANCE_STATUS_CODE) return false;
              resolve(reply);
            } catch (error) {
              reject(error);
            }
            return true;
          },
          drop: () => resolve(getCancelledAPIResponse()),
        });
      });
    },

    /** Gives one turn to several calls, all made by `work` and awaited by 'turn'. Undefined when it was dropped before. */
    inOneTurn: <Result>(work: () => Promise<Result>) =>
      new Promise<Result | undefined>((resolve, reject) => {
        wait({
          awaitedBy: 'customer',
          givesWay: false,
          send: () =>
            work()
              .then(resolve, reject)
              .then(() => true),
          drop: () => resolve(undefined),
        });
      }),

    /** Tells who waits for a call that several may come to want: the most urgent of them, also of those who join later. */
    createWaiters(first: AwaitedBy) {
      let waiters = [first];
      return {
        awaitedBy: () =>
          waiters.map(awaiterNow).reduce((one, other) => (urgencyOf(other) < urgencyOf(one) ? other : one)),
        join(awaitedBy: AwaitedBy) {
          waiters.push(awaitedBy);
          sendInOrder();
        },
        letOthersPass() {
          waiters = waiters.map((waiter) => () => (awaiterNow(waiter) === 'customer' ? 'page' : awaiterNow(waiter)));
        },
      };
    },

    /** Somebody waits no more, or does so again. */
    reconsider: () => void sendInOrder(),

    /** Drops the calls that wait: each ends with the cancelled reply. The one under way goes on. */
    clear() {
      isQuiet = false;
      for (const call of waiting.splice(0)) call.drop();
    },

    /** Keeps the gateway free for the page that somebody has just asked for: until it is open, only presses are served. */
    async letPageAskFirst(opened: Promise<unknown>) {
      pressedOpenings += 1;
      await Promise.race([opened, pause(LONGEST_OPENING_MS)]);
      pressedOpenings -= 1;
      sendInOrder();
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
