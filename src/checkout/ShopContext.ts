import { createHolder } from '#/core/holders/createHolder';

/** Delivery options and payment cards of the open order. */
// biome-ignore lint/complexity/noBannedTypes: checkout fills it
export type ShopContextValue = {};

declare module '#/core/holders/createHolder' {
  interface Holders {
    shop: ShopContextValue;
  }
}

export const { Provider: ShopContextProvider, useHolder: useShopContext } = createHolder('shop', () => ({}));
