import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { currentPosition } from '#/platform/location';
import { findStoresByText, findStoresNear } from './pickupService';
import { useStoresContext } from './StoresContext';
import type { StoreDetails } from './storeDetails';

/** Where to look when neither the customer's position nor a favourite store is known. */
const NEW_YORK_COORDINATE = { latitude: 40.795339949990506, longitude: -73.92642156104975 };

/** The stores around the customer, then those that the customer asks for. Null while they are on their way. */
export function useStoreSearch() {
  const [stores, setStores] = useState<StoreDetails[] | null>(null);
  const latestSearch = useRef(0);

  async function show(search: () => Promise<StoreDetails[] | null>) {
    latestSearch.current += 1;
    const number = latestSearch.current;
    setStores(null);
    const found = (await search().catch(() => null)) ?? [];
    if (number === latestSearch.current) setStores(found);
  }

  const showNearby = useEffectEvent(() =>
    show(async () => findStoresNear((await currentPosition()) ?? favoritePlace() ?? NEW_YORK_COORDINATE)),
  );
  useEffect(() => {
    showNearby();
  }, []);

  return { stores, searchFor: (text: string) => show(() => findStoresByText(text)) };
}

function favoritePlace() {
  const { latitude, longitude } = useStoresContext.getState().favoriteStore ?? {};
  return latitude !== undefined && longitude !== undefined ? { latitude, longitude } : null;
}
