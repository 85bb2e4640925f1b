import { untilInFront } from '#/platform/appState';
import { onCustomerLeaving, whileCustomerStays } from './customer';
import type { ApiResponse } from './http/apiResponse';
import { isTurnedAway, isUnanswered } from './http/askAgain';
import { logDanger } from './log/console';
import { CANCELLED_INSTANCE_STATUS_CODE } from './store/requestStatus';
import { TRY_AGAIN_LATER } from './validation/constant';
import { type ValidationResult, validateAPIResponse } from './validation/validateAPIResponse';

/** What has become of a change of remote data. */
export type Outcome<Body = unknown> =
  /** Without the reply's body when that got lost, and a look at the facts has told. */
  | { kind: 'done'; data: Body | null }
  /** Nothing has changed. The reason is what the service says of it, fit for the customer. */
  | { kind: 'refused'; reason?: string; code?: string; data: Body | null }
  /** It may have been done all the same. */
  | { kind: 'unknown'; reason?: string }
  /** The customer has left, or a newer call has taken its place: there is nothing to tell. */
  | { kind: 'dropped' };

type Look = () => Promise<boolean | undefined> | boolean | undefined;

type Options<Body> = {
  /**
   * Looks the facts up when no usable reply came: whether the change is there now. Undefined when that can't be found out
   * either. What has to be compared with the time before is read before the change is sent.
   */
  hasHappened?: Look;
  /**
   * Names a change that mustn't be made twice, such as a new address. When nobody could tell what had become of it, the next
   * try under this name looks first, and sends nothing unless it has to.
   */
  once?: string;
  /** Tells a refusal from a success, where a service has a way of its own. */
  judge?: (reply: ApiResponse<Body>) => ValidationResult;
};

/** The `code` of a change that never reached the service: it may simply be tried again. */
export const NOT_ARRIVED = 'notArrived';

/**
 * Changes what a customer has at a service. No reply doesn't mean "no": the service may have acted before its reply got
 * lost. Never fails.
 */
export function change<Body>(send: () => Promise<ApiResponse<Body>>, options: Options<Body> = {}) {
  return whileCustomerStays<Outcome<Body>>(outcomeOf(send, options), () => ({ kind: 'dropped' }));
}

/** How to look after those changes of which nobody knows what has become. */
const inDoubt = new Map<string, Look>();
onCustomerLeaving(() => inDoubt.clear());

async function outcomeOf<Body>(
  send: () => Promise<ApiResponse<Body>>,
  { hasHappened, once = '', judge = judgeByEnvelope }: Options<Body>,
): Promise<Outcome<Body>> {
  const lookAfterFormer = inDoubt.get(once);
  if (lookAfterFormer) {
    const isThere = await answerTo(lookAfterFormer);
    if (isThere === undefined) return { kind: 'unknown' };
    inDoubt.delete(once);
    if (isThere) return { kind: 'done', data: null };
  }

  // A call is raised only when there is no session for it: the service hasn't seen it, or has refused to look.
  const reply = await send().catch((error) => logDanger(`A change was never sent: ${error}`));
  if (!reply) return { kind: 'refused', code: NOT_ARRIVED, data: null };
  if (reply.status === CANCELLED_INSTANCE_STATUS_CODE) return { kind: 'dropped' };
  if (isTurnedAway(reply)) return { kind: 'refused', reason: TURNED_AWAY, code: NOT_ARRIVED, data: null };

  const { success, errorMessage: reason, errorCode: code } = judge(reply);
  if (isUnanswered(reply)) {
    const isThere = hasHappened && (await lookAfter(reply, hasHappened));
    if (isThere === undefined) {
      if (once && hasHappened) inDoubt.set(once, hasHappened);
      return { kind: 'unknown', reason };
    }
    return isThere ? { kind: 'done', data: null } : { kind: 'refused', reason, code: NOT_ARRIVED, data: null };
  }
  return success ? { kind: 'done', data: reply.data } : { kind: 'refused', reason, code, data: reply.data };
}

/** A service that takes longer than this may still be at work on a change of which it doesn't know yet. */
const SLOW_MS = 2000;

/** What isn't there by now may still come: after a reply that was late nobody can tell, and a slow service is asked once more. */
async function lookAfter(reply: ApiResponse, hasHappened: Look) {
  const start = Date.now();
  const isThere = await answerTo(hasHappened);
  if (isThere !== false) return isThere;
  if (reply.isLate || reply.status === GATEWAY_TIMEOUT) return undefined;
  return Date.now() - start > SLOW_MS ? answerTo(hasHappened) : false;
}

/** Undefined also when the look itself fails. */
const answerTo = async (look: Look) => {
  // Phones cut off an app that the customer has left: nobody would answer before they are back.
  await untilInFront();
  try {
    return await look();
  } catch {
    return undefined;
  }
};

const judgeByEnvelope = (response: ApiResponse) => validateAPIResponse({ response });

/** A balancer has waited long enough for the service behind it. */
const GATEWAY_TIMEOUT = 504;

const TURNED_AWAY = 'We are very busy right now, so nothing has changed. Please try again in a moment.';
const NO_ANSWER =
  'We got no answer, so this may not have worked. Please check your connection, and look before you try again.';
const NOT_DONE = 'The connection was lost, and nothing has changed. Please try again.';

/** Why a change wasn't made, or may not have been; undefined when there is nothing to tell. */
export function problemOf(outcome: Outcome, fallback: string = TRY_AGAIN_LATER): string | undefined {
  if (outcome.kind === 'refused') return outcome.reason || (outcome.code === NOT_ARRIVED ? NOT_DONE : fallback);
  if (outcome.kind === 'unknown') return outcome.reason || NO_ANSWER;
}
