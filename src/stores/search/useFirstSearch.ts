import { useEffect, useEffectEvent } from 'react';
import type { StoreApi } from 'zustand';
import { useCustomer } from '#/customer/customer';
import { waitIfAppLaunchInProgress } from '#/customer/session/launchGate';
import { currentPosition } from '#/platform/location';
import { placeOf } from '#/stores/distance';
import { useStoresContext } from '#/stores/StoresContext';
import { fetchStore } from '#/stores/storeGateway';
import { useSearchStore } from './StoresSearchContext';
import type { StoreSearch } from './storeSearch';

/** Where to look when neither the customer's position nor a favourite store is known. */
export const NEW_YORK_COORDINATE = { latitude: 40.795339949990506, longitude: -73.92642156104975 };

/** Shows the stores around the customer, unless they have asked for others before their place was found. */
export function useFirstSearch() {
  const search = useSearchStore();
  const searchFirst = useEffectEvent(async () => {
    const position = await currentPosition();
    search.setState({ position, userLocation: position });
    if (!search.getState().found) await searchAroundCustomer(search);
  });
  useEffect(() => {
    searchFirst();
    useStoresContext.getState().getFavoriteStore();
  }, []);
}

/** Shows the stores around the customer, or else around their own store. */
export async function searchAroundCustomer(search: StoreApi<StoreSearch>) {
  const { found, userLocation, searchNearby, searchStoreWithLocation } = search.getState();
  if (userLocation) return searchNearby(userLocation);
  const place = await favoritePlace();
  // Meanwhile they may have asked for other ones.
  if (search.getState().found === found) await searchStoreWithLocation(place ?? NEW_YORK_COORDINATE);
}

async function favoritePlace() {
  // Until then nobody knows whose store it is.
  await waitIfAppLaunchInProgress();
  const storeId = useCustomer.getState().atgProfile?.favoriteStoreId;
  const store = useStoresContext.getState().favoriteStore ?? (storeId ? await fetchStore(storeId) : null);
  return store && placeOf(store);
}
