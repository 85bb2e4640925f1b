import { fetchOrderSummary, getOrderDetails, repriceOrderDetails } from '#/cart/calls/cartCalls';
import { cartOrderSummaryApiStatusActions } from '#/cart/cartActionTypes';
import type { CartStore, LoadOptions, OrderOperations } from '#/cart/cartContextValue';
import { type CartData, initialCartState } from '#/cart/order/cartData';
import { whilePriceIsOpen } from '#/cart/order/openPrice';
import { normalizeShopOrderSummaryResponseData } from '#/cart/order/orderSummary';
import { cartOf } from '#/cart/order/parseCart';
import type { Awaiter } from '#/core/gateway/awaiter';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { cancelApiRequestFromActions, makeRequestKeyFromActions } from '#/core/http/cancellation';
import { end, fieldOf, loadInto } from '#/core/load';
import { CANCELLED_INSTANCE_STATUS_CODE } from '#/core/store/requestStatus';
import { validateGetOrderDetails, validateGetOrderSummary } from '#/core/validation/validators';
import { useCustomer } from '#/customer/customer';
import { isAppLaunchInProgress, waitIfAppLaunchInProgress } from '#/customer/session/launchGate';
import { showError } from '#/navigation/showError';

const DEFAULT_MESSAGE = 'Something went wrong with the order, please try again later!';

/** The load whose order is still to come, and for whom. */
let comingLoad: { user: object; awaitedBy: Awaiter; ended: Promise<boolean> } | null = null;

/** Orders arrive in turn, but what belongs to one that nobody waits for may come after the next order has been shown. */
let arrivals = 0;
let shownArrival = 0;

/** An order that has arrived until now doesn't know of the latest change, and is no longer shown. */
export function outdateArrivedOrders() {
  arrivals += 1;
  shownArrival = arrivals;
}

/**
 * Loads the order and what it costs, and gives whether the cart shows what the gateway has. The gateway answers in turn, so
 * an order that is still to come holds every change made until now: whoever asks for one meanwhile shares it.
 */
export function loadCart(store: CartStore, options: LoadOptions = {}): Promise<boolean> {
  const { isAuthenticated, user } = useCustomer.getState();
  if (!isAuthenticated) {
    if (isAppLaunchInProgress()) return waitIfAppLaunchInProgress().then(() => loadCart(store, options));
    store.setState(({ cartLoad }) => ({ cartLoad: end(cartLoad, null) }));
    return Promise.resolve(false);
  }
  const { awaitedBy = 'customer' } = options;
  // Somebody who waits doesn't share a load that lets all other calls pass.
  const isShared = comingLoad?.user === user && [awaitedBy, 'customer'].includes(comingLoad.awaitedBy);
  if (comingLoad && isShared) return comingLoad.ended;
  const loading = load(store, options);
  const ended = awaitedBy === 'nobody' ? loading : whilePriceIsOpen(loading);
  comingLoad = { user, awaitedBy, ended };
  return ended;
}

async function load(store: CartStore, options: LoadOptions) {
  let isShown = false;
  const ask = async () => {
    isShown = await showOrder(store, options);
    return isShown || null;
  };
  const { status } = await loadInto(placeOf(store, 'cartLoad'), ask, 'cart');
  // Nor does anybody know what an order costs that can't be had.
  if (status === 'failed') await loadInto(placeOf(store, 'summaryLoad'), async () => null, 'cartOrderSummary');
  return isShown;
}

const placeOf = ({ getState, setState }: CartStore, name: 'cartLoad' | 'summaryLoad') =>
  fieldOf(getState, setState, name);

async function showOrder({ getState, setState }: CartStore, { isQuiet = false, awaitedBy }: LoadOptions) {
  const reply = await getOrderDetails(awaitedBy).catch(getStandardFailureAPIResponse);
  comingLoad = null;
  arrivals += 1;
  const arrival = arrivals;
  if (reply.status === CANCELLED_INSTANCE_STATUS_CODE) return false;
  const { success, errorMessage } = validateGetOrderDetails(reply);
  if (!success) {
    if (!isQuiet) getState().handleShowErrorToastMessage(errorMessage);
    return false;
  }
  const countAtArrival = getState().cartData.itemCount;
  const show = (cartData: CartData) =>
    setState(({ cartData: shown }) => ({ cartData: keepWhatIsNewer(cartData, shown, countAtArrival) }));
  const askForPrice = () => getState().getShopOrderSummaryAction(false, { isQuiet, awaitedBy });
  let price: Promise<void> | undefined;
  const cartData = await cartOf(reply.data, {
    awaitedBy,
    // Who has seen nothing yet needn't wait for the notes, and wants to know the price before them.
    onProducts: (products) => {
      if (getState().cartData.id !== '0' || arrival < shownArrival) return;
      show(products);
      price = askForPrice();
    },
  });
  // The customer has left meanwhile.
  if (!cartData && reply.data?.order) return false;
  if (arrival < shownArrival) return true;
  shownArrival = arrival;
  show(cartData ?? initialCartState());
  await (price ?? askForPrice());
  return true;
}

/**
 * What the customer is taking out stays marked, whatever is loaded meanwhile. And when somebody has read the order again
 * since this one arrived, the number of items is theirs.
 */
function keepWhatIsNewer(cartData: CartData, shown: CartData, countAtArrival: number): CartData {
  const isLeaving = (id: string) => shown.items.some((item) => item.id === id && item.isSafeDeleted);
  return {
    ...cartData,
    itemCount: shown.itemCount === countAtArrival ? cartData.itemCount : shown.itemCount,
    items: cartData.items.map((item) => ({ ...item, isSafeDeleted: isLeaving(item.id) })),
  };
}

type Names = 'refreshCart' | 'refreshCartWithNewPrice' | 'getShopOrderSummaryAction' | 'handleShowErrorToastMessage';

export const loadingOperations = (store: CartStore): Pick<OrderOperations, Names> => ({
  refreshCart: (options) => loadCart(store, options),
  refreshCartWithNewPrice: () => loadCart(store),

  async getShopOrderSummaryAction(isRepriced = false, { isQuiet = false, awaitedBy } = {}) {
    if (isRepriced) await repriceOrderDetails().catch(getStandardFailureAPIResponse);
    cancelApiRequestFromActions(cartOrderSummaryApiStatusActions);
    const requestKey = makeRequestKeyFromActions(cartOrderSummaryApiStatusActions);
    const ask = async () => {
      const reply = await fetchOrderSummary(undefined, requestKey, awaitedBy).catch(getStandardFailureAPIResponse);
      if (reply.status === CANCELLED_INSTANCE_STATUS_CODE) return null;
      const { success, errorMessage } = validateGetOrderSummary(reply);
      if (success) store.setState({ cartOrderSummary: normalizeShopOrderSummaryResponseData(reply.data) });
      else if (!isQuiet) store.getState().handleShowErrorToastMessage(errorMessage);
      return success || null;
    };
    await loadInto(placeOf(store, 'summaryLoad'), ask, 'cartOrderSummary');
  },

  handleShowErrorToastMessage: (message) => showError('cart', { body: message || DEFAULT_MESSAGE }),
});
