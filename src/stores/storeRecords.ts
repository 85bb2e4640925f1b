import { entryOf, type Load, loadInto } from '#/core/load';
import { remember } from '#/core/remember';
import type { Part } from './part';
import type { StoreDetails } from './storeDetails';
import { fetchStore } from './storeGateway';

export type StoreRecords = {
  /** The stores looked at, by id. */
  stores: Record<string, Load<StoreDetails>>;
  /** Whoever asks for a store that is on its way waits for it. */
  fetchStoreDetailsAction(storeId: string): Promise<void>;
};

export const storeRecords: Part<StoreRecords> = (set, get) => {
  const loads = remember((_, storeId: string) =>
    loadInto(entryOf(get, set, 'stores', storeId), () => fetchStore(storeId), ['storeDetails', storeId]),
  );

  return {
    stores: {},
    async fetchStoreDetailsAction(storeId) {
      if (storeId) await loads.get('customer', storeId);
    },
  };
};
