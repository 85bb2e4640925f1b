import { createStore, type StoreApi } from 'zustand';
import { fetchRatings } from '#/catalog/reviews/ratings';
import { type Outcome, problemOf } from '#/core/change';
import type { AwaitedBy } from '#/core/gateway/callQueue';
import { TRY_AGAIN_LATER } from '#/core/validation/constant';
import { renewRows } from '#/search/completeRows';
import { makeLatest } from '#/search/latestOnly';
import type { Removals } from '#/search/list/UndoItem';
import { getPdpDetailsData } from '#/search/loaders';
import type { PdpListEntry } from '#/search/productRow';
import { useWishListContext } from '../WishListContext';
import { isWhole, type WishList } from '../wishListCalls';
import { nextPage, type Paging, paged, rowsOf, type Step, unread } from './paging';

/** What one visit to a wish list shows of it. */
type ListVisitState = {
  rows: readonly PdpListEntry[];
  /** Every product has been asked for. */
  isComplete: boolean;
  isLoadingMore: boolean;
  /** The list, or its next page, couldn't be loaded. */
  hasFailed: boolean;
  /** The list is on its way in another order. */
  isSorting: boolean;
  /** The order that the customer has chosen, one of `wishListSorts`. */
  sort?: string;
  /** Counts the orders: each begins at its top. */
  orderNumber: number;
  /** Their rows offer to put them back. */
  removals: Removals;

  /** The list as the customer's lists have it now. */
  follow(list: WishList): Promise<void>;
  loadMore(): Promise<void>;
  /** Brings prices and stock up to date in the rows that stand. */
  renew(): Promise<void>;
  sortBy(sort: string): Promise<void>;
  resetSort(): Promise<void>;
  remove(ean: string): Promise<void>;
  undo(ean: string): Promise<boolean>;
  /** The time to put it back is over. */
  forget(ean: string): void;
  /** Nobody waits any more. */
  drop(): void;
};

export type ListVisit = StoreApi<ListVisitState>;

