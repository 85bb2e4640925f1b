import { useEffect } from 'react';
import { notLoaded } from '#/core/load';
import { useStoresContext } from './StoresContext';

/** A store's record. It is loaded where it is missing, and with `isAnew` also where it may be old. */
export function useStoreDetails(storeId = '', { isAnew = false } = {}) {
  const { data, status } = useStoresContext(({ stores }) => stores[storeId]) ?? notLoaded;
  const load = useStoresContext(({ fetchStoreDetailsAction }) => fetchStoreDetailsAction);
  const wantedId = data && !isAnew ? '' : storeId;
  useEffect(() => {
    load(wantedId);
  }, [wantedId, load]);
  return { store: data ?? undefined, status, reload: () => load(storeId) };
}
