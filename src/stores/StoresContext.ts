import { useEffect } from 'react';
import { useStore } from 'zustand';
import { atgGwSetFavoriteStore } from '#/account/accountCalls';
import { sessionState } from '#/auth/session/sessionState';
import { createHolder } from '#/core/holders/createHolder';
import { logDanger } from '#/core/log/console';
import type { StoreDetails } from './storeDetails';
import { fetchStore } from './storeGateway';

/** The customer's favourite store and the stores looked at. */
export type StoresContextValue = {
  favoriteStore?: StoreDetails;
  storeDetails: Record<string, StoreDetails>;
  /** A signed-in customer's account remembers it. */
  setFavoriteStore(store: StoreDetails): void;
  /** Loads the store that the customer's account names; a guest has none. */
  getFavoriteStore(): Promise<void>;
  clearStores(): void;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    stores: StoresContextValue;
  }
}

const profile = () => sessionState.getState().atgProfile;

export const { Provider: StoresContextProvider, useHolder: useStoresContext } = createHolder(
  'stores',
  (set) => ({
    storeDetails: {},

    setFavoriteStore(favoriteStore) {
      set({ favoriteStore });
      const { atgUserId, favoriteStoreId } = profile() ?? {};
      if (!atgUserId || favoriteStoreId === favoriteStore.id) return;
      atgGwSetFavoriteStore({ storeId: favoriteStore.id, atgUserId }).catch((error) =>
        logDanger(`The favourite store is not saved: ${error}`),
      );
    },

    async getFavoriteStore() {
      const storeId = profile()?.favoriteStoreId;
      const store = storeId ? await fetchStore(storeId) : null;
      // Meanwhile the customer may have chosen another one, or left.
      if (!store || profile()?.favoriteStoreId !== storeId) return;
      set(({ storeDetails }) => ({ favoriteStore: store, storeDetails: { ...storeDetails, [store.id]: store } }));
    },

    clearStores: () => set({ favoriteStore: undefined, storeDetails: {} }),
  }),
  { useEffects: useStoresEffects },
);

/** The favourite store follows the account. */
function useStoresEffects() {
  const favoriteStoreId = useStore(
    sessionState,
    ({ atgProfile }) => atgProfile?.atgUserId && atgProfile.favoriteStoreId,
  );
  useEffect(() => {
    if (favoriteStoreId) useStoresContext.getState().getFavoriteStore();
  }, [favoriteStoreId]);
}
