import { change, type Outcome } from '#/core/change';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { answerOf } from '#/core/load';
import { storeBackDoor } from '#/core/store/backDoor';
import { customerId } from '#/customer/customer';
import { nodeJsApiRequest } from '#/customer/profileBackend';
import { RavidedodSession } from '#/customer/storage/accessors';
import { GlobalModals, setActiveGlobalModalAction } from '#/navigation/globalModals';
import { inTurn, SESSION_ENDED } from '../cafeChange';
import { reportCafeError } from '../cafeErrorTexts';
import { inCafeSession } from '../cafeSession';
import { getCart, updateCartAction } from '../cart/cafeCart';
import { type CafeCart, emptyCart } from '../cart/cartRecord';
import { fetchPaymentCardsAction } from '../payment/paymentCards';
import { getSelectedSelectedPaymentUuidSelector } from '../selectors';
import { isUnderWay, loadCafe, useCafe } from '../useCafe';
import { getCurrentCheckedIn } from '../venues/checkIn';
import { fetchCafeVenueAction } from '../venues/venueSearch';
import type { Id } from '../wire';
import { getCurrentOrders, loadCurrentOrders, loadRecentOrders } from './cafeOrders';
import { explanationOf, type OrderRefusal } from './orderRefusal';

const NO_CARD = 'Please choose a card to pay with.';
const NOTHING_TO_ORDER = 'Your cart is empty.';
const NOT_CHECKED = "We couldn't reach the café, so nothing was ordered. Please try again.";
const HAS_CHANGED = 'Your cart or your café has changed, so nothing was ordered. Please look at them again.';
const NO_ANSWER =
  'We got no answer, so your order may have been placed. Please look at your current orders before you try again.';

/** What the customer agrees to when they order. */
type Agreement = { cart?: CafeCart | null; venueId: Id | null; cardId?: Id };

/**
 * Orders what is in the cart as the customer sees it now, and pays with the selected card. Gives the new order's id, or false
 * once the customer has been told why there is none. While one order is on its way, another press does nothing.
 * @public
 */
export async function submitCafeOrderAction(): Promise<Id | false> {
  const cafe = useCafe.getState();
  if (isUnderWay(cafe.submission)) return false;
  const agreed = {
    cart: cafe.cart?.data,
    venueId: cafe.checkedInVenue,
    cardId: getSelectedSelectedPaymentUuidSelector(cafe, storeBackDoor.getState()),
  };
  const { status, data: orderId } = await loadCafe('submission', () => inTurn(() => orderAgreed(agreed)));
  return status === 'loaded' && orderId ? orderId : false;
}

/** Looks first, because the service orders its own cart, whatever stands on the screen. */
async function orderAgreed({ cardId, ...agreed }: Agreement): Promise<Id | null> {
  if (!cardId) return refuse(NO_CARD);
  if (!(await RavidedodSession.get())) return refuse(SESSION_ENDED);
  const [cart, venueId, formerOrders] = await Promise.all([
    answerOf(getCart),
    getCurrentCheckedIn(),
    getCurrentOrders(),
  ]);
  if (!cart || venueId === undefined || !formerOrders) return refuse(NOT_CHECKED);
  if (venueId !== agreed.venueId || JSON.stringify(cart) !== JSON.stringify(agreed.cart)) {
    useCafe.setState({ cart: { data: cart, status: 'loaded' }, checkedInVenue: venueId });
    if (venueId && venueId !== agreed.venueId) await fetchCafeVenueAction(venueId);
    return refuse(HAS_CHANGED);
  }
  if (cart.items.length === 0) return refuse(NOTHING_TO_ORDER);

  let orderId: Id | undefined;
  const outcome = await change(() => submitOrder(cardId), {
    judge: ({ ok }) => ({ success: ok }),
    async hasHappened() {
      const orders = await getCurrentOrders();
      orderId = orders?.find(({ id }) => !formerOrders.some((former) => former.id === id))?.id;
      // One that isn't there yet may still be under way.
      return orderId === undefined ? undefined : true;
    },
  });
  if (outcome.kind === 'done') orderId ??= outcome.data?.orderId;
  if (orderId !== undefined) return confirm(orderId);
  tellWhyNot(outcome);
  return null;
}

function refuse(reason: string) {
  reportCafeError('body', reason);
  return null;
}

/** Whatever goes wrong from here on, the order is placed. */
async function confirm(orderId: Id) {
  useCafe.setState({ cart: { data: emptyCart, status: 'loaded' } });
  // The customer needs its pickup code.
  await loadCurrentOrders();
  loadRecentOrders();
  return orderId;
}

function tellWhyNot(outcome: Outcome<OrderReply>) {
  if (outcome.kind === 'dropped') return;
  if (outcome.kind !== 'refused') {
    reportCafeError('body', NO_ANSWER);
    updateCartAction(true);
    loadCurrentOrders();
  } else if (outcome.data?.errorCode === 'CAFE_DISABLED') {
    storeBackDoor.dispatch(setActiveGlobalModalAction({ id: GlobalModals.RELOG_ACCOUNT }));
  } else {
    reportCafeError(...explanationOf(outcome.data ?? {}));
    // Another phone may have removed the card.
    fetchPaymentCardsAction();
  }
}

type OrderReply = OrderRefusal & { orderId?: Id };

const submitOrder = (cardId: Id) =>
  inCafeSession<OrderReply>(async (sessionToken) => {
    const reply = await nodeJsApiRequest<OrderReply>({
      method: 'POST',
      endpoint: '/v1/cafe/order',
      data: { sessionToken, paymentToken: cardId, atgUid: customerId() },
    });
    // With a reason it is a refusal, also as a server error. With neither reason nor order it says nothing.
    if (reply.data?.errorCode) return { ...reply, status: 422 };
    return reply.ok && reply.data?.orderId === undefined ? getStandardFailureAPIResponse() : reply;
  });
