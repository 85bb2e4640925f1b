/*
 * Holds the state under _legacyHome: two loading flags, cards and notifications, where only the
 * flags are given a handler.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { makeReducer } from '#/core/store/makeReducer';
import { REDUX_APP_START } from '#/core/store/requestStatus';

declare module '#/core/store/rootState' {
  interface RootState {
    _legacyHome: ReturnType<typeof _legacyHome>;
  }
}

/**
 * Both flags share this reducer, yet combineReducers keeps a value for each.
 */
const isLoading = makeReducer<boolean>(false, { [REDUX_APP_START]: () => false });

/** The former home page's feed. */
export const _legacyHome = combineReducers({
  loading: combineReducers({ discoveryLoading: isLoading, socialLoading: isLoading }),
  discovery: combineReducers({ cards: makeReducer<object[]>([]) }),
  social: combineReducers({ notifications: makeReducer<object[]>([]) }),
});
