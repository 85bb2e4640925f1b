/*
 * Combines the request states of events, store details, coupons and the cart gift under `api`, the
 * first two kept by id.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { apiStatusesById, apiStatusOf } from '#/core/store/requestStatus';

/**
 * Taking the type from the reducer keeps both in step.
 */
declare module '#/core/store/rootState' {
  interface RootState {
    storeGateway: ReturnType<typeof storeGatewayReducer>;
  }
}

/** The requests for what a store offers. */
export const storeGatewayReducer = combineReducers({
  api: combineReducers({
    events: apiStatusesById('STORE__EVENTS'),
    storeDetails: apiStatusesById('STORE__DETAILS'),
    coupons: apiStatusOf('COUPONS'),
    cartGift: apiStatusOf('CART_GIFT'),
  }),
});
