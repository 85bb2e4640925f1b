import type { Awaiter } from '#/core/gateway/awaiter';
import { queue } from '#/core/gateway/callQueue';
import { useCustomer } from '#/customer/customer';

export type ComingLoad = {
  /** Who waits for it by now. */
  awaitedBy: () => Awaiter;
  /** The reply is there: whoever asks from now on wants a newer one. */
  arrive: () => void;
};

/** A load that is under way is shared by whoever asks for the same meanwhile, and hurries when they wait for it. */
export function makeSharedLoad<Result>() {
  let coming: { user: object; awaitedBy: Awaiter; ended?: Promise<Result> } | null = null;

  return {
    share(awaitedBy: Awaiter, start: (load: ComingLoad) => Promise<Result>): Promise<Result> {
      const { user } = useCustomer.getState();
      if (coming?.user === user && coming.ended) {
        if (coming.awaitedBy === 'nobody' || awaitedBy === 'customer') coming.awaitedBy = awaitedBy;
        queue.lookAgain();
        return coming.ended;
      }
      const mine: typeof coming = { user, awaitedBy };
      coming = mine;
      const arrive = () => {
        if (coming === mine) coming = null;
      };
      mine.ended = start({ awaitedBy: () => mine.awaitedBy, arrive });
      return mine.ended;
    },

    /** A press goes first. Whoever still needs the load after it asks again. */
    letOthersPass() {
      if (coming?.awaitedBy === 'customer') coming.awaitedBy = 'page';
    },
  };
}
