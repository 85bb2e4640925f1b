import { askAgain } from '#/core/http/askAgain';
import { countAbandonments, type PlainReply, promiseXHRPost } from './plainPost';

const NO_REPLY: PlainReply = { ok: false, status: 0, data: '', headers: {} };

/** Sends what may be sent twice, and does so when nobody answers the first. Gives status 0 when nobody answers at all. */
export function postAgain(post: Parameters<typeof promiseXHRPost>[0]) {
  const before = countAbandonments();
  return askAgain(
    post.url,
    () => promiseXHRPost(post).catch(() => NO_REPLY),
    () => Boolean(post.isForPayment) || countAbandonments() === before,
  );
}
