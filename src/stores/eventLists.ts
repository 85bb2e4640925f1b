/*
 * Holds the events of each store by its id, and loads them from the gateway. Both actions go
 * through one load function, which records the state of the request in the store's entry.
 */
import { entryOf, type Load, loadInto } from '#/core/load';
import { type Pages, withPage } from './pages';
import type { Part } from './part';
import { EVENTS_PER_PAGE, type StoreEvent, storeGetStoreEvents } from './storeEvents';

/** What takes place in the stores. */
export type EventLists = {
  /** In the gateway's order, by the store's id. */
  storeEvents: Record<string, Load<Pages<StoreEvent>>>;
  fetchStoreEventsAction(storeId: string): Promise<void>;
  fetchMoreStoreEventsAction(storeId: string): Promise<void>;
};

export const eventLists: Part<EventLists> = (set, get) => {
  async function load(storeId: string, former?: Pages<StoreEvent>) {
    // One request at a time per store: a refresh during a running load returns at once, without
    // waiting for it.
    if (!storeId || get().storeEvents[storeId]?.status === 'loading') return;
    const ask = async () => {
      const page = await storeGetStoreEvents(storeId);
      return page && withPage(page, EVENTS_PER_PAGE, former);
    };
    await loadInto(entryOf(get, set, 'storeEvents', storeId), ask, ['events', storeId]);
  }

  return {
    storeEvents: {},
    fetchStoreEventsAction: (storeId) => load(storeId),
    async fetchMoreStoreEventsAction(storeId) {
      const former = get().storeEvents[storeId]?.data;
      // Nothing happens before a first load has brought data.
      if (former?.canLoadMore) await load(storeId, former);
    },
  };
};
