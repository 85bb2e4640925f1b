import { useEffect } from 'react';
import { changePickupStore, usePickupStore } from '#/cart/delivery/pickupStore';
import { createHolder } from '#/core/holders/createHolder';
import { useStoresContext } from './StoresContext';
import { initialBopisStore, type StoreDetails } from './storeDetails';

/** Where the customer picks up: a view of the order and of their own store, for whoever asks by these names. */
type BopisContextValue = {
  bopisStore: StoreDetails;
  setBopisStoreAction(store: StoreDetails): Promise<boolean>;
  clearBopisStore(): void;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    bopis: BopisContextValue;
  }
}

export const { Provider: BopisContextProvider, useHolder: useBopisContext } = createHolder(
  'bopis',
  () => ({
    bopisStore: initialBopisStore,
    setBopisStoreAction: (store) => changePickupStore(store),
    clearBopisStore: () => useStoresContext.setState({ favoriteStore: undefined }),
  }),
  { useEffects: useBopisEffects },
);

function useBopisEffects() {
  const bopisStore = usePickupStore();
  useEffect(() => useBopisContext.setState({ bopisStore }), [bopisStore]);
}
