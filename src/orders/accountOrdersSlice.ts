import { combineReducers } from '@reduxjs/toolkit';
import { createAction } from '#/core/store/actions';
import { makeReducer } from '#/core/store/makeReducer';

declare module '#/core/store/rootState' {
  interface RootState {
    accountOrders: ReturnType<typeof accountOrders>;
  }
}

type OrdersByNumber = Record<string, object>;

export const SET_ORDER_HISTORY = 'SET_ORDER_HISTORY';
export const SET_ORDER_DETAILS = 'SET_ORDER_DETAILS';
export const setOrderHistory = createAction<object[]>(SET_ORDER_HISTORY);
export const setOrderDetails = createAction<OrdersByNumber>(SET_ORDER_DETAILS);

export const accountOrders = combineReducers({
  orderHistory: makeReducer<object[]>([], { [SET_ORDER_HISTORY]: (_, orders: object[]) => orders }),
  orderDetails: makeReducer<OrdersByNumber>(
    {},
    { [SET_ORDER_DETAILS]: (known, orders: OrdersByNumber) => ({ ...known, ...orders }) },
  ),
});
