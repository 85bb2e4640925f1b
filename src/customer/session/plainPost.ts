import { config } from '#/core/config/config';
import { type Answer, isTurnedAway } from '#/core/http/askAgain';
import { forbiddenHeaders } from '#/platform/forbiddenHeaders';
import { parseHeaders } from '#/platform/parseHeaders';

type PlainPost = {
  url: string;
  headers: Record<string, string>;
  body: string;
  /** It opens no session, so nobody abandons it. */
  isForPayment?: boolean;
};

export type PlainReply = { ok: boolean; status: number; data: string; headers: Record<string, string> };

const TIMEOUT_MS = config.api.longRequestTimeoutMs;

/** How to end each post under way that opens a session. */
const runningPosts = new Set<() => void>();
let isAbandoned = false;
let abandonments = 0;

/** Gives what tells whether posts have been abandoned from now on, or are being so: nobody makes such a post again. */
export function watchAbandonment() {
  const before = abandonments;
  return () => isAbandoned || abandonments > before;
}

/** Ends the posts under way, and those made until `work` has ended: nobody wants the session any more that they open. */
export async function abandonPosts(work: () => Promise<void>) {
  isAbandoned = true;
  abandonments += 1;
  for (const end of runningPosts) end();
  try {
    await work();
  } finally {
    isAbandoned = false;
  }
}

/**
 * Posts a text beside the app's own clients, whose requests all wait for the session. Raises "Unable to reach server"
 * when no reply has come in time, and at once when the post is abandoned.
 */
export const promiseXHRPost = ({ url, headers, body, isForPayment }: PlainPost) =>
  new Promise<PlainReply>((resolve, reject) => {
    const request = new XMLHttpRequest();
    const fail = () => reject(new Error('Unable to reach server'));
    if (isAbandoned && !isForPayment) return fail();
    const end = () => {
      fail();
      request.abort();
    };
    // An iPhone's own limit begins anew with each byte.
    const timer = setTimeout(end, TIMEOUT_MS);
    if (!isForPayment) runningPosts.add(end);

    request.open('POST', url);
    // The app keeps the cookies itself; the phone's must not mix with them.
    request.withCredentials = false;
    for (const [name, value] of Object.entries(headers)) {
      if (!forbiddenHeaders.includes(name)) request.setRequestHeader(name, value);
    }
    request.onerror = fail;
    request.onload = () =>
      resolve({
        ok: request.status === 200 || request.status === 201,
        status: request.status,
        data: request.responseText,
        headers: parseHeaders(request.getAllResponseHeaders()),
      });
    request.onloadend = () => {
      clearTimeout(timer);
      runningPosts.delete(end);
    };
    request.send(body);
  });

/** The backend has understood the request and says no. With any other failure the same request may work later. */
export const isRefusal = (reply: Answer) =>
  reply.status >= 400 && reply.status < 500 && reply.status !== 408 && !isTurnedAway(reply);
