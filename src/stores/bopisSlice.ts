/*
 * Tracks how three searches are getting on, under bopis.api in the root state. It keeps their
 * request status only, each by its action type, not the stores found.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { apiStatusOf } from '#/core/store/requestStatus';

declare module '#/core/store/rootState' {
  interface RootState {
    bopis: ReturnType<typeof bopisReducer>;
  }
}

/** The searches for a store to pick up at. */
export const bopisReducer = combineReducers({
  api: combineReducers({
    searchStores: apiStatusOf('STORES__SEARCH_STORES'),
    searchStoreSuggestions: apiStatusOf('STORE__SEARCH_SUGGESTIONS'),
    searchCafeSuggestions: apiStatusOf('STORE__SEARCH_SUGGESTIONS_CAFE'),
  }),
});
