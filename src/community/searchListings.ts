/*
 * Keeps search results in the store as a list of ids for each search type, with a flag that tells
 * whether another page may follow. A first page starts its list anew, a further one is appended,
 * and clearing empties the lists of all types. The selectors fall back to a constant empty list.
 */
import type { BookModel } from '#/catalog/bookModel';
import { makeReducer } from '#/core/store/makeReducer';
import type { RootState } from '#/core/store/rootState';
import { SearchTypesKeys } from './searchTypes';

declare module '#/core/store/rootState' {
  interface Listings {
    /** By what was searched for. */
    search: Record<string, SearchListing>;
  }
}

type SearchListing = {
  /** In the search's order, each with its kind before it: "books:9780000120403". */
  ids: string[];
  canLoadMore: boolean;
};

/** What a search found on one page. */
type SearchPage = { searchType: string; listings: string[]; books?: Record<string, BookModel> };

export const SET_SEARCH_RESULTS = 'SEARCH__RESULTS_SET';
export const SET_SEARCH_MORE_RESULTS = 'SEARCH__MORE_RESULTS_SET';
export const CLEAR_SEARCH_RESULTS = 'SEARCH__RESULTS_CLEAR';

/** A page with fewer is the last one. */
const BOOKS_PER_PAGE = 15;

/**
 * A page of 15 leaves more to load and one of 7 ends the list. If exactly 30 match, only a third,
 * empty page tells the end.
 */
const withPage = (ids: string[], { listings }: SearchPage): SearchListing => ({
  ids: [...ids, ...listings],
  canLoadMore: listings.length >= BOOKS_PER_PAGE,
});

const noSearches: Record<string, SearchListing> = {};

export const searchListsReducer = makeReducer(noSearches, {
  [SET_SEARCH_RESULTS]: (searches, page: SearchPage) => ({ ...searches, [page.searchType]: withPage([], page) }),
  // After a clear there is no list to add to, and the page becomes the start of a new one.
  [SET_SEARCH_MORE_RESULTS]: (searches, page: SearchPage) => ({
    ...searches,
    [page.searchType]: withPage(searches[page.searchType]?.ids ?? [], page),
  }),
  [CLEAR_SEARCH_RESULTS]: () => noSearches,
});

export const searchListingByTypeSelector = (
  { listings }: RootState,
  { searchType }: { searchType: string },
): SearchListing => listings.search[searchType] ?? notSearchedYet;

/**
 * Kept outside the selector so that repeated calls return the same object.
 */
const notSearchedYet: SearchListing = { ids: [], canLoadMore: true };

export const hasBookResultsSelector = (state: RootState) =>
  searchListingByTypeSelector(state, { searchType: SearchTypesKeys.BOOKS }).ids.length > 0;
