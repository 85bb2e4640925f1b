import type { Awaiter } from '#/core/gateway/awaiter';
import { queue } from '#/core/gateway/callQueue';
import { useCustomer } from '#/customer/customer';

export type ComingLoad = {
  /** Who waits for it by now. */
  awaitedBy: () => Awaiter;
  /** Nobody misses it when it fails: a press has come since, after which everything is loaded anew. */
  isOvertaken: () => boolean;
  /** The reply is there: whoever asks from now on wants a newer one. */
  arrive: () => void;
};

/** A load that is under way is shared by whoever asks for the same meanwhile, and hurries when they wait for it. */
export function makeSharedLoad<Result>() {
  let coming: { user: object; awaitedBy: Awaiter; isOvertaken: boolean; ended?: Promise<Result> } | null = null;

  return {
    share(awaitedBy: Awaiter, start: (load: ComingLoad) => Promise<Result>): Promise<Result> {
      const { user } = useCustomer.getState();
      if (coming?.user === user && coming.ended) {
        if (coming.awaitedBy === 'nobody' || awaitedBy === 'customer') coming.awaitedBy = awaitedBy;
        coming.isOvertaken = false;
        queue.lookAgain();
        return coming.ended;
      }
      const mine: typeof coming = { user, awaitedBy, isOvertaken: false };
      coming = mine;
      const arrive = () => {
        if (coming === mine) coming = null;
      };
      mine.ended = start({ awaitedBy: () => mine.awaitedBy, isOvertaken: () => mine.isOvertaken, arrive });
      return mine.ended;
    },

    /** A press goes first. Whoever still needs the load after it asks again. */
    letOthersPass() {
      if (!coming) return;
      coming.isOvertaken = true;
      if (coming.awaitedBy === 'customer') coming.awaitedBy = 'page';
    },
  };
}
