import { notLoaded } from '#/core/load';
import { useUpToDate } from '#/ui/screens/useUpToDate';
import { useStoresContext } from './StoresContext';

/** A store's record. It is loaded where it is missing, and with `isAnew` also where it may be old. */
export function useStoreDetails(storeId = '', { isAnew = false } = {}) {
  const { data, status } = useStoresContext(({ stores }) => stores[storeId]) ?? notLoaded;
  const load = useStoresContext(({ fetchStoreDetailsAction }) => fetchStoreDetailsAction);
  const wantedId = data && !isAnew ? '' : storeId;
  useUpToDate((isReturn) => load(isReturn ? storeId : wantedId), wantedId);
  return { store: data ?? undefined, status, reload: () => load(storeId) };
}
