import { useApi } from '#/core/holders/api';
import { RequestStatus } from '#/core/store/requestStatus';
import { type Pages, type Part, recordsById, withFailure, withPage } from './pages';
import { storeEventsApiRequestStatusSelector } from './selectors';
import { EVENTS_PER_PAGE, type StoreEvent, storeGetStoreEvents } from './storeEvents';

/** What takes place in the stores. */
export type EventLists = {
  /** Those of the store whose first page came last, by id. */
  events: Record<string, StoreEvent>;
  /** Each store's events in the gateway's order. Those of a store looked at earlier may have to be loaded again. */
  eventsIds: Record<string, Pages>;
  fetchStoreEventsAction(storeId: string): Promise<void>;
  fetchMoreStoreEventsAction(storeId: string): Promise<void>;
};

export const eventLists: Part<EventLists> = (set, get) => {
  async function load(storeId: string, isFurther = false) {
    const { fetchingBook, successBook } = useApi.getState();
    const status = storeEventsApiRequestStatusSelector(useApi.getState(), { storeId });
    if (!storeId || status === RequestStatus.FETCHING) return;
    fetchingBook('events', storeId);
    const found = await storeGetStoreEvents(storeId).catch(() => null);
    set(({ events, eventsIds }) => {
      const former = eventsIds[storeId];
      if (!found) return { eventsIds: { ...eventsIds, [storeId]: withFailure(former) } };
      const pages = withPage(found, EVENTS_PER_PAGE, isFurther ? former : undefined);
      return {
        events: { ...(isFurther && events), ...recordsById(found) },
        eventsIds: { ...eventsIds, [storeId]: pages },
      };
    });
    successBook('events', storeId);
  }

  return {
    events: {},
    eventsIds: {},
    fetchStoreEventsAction: (storeId) => load(storeId),
    async fetchMoreStoreEventsAction(storeId) {
      if (get().eventsIds[storeId]?.canLoadMore) await load(storeId, true);
    },
  };
};
