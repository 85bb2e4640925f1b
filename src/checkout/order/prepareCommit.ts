/*
 * Gathers what must be known before an order can leave: the gateway's configuration, then the body
 * of the commit. An OrderProblem thrown on the way ends the attempt in sendOrder before anything
 * is committed, and its message can reach the customer.
 */
import type { QfConfiguration } from '#/core/config/gatewayConfiguration';
import { fetchAtgConfig } from '#/customer/session/twoStepCheck';
import { withPaymentTransaction } from '#/payment/processor/paymentTransaction';
import { PAYPAGE_SUCCESS_CODE, postPayPage } from '#/payment/processor/payPage';
import { NOT_PLACED, OrderProblem } from './orderProblem';

export async function loadConfiguration() {
  const configuration = (await fetchAtgConfig())?.data?.response?.qfConfiguration;
  if (!configuration) throw new OrderProblem(NOT_PLACED);
  return configuration;
}

type Payer = { cvv: string; email: string; orderId: string };

/** What the gateway wants to be sent for an order, after the card processor has seen the security code. */
export async function prepareCommit({ cvv, email, orderId }: Payer, configuration: Partial<QfConfiguration>) {
  // Without a code there is nothing to exchange, so an empty cvv takes the plain way even when the
  // flag is on.
  if (cvv && configuration.enableWPPGPhase2) return confirmByPayPage(cvv, orderId, configuration);
  return { cvvRequired: cvv !== '', allowEmptyOrders: true, rentalTerms: false, cvv, orderId, email };
}

/** The gateway gets a token in place of the code. */
async function confirmByPayPage(cvv: string, orderId: string, payPage: Partial<QfConfiguration>) {
  const { id, reply } = await withPaymentTransaction(async (transaction) => {
    if (!transaction.isOpen) throw new OrderProblem(transaction.message || NOT_PLACED);
    if (!transaction.id) throw new OrderProblem(NOT_PLACED);
    const { id } = transaction;
    // The id is handed out along with the reply, because eProtectId below needs it once the
    // transaction callback is over.
    return { id, reply: await postPayPage(payPage, { id, cvv, orderId, checkoutIdMode: 'true' }) };
  }, orderId);
  // A missing reply counts as a refusal too, and an empty message gives way to NOT_PLACED.
  if (reply?.response !== PAYPAGE_SUCCESS_CODE) throw new OrderProblem(reply?.message || NOT_PLACED);
  return { cvv: reply.checkoutId, eProtectId: id, cvvRequired: true };
}
