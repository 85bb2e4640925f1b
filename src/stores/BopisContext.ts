import { createHolder } from '#/core/holders/createHolder';
import { emptyStore, type StoreDetails } from './storeDetails';

/** The store where the customer picks up. */
export type BopisContextValue = {
  bopisStore: StoreDetails;
  setBopisStoreAction(store: StoreDetails): void;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    bopis: BopisContextValue;
  }
}

export const { Provider: BopisContextProvider, useHolder: useBopisContext } = createHolder('bopis', (set) => ({
  bopisStore: emptyStore,
  setBopisStoreAction: (bopisStore) => set({ bopisStore }),
}));
