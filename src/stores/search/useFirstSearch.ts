import { useEffect, useEffectEvent } from 'react';
import { sessionState } from '#/auth/session/sessionState';
import { currentPosition } from '#/platform/location';
import { placeOf } from '#/stores/distance';
import { useStoresContext } from '#/stores/StoresContext';
import { fetchStore } from '#/stores/storeGateway';
import { useSearchStore } from './StoresSearchContext';

/** Where to look when neither the customer's position nor a favourite store is known. */
export const NEW_YORK_COORDINATE = { latitude: 40.795339949990506, longitude: -73.92642156104975 };

/** Shows the stores around the customer, unless they have asked for others before their place was found. */
export function useFirstSearch() {
  const search = useSearchStore();
  const searchAroundCustomer = useEffectEvent(async () => {
    const hasSearched = () => search.getState().status !== null;
    const position = await currentPosition();
    search.setState({ position });
    if (hasSearched()) return search.setState({ userLocation: position });
    if (position) return search.getState().searchNearby(position);
    const place = await favoritePlace();
    if (!hasSearched()) await search.getState().searchStoreWithLocation(place ?? NEW_YORK_COORDINATE);
  });
  useEffect(() => {
    searchAroundCustomer();
  }, []);
}

async function favoritePlace() {
  const storeId = sessionState.getState().atgProfile?.favoriteStoreId;
  const store = useStoresContext.getState().favoriteStore ?? (storeId ? await fetchStore(storeId) : null);
  return store && placeOf(store);
}
