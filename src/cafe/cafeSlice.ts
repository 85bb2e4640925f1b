/*
 * Holds the café's part of the root state, most of it as plain tables by id. One action feeds two
 * of the tables, so that recent orders and the venues they name arrive together.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { makeReducer } from '#/core/store/makeReducer';
import type { CafeRecentOrder } from './recentOrderRecord';
import type { CafeVenue } from './venues';

declare module '#/core/store/rootState' {
  interface RootState {
    cafe: ReturnType<typeof cafeReducer>;
  }
}

export const SET_CAFE_RECENT_ORDERS = 'CAFE__RECENT_ORDERS_SET';

/**
 * The payload needs both parts. Orders replace the former ones, while venues are merged: a known A
 * and a new B give A and B, and B's newer record wins.
 */
type RecentOrders = { orders: Record<string, CafeRecentOrder>; venues: Record<string, CafeVenue> };

const recordsById = makeReducer<Record<string, object>>({});

/** What can be ordered in the stores' cafés, and the customer's orders there. */
export const cafeReducer = combineReducers({
  cart: recordsById,
  currentOrders: recordsById,
  checkedInVenue: makeReducer<object | null>(null),
  categories: recordsById,
  items: recordsById,
  itemOptions: recordsById,
  payment: recordsById,
  recentOrders: makeReducer<RecentOrders['orders']>(
    {},
    { [SET_CAFE_RECENT_ORDERS]: (_, { orders }: RecentOrders) => orders },
  ),
  venues: makeReducer<RecentOrders['venues']>(
    {},
    { [SET_CAFE_RECENT_ORDERS]: (known, { venues }: RecentOrders) => ({ ...known, ...venues }) },
  ),
});
