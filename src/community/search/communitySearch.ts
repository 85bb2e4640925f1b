/*
 * Carries out searches for books and other community records, and keeps their results and status
 * by search type in the store. A first and a further page take the same path through searchPage:
 * it works out where to start, marks the search as in progress, asks through findBooks or
 * findEntities, and stores the page before it sets the final status. The status object of the
 * search type also marks whose turn it is, so a reply whose search has been cleared or replaced is
 * dropped.
 */
import { cancelApiRequestFromActions, makeRequestKeyFromActions } from '#/core/http/cancellation';
import { startOfPage } from '#/core/pagedList';
import { type ActionFunction, createAction } from '#/core/store/actions';
import { makeApiActionsWithIdPayloadMaker, RequestStatus } from '#/core/store/requestStatus';
import type { RootState } from '#/core/store/rootState';
import { getBookModel, normalizeYarnixBookSearchResultsResponseData } from '../books/bookCalls';
import { type PageResult, resultOf } from '../client/pageResult';
import { pagings } from '../lists/paging';
import { setAnswersAction } from '../questions/communitiesSlice';
import { fetchQuestionsByIdsAction } from '../questions/loaders';
import { getYarnixSearchResults, normalizeYarnixSearchResultsResponseData } from './entitySearch';
import {
  CLEAR_SEARCH_RESULTS,
  getResultLimit,
  SET_SEARCH_MORE_RESULTS,
  SET_SEARCH_RESULTS,
  type SearchPage,
  searchListingsSelector,
} from './searchListings';
import { type SearchType, SearchTypesKeys } from './searchTypes';

type Search = { query: string; searchType: SearchType };

/** By search type; without one, those of all searches. */
export const searchResultsApiStatusActions = makeApiActionsWithIdPayloadMaker('searchResults', 'SEARCH__RESULTS');
export const clearSearchResultsAction = createAction(CLEAR_SEARCH_RESULTS);

export const searchResultsApiStatusSelector = ({ yarnix }: RootState, { searchType }: { searchType: SearchType }) =>
  yarnix.api.search[searchType]?.requestStatus ?? null;

export const isBookSearchBusySelector = (state: RootState, search: { searchType: SearchType }) =>
  searchResultsApiStatusSelector(state, search) === RequestStatus.FETCHING;

/** Searches anew, unless a search is still under way. Gives whether there are books. */
export const fetchSearchResultsAction =
  (search: Search): ActionFunction<Promise<boolean>> =>
  async (dispatch) => {
    const page = await dispatch(searchPage('first', search));
    // Other kinds give false even when something was found. So does a book search that was not
    // started, has failed or was overtaken, since it has no page.
    return search.searchType === SearchTypesKeys.BOOKS && Boolean(page?.listings.length);
  };

/** Adds the next page, if there is one. */
export const fetchMoreSearchResultsAction =
  (search: Search): ActionFunction<Promise<void>> =>
  async (dispatch) => {
    await dispatch(searchPage('next', search));
  };

type Found = { result: PageResult; page?: Omit<SearchPage, 'searchType'> };

const searchPage =
  (wanted: 'first' | 'next', { query, searchType }: Search): ActionFunction<Promise<Found['page']>> =>
  async (dispatch, getState) => {
    const isSearching = isBookSearchBusySelector(getState(), { searchType });
    const listing = searchListingsSelector(getState())[searchType];
    const from = startOfPage(wanted, listing, isSearching, pagings.search(getResultLimit(searchType)));
    if (from === null) return;

    const status = searchResultsApiStatusActions(searchType);
    // Must come before the new request, which findBooks sends under a key made from the same
    // actions.
    if (wanted === 'first') cancelApiRequestFromActions(status);
    dispatch(status.actions.inProgress);
    // Read after inProgress has been dispatched, as that changes the status. Taken earlier, it
    // would differ from the state after the reply, and the search would drop its own results.
    const begun = getState().yarnix.api.search[searchType];
    const { result, page } = await dispatch(
      searchType === SearchTypesKeys.BOOKS
        ? findBooks(query, from, makeRequestKeyFromActions(status))
        : findEntities(query, searchType, from),
    );
    // The list has been emptied meanwhile, or belongs to a newer search.
    if (getState().yarnix.api.search[searchType] !== begun) return;

    // A first search without a page empties the list, so no older results stand under a new query.
    // A next page that fails leaves the earlier pages alone.
    const nothing = { listings: [], isClosed: result === 'closed' };
    if (wanted === 'first') dispatch({ type: SET_SEARCH_RESULTS, payload: { searchType, ...(page ?? nothing) } });
    else if (page) dispatch({ type: SET_SEARCH_MORE_RESULTS, payload: { searchType, ...page } });
    // A closed search ends as a success, so that the list can show its own notice for it and not a
    // failure.
    dispatch(result === 'failed' ? status.actions.failed : status.actions.success);
    return page;
  };

const findBooks =
  (query: string, from: number, requestKey: string): ActionFunction<Promise<Found>> =>
  async () => {
    // An empty query sends no request but counts as loaded, so the search ends with an empty list
    // and a status of success.
    if (query === '') return { result: 'loaded', page: { listings: [] } };
    const reply = await getBookModel({ query, skip: from || undefined }, requestKey);
    return {
      result: resultOf(reply),
      page: reply.ok ? normalizeYarnixBookSearchResultsResponseData(reply.data ?? []) : undefined,
    };
  };

const findEntities =
  (query: string, searchType: SearchType, from: number): ActionFunction<Promise<Found>> =>
  async (dispatch) => {
    const reply = await getYarnixSearchResults(query, searchType, from);
    const result = resultOf(reply);
    if (result !== 'loaded') return { result };

    const { recentAnswers, ...page } = normalizeYarnixSearchResultsResponseData(reply.data ?? {});
    if (searchType === SearchTypesKeys.QUESTIONS) dispatch(setAnswersAction(recentAnswers));
    if (searchType === SearchTypesKeys.ANSWERS) {
      // Awaited, so the answers are listed after the call for their questions has ended; the
      // search stays in progress until then.
      await dispatch(fetchQuestionsByIdsAction(Object.values(page.answers).map(({ questionId }) => questionId)));
    }
    return { result, page };
  };
