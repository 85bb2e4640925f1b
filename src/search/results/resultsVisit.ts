import { createStore } from 'zustand';
import { completeRows, type RowDetails, withDetails } from '#/search/completeRows';
import { makeLatest } from '#/search/latestOnly';
import { getSearchResultsData, type SearchOutcome } from '#/search/loaders';
import { addPagesUntilRow, joinedRows, type PdpListEntry } from '#/search/productRow';
import type { SearchResultsData } from '#/search/replies/searchResults';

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
type ResultsVisit = {
  /** Null while the first reply is awaited. */
  shown: SearchOutcome | null;
  /** A list that will replace the one shown is on its way. */
  isReloading: boolean;
  isLoadingMore: boolean;
  hasMoreFailed: boolean;
  /** Counts the lists: each begins at its top. */
  listNumber: number;
  /** The order that the customer has chosen. */
  sortLabel: string;
  start(search: ResultsSearch): Promise<void>;
  /** Whoever still waits does so no more: nothing opens afterwards. */
  drop(): void;
  loadMore(): Promise<void>;
  applyFilter(term: string): Promise<void>;
  applySort(term: string): Promise<void>;
};

type Owner = {
  /** The list stays as it is, because the next one couldn't be loaded. */
  onFailure(): void;
};

const fresh = { shown: null, isReloading: false, isLoadingMore: false, hasMoreFailed: false, sortLabel: '' };

export const createResultsVisit = (owner: Owner) =>
  createStore<ResultsVisit>()((set, get) => {
    const loads = makeLatest();
    let search: ResultsSearch = { searchTerm: '' };

    const shownResults = () => {
      const { shown } = get();
      return shown?.type === 'results' ? shown.results : null;
    };

    /** The rows stand already. What more is known about their products comes to them where they are. */
    const complete = (rows: readonly PdpListEntry[]) => completeRows(rows, addDetails, loads.current());

    function addDetails(details: RowDetails) {
      const results = shownResults();
      if (!results) return;
      set({ shown: { type: 'results', results: { ...results, results: withDetails(results.results, details) } } });
    }

    /** A page without a row is none to the customer: the first that has one shows in its place. */
    async function reachFirstRow(rows: readonly PdpListEntry[]) {
      if (rows.length > 0) await complete(rows);
      else await get().loadMore();
    }

    /** Loads the same search in another form. */
    async function reload(form: { filterTerm?: string; sortTerm?: string }, sortLabel = get().sortLabel) {
      if (!shownResults() || get().isReloading) return;
      const signal = loads.begin();
      set({ isReloading: true, isLoadingMore: false });
      const { searchTerm, searchMode } = search;
      const outcome = await getSearchResultsData({ searchTerm, searchMode, ...form }, signal);
      if (signal.aborted) return;
      if (outcome.type === 'results') {
        set({ ...fresh, shown: outcome, sortLabel, listNumber: get().listNumber + 1 });
        await reachFirstRow(outcome.results.results);
      } else {
        set({ isReloading: false });
        complete(shownResults()?.results ?? []);
        owner.onFailure();
      }
    }

    async function addPage() {
      const results = shownResults();
      const { isReloading, isLoadingMore } = get();
      if (!results || isReloading || isLoadingMore || results.page === results.totalPages) return true;
      set({ isLoadingMore: true, hasMoreFailed: false });
      const { searchTerm, searchMode } = search;
      const next = {
        filterTerm: results.currentFilterTerm,
        sortTerm: results.currentSortTerm,
        page: results.page + 1,
      };
      const signal = loads.current();
      const outcome = await getSearchResultsData({ searchTerm, searchMode, ...next }, signal);
      const former = shownResults();
      // Another list takes the place of the one that this page continues.
      if (signal.aborted || !former) return true;
      set({ isLoadingMore: false, hasMoreFailed: outcome.type !== 'results' });
      if (outcome.type !== 'results') return true;
      const joined = continued(former, outcome.results);
      set({ shown: { type: 'results', results: joined } });
      complete(joined.results.slice(former.results.length));
      return joined.results.length > former.results.length || joined.page === joined.totalPages;
    }

    return {
      ...fresh,
      listNumber: 0,

      async start(newSearch) {
        search = newSearch;
        const signal = loads.begin();
        set({ ...fresh, listNumber: get().listNumber + 1 });
        const { curResult, ...request } = newSearch;
        let outcome = await getSearchResultsData(request, signal);
        if (outcome.type === 'nothingFound' && curResult && !signal.aborted) {
          outcome = await getSearchResultsData({ ...request, searchTerm: curResult }, signal);
        }
        if (signal.aborted) return;
        set({ shown: outcome });
        if (outcome.type !== 'results') return;
        await reachFirstRow(outcome.results.results);
        const isOver = !signal.aborted && !get().hasMoreFailed;
        if (isOver && shownResults()?.results.length === 0) set({ shown: { type: 'nothingFound' } });
      },

      drop: loads.drop,

      async loadMore() {
        if (!(await addPagesUntilRow(addPage))) set({ hasMoreFailed: true });
      },

      applyFilter: (filterTerm) => reload({ filterTerm, sortTerm: shownResults()?.currentSortTerm }),
      applySort: (sortTerm) => reload({ sortTerm, filterTerm: shownResults()?.currentFilterTerm }, sortTerm),
    };
  });

function continued(results: SearchResultsData, next: SearchResultsData): SearchResultsData {
  const rows = joinedRows(results.results, next.results);
  return { ...next, results: rows, totalResults: rows.length };
}
