import type { Awaiter } from '#/core/gateway/awaiter';
import { queue } from '#/core/gateway/callQueue';
import { useCustomer } from '#/customer/customer';

/** The load that is under way, as the one who makes its call sees it. */
export type ComingLoad = {
  /** Who waits for it by now. */
  awaitedBy: () => Awaiter;
  /** Its reply is there: whoever asks from now on wants a newer one. */
  arrive: () => void;
};

const byUrgency: Awaiter[] = ['customer', 'page', 'nobody'];

/** What is under way isn't asked for again: it is shared, and hurries when somebody waits for it after all. */
export function makeSharedLoad<Result>() {
  let coming: { user: object; awaiter: Awaiter; ended: Promise<Result> } | null = null;

  return {
    share(awaiter: Awaiter, start: (load: ComingLoad) => Promise<Result>) {
      const { user } = useCustomer.getState();
      if (coming?.user === user) {
        if (byUrgency.indexOf(awaiter) < byUrgency.indexOf(coming.awaiter)) {
          coming.awaiter = awaiter;
          queue.lookAgain();
        }
        return coming.ended;
      }
      const mine = { user, awaiter, ended: Promise.resolve() as Promise<never> as Promise<Result> };
      coming = mine;
      mine.ended = start({
        awaitedBy: () => mine.awaiter,
        arrive() {
          if (coming === mine) coming = null;
        },
      });
      return mine.ended;
    },

    /** Nobody needs it any more unless they ask again. */
    letOthersPass() {
      if (coming?.awaiter === 'customer') coming.awaiter = 'page';
    },
  };
}
