import { useCartContext } from '#/cart/CartContext';
import { isBeingChanged } from '#/cart/operations/changeOrder';
import { letPressPass } from '#/cart/operations/loading';
import { change, problemOf } from '#/core/change';
import { whileCustomerStays } from '#/core/customer';
import { inOneTurn } from '#/core/gateway/atgApiRequest';
import { logDanger } from '#/core/log/console';
import { guestDelay } from '#/core/randomDelay';
import { useCustomer } from '#/customer/customer';
import { subscribeToMarketingEmails } from '#/customer/marketingEmails';
import { accountEmailSelector } from '#/customer/selectors';
import { joinRewards } from '#/membership/joinRewards';
import { getMemberType } from '#/membership/membershipType';
import { pauseInFront } from '#/platform/appState';
import { crashReporter } from '#/platform/crashReporter';
import type { CheckoutVisit } from '../visit/checkoutVisit';
import { type Agreement, differencesBetween } from './agreement';
import { isCalledOff, isCustomerGone, isTooLate, useOrderAttempt } from './attempt';
import { type CommitOutcome, commit } from './commitOutcome';
import { confirmOrder } from './confirmOrder';
import {
  CHANGING,
  LEFT_CHECKOUT,
  NOT_PLACED,
  OrderProblem,
  TOO_LATE,
  tellEverywhere,
  tellProblem,
} from './orderProblem';
import { orderAtGateway } from './orderViews';
import { loadConfiguration, prepareCommit } from './prepareCommit';
import { showHeldOrder } from './showHeldOrder';

/** Where the gateway was too busy to look at an order, it gets a moment before it is asked again. */
const PAUSE_MS = 1000;

const SESSION_ENDED = 'Your order was not placed, because your session has ended.';

type SendOutcome =
  | CommitOutcome
  /** The gateway holds another order than the one that the customer has agreed to. */
  | { kind: 'changed'; held: Agreement }
  | { kind: 'notSent'; message: string };

/** Sends the order to the gateway, once, and tells the customer what has become of it, wherever they are by then. */
export async function sendOrder(visit: CheckoutVisit, agreed: Agreement) {
  const purchase = purchaseNow();
  visit.setState({ orderError: '' });
  const outcome = await prepareAndCommit(visit, agreed).catch(notSent);
  if (isCalledOff()) return;
  // Whoever has gone back to the cart has it loaded there: should that fail, it is no news beside that of the order.
  letPressPass();
  if (!outcome) return tellEverywhere(SESSION_ENDED);
  switch (outcome.kind) {
    case 'placed':
      return confirmOrder(visit, { ...purchase, hasJoinedRewards: visit.getState().hasJoinedRewards }, outcome);
    case 'changed':
      return showHeldOrder(visit, agreed, outcome.held);
    case 'unknown':
      tellEverywhere(outcome.message);
      // When the order has gone through in spite of everything, nothing is left of it, and checkout leads to the cart.
      return useCartContext.getState().refreshCart({ isQuiet: true });
    case 'refused':
      if (outcome.code === 'QF844' && visit.getState().isInFront) return countRefusal(visit, outcome.message);
  }
  tellProblem(visit, outcome.message);
}

/** Gives nothing when the customer has signed out, or called it off, before the order could leave. */
async function prepareAndCommit(visit: CheckoutVisit, agreed: Agreement): Promise<SendOutcome | undefined> {
  const email = accountEmailSelector();
  const order = await whileCustomerStays(prepare(visit, agreed, email), () => undefined);
  if (!order || isCalledOff()) return;
  const send = () => commitAgreed(visit, agreed, order, email);
  const sendLater = () => pauseInFront(PAUSE_MS).then(send);
  return inOneTurn(async () => (await send()) ?? (await sendLater()) ?? notSent(new OrderProblem(NOT_PLACED)));
}

/** Everything that takes time before an order can leave. */
async function prepare(visit: CheckoutVisit, { id: orderId }: Agreement, email: string) {
  const configuration = await loadConfiguration();
  await enrol(visit);
  if (!useCustomer.getState().user.loggedIn) await guestDelay();
  return prepareCommit({ cvv: visit.getState().cvv, email, orderId }, configuration);
}

/**
 * Looks once more, so that nothing is ordered but what the customer saw. Gives nothing when the order hasn't left: who comes
 * back to the app is signed in anew, and that may have changed it after the look.
 */
async function commitAgreed(visit: CheckoutVisit, agreed: Agreement, order: object, email: string) {
  const session = sessionNow();
  const held = await orderAtGateway();
  if (differencesBetween(agreed, held).length > 0) return { kind: 'changed' as const, held };
  if (!visit.getState().isInFront) throw new OrderProblem(LEFT_CHECKOUT);
  if (isCalledOff() || isBeingChanged()) throw new OrderProblem(CHANGING);
  useOrderAttempt.setState({ stage: 'sent' });
  const outcome = await commit(order, agreed.id, () => !isTooLate() && sessionNow() === session);
  if (outcome && visit.getState().isOptedIn) subscribe(email);
  return outcome;
}

const sessionNow = () => useCustomer.getState().user.obtained;

const notSent = (error: unknown): SendOutcome => ({ kind: 'notSent', message: whyNotSent(error) });

function whyNotSent(error: unknown) {
  if (isCustomerGone()) return SESSION_ENDED;
  if (isTooLate()) return TOO_LATE;
  return error instanceof OrderProblem ? error.message : NOT_PLACED;
}

function countRefusal(visit: CheckoutVisit, message: string) {
  visit.setState(({ refusals }) => ({ refusals: refusals + 1 }));
  crashReporter.error(message, 'CHECKOUT-FAILED-AT-COMMITORDER-QF844');
}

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
  const problem = problemOf(await change(() => subscribeToMarketingEmails(email)));
  if (problem) logDanger(`failed to subscribe to marketing emails ${problem}`);
}
