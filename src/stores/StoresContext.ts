import { useEffect } from 'react';
import { useStore } from 'zustand';
import { useApi } from '#/core/holders/api';
import { createHolder } from '#/core/holders/createHolder';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { RequestStatus } from '#/core/store/requestStatus';
import { atgGwSetFavoriteStore } from '#/customer/account/accountCalls';
import { useCustomer } from '#/customer/customer';
import { type CouponList, couponList } from './couponList';
import { type EventLists, eventLists } from './eventLists';
import { storeDetailsApiStatusSelector } from './selectors';
import type { StoreDetails } from './storeDetails';
import { fetchStore } from './storeGateway';

/** The customer's favourite store, the stores looked at with their events, and the member's coupons. */
export type StoresContextValue = EventLists &
  CouponList & {
    favoriteStore?: StoreDetails;
    /** Which store a guest chose: it becomes their account's, too, when they sign in from the store finder. */
    favoriteStoreIdAsGuest?: string;
    /** A signed-in customer's account remembers it. False when that fails: then the former one is back. */
    setFavoriteStore(store: StoreDetails): Promise<boolean>;
    /** Loads the store that the customer's account names; a guest has none. */
    getFavoriteStore(): Promise<void>;
    /** The stores looked at, by id. */
    storeDetails: Record<string, StoreDetails>;
    fetchStoreDetailsAction(storeId: string): Promise<void>;
    /** Forgets the favourite and the stores looked at. */
    clearStores(): void;
  };

declare module '#/core/holders/createHolder' {
  interface Holders {
    stores: StoresContextValue;
  }
}

const profile = () => useCustomer.getState().atgProfile;

export const { Provider: StoresContextProvider, useHolder: useStoresContext } = createHolder(
  'stores',
  (set, get) => ({
    ...eventLists(set, get),
    ...couponList(set, get),

    async setFavoriteStore(favoriteStore) {
      const { favoriteStore: former } = get();
      set({ favoriteStore });
      const { atgUserId, favoriteStoreId } = profile() ?? {};
      if (!atgUserId || favoriteStoreId === favoriteStore.id) return true;
      const saving = atgGwSetFavoriteStore({ storeId: favoriteStore.id, atgUserId });
      const { ok } = await saving.catch(getStandardFailureAPIResponse);
      if (!ok && get().favoriteStore === favoriteStore) set({ favoriteStore: former });
      return ok;
    },

    async getFavoriteStore() {
      const storeId = profile()?.favoriteStoreId;
      if (storeId) await get().fetchStoreDetailsAction(storeId);
    },

    storeDetails: {},

    async fetchStoreDetailsAction(storeId) {
      const { fetchingBook, successBook, failedBook } = useApi.getState();
      const status = storeDetailsApiStatusSelector(useApi.getState(), { storeId });
      if (!storeId || status === RequestStatus.FETCHING) return;
      const { favoriteStore } = get();
      fetchingBook('storeDetails', storeId);
      const store = await fetchStore(storeId).catch(() => null);
      if (!store) return failedBook('storeDetails', storeId, 'failed');
      // Meanwhile the customer may have chosen another favourite.
      const isFavorite = profile()?.favoriteStoreId === storeId && get().favoriteStore === favoriteStore;
      set(({ storeDetails }) => ({
        storeDetails: { ...storeDetails, [storeId]: store },
        ...(isFavorite && { favoriteStore: store }),
      }));
      successBook('storeDetails', storeId);
    },

    clearStores: () => set({ favoriteStore: undefined, storeDetails: {} }),
  }),
  { useEffects: useStoresEffects },
);

/** The favourite store follows the account. */
function useStoresEffects() {
  const favoriteStoreId = useStore(
    useCustomer,
    ({ atgProfile }) => atgProfile?.atgUserId && atgProfile.favoriteStoreId,
  );
  useEffect(() => {
    if (favoriteStoreId) useStoresContext.getState().getFavoriteStore();
  }, [favoriteStoreId]);
}
