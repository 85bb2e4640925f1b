import type { Awaiter } from './awaiter';
import { queue, urgencyOf } from './callQueue';

/** How a page stands: the customer looks at it, another one lies over it, or it has been closed. */
type Standing = 'inFront' | 'covered' | 'closed';

/** Tells a call of a page who waits for it: `awaiter`, as long as the customer looks at that page. */
export type WhileOpen = (awaiter: Awaiter) => () => Awaiter;

/** For whoever has no page that could be left. */
export const always: WhileOpen = (awaiter) => () => awaiter;

/**
 * Lets the calls of a page give way once it has been left. Below another page it still gets all that it lacks, as the home page
 * does, because the customer comes back to it. What a closed one has asked for ends.
 */
export function createPageCalls() {
  let standing: Standing = 'inFront';
  const whileOpen: WhileOpen = (awaiter) => () => {
    if (standing === 'closed') return 'gone';
    return standing === 'covered' && urgencyOf(awaiter) < urgencyOf('home') ? 'home' : awaiter;
  };
  return {
    whileOpen,
    stand(now: Standing) {
      standing = now;
      queue.reconsider();
    },
  };
}
