import { askAgain } from '#/core/http/askAgain';
import { type PlainReply, promiseXHRPost, watchAbandonment } from './plainPost';

const NO_REPLY: PlainReply = { ok: false, status: 0, data: '', headers: {} };

/** Sends what may be sent twice, and does so when nobody answers the first. Gives status 0 when nobody answers at all. */
export function postAgain(post: Parameters<typeof promiseXHRPost>[0]) {
  const isAbandoned = watchAbandonment();
  return askAgain(
    post.url,
    () => promiseXHRPost(post).catch(() => NO_REPLY),
    () => Boolean(post.isForPayment) || !isAbandoned(),
  );
}
