/*
 * Holds one EAN and one list of items for the save-for-later feature; both start empty, and each
 * setter replaces its value whole.
 */
import { createHolder } from '#/core/holders/createHolder';

/** What the customer set aside from the cart. */
export type SaveForLaterContextValue = {
  guestSaveForLaterItemEan: string;
  cartItemsUpdated: object[];
  setGuestSaveForLaterItemEan(ean: string): void;
  setCartItemsUpdated(items: object[]): void;
};

/**
 * The key is the name passed to `createHolder` below, so the two have to change together.
 */
declare module '#/core/holders/createHolder' {
  interface Holders {
    saveForLater: SaveForLaterContextValue;
  }
}

export const { Provider: SaveForLaterContextProvider, useHolder: useSaveForLaterContext } = createHolder(
  'saveForLater',
  (set) => ({
    guestSaveForLaterItemEan: '',
    cartItemsUpdated: [],
    setGuestSaveForLaterItemEan: (guestSaveForLaterItemEan) => set({ guestSaveForLaterItemEan }),
    setCartItemsUpdated: (cartItemsUpdated) => set({ cartItemsUpdated }),
  }),
);
