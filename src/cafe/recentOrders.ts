/*
 * Fetches the customer's past café orders and puts them into the Redux state. The action runs
 * getRecentOrders through dispatchApiCall, which gets the status actions to report with, and
 * passes a good reply through the normalizer to the cafe slice.
 */
import { config } from '#/core/config/config';
import { whileCustomerStays } from '#/core/customer';
import { getCancelledAPIResponse } from '#/core/http/apiResponse';
import type { ActionFunction } from '#/core/store/actions';
import { dispatchApiCall } from '#/core/store/dispatchApiCall';
import { makeApiActions, RequestStatus } from '#/core/store/requestStatus';
import { SET_CAFE_RECENT_ORDERS } from './cafeSlice';
import { ravidedodApiRequest } from './ravidedodApiRequest';
import { normalizeRecentOrderResponseData, type RawOrder } from './recentOrderRecord';

const fetchRecentOrdersApiStatusActions = makeApiActions('fetchRecentOrders', 'CAFE__RECENT_ORDERS');

/** Loads the customer's orders of all cafés. Gives false when that fails, and then keeps those that are there. */
export const fetchRecentOrdersAction = (): ActionFunction<Promise<boolean>> => async (dispatch, getState) => {
  if (getState().ravidedod.api.fetchRecentOrders.requestStatus === RequestStatus.FETCHING) return true;
  // The request is made inside the function, so it starts only when dispatchApiCall calls that.
  const { ok, data } = await dispatchApiCall(dispatch, fetchRecentOrdersApiStatusActions, () =>
    whileCustomerStays(getRecentOrders(), getCancelledAPIResponse),
  );
  // Orders, their ids and their cafés go in one action, so an order never stands in the state
  // before its café.
  if (ok) dispatch({ type: SET_CAFE_RECENT_ORDERS, payload: normalizeRecentOrderResponseData(data) });
  return ok;
};

/**
 * The params name the merchant but no café, which is why the orders of all cafés come.
 */
const getRecentOrders = () =>
  ravidedodApiRequest<{ orders?: RawOrder[] }>({
    method: 'GET',
    endpoint: '/users/v1/orders',
    params: { merchant_id: config.api.ravidedod.merchantId },
  });
