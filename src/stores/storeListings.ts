/*
 * Holds listings of stores, events and coupons as separate reducers, with event pages kept in a
 * record.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { makeReducer } from '#/core/store/makeReducer';

declare module '#/core/store/rootState' {
  interface Listings {
    store: ReturnType<typeof storeListingsReducer>;
  }
}

type Page = { ids: string[]; skip: number; canLoadMore: boolean };

/**
 * Coupons start with `canLoadMore` false, so an untouched listing offers no further page.
 */
export const storeListingsReducer = combineReducers({
  storeEvents: makeReducer<Record<string, Page>>({}),
  storeSearch: makeReducer<string[]>([]),
  storeSearchGoogleMapResult: makeReducer<object | null>(null),
  coupons: makeReducer<Page>({ ids: [], skip: 0, canLoadMore: false }),
});
