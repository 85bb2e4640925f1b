import { useCartContext } from '#/cart/CartContext';
import { getOrderDetails } from '#/cart/calls/cartCalls';
import type { AwaitedBy } from '#/core/gateway/callQueue';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { remember } from '#/core/remember';
import { validateGetOrderDetails, validateWPPaymentTransactionId } from '#/core/validation/validators';
import { getWPPaymentTransactionId } from '#/payment/paymentCalls';
import { PAYPAGE_SUCCESS_CODE, type PayPageReply } from './payPage';

type PaymentTransaction =
  | { isOpen: true; orderId?: string; id?: string }
  /** With what the gateway said, if it said anything. */
  | { isOpen: false; message?: string };

const UNKNOWN_ORDER = '0';

/** The open order as the customer sees it. */
const shownOrderId = () => useCartContext.getState().cartData.id;

const transactions = remember(open, { goodForMinutes: 5, isGood: ({ isOpen }) => isOpen });

/** Asks for one ahead of time, while the card or its code is still being typed. */
export const preparePaymentTransaction = (orderId = shownOrderId()) => transactions.prepare(orderId);

/**
 * Asks the pay page something with the ids under which the card processor hears of an order: the open one, unless another is
 * named. When it refuses ids that were had ahead of time, `ask` gets new ones. Without an answer nobody has refused them.
 */
export const withPaymentTransaction = <Asked extends { reply: PayPageReply | null }>(
  ask: (transaction: PaymentTransaction) => Promise<Asked>,
  orderId = shownOrderId(),
) => transactions.spend(ask, ({ reply }) => reply !== null && reply.response !== PAYPAGE_SUCCESS_CODE, orderId);

/** Asks the gateway for the ids under which the card processor hears of a placed order. Never fails. */
export const openPaymentTransaction = (placedOrderId: string) => open('customer', placedOrderId);

async function open(awaitedBy: AwaitedBy, knownOrderId: string): Promise<PaymentTransaction> {
  const order =
    knownOrderId === UNKNOWN_ORDER ? await getOrderDetails(awaitedBy).catch(getStandardFailureAPIResponse) : null;
  const orderResult = order && validateGetOrderDetails(order);
  if (orderResult?.success === false) return { isOpen: false, message: orderResult.errorMessage };
  const transaction = await getWPPaymentTransactionId(awaitedBy).catch(getStandardFailureAPIResponse);
  const { success, errorMessage } = validateWPPaymentTransactionId(transaction);
  if (!success) return { isOpen: false, message: errorMessage };
  const orderId = order ? order.data?.order?.id : knownOrderId;
  return { isOpen: true, orderId, id: transaction.data?.response?.paymentTransactionId };
}
