import { combineReducers } from '@reduxjs/toolkit';
import { createAction } from '#/core/store/actions';
import { makeReducer } from '#/core/store/makeReducer';
import { apiStatusOf } from '#/core/store/requestStatus';
import type { RootState } from '#/core/store/rootState';
import type { StoreDetails } from './storeDetails';

declare module '#/core/store/rootState' {
  interface RootState {
    stores: ReturnType<typeof storesReducer>;
  }
}

/** The stores by id, and among them the id of the one that a guest marked as favourite. */
type StoresById = { [id: string]: StoreDetails | string | undefined; favStoreIdAsGuest?: string };

export const SET_FAV_STORE_AS_GUEST = 'SET_FAV_STORE_AS_GUEST';
/** Remembers a guest's favourite store until the guest has signed in; an empty id forgets it. */
export const setGuestFavoriteStoreIdAction = createAction<string>(SET_FAV_STORE_AS_GUEST);

export const storesReducer = combineReducers({
  events: makeReducer<Record<string, object>>({}),
  storeDetails: makeReducer<StoresById>(
    {},
    { [SET_FAV_STORE_AS_GUEST]: (stores, favStoreIdAsGuest: string) => ({ ...stores, favStoreIdAsGuest }) },
  ),
  coupons: makeReducer<Record<string, object>>({}),
  storeList: apiStatusOf('GET_STORE_LIST'),
});

export const favoriteStoreIdAsGuestSelector = ({ stores }: RootState) => stores.storeDetails.favStoreIdAsGuest ?? '';
