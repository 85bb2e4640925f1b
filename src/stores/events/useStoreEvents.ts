import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useStoresContext } from '#/stores/StoresContext';
import { comingEvents } from './comingEvents';

/** What takes place in a store. */
export function useStoreEvents(storeId: string) {
  const pages = useStoresContext(({ eventsIds }) => eventsIds[storeId]);
  const records = useStoresContext(({ events }) => events);
  const load = useStoresContext(({ fetchStoreEventsAction }) => fetchStoreEventsAction);
  const isFocused = useIsFocused();
  // Those of a store that was looked at in another tab have taken their place.
  const isIncomplete = pages?.ids.some((id) => !records[id]) ?? false;

  useEffect(() => {
    load(storeId);
  }, [storeId, load]);

  useEffect(() => {
    if (isFocused && isIncomplete) load(storeId);
  }, [isFocused, isIncomplete, storeId, load]);

  const events = comingEvents(pages?.ids.flatMap((id) => records[id] ?? []) ?? []);
  const hasFailed = events.length === 0 && pages?.hasFailed === true;
  return {
    events,
    hasFailed,
    isLoading: !hasFailed && (!pages || isIncomplete),
    reload: () => load(storeId),
  };
}
