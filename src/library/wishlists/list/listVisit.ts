import { createStore, type StoreApi } from 'zustand';
import { fetchRatings } from '#/catalog/reviews/ratings';
import { type Outcome, problemOf } from '#/core/change';
import { TRY_AGAIN_LATER } from '#/core/validation/constant';
import { makeLatest } from '#/search/latestOnly';
import type { Removals } from '#/search/list/UndoItem';
import { getPdpDetailsData } from '#/search/loaders';
import type { PdpListEntry } from '#/search/productRow';
import { useWishListContext } from '../WishListContext';
import type { WishList } from '../wishListCalls';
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
  sortBy(sort: string): Promise<void>;
  resetSort(): Promise<void>;
  remove(ean: string): Promise<void>;
  undo(ean: string): Promise<void>;
  /** The time to put it back is over. */
  forget(ean: string): void;
  /** Nobody waits any more. */
  drop(): void;
};

export type ListVisit = StoreApi<ListVisitState>;

/** `tell` says what went wrong. */
export const createListVisit = (id: string, tell: (problem: string) => void): ListVisit =>
  createStore<ListVisitState>()((set, get) => {
    const loads = makeLatest();
    let paging = unread;
    /** What the list holds, when that was read while it was sorted. */
    let readMeanwhile: readonly string[] | undefined;

    function show(next: Paging) {
      paging = next;
      set({ rows: rowsOf(paging), isComplete: nextPage(paging).length === 0 });
    }
    const take = (step: Step) => show(paged(paging, step));

    /** The records of some products, without those that are here already. */
    const missingProducts = (eans: readonly string[]) =>
      getPdpDetailsData(eans.filter((ean) => !paging.products.has(ean)));

    const addRatings = (eans: readonly string[]) =>
      fetchRatings([...eans]).then((products) => take({ kind: 'details', products }));

    function setRemoval(ean: string, state: 'leaving' | 'gone' | undefined) {
      const removals = new Map(get().removals);
      if (state) removals.set(ean, state);
      else removals.delete(ean);
      set({ removals });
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
        const eans = await eansOf(list);
        if (!eans) return set({ hasFailed: true });
        // Whoever has come to the end sees what is new, too.
        const hadSeenAll = paging.reached.size === 0 || get().isComplete;
        readMeanwhile = [...eans, ...get().removals.keys()];
        take({ kind: 'reread', eans: readMeanwhile });
        if (hadSeenAll) await get().loadMore();
      },

      async loadMore() {
        const eans = nextPage(paging);
        if (eans.length === 0 || get().isLoadingMore || get().isSorting) return;
        const signal = loads.current();
        set({ isLoadingMore: true, hasFailed: false });
        const products = await missingProducts(eans);
        if (signal.aborted) return;
        set({ isLoadingMore: false, hasFailed: !products });
        if (!products) return;
        const rowsBefore = get().rows.length;
        take({ kind: 'page', eans, products });
        addRatings(eans);
        // A page without a row is none to the customer.
        if (get().rows.length === rowsBefore) await get().loadMore();
      },

      async sortBy(sort) {
        const signal = loads.begin();
        readMeanwhile = undefined;
        set({ isSorting: true, isLoadingMore: false });
        const list = await useWishListContext.getState().wishListSelector({ id, sortMethod: sort });
        const sorted = list && paged(paging, { kind: 'sort', eans: list.items.map(({ ean }) => ean) });
        const eans = sorted ? nextPage(sorted) : [];
        const products = sorted && !signal.aborted ? await missingProducts(eans) : null;
        if (signal.aborted) return;
        set({ isSorting: false });
        if (!sorted || !products) return tell(TRY_AGAIN_LATER);
        const first = paged({ ...sorted, products: paging.products }, { kind: 'page', eans, products });
        set({ sort, hasFailed: false, orderNumber: get().orderNumber + 1 });
        show(readMeanwhile ? paged(first, { kind: 'reread', eans: readMeanwhile }) : first);
        addRatings(eans);
      },

      async resetSort() {
        const list = await useWishListContext.getState().wishListSelector({ id });
        if (!list) return tell(TRY_AGAIN_LATER);
        take({ kind: 'reset', eans: [...list.items.map(({ ean }) => ean), ...get().removals.keys()] });
        set({ sort: undefined });
      },

      async remove(ean) {
        setRemoval(ean, 'leaving');
        const outcome = await useWishListContext.getState().removeFromWishList({ id, ean });
        setRemoval(ean, outcome.kind === 'done' ? 'gone' : undefined);
        tellProblem(outcome);
        // Another device may have been faster.
        if (outcome.kind !== 'done') useWishListContext.getState().getWishLists();
      },

      async undo(ean) {
        const outcome = await useWishListContext.getState().addToWishList({ id, ean });
        tellProblem(outcome);
        if (outcome.kind !== 'done') return;
        setRemoval(ean, undefined);
        useWishListContext.getState().getWishLists('nobody');
      },

      forget(ean) {
        setRemoval(ean, undefined);
        take({ kind: 'reread', eans: paging.eans.filter((each) => each !== ean) });
        useWishListContext.getState().getWishLists('page');
      },

      drop() {
        loads.drop();
        // Nobody will let their time pass any more.
        if (get().removals.size > 0) useWishListContext.getState().getWishLists('page');
      },
    };
  });

/** All products of a list. The list of all lists may hold only some of them. Null when they can't be had. */
async function eansOf({ id, items, numOfItems }: WishList) {
  const isWhole = items.length >= numOfItems;
  const list = isWhole ? { items } : await useWishListContext.getState().wishListSelector({ id });
  return list?.items.map(({ ean }) => ean);
}
