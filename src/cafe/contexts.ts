/*
 * Offers the café's one store through three hooks, for the cart, the check-in and the search for
 * stores. Each joins selected state with the actions that change it and keeps nothing of its own,
 * so components that use different hooks still see the same data. Search results are selected as a
 * list of venues and handed out as ids with a table.
 */
import { useShallow } from 'zustand/react/shallow';
import { fetchCartAction, updateCartAction } from './cart/cafeCart';
import { cafeCartSelector, cafeSearchVenueResultListSelector, checkedInVenueIdSelector } from './selectors';
import { useCafe } from './useCafe';
import { checkInUserStoreAction, checkInVenueAction, checkInVenueWithQfStoreId } from './venues/checkIn';
import type { CafeVenue } from './venues/venueRecord';
import {
  type CafeVenueResults,
  fetchCafeSearchVenueMoreResultsAction,
  fetchCafeSearchVenueResultsAction,
  fetchCafeVenueAction,
  searchCafeWithQueryAction,
  searchSingleCafeAction,
  setCafeSearchCafeVenueResults,
  storeSearchSuggestionsCafeAction,
} from './venues/venueSearch';

// @public Parts of the café's holder, for those who know them by these names.

export const useCafeCartContext = () => ({
  cart: useCafe(cafeCartSelector),
  updateCart: updateCartAction,
  fetchCart: fetchCartAction,
});

/**
 * Compared with undefined instead of tested for truth, so whatever id the selector gives counts as
 * a check-in.
 */
export function useCheckInContext() {
  const venueId = useCafe(checkedInVenueIdSelector);
  return {
    isCheckedIn: venueId !== undefined,
    checkedInUserVenue: venueId === undefined ? undefined : { venueId },
    checkInVenue: checkInVenueAction,
    checkInVenueWithQfStoreId,
    checkInUserStore: checkInUserStoreAction,
  };
}

/**
 * `useShallow` keeps the former list while its venues are the same, which spares renders after
 * unrelated changes. `resultsOf` still builds a new object at each render, so its identity doesn't
 * tell whether the results have changed.
 */
export const useCafeStoresSearchContext = () => ({
  cafeVenue: useCafe(({ venue }) => venue?.data ?? undefined),
  cafeSearchResults: resultsOf(useCafe(useShallow(cafeSearchVenueResultListSelector))),
  fetchCafeVenue: fetchCafeVenueAction,
  fetchCafeSearchVenueResults: fetchCafeSearchVenueResultsAction,
  fetchCafeSearchVenueMoreResults: fetchCafeSearchVenueMoreResultsAction,
  storeSearchSuggestionsCafe: storeSearchSuggestionsCafeAction,
  searchCafeWithQuery: searchCafeWithQueryAction,
  getTestStore: searchSingleCafeAction,
  searchSingleCafe: searchSingleCafeAction,
  setCafeSearchResults,
});

/**
 * The ids keep the order of the list, which the table doesn't promise: venues `b` and `a` give the
 * ids `b`, `a`.
 */
const resultsOf = (found: CafeVenue[]): CafeVenueResults => ({
  venueIds: found.map(({ id }) => id),
  venues: Object.fromEntries(found.map((venue) => [venue.id, venue])),
});

/**
 * Takes new results or a function of the current ones, which are read from the store at the time
 * of the call and not from the last render.
 */
const setCafeSearchResults = (next: CafeVenueResults | ((current: CafeVenueResults) => CafeVenueResults)) =>
  setCafeSearchCafeVenueResults(
    typeof next === 'function' ? next(resultsOf(cafeSearchVenueResultListSelector(useCafe.getState()))) : next,
  );
