import { createHolder } from '#/core/holders/createHolder';
import type { StoreDetails } from './storeDetails';

/** The customer's favourite store and the stores looked at. */
export type StoresContextValue = {
  favoriteStore?: StoreDetails;
  storeDetails: Record<string, StoreDetails>;
  setFavoriteStore(store: StoreDetails): void;
  clearStores(): void;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    stores: StoresContextValue;
  }
}

export const { Provider: StoresContextProvider, useHolder: useStoresContext } = createHolder('stores', (set) => ({
  storeDetails: {},
  setFavoriteStore: (favoriteStore) => set({ favoriteStore }),
  clearStores: () => set({ favoriteStore: undefined, storeDetails: {} }),
}));
