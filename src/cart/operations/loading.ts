import { fetchOrderSummary, getOrderDetails, repriceOrderDetails } from '#/cart/calls/cartCalls';
import { checkout } from '#/cart/calls/checkoutCalls';
import { cartOrderSummaryApiStatusActions } from '#/cart/cartActionTypes';
import type { CartStore, LoadOptions, OrderOperations } from '#/cart/cartContextValue';
import { isDropped, settle, showRefusal } from '#/cart/cartError';
import { initialCartState } from '#/cart/order/cartData';
import { normalizeShopOrderSummaryResponseData } from '#/cart/order/orderSummary';
import { parseCartFromResponse } from '#/cart/order/parseCart';
import type { Awaiter } from '#/core/gateway/awaiter';
import { useApi } from '#/core/holders/api';
import { cancelApiRequestFromActions, makeRequestKeyFromActions } from '#/core/http/cancellation';
import { logDanger } from '#/core/log/console';
import { validateCheckout, validateGetOrderDetails, validateGetOrderSummary } from '#/core/validation/validators';
import { useCustomer } from '#/customer/customer';
import { showError } from '#/navigation/showError';

const DEFAULT_MESSAGE = 'Something went wrong with the order, please try again later!';

/** The load whose order is still to come, and for whom. */
let comingLoad: { user: object; awaitedBy: Awaiter; ended: Promise<void> } | null = null;

/** Orders arrive in turn, but what belongs to one that nobody waits for may come after the next order has been shown. */
let arrivals = 0;
let shownArrival = 0;

/**
 * Loads the order and what it costs. The gateway answers in turn, so an order that is still to come holds every change made
 * until now: whoever asks for one meanwhile shares it.
 */
export function loadCart(store: CartStore, options: LoadOptions = {}): Promise<void> {
  const { isAuthenticated, user } = useCustomer.getState();
  if (!isAuthenticated) return Promise.resolve();
  const { awaitedBy = 'customer' } = options;
  // Somebody who waits doesn't share a load that lets all other calls pass.
  const isShared = comingLoad?.user === user && [awaitedBy, 'customer'].includes(comingLoad.awaitedBy);
  if (comingLoad && isShared) return comingLoad.ended;
  const ended = load(store, options);
  comingLoad = { user, awaitedBy, ended };
  return ended;
}

async function load({ getState, setState }: CartStore, { isQuiet = false, awaitedBy }: LoadOptions) {
  const api = useApi.getState();
  api.fetching('cart');
  try {
    const reply = await settle(getOrderDetails(awaitedBy));
    comingLoad = null;
    arrivals += 1;
    const arrival = arrivals;
    if (isDropped(reply)) return;
    const { success, errorMessage } = validateGetOrderDetails(reply);
    if (!success) {
      if (!isQuiet) getState().handleShowErrorToastMessage(errorMessage);
      return api.failed('cart', errorMessage);
    }
    // The number at the cart's tab needn't wait for the items' records.
    const count = reply.data?.order?.commerceItemCount;
    if (typeof count === 'number') getState().updateCartCount(count);
    const cartData = await parseCartFromResponse(reply, undefined, undefined, awaitedBy);
    // The customer has left meanwhile.
    if (!cartData && reply.data?.order) return;
    if (arrival < shownArrival) return;
    shownArrival = arrival;
    setState({ cartData: cartData ?? initialCartState() });
    await getState().getShopOrderSummaryAction(false, { isQuiet, awaitedBy });
    api.success('cart');
  } catch (error) {
    logDanger(`failed to refresh the cart with error: ${error}`);
    api.failed('cart');
  }
}

type Names =
  | 'refreshCart'
  | 'refreshCartWithNewPrice'
  | 'getShopOrderSummaryAction'
  | 'getCheckout'
  | 'handleShowErrorToastMessage';

export const loadingOperations = (store: CartStore): Pick<OrderOperations, Names> => ({
  refreshCart: (options) => loadCart(store, options),
  refreshCartWithNewPrice: () => loadCart(store),

  async getShopOrderSummaryAction(isRepriced = false, { isQuiet = false, awaitedBy } = {}) {
    if (isRepriced) await settle(repriceOrderDetails());
    cancelApiRequestFromActions(cartOrderSummaryApiStatusActions);
    const requestKey = makeRequestKeyFromActions(cartOrderSummaryApiStatusActions);
    const reply = await settle(fetchOrderSummary(undefined, requestKey, awaitedBy));
    if (isDropped(reply)) return;
    const { success, errorMessage } = validateGetOrderSummary(reply);
    if (success) store.setState({ cartOrderSummary: normalizeShopOrderSummaryResponseData(reply.data) });
    else if (!isQuiet) store.getState().handleShowErrorToastMessage(errorMessage);
  },

  async getCheckout() {
    const { items, shippingMessage } = store.getState().cartData;
    const wanted = items.filter(({ isSafeDeleted }) => !isSafeDeleted);
    const reply = await settle(checkout(Object.fromEntries(wanted.map(({ ean, quantity }) => [ean, quantity]))));
    const judged = validateCheckout(reply);
    if (!judged.success) {
      showRefusal(reply, judged);
      return false;
    }
    store.setState({ cartData: (await parseCartFromResponse(reply, shippingMessage)) ?? initialCartState() });
    await store.getState().getShopOrderSummaryAction();
    return true;
  },

  handleShowErrorToastMessage: (message) => showError('cart', { body: message || DEFAULT_MESSAGE }),
});
