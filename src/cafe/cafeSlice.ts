import { combineReducers } from '@reduxjs/toolkit';
import { makeReducer } from '#/core/store/makeReducer';

declare module '#/core/store/rootState' {
  interface RootState {
    cafe: ReturnType<typeof cafeReducer>;
  }
}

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
  recentOrders: recordsById,
  venues: recordsById,
});
