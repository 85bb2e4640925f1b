import { combineReducers } from '@reduxjs/toolkit';
import { makeReducer } from '#/core/store/makeReducer';

declare module '#/core/store/rootState' {
  interface RootState {
    shop: ReturnType<typeof shopReducer>;
  }
}

type NamesByCode = Record<string, string>;
type ShopCart = { countries: NamesByCode; states: NamesByCode };

/** A former copy of the cart and what checkout needs beside it. */
export const shopReducer = combineReducers({
  cart: makeReducer<ShopCart>({ countries: {}, states: {} }),
  deliveryOptions: makeReducer<Record<string, object>>({}),
  orderSummary: makeReducer<object | null>(null),
  addressList: makeReducer<object[]>([]),
  creditCards: makeReducer<object[]>([]),
  selectedAddress: makeReducer<{ selectShippingAddressError?: string }>({}),
});
