import { useShallow } from 'zustand/react/shallow';
import { fetchCartAction, updateCartAction } from './cart/cafeCart';
import { cafeCartSelector, cafeSearchVenueResultListSelector, checkedInVenueIdSelector } from './selectors';
import { useCafe } from './useCafe';
import { checkInUserStoreAction, checkInVenueAction } from './venues/checkIn';
import {
  fetchCafeSearchVenueMoreResultsAction,
  fetchCafeSearchVenueResultsAction,
  fetchCafeVenueAction,
  searchCafeWithQueryAction,
  searchSingleCafeAction,
  storeSearchSuggestionsCafeAction,
} from './venues/venueSearch';

// Parts of the café's holder, for those who know them by these names.

export const useCafeCartContext = () => ({
  cart: useCafe(cafeCartSelector),
  updateCart: updateCartAction,
  fetchCart: fetchCartAction,
});

export function useCheckInContext() {
  const venueId = useCafe(checkedInVenueIdSelector);
  return {
    isCheckedIn: venueId !== undefined,
    checkedInUserVenue: venueId === undefined ? undefined : { venueId },
    checkInVenue: checkInVenueAction,
    checkInVenueWithQfStoreId: (storeId: string) => checkInUserStoreAction({ storeId }),
    checkInUserStore: checkInUserStoreAction,
  };
}

export const useCafeStoresSearchContext = () => ({
  cafeSearchResults: useCafe(useShallow(cafeSearchVenueResultListSelector)),
  fetchCafeVenue: fetchCafeVenueAction,
  fetchCafeSearchVenueResults: fetchCafeSearchVenueResultsAction,
  fetchCafeSearchVenueMoreResults: fetchCafeSearchVenueMoreResultsAction,
  storeSearchSuggestionsCafe: storeSearchSuggestionsCafeAction,
  searchCafeWithQuery: searchCafeWithQueryAction,
  searchSingleCafe: searchSingleCafeAction,
});
