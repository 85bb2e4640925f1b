import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { currentPosition } from '#/platform/location';
import { findStoresByText, findStoresNear } from './pickupService';
import { useStoresContext } from './StoresContext';
import type { StoreDetails } from './storeDetails';

/** Where to look when neither the customer's position nor a favourite store is known. */
const NEW_YORK_COORDINATE = { latitude: 40.795339949990506, longitude: -73.92642156104975 };

type Search = () => Promise<StoreDetails[]>;

/** The stores around the customer, then those that the customer asks for. */
export function useStoreSearch() {
  const [found, setFound] = useState<StoreDetails[] | 'searching' | 'failed'>('searching');
  const latestSearch = useRef<Search>(null);

  async function show(search: Search) {
    latestSearch.current = search;
    setFound('searching');
    const stores = await search().catch(() => 'failed' as const);
    if (search === latestSearch.current) setFound(stores);
  }

  const showNearby = useEffectEvent(() =>
    show(async () => findStoresNear((await currentPosition()) ?? favoritePlace() ?? NEW_YORK_COORDINATE)),
  );
  useEffect(() => {
    showNearby();
  }, []);

  return {
    /** Null while there is no list. */
    stores: typeof found === 'string' ? null : found,
    isSearching: found === 'searching',
    hasFailed: found === 'failed',
    searchFor: (text: string) => show(() => findStoresByText(text)),
    searchAgain: () => latestSearch.current && show(latestSearch.current),
  };
}

function favoritePlace() {
  const { latitude, longitude } = useStoresContext.getState().favoriteStore ?? {};
  return latitude !== undefined && longitude !== undefined ? { latitude, longitude } : null;
}
