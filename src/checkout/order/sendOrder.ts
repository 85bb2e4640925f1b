import { subscribeToMarketingEmails } from '#/account/marketingEmails';
import { useCartContext } from '#/cart/CartContext';
import { commitOrder } from '#/cart/calls/checkoutCalls';
import { settle } from '#/cart/cartError';
import { loadCart } from '#/cart/operations/loading';
import { logDanger } from '#/core/log/console';
import { guestDelay } from '#/core/randomDelay';
import { validateAPIResponse } from '#/core/validation/validateAPIResponse';
import { useCustomer } from '#/customer/customer';
import { accountEmailSelector } from '#/customer/selectors';
import { joinRewards } from '#/membership/joinRewards';
import { getMemberType } from '#/membership/membershipType';
import { Routes } from '#/navigation/routes';
import { getCurrentRoute, reset } from '#/navigation/service';
import { showError } from '#/navigation/showError';
import { TRY_LATER } from '#/payment/processor/protectCard';
import { crashReporter } from '#/platform/crashReporter';
import type { CheckoutVisit } from '../visit/checkoutVisit';
import { outcomeOf } from './commitOutcome';
import { confirmOrder } from './confirmOrder';
import { loadConfiguration, OrderProblem, prepareCommit } from './prepareCommit';

const SESSION_ENDED = 'Your order was not placed, because your session has ended.';

/** Sends the order to the gateway, once, and tells the customer what has become of it, wherever they are by then. */
export async function sendOrder(visit: CheckoutVisit) {
  const customer = useCustomer.getState().user.pId;
  const hasLeft = () => useCustomer.getState().user.pId !== customer;
  const email = accountEmailSelector();
  const purchase = purchaseNow();
  visit.setState({ orderError: '' });

  let order: object;
  try {
    const configuration = await loadConfiguration();
    await enrol(visit);
    if (!useCustomer.getState().user.loggedIn) await guestDelay();
    const { cvv, agreedTotal } = visit.getState();
    order = await prepareCommit({ cvv, email, agreedTotal }, configuration);
  } catch (error) {
    if (hasLeft()) return tellEverywhere(SESSION_ENDED);
    return tell(visit, error instanceof OrderProblem ? error.message : TRY_LATER);
  }
  if (hasLeft()) return tellEverywhere(SESSION_ENDED);

  const committing = settle(commitOrder(order));
  if (visit.getState().isOptedIn) subscribe(email);
  const outcome = outcomeOf(await committing);

  if (outcome.kind === 'placed') {
    return confirmOrder(visit, { ...purchase, hasJoinedRewards: visit.getState().hasJoinedRewards }, outcome);
  }
  if (outcome.kind === 'unknown') {
    tellEverywhere(outcome.message);
    if (!hasLeft()) await leaveEmptyOrder();
    return;
  }
  if (outcome.code === 'QF844' && visit.getState().isOpen) {
    visit.setState(({ refusals }) => ({ refusals: refusals + 1 }));
    crashReporter.error(outcome.message, 'CHECKOUT-FAILED-AT-COMMITORDER-QF844');
  } else tell(visit, outcome.message);
}

/** Over whatever is shown by now. */
const tellEverywhere = (body: string) => showError('cart', { title: 'Something went wrong with the order', body });

const tell = (visit: CheckoutVisit, orderError: string) =>
  visit.getState().isOpen ? visit.setState({ orderError }) : tellEverywhere(orderError);

const purchaseNow = () => {
  const { cartData: cart, cartOrderSummary: summary } = useCartContext.getState();
  return { cart, summary, initialMembershipType: getMemberType() };
};

/** Who has joined once can't join again with the next attempt. */
async function enrol(visit: CheckoutVisit) {
  const { joinsRewards, hasJoinedRewards } = visit.getState();
  if (joinsRewards && !hasJoinedRewards) visit.setState({ hasJoinedRewards: await joinRewards() });
}

/** Nothing that becomes of this concerns the order. */
async function subscribe(email: string) {
  const { success, errorMessage } = validateAPIResponse({ response: await settle(subscribeToMarketingEmails(email)) });
  if (!success) logDanger(`failed to subscribe to marketing emails ${errorMessage}`);
}

/** When the order has gone through in spite of everything, nothing is left of it in the cart. */
async function leaveEmptyOrder() {
  await loadCart(useCartContext, { isQuiet: true });
  const isEmpty = useCartContext.getState().cartData.items.length === 0;
  if (isEmpty && getCurrentRoute() === Routes.CART__CHECKOUT) reset(0, [{ name: Routes.CART__MAIN }]);
}
