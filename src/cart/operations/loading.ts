import { getOrderDetails } from '#/cart/calls/cartCalls';
import type { CartStore, LoadOptions, OrderOperations } from '#/cart/cartContextValue';
import { whilePriceIsOpen } from '#/cart/order/openPrice';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { end, fieldOf, loadInto } from '#/core/load';
import { CANCELLED_INSTANCE_STATUS_CODE } from '#/core/store/requestStatus';
import { validateGetOrderDetails } from '#/core/validation/validators';
import { useCustomer } from '#/customer/customer';
import { isAppLaunchInProgress, waitIfAppLaunchInProgress } from '#/customer/session/launchGate';
import { showError } from '#/navigation/showError';
import { loadNewPrice, loadPrice, loseTrackOfPrice, priceLoad } from './price';
import { type ComingLoad, makeSharedLoad } from './sharedLoad';
import { showOrder } from './showOrder';

const DEFAULT_MESSAGE = 'Something went wrong with the order, please try again later!';

/** Null when the cart doesn't show what the gateway has. `priced` ends when it is known what that costs. */
type Shown = { priced: Promise<void> } | null;

/** The gateway answers in turn: an order that is still to come holds every change answered by now. */
const orderLoad = makeSharedLoad<Shown>();

/** Of those who wait for that order, somebody also waits for its price. */
let isPriceAwaited = false;

/** What a press changes has to be loaded anew anyway: loads that still wait for their turn give way to it. */
export function letPressPass() {
  orderLoad.letOthersPass();
  priceLoad.letOthersPass();
}

/**
 * Loads the order and what it costs, and gives whether the cart shows what the gateway has. What is missing says so in its own
 * place: nothing more is told, unless the customer has asked for this load.
 */
export function loadCart(store: CartStore, options: LoadOptions = {}): Promise<boolean> {
  const { awaitedBy = 'customer', isQuiet = true, needsNoPrice } = options;
  if (!useCustomer.getState().isAuthenticated) {
    if (isAppLaunchInProgress()) {
      return waitIfAppLaunchInProgress().then(() => loadCart(store, options));
    }
    store.setState(({ cartLoad }) => ({ cartLoad: end(cartLoad, null) }));
    return Promise.resolve(false);
  }
  if (awaitedBy === 'customer' && !needsNoPrice) isPriceAwaited = true;
  const loading = orderLoad.share({ awaitedBy, isQuiet }, (coming) => load(store, coming, isQuiet));
  const pricing = loading.then(async (shown) => {
    await shown?.priced;
    return shown !== null;
  });
  const isPriced = awaitedBy === 'customer' ? whilePriceIsOpen(pricing) : pricing;
  return needsNoPrice ? loading.then((shown) => shown !== null) : isPriced;
}

async function load(store: CartStore, coming: ComingLoad, isQuiet: boolean) {
  let shown: Shown = null;
  const ask = async () => {
    shown = await askForOrder(store, coming, isQuiet);
    return shown && true;
  };
  const { status } = await loadInto(fieldOf(store.getState, store.setState, 'cartLoad'), ask, 'cart');
  if (status === 'failed') await loseTrackOfPrice(store);
  return shown;
}

async function askForOrder(store: CartStore, { awaitedBy, isOvertaken, arrive }: ComingLoad, isQuiet: boolean) {
  const reply = await getOrderDetails(awaitedBy).catch(getStandardFailureAPIResponse);
  arrive();
  const needsNoPrice = !isPriceAwaited;
  isPriceAwaited = false;
  if (reply.status === CANCELLED_INSTANCE_STATUS_CODE) return null;
  const { success, errorMessage } = validateGetOrderDetails(reply);
  if (!success) {
    if (!isQuiet && !isOvertaken()) store.getState().handleShowErrorToastMessage(errorMessage);
    return null;
  }
  return showOrder(store, reply.data, {
    isQuiet: isQuiet || isOvertaken(),
    awaitedBy: awaitedBy(),
    needsNoPrice,
  });
}

type Names = 'refreshCart' | 'refreshCartWithNewPrice' | 'getShopOrderSummaryAction' | 'handleShowErrorToastMessage';

export const loadingOperations = (store: CartStore): Pick<OrderOperations, Names> => ({
  refreshCart: (options) => loadCart(store, { isQuiet: false, ...options }),
  refreshCartWithNewPrice: () => store.getState().refreshCart({ isQuiet: true }),
  getShopOrderSummaryAction: (isRepriced, options) =>
    (isRepriced ? loadNewPrice : loadPrice)(store, { isQuiet: false, ...options }),
  handleShowErrorToastMessage: (message) => showError('cart', { body: message || DEFAULT_MESSAGE }),
});
