import { useEffect } from 'react';
import { useApi } from '#/core/holders/api';
import { createHolder } from '#/core/holders/createHolder';
import { useCustomer } from '#/customer/customer';
import { type CouponList, couponList } from './couponList';
import { type EventLists, eventLists } from './eventLists';
import { isStoreBeingSet, type OwnStore, ownStore } from './ownStore';
import { type StoreRecords, storeRecords } from './storeRecords';

/** The customer's own store, the stores looked at with their events, and the member's coupons. */
export type StoresContextValue = OwnStore &
  StoreRecords &
  EventLists &
  CouponList & {
    /** Forgets the customer's own store and those looked at. */
    clearStores(): void;
  };

declare module '#/core/holders/createHolder' {
  interface Holders {
    stores: StoresContextValue;
  }
}

export const { Provider: StoresContextProvider, useHolder: useStoresContext } = createHolder(
  'stores',
  (set, get) => ({
    ...ownStore(set, get),
    ...storeRecords(set, get),
    ...eventLists(set, get),
    ...couponList(set, get),
    clearStores: () => set({ favoriteStore: undefined, stores: {} }),
  }),
  { useEffects: useStoresEffects },
);

/** The customer's own store follows their account. */
function useStoresEffects() {
  const storeId = useCustomer(({ atgProfile }) => atgProfile?.favoriteStoreId);
  const isBeingSet = useApi(isStoreBeingSet);
  useEffect(() => {
    if (storeId && !isBeingSet) useStoresContext.getState().getFavoriteStore();
  }, [storeId, isBeingSet]);
}
