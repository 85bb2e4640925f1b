import { pauseInFront } from '#/platform/appState';
import type { ApiRequestOptions, ApiResponse } from './apiResponse';
import { isAwaited, onlyReads } from './callKind';
import { deleteCancelTokenForRequestKey, setCancelTokenForRequestKey } from './cancellation';
import { isHTMLResponse } from './htmlReply';

export type Answer = { status: number; data?: unknown };

const isPage = ({ data }: Answer) => typeof data === 'string' && isHTMLResponse(data);

/** The call was sent away before anybody looked at it, so nothing has come of it: the service is too busy, or guarded. */
export const isTurnedAway = (reply: Answer) => reply.status === 429 || (reply.status === 403 && isPage(reply));

/** No reply, that of a server in trouble, or the page of a network that wants a sign-in first: none of them is a "no". */
export const isUnanswered = (reply: Answer) =>
  reply.status === 0 || reply.status >= 500 || (reply.status < 300 && isPage(reply));

const PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 8000;

/** How often in a row a service was too busy. */
const refusals = new Map<string, number>();

/**
 * Asks a question once more when its answer got lost, or the service was too busy: that changes nothing there. The more often
 * it has been refused, the longer the service is left alone in between. Nothing is asked again that nobody wants to know.
 */
export async function askAgain<Reply extends Answer>(
  service: string,
  ask: () => Promise<Reply>,
  isWanted: () => boolean,
): Promise<Reply> {
  const reply = await ask();
  count(service, reply);
  if (!(isUnanswered(reply) || isTurnedAway(reply)) || !isWanted()) return reply;
  await pauseInFront(Math.min(PAUSE_MS * 2 ** Math.max(0, (refusals.get(service) ?? 0) - 1), LONGEST_PAUSE_MS));
  if (!isWanted()) return reply;
  const second = await ask();
  count(service, second);
  return second;
}

/** Makes a call, and once more if its kind allows it. `call` ends it, also in between. */
export async function withSecondTry<Data>(
  service: string,
  options: ApiRequestOptions,
  call: AbortController,
  send: () => Promise<ApiResponse<Data>>,
): Promise<ApiResponse<Data>> {
  if (!onlyReads(options)) return send();
  const isWanted = () => isAwaited(options) && !call.signal.aborted;
  const { requestKey } = options;
  const ask = async () => {
    const reply = await send();
    // Whoever cancels it by its key has to find it between the tries, too.
    if (isWanted()) setCancelTokenForRequestKey(call, requestKey);
    return reply;
  };
  try {
    return await askAgain(service, ask, isWanted);
  } finally {
    if (isWanted()) deleteCancelTokenForRequestKey(requestKey);
  }
}

function count(service: string, reply: Answer) {
  if (isTurnedAway(reply) || reply.status === 503) refusals.set(service, (refusals.get(service) ?? 0) + 1);
  else if (!isUnanswered(reply)) refusals.delete(service);
}
