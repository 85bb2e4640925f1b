import { createHolder } from '#/core/holders/createHolder';

/** Delivery options and payment cards of the open order. */
export type ShopContextValue = Record<string, never>;

declare module '#/core/holders/createHolder' {
  interface Holders {
    shop: ShopContextValue;
  }
}

export const { Provider: ShopContextProvider, useHolder: useShopContext } = createHolder('shop', () => ({}));
