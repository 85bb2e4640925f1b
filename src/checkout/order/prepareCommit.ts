import { useCartContext } from '#/cart/CartContext';
import { getOrderDetails } from '#/cart/calls/cartCalls';
import { settle } from '#/cart/cartError';
import type { QfConfiguration } from '#/core/config/gatewayConfiguration';
import { validateGetOrderDetails, validateWPPaymentTransactionId } from '#/core/validation/validators';
import { fetchAtgConfig } from '#/customer/session/twoStepCheck';
import { getWPPaymentTransactionId } from '#/payment/paymentCalls';
import { PAYPAGE_SUCCESS_CODE, postPayPage } from '#/payment/processor/payPage';
import { TRY_LATER } from '#/payment/processor/protectCard';

/** Why an order can't be placed, for the customer. Nothing has been ordered. */
export class OrderProblem extends Error {}

const FALLBACK = 'Something went wrong';

export async function loadConfiguration() {
  const configuration = (await fetchAtgConfig())?.data?.response?.qfConfiguration;
  if (!configuration) throw new OrderProblem(TRY_LATER);
  return configuration;
}

type Payer = { cvv: string; email: string; agreedTotal?: number };

/** What the gateway wants to be sent for an order, after the card processor has seen the security code. */
export async function prepareCommit({ cvv, email, agreedTotal }: Payer, configuration: Partial<QfConfiguration>) {
  const orderId = await findOrderId(agreedTotal);
  if (cvv && configuration.enableWPPGPhase2) return confirmByPayPage(cvv, orderId, configuration);
  return { cvvRequired: cvv !== '', allowEmptyOrders: true, rentalTerms: false, cvv, orderId, email };
}

async function findOrderId(agreedTotal?: number) {
  const reply = await settle(getOrderDetails());
  const { success, errorMessage } = validateGetOrderDetails(reply);
  const order = reply.data?.order;
  if (!success || !order?.id) throw new OrderProblem(errorMessage || FALLBACK);
  // The gateway would place an empty order, too: after a lost reply, for one.
  if (order.commerceItems.length === 0) {
    useCartContext.getState().refreshCart();
    throw new OrderProblem('There is nothing left to order. Check your e-mail or order history.');
  }
  // A speed, an address or another phone of the customer may have changed it since they pressed the button.
  if (agreedTotal !== undefined && order.priceInfo && order.priceInfo.total !== agreedTotal) {
    await useCartContext.getState().refreshCart();
    throw new OrderProblem('The total of your order has changed. Please check it before you place your order.');
  }
  return order.id;
}

/** The gateway gets a token in place of the code. */
async function confirmByPayPage(cvv: string, orderId: string, payPage: Partial<QfConfiguration>) {
  const reply = await settle(getWPPaymentTransactionId());
  const { success, errorMessage } = validateWPPaymentTransactionId(reply);
  const id = reply.data?.response?.paymentTransactionId;
  if (!success || !id) throw new OrderProblem(errorMessage || FALLBACK);

  const answer = await postPayPage(payPage, { id, cvv, orderId, checkoutIdMode: 'true' });
  if (answer?.response !== PAYPAGE_SUCCESS_CODE) throw new OrderProblem(answer?.message || TRY_LATER);
  return { cvv: answer.checkoutId, eProtectId: id, cvvRequired: true };
}
