import { createStore } from 'zustand';
import { LL_SEARCHED } from '#/core/analytics/events';
import { always, type WhileOpen } from '#/core/gateway/pageCalls';
import type { Waiting } from '#/core/http/apiResponse';
import { engagement } from '#/platform/engagement';
import { type Growth, makeGrowingList } from '#/search/growingList';
import { getSearchResultsData, type SearchOutcome } from '#/search/loaders';
import { countOf, type SearchResultsData } from '#/search/replies/searchResults';

/** A search as it begins. A new record is a new search, also for the same words. */
export type ResultsSearch = {
  searchTerm: string;
  filterTerm?: string;
  sortTerm?: string;
  searchMode?: string;
  /** Looked for when the words find nothing. */
  curResult?: string;
};

/** What a search has led to, and the ways on from there. */
type ResultsVisit = Growth & {
  /** Null while the first reply is awaited. */
  shown: SearchOutcome | null;
  /** A list that will replace the one shown is on its way. */
  isReloading: boolean;
  /** Counts the lists: each begins at its top. */
  listNumber: number;
  /** The order that the customer has chosen. */
  sortLabel: string;
  start(search: ResultsSearch): Promise<void>;
  /** Whoever still waits does so no more: nothing opens afterwards. */
  drop(): void;
  loadMore(): Promise<void>;
  /** Brings prices and stock up to date in the rows that stand. */
  renew(): Promise<void>;
  applyFilter(term: string): Promise<void>;
  applySort(term: string): Promise<void>;
};

type Owner = {
  whileOpen?: WhileOpen;
  /** The list stays as it is, because the next one couldn't be loaded. */
  onFailure(): void;
};

/** A search counts once, with the number that the customer reads, however they narrow it down or read on. */
function reportSearch(term: string, results: SearchResultsData | null) {
  const resultNumber = results && countOf(results);
  if (resultNumber) engagement.tagEvent({ name: LL_SEARCHED, attributes: { term, resultNumber } });
}

const fresh = { shown: null, isReloading: false, isLoadingMore: false, hasMoreFailed: false, sortLabel: '' };

export const createResultsVisit = ({ whileOpen = always, onFailure }: Owner) =>
  createStore<ResultsVisit>()((set, get) => {
    let search: ResultsSearch = { searchTerm: '' };
    const awaitedBy = whileOpen('customer');

    const shownResults = () => {
      const { shown } = get();
      return shown?.type === 'results' ? shown.results : null;
    };

    const list = makeGrowingList<SearchResultsData>({
      whileOpen,
      get,
      set,
      read: shownResults,
      rowsOf: ({ results }) => results,
      show: (page, results) =>
        set({ shown: { type: 'results', results: { ...page, results, totalResults: results.length } } }),
      async askNext({ page, currentFilterTerm: filterTerm, currentSortTerm: sortTerm }, waiting) {
        const outcome = await ask({ filterTerm, sortTerm, page: page + 1 }, waiting);
        return outcome.type === 'results' ? outcome.results : null;
      },
    });

    /** Another page or form of the same search. */
    function ask(form: { filterTerm?: string; sortTerm?: string; page?: number }, waiting: Waiting) {
      const { searchTerm, searchMode } = search;
      return getSearchResultsData({ searchTerm, searchMode, ...form }, waiting);
    }

    /** Loads the same search in another form. */
    async function reload(form: { filterTerm?: string; sortTerm?: string }, sortLabel = get().sortLabel) {
      if (!shownResults() || get().isReloading) return;
      const signal = list.begin();
      set({ isReloading: true, isLoadingMore: false });
      const outcome = await ask(form, { signal, awaitedBy });
      if (signal.aborted) return;
      if (outcome.type === 'results') {
        set({ ...fresh, shown: outcome, sortLabel, listNumber: get().listNumber + 1 });
      } else {
        set({ isReloading: false });
        onFailure();
      }
      await list.goOn();
    }

    return {
      ...fresh,
      listNumber: 0,

      async start(newSearch) {
        search = newSearch;
        const signal = list.begin();
        set({ ...fresh, listNumber: get().listNumber + 1 });
        const { curResult, ...request } = newSearch;
        let outcome = await getSearchResultsData(request, { signal, awaitedBy });
        if (outcome.type === 'nothingFound' && curResult && !signal.aborted) {
          request.searchTerm = curResult;
          outcome = await getSearchResultsData(request, { signal, awaitedBy });
        }
        if (signal.aborted) return;
        set({ shown: outcome });
        if (outcome.type !== 'results') return;
        const goingOn = list.goOn();
        // Only the next page may have a row to show.
        if (countOf(outcome.results) === 0) await goingOn;
        if (!signal.aborted) reportSearch(request.searchTerm, shownResults());
        await goingOn;
        const isOver = !signal.aborted && !get().hasMoreFailed;
        if (isOver && shownResults()?.results.length === 0) set({ shown: { type: 'nothingFound' } });
      },

      drop: list.drop,
      loadMore: list.loadMore,
      renew: list.renew,
      applyFilter: (filterTerm) => reload({ filterTerm, sortTerm: shownResults()?.currentSortTerm }),
      applySort: (sortTerm) => reload({ sortTerm, filterTerm: shownResults()?.currentFilterTerm }, sortTerm),
    };
  });
