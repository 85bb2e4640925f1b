/*
 * Keeps the ids that each kind of search has found, as one paged list for each kind. A first page
 * replaces the list of its kind, a further page is added to it, and clearing drops the lists of
 * all kinds at once. The selectors read a list back and give a fixed empty one for a kind without
 * a search. The size of a full page depends on the kind and goes into the paging of both first and
 * further pages.
 */
import type { BookModel } from '#/catalog/bookModel';
import { firstPage, type PagedList, withNextPage } from '#/core/pagedList';
import { makeReducer } from '#/core/store/makeReducer';
import type { RootState } from '#/core/store/rootState';
import { pagings } from '../lists/paging';
import type { Answer } from '../records/answer';
import type { Community } from '../records/category';
import type { Id } from '../records/ids';
import type { MembersById } from '../records/member';
import type { Question } from '../records/question';
import { type SearchType, SearchTypesKeys } from './searchTypes';

declare module '#/core/store/rootState' {
  interface Listings {
    /** By what was searched for. */
    search: Partial<Record<SearchType, SearchListing>>;
  }
}

/** In the search's order, each id with its kind before it: "books:9780000120403". */
type SearchListing = PagedList & { /** Nobody has searched: the community answers nobody yet. */ isClosed?: boolean };

/** What a search found on one page, and the records of it. */
export type SearchPage = {
  searchType: SearchType;
  listings: readonly string[];
  isClosed?: boolean;
  /**
   * The records travel in the same action as the ids, but the reducer below stores none of them.
   */
  books?: Record<string, BookModel>;
  members?: MembersById;
  questions?: Record<Id, Question>;
  answers?: Record<Id, Answer>;
  categories?: Record<Id, Community>;
};

export const SET_SEARCH_RESULTS = 'SEARCH__RESULTS_SET';
export const SET_SEARCH_MORE_RESULTS = 'SEARCH__MORE_RESULTS_SET';
export const CLEAR_SEARCH_RESULTS = 'SEARCH__RESULTS_CLEAR';

/**
 * Books have no entry and so get the 15 of `getResultLimit`.
 */
const limits: Partial<Record<string, number>> = {
  [SearchTypesKeys.READERS]: 20,
  [SearchTypesKeys.QUESTIONS]: 10,
  [SearchTypesKeys.ANSWERS]: 10,
  [SearchTypesKeys.CATEGORIES]: 20,
};

/** How many results a full page holds. */
export const getResultLimit = (searchType: string) => limits[searchType] ?? 15;

const noSearches: Partial<Record<SearchType, SearchListing>> = {};

export const searchListsReducer = makeReducer(noSearches, {
  // The entry is built afresh, so an `isClosed` of the search before goes away unless this page
  // sets it again.
  [SET_SEARCH_RESULTS]: (searches, { searchType, listings, isClosed }: SearchPage) => ({
    ...searches,
    [searchType]: { ...firstPage(listings, pagings.search(getResultLimit(searchType))), ...(isClosed && { isClosed }) },
  }),
  // The list can be undefined here, for instance when a clear came before this page.
  [SET_SEARCH_MORE_RESULTS]: (searches, { searchType, listings }: SearchPage) => ({
    ...searches,
    [searchType]: withNextPage(searches[searchType], listings, pagings.search(getResultLimit(searchType))),
  }),
  [CLEAR_SEARCH_RESULTS]: () => noSearches,
});

export const searchListingsSelector = ({ listings }: RootState) => listings.search;

export const searchListingByTypeSelector = (
  state: RootState,
  { searchType }: { searchType: SearchType },
): SearchListing => searchListingsSelector(state)[searchType] ?? notSearchedYet;

/**
 * One shared object, so the selector returns the same reference on each call and an unsearched
 * kind causes no needless redraw. `canLoadMore` is true because no page has yet shown where the
 * results end.
 */
const notSearchedYet: SearchListing = { ids: [], skip: 0, canLoadMore: true };

export const hasBookResultsSelector = (state: RootState) =>
  searchListingByTypeSelector(state, { searchType: SearchTypesKeys.BOOKS }).ids.length > 0;
