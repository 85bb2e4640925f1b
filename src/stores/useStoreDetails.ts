import { useEffect } from 'react';
import { useStoresContext } from './StoresContext';

/** A store's record, which is loaded where it is missing. */
export function useStoreDetails(storeId = '') {
  const store = useStoresContext(({ storeDetails }) => storeDetails[storeId]);
  const load = useStoresContext(({ fetchStoreDetailsAction }) => fetchStoreDetailsAction);
  const missingId = store ? '' : storeId;
  useEffect(() => {
    load(missingId);
  }, [missingId, load]);
  return store;
}
