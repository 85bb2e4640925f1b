import { subscribeToMarketingEmails } from '#/account/marketingEmails';
import { sessionState } from '#/auth/session/sessionState';
import { useCartContext } from '#/cart/CartContext';
import { settle } from '#/cart/cartError';
import { loadCart } from '#/cart/operations/loading';
import { nodeConfig } from '#/core/config/remoteConfig';
import { useFormContext } from '#/core/holders/forms';
import { logDanger } from '#/core/log/console';
import { accountEmailSelector } from '#/core/selectors/profile';
import { validateAPIResponse } from '#/core/validation/validateAPIResponse';
import { validateisCvvRequired } from '#/core/validation/validators';
import { joinRewards } from '#/membership/joinRewards';
import { useMembershipContext } from '#/membership/MembershipContext';
import { getMemberType } from '#/membership/membershipType';
import { Routes } from '#/navigation/routes';
import { getCurrentRoute, reset } from '#/navigation/service';
import { showError } from '#/navigation/showError';
import { isCvvRequired } from '#/payment/paymentCalls';
import { TRY_LATER } from '#/payment/processor/protectCard';
import { crashReporter } from '#/platform/crashReporter';
import { commitOrder } from '../checkoutCalls';
import { randomDelay } from '../randomDelay';
import { CheckoutStep, CheckoutStepState } from '../steps';
import type { CheckoutVisit } from '../visit/checkoutVisit';
import { attempt } from './attempt';
import { outcomeOf } from './commitOutcome';
import { confirmOrder } from './confirmOrder';
import { loadConfiguration, OrderProblem, prepareCommit } from './prepareCommit';

export const CVV_FORM = 'CVV_CONFIRM';
export const CVV_FIELD = 'cvv_field';

const ORDER_ERROR = 'Something went wrong with the order';
const NOT_PLACED = 'Your order was not placed. Please try again.';
const LEFT = 'Your order was not placed, because you have signed out.';

/** What the screen shows of a refusal by the bank, which counts. */
export type BankRefusal = 'again' | 'last';
type Told = { onBankRefusal: (refusal: BankRefusal) => void };

/** Places the order, unless its card has to be confirmed first: the screen asks for the security code then. */
export const placeOrder = (visit: CheckoutVisit, told: Told) =>
  attempt(async () => {
    if (!(await isComplete(visit))) return;
    const { id: orderId } = useCartContext.getState().cartData;
    const reply = await settle(isCvvRequired({ orderId }));
    if (getCurrentRoute() !== Routes.CART__CHECKOUT) return;
    const { success, errorMessage } = validateisCvvRequired(reply);
    if (!success) {
      logDanger(`Nobody knows whether the security code is needed: ${errorMessage}`);
      return visit.setState({ orderError: NOT_PLACED });
    }
    if (reply.data?.cvvRequired === 'true') return visit.setState({ isCvvAsked: true });
    await sendOrder(visit, told);
  });

/** Goes on with the security code that the customer has typed. */
export const confirmCvv = (visit: CheckoutVisit, told: Told) =>
  attempt(async () => {
    if (visit.getState().cvv === '') {
      return useFormContext.getState().setformErrorMessagesAction(CVV_FORM, CVV_FIELD, 'Valid CVV is required');
    }
    visit.setState({ isCvvAsked: false });
    await sendOrder(visit, told);
  });

/** Nobody orders without knowing what it costs, or without an address for the confirmation. */
async function isComplete(visit: CheckoutVisit) {
  if (!accountEmailSelector()) {
    visit.getState().setStepState(CheckoutStep.PAYMENT, CheckoutStepState.EDIT);
    return false;
  }
  if (!useCartContext.getState().cartOrderSummary) await useCartContext.getState().getShopOrderSummaryAction();
  return useCartContext.getState().cartOrderSummary !== undefined;
}

async function sendOrder(visit: CheckoutVisit, told: Told) {
  const customer = sessionState.getState().user.pId;
  const hasLeft = () => sessionState.getState().user.pId !== customer;
  const email = accountEmailSelector();
  const purchase = purchaseNow();
  visit.setState({ orderError: '' });

  let order: object;
  try {
    const configuration = await loadConfiguration();
    await enrol(visit);
    await waitAsGuest();
    order = await prepareCommit({ cvv: visit.getState().cvv, email }, configuration);
  } catch (error) {
    if (hasLeft()) return showError('cart', { title: ORDER_ERROR, body: LEFT });
    return visit.setState({ orderError: error instanceof OrderProblem ? error.message : TRY_LATER });
  }
  if (hasLeft()) return showError('cart', { title: ORDER_ERROR, body: LEFT });

  const committing = settle(commitOrder(order));
  if (visit.getState().isOptedIn) subscribe(email);
  const outcome = outcomeOf(await committing);

  if (outcome.kind === 'placed') {
    return confirmOrder(visit, { ...purchase, hasJoinedRewards: visit.getState().hasJoinedRewards }, outcome);
  }
  if (outcome.kind === 'unknown') {
    // Over whatever is shown by now: the customer may have signed out meanwhile.
    showError('cart', { title: ORDER_ERROR, body: outcome.message });
    if (!hasLeft()) await leaveEmptyOrder();
    return;
  }
  if (outcome.code === 'QF844') countRefusal(visit, outcome.message, told);
  else visit.setState({ orderError: outcome.message });
}

const purchaseNow = () => {
  const { cartData: cart, cartOrderSummary: summary } = useCartContext.getState();
  const isSignedIn = Boolean(sessionState.getState().atgProfile?.atgUserId);
  return { cart, summary, initialMembershipType: getMemberType(useMembershipContext.getState(), isSignedIn) };
};

/** Who has joined once can't join again with the next attempt. */
async function enrol(visit: CheckoutVisit) {
  const { joinsRewards, hasJoinedRewards } = visit.getState();
  if (joinsRewards && !hasJoinedRewards) visit.setState({ hasJoinedRewards: await joinRewards() });
}

async function waitAsGuest() {
  if (sessionState.getState().user.loggedIn) return;
  const { guestCheckoutDelayMin = 0, guestCheckoutDelayMax = 1 } = nodeConfig();
  await randomDelay(guestCheckoutDelayMin, guestCheckoutDelayMax);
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

function countRefusal(visit: CheckoutVisit, message: string, { onBankRefusal }: Told) {
  const refusals = visit.getState().refusals + 1;
  visit.setState({ refusals });
  onBankRefusal(isBlocked(refusals) ? 'last' : 'again');
  if (!isBlocked(refusals)) crashReporter.error(message, 'CHECKOUT-FAILED-AT-COMMITORDER-QF844');
}

/** A guest whose card was refused that often may be trying stolen ones. */
export const isBlocked = (refusals: number) =>
  !sessionState.getState().atgProfile && refusals >= (nodeConfig().guestCheckoutFailureAttempts ?? 3);
