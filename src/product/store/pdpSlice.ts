import { combineReducers } from '@reduxjs/toolkit';
import { makeReducer } from '#/core/store/makeReducer';

declare module '#/core/store/rootState' {
  interface RootState {
    pdp: ReturnType<typeof pdpReducer>;
  }
}

/** What product pages have loaded. */
export const pdpReducer = combineReducers({ bookDetails: makeReducer<Record<string, object>>({}) });
