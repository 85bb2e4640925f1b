/*
 * Runs searches and puts their results and progress into the store. A new search replaces the
 * results, a further page is added to them, and both use the same status for their search type, so
 * neither starts while the other is under way. A reply that isn't ok comes back from `findBooks`
 * as null, and each action decides what that means for the list before it sets the status to
 * success.
 */
import { cancelApiRequestFromActions, makeRequestKeyFromActions } from '#/core/http/cancellation';
import { type ActionFunction, createAction } from '#/core/store/actions';
import { makeApiActionsWithIdPayloadMaker, RequestStatus } from '#/core/store/requestStatus';
import type { RootState } from '#/core/store/rootState';
import { getBookModel, normalizeYarnixBookSearchResultsResponseData } from './bookCalls';
import {
  CLEAR_SEARCH_RESULTS,
  SET_SEARCH_MORE_RESULTS,
  SET_SEARCH_RESULTS,
  searchListingByTypeSelector,
} from './searchListings';
import type { SearchTypesKeys } from './searchTypes';

/** Only books can be searched for so far. */
export type SearchType = typeof SearchTypesKeys.BOOKS;
type Search = { query: string; searchType: SearchType };

/** By search type; without one, those of all searches. */
export const searchResultsApiStatusActions = makeApiActionsWithIdPayloadMaker('searchResults', 'SEARCH__RESULTS');
export const clearSearchResultsAction = createAction(CLEAR_SEARCH_RESULTS);

/**
 * Null until a first request of this type has left a status.
 */
export const searchResultsApiStatusSelector = ({ yarnix }: RootState, { searchType }: { searchType: SearchType }) =>
  yarnix.api.search[searchType]?.requestStatus ?? null;

/** Searches anew, unless a search is still under way. Gives whether there are results. A failed search has none. */
export const fetchSearchResultsAction =
  ({ query, searchType }: Search): ActionFunction<Promise<boolean>> =>
  async (dispatch, getState) => {
    if (isSearching(getState(), searchType)) return false;
    const status = searchResultsApiStatusActions(searchType);
    cancelApiRequestFromActions(status);
    dispatch(status.actions.inProgress);
    // An empty query sends nothing and empties the list. A failed search gives an empty list as
    // well, so that the results of an earlier query don't stay under the new one.
    const found = query === '' ? noBooks : ((await findBooks({ query }, makeRequestKeyFromActions(status))) ?? noBooks);
    dispatch({ type: SET_SEARCH_RESULTS, payload: { searchType, ...found } });
    dispatch(status.actions.success);
    return found.listings.length > 0;
  };

/** Adds the next page, if there is one. */
export const fetchMoreSearchResultsAction =
  ({ query, searchType }: Search): ActionFunction<Promise<void>> =>
  async (dispatch, getState) => {
    const { ids, canLoadMore } = searchListingByTypeSelector(getState(), { searchType });
    if (!canLoadMore || isSearching(getState(), searchType)) return;
    const status = searchResultsApiStatusActions(searchType);
    dispatch(status.actions.inProgress);
    // The number of results already held tells where to go on: with 10 of them, the next page
    // begins at 10.
    const found = await findBooks({ query, skip: ids.length });
    // After a failure the list stays as it is, and since the status is released below, the same
    // page can be asked for again.
    if (found) dispatch({ type: SET_SEARCH_MORE_RESULTS, payload: { searchType, ...found } });
    dispatch(status.actions.success);
  };

const isSearching = (state: RootState, searchType: SearchType) =>
  searchResultsApiStatusSelector(state, { searchType }) === RequestStatus.FETCHING;

const noBooks = { listings: [] };

async function findBooks(...search: Parameters<typeof getBookModel>) {
  const { ok, data } = await getBookModel(...search);
  return ok && data ? normalizeYarnixBookSearchResultsResponseData(data) : null;
}
