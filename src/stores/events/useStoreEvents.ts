import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { useStoresContext } from '#/stores/StoresContext';
import { eventsByStoreIdSelector } from '#/stores/selectors';
import { comingEvents } from './comingEvents';

/** What takes place in a store. */
export function useStoreEvents(storeId: string) {
  const pages = useStoresContext(({ eventsIds }) => eventsIds[storeId]);
  const known = useStoresContext(useShallow((stores) => eventsByStoreIdSelector(stores, { storeId })));
  const load = useStoresContext(({ fetchStoreEventsAction }) => fetchStoreEventsAction);
  const loadMore = useStoresContext(({ fetchMoreStoreEventsAction }) => fetchMoreStoreEventsAction);
  const isFocused = useIsFocused();
  // Those of a store that was looked at in another tab have taken their place.
  const isIncomplete = pages !== undefined && known.length < pages.ids.length;
  // A page that brings known events again is the gateway's way to say that there are no more.
  const mayHaveMore = pages !== undefined && !pages.hasFailed && pages.skip === pages.ids.length;

  useEffect(() => {
    load(storeId);
  }, [storeId, load]);

  useEffect(() => {
    if (isFocused && isIncomplete) load(storeId);
  }, [isFocused, isIncomplete, storeId, load]);

  return {
    events: comingEvents(known),
    /** The last request for them failed: some may be missing. */
    hasFailed: pages?.hasFailed === true,
    isLoading: !pages || isIncomplete,
    reload: () => load(storeId),
    /** Brings the next page, while there may be one. */
    loadMore: () => (mayHaveMore ? loadMore(storeId) : undefined),
  };
}