/** `tell` says what went wrong. */
export const createListVisit = (id: string, tell: (problem: string) => void, awaitedBy?: AwaitedBy): ListVisit =>
  createStore<ListVisitState>()((set, get) => {
    const pages = makeLatest();
    const orders = makeLatest();
    let paging = unread;
    /** What the list holds, when that was read while it was sorted. */
    let readMeanwhile: readonly string[] | undefined;

    function show(next: Paging) {
      paging = next;
      set({ rows: rowsOf(paging), isComplete: nextPage(paging).length === 0 });
      const gone = [...get().removals.keys()].filter((ean) => !paging.eans.includes(ean));
      if (gone.length > 0) endRemovals(gone);
    }
    const take = (step: Step) => show(paged(paging, step));

    /** The records of some products, without those that are here already. */
    const missingProducts = (eans: readonly string[]) =>
      getPdpDetailsData(
        eans.filter((ean) => !paging.products.has(ean)),
        { awaitedBy },
      );

    const addRatings = (eans: readonly string[]) =>
      fetchRatings([...eans]).then((products) => take({ kind: 'details', products }));

    /** Nobody can put them back here any more: the lists tell how many products are left. */
    function endRemovals(eans: readonly string[]) {
      set({ removals: new Map([...get().removals].filter(([ean]) => !eans.includes(ean))) });
      useWishListContext.getState().getWishLists('page');
    }

    function tellProblem(outcome: Outcome) {
      const problem = problemOf(outcome);
      if (problem) tell(problem);
    }

    return {
      rows: [],
      isComplete: false,
      isLoadingMore: false,
      hasFailed: false,
      isSorting: false,
      orderNumber: 0,
      removals: new Map(),

      async follow(list) {
        const eans = await eansOf(list, awaitedBy);
        // What shows already stays as it is.
        if (!eans) return set({ hasFailed: get().hasFailed || get().rows.length === 0 });
        // Whoever has come to the end sees what is new, too.
        const hadSeenAll = paging.reached.size === 0 || get().isComplete;
        readMeanwhile = eans;
        take({ kind: 'reread', eans: [...eans, ...get().removals.keys()] });
        if (hadSeenAll) await get().loadMore();
      },

      async loadMore() {
        const eans = nextPage(paging);
        if (eans.length === 0 || get().isLoadingMore || get().isSorting) return;
        const signal = pages.current();
        set({ isLoadingMore: true, hasFailed: false });
        const products = await missingProducts(eans);
        if (signal.aborted) return;
        set({ isLoadingMore: false });
        if (!products) {
          if (get().rows.length === 0 || paging.missed.size > 0) return set({ hasFailed: true });
          // A single loss needn't trouble the customer.
          take({ kind: 'missed', eans });
          return get().loadMore();
        }
        const rowsBefore = get().rows.length;
        take({ kind: 'page', eans, products });
        addRatings(eans);
        // A page without a row is none to the customer.
        if (get().rows.length === rowsBefore) await get().loadMore();
      },

      renew: () =>
        renewRows(get().rows, (products) => take({ kind: 'details', products }), {
          signal: pages.current(),
          awaitedBy,
        }),

      async sortBy(sort) {
        const signal = orders.begin();
        readMeanwhile = undefined;
        set({ isSorting: true });
        const list = await useWishListContext.getState().wishListSelector({ id, sortMethod: sort }, awaitedBy);
        const sorted = paged(paging, { kind: 'sort', eans: list?.items.map(({ ean }) => ean) ?? [] });
        const eans = nextPage(sorted);
        const products = list && (await missingProducts(eans));
        if (signal.aborted) return;
        set({ isSorting: false });
        if (!products) return tell(TRY_AGAIN_LATER);
        // What is still on its way belongs to the former order.
        pages.begin();
        set({ sort, isLoadingMore: false, hasFailed: false, orderNumber: get().orderNumber + 1 });
        const first = paged({ ...sorted, products: paging.products }, { kind: 'page', eans, products });
        show(readMeanwhile ? paged(first, { kind: 'reread', eans: readMeanwhile }) : first);
        addRatings(eans);
      },

      async resetSort() {
        const signal = orders.begin();
        set({ isSorting: true });
        const list = await useWishListContext.getState().wishListSelector({ id }, awaitedBy);
        if (signal.aborted) return;
        set({ isSorting: false });
        if (!list) return tell(TRY_AGAIN_LATER);
        set({ sort: undefined });
        take({ kind: 'reset', eans: list.items.map(({ ean }) => ean) });
      },

      async remove(ean) {
        set({ removals: new Map(get().removals).set(ean, 'leaving') });
        const outcome = await useWishListContext.getState().removeFromWishList({ id, ean });
        tellProblem(outcome);
        // Who has left the page or sorted the list by then can't put it back any more.
        if (outcome.kind !== 'done' || !get().removals.has(ean)) endRemovals([ean]);
        else set({ removals: new Map(get().removals).set(ean, 'gone') });
      },

      async undo(ean) {
        const outcome = await useWishListContext.getState().addToWishList({ id, ean });
        tellProblem(outcome);
        if (outcome.kind === 'done') endRemovals([ean]);
        return outcome.kind === 'done';
      },

      forget(ean) {
        endRemovals([ean]);
        take({ kind: 'reread', eans: paging.eans.filter((each) => each !== ean) });
      },

      drop() {
        pages.drop();
        orders.drop();
        if (get().removals.size > 0) endRemovals([...get().removals.keys()]);
      },
    };
  });

/** All products of a list. Null when they can't be had. */
async function eansOf(known: WishList, awaitedBy?: AwaitedBy) {
  const { wishListSelector } = useWishListContext.getState();
  const list = isWhole(known) ? known : await wishListSelector({ id: known.id }, awaitedBy);
  return list?.items.map(({ ean }) => ean);
}
