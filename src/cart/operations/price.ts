import { fetchOrderSummary, repriceOrderDetails } from '#/cart/calls/cartCalls';
import { cartOrderSummaryApiStatusActions } from '#/cart/cartActionTypes';
import type { CartStore, LoadOptions } from '#/cart/cartContextValue';
import { takeNewPrice } from '#/cart/order/openPrice';
import { normalizeShopOrderSummaryResponseData } from '#/cart/order/orderSummary';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { makeRequestKeyFromActions } from '#/core/http/cancellation';
import { fieldOf, loadInto } from '#/core/load';
import { CANCELLED_INSTANCE_STATUS_CODE } from '#/core/store/requestStatus';
import { validateGetOrderSummary } from '#/core/validation/validators';
import { type ComingLoad, makeSharedLoad } from './sharedLoad';

/** The gateway answers in turn: a price that is still to come is that of the order with every change answered by now. */
export const priceLoad = makeSharedLoad<void>();

const placeOf = ({ getState, setState }: CartStore) => fieldOf(getState, setState, 'summaryLoad');

/** Loads what the order costs, and is as quiet as loading the order. */
export const loadPrice = (store: CartStore, { isQuiet = true, awaitedBy = 'customer' }: LoadOptions = {}) =>
  priceLoad.share({ awaitedBy, isQuiet }, async (coming) => {
    await loadInto(placeOf(store), () => askForPrice(store, coming, isQuiet), 'cartOrderSummary');
  });

/** Nobody knows what an order costs that can't be had. */
export const loseTrackOfPrice = (store: CartStore) => loadInto(placeOf(store), async () => null, 'cartOrderSummary');

async function askForPrice({ getState, setState }: CartStore, coming: ComingLoad, isQuiet: boolean) {
  const requestKey = makeRequestKeyFromActions(cartOrderSummaryApiStatusActions);
  const reply = await fetchOrderSummary(undefined, requestKey, coming.awaitedBy).catch(getStandardFailureAPIResponse);
  coming.arrive();
  if (reply.status === CANCELLED_INSTANCE_STATUS_CODE) return null;
  const { success, errorMessage } = validateGetOrderSummary(reply);
  if (success) {
    setState({ cartOrderSummary: normalizeShopOrderSummaryResponseData(reply.data) });
    takeNewPrice();
  } else if (!isQuiet && !coming.isOvertaken()) getState().handleShowErrorToastMessage(errorMessage);
  return success || null;
}

/** The same after the gateway has worked the prices out anew. */
export async function loadNewPrice(store: CartStore, options?: LoadOptions) {
  await repriceOrderDetails().catch(getStandardFailureAPIResponse);
  await loadPrice(store, options);
}
