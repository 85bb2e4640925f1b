import { notLoaded } from '#/core/load';
import { useStoresContext } from '#/stores/StoresContext';
import { useUpToDate } from '#/ui/screens/useUpToDate';
import { comingEvents } from './comingEvents';

/** What takes place in a store. */
export function useStoreEvents(storeId: string) {
  const { data: pages, status } = useStoresContext(({ storeEvents }) => storeEvents[storeId]) ?? notLoaded;
  const load = useStoresContext(({ fetchStoreEventsAction }) => fetchStoreEventsAction);
  const loadMore = useStoresContext(({ fetchMoreStoreEventsAction }) => fetchMoreStoreEventsAction);
  // A page that brings known events again is the gateway's way to say that there are no more.
  const mayHaveMore = pages?.skip === pages?.entries.length;

  useUpToDate(() => load(storeId), storeId);

  return {
    events: comingEvents(pages?.entries ?? []),
    /** The last request for them failed: some may be missing. */
    hasFailed: status === 'failed',
    isLoading: pages === undefined,
    reload: () => load(storeId),
    /** Brings the next page, while there may be one. */
    loadMore: () => (mayHaveMore && status === 'loaded' ? loadMore(storeId) : undefined),
  };
}
