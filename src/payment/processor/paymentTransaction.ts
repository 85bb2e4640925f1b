import { getOrderDetails } from '#/cart/calls/cartCalls';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { validateGetOrderDetails, validateWPPaymentTransactionId } from '#/core/validation/validators';
import { getWPPaymentTransactionId } from '#/payment/paymentCalls';

type PaymentTransaction =
  | { isOpen: true; orderId?: string; id?: string }
  /** With what the gateway said, if it said anything. */
  | { isOpen: false; message?: string };

/** Asks the gateway for the ids under which the card processor hears of the open order, or a placed one. Never fails. */
export async function openPaymentTransaction(placedOrderId?: string): Promise<PaymentTransaction> {
  const order = placedOrderId ? null : await getOrderDetails().catch(getStandardFailureAPIResponse);
  const orderResult = order && validateGetOrderDetails(order);
  if (orderResult?.success === false) return { isOpen: false, message: orderResult.errorMessage };
  const transaction = await getWPPaymentTransactionId().catch(getStandardFailureAPIResponse);
  const { success, errorMessage } = validateWPPaymentTransactionId(transaction);
  if (!success) return { isOpen: false, message: errorMessage };
  const orderId = placedOrderId ?? order?.data?.order?.id;
  return { isOpen: true, orderId, id: transaction.data?.response?.paymentTransactionId };
}
