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

type Wish = { awaitedBy: Awaiter; isQuiet?: boolean };

/** A load that is under way is shared by whoever asks for the same meanwhile, and hurries when they wait for it. */
export function makeSharedLoad<Result>() {
  let coming: {
    user: object;
    waiters: ReturnType<typeof queue.createWaiters>;
    isOvertaken: boolean;
    ended?: Promise<Result>;
  } | null = null;

  return {
    share({ awaitedBy, isQuiet }: Wish, start: (load: ComingLoad) => Promise<Result>): Promise<Result> {
      const { user } = useCustomer.getState();
      if (coming?.user === user && coming.ended) {
        if (!isQuiet) coming.isOvertaken = false;
        coming.waiters.join(awaitedBy);
        return coming.ended;
      }
      const waiters = queue.createWaiters(awaitedBy);
      const mine: typeof coming = { user, waiters, isOvertaken: false };
      coming = mine;
      const arrive = () => {
        if (coming === mine) coming = null;
      };
      mine.ended = start({ awaitedBy: waiters.awaitedBy, isOvertaken: () => mine.isOvertaken, arrive });
      return mine.ended;
    },

    /** A press goes first. Whoever still needs the load after it asks again. */
    letOthersPass() {
      if (!coming) return;
      coming.isOvertaken = true;
      coming.waiters.letOthersPass();
    },
  };
}
