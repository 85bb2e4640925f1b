import { useCartContext } from '#/cart/CartContext';
import { changePickupStore, pickupStore } from '#/cart/delivery/pickupStore';
import { providerOf } from '#/core/holders/createHolder';
import { createView } from '#/core/holders/createView';
import { useStoresContext } from './StoresContext';
import type { StoreDetails } from './storeDetails';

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

/** @public */ export const useBopisContext = createView('bopis', [useStoresContext, useCartContext], () => ({
  bopisStore: pickupStore(),
  setBopisStoreAction: (store) => changePickupStore(store),
  clearBopisStore: () => useStoresContext.setState({ favoriteStore: undefined }),
}));

export const BopisContextProvider = providerOf();
