import { useShopContext } from '#/checkout/ShopContext';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { validateisCvvRequired, validateWPPaymentTransactionId } from '#/core/validation/validators';
import { fetchAtgConfig } from '#/customer/session/twoStepCheck';
import { getWPPaymentTransactionId, isCvvRequired } from '#/payment/paymentCalls';
import { PAYPAGE_SUCCESS_CODE, postPayPage } from '#/payment/processor/payPage';
import type { OrderDetailsRecord } from '../placedOrder';
import { orderEmail } from '../rules';
import type { Refusal } from './refusal';

/** Whether a change of a placed order needs its card's security code; null when the gateway doesn't say. */
export async function isCvvNeeded({ atgOrderId }: OrderDetailsRecord) {
  const question = isCvvRequired({ orderId: atgOrderId, isPostOrder: true });
  const reply = await question.catch(getStandardFailureAPIResponse);
  return validateisCvvRequired(reply).success && reply.data ? reply.data.cvvRequired === 'true' : null;
}

/** The transaction under which the card processor looks at a security code. */
export const beginTransaction = () => getWPPaymentTransactionId().catch(getStandardFailureAPIResponse);

/**
 * Has the card processor look at a security code, and gives the gateway what takes its place. When one of them refuses
 * and doesn't say why, `problem` is the refusal.
 */
export async function confirmCvv(
  order: OrderDetailsRecord,
  cvv: string,
  problem: string,
  transaction = beginTransaction(),
): Promise<Refusal> {
  const { orderNumber: orderId } = order;
  const begun = await transaction;
  const { success, errorMessage } = validateWPPaymentTransactionId(begun);
  const id = (success && begun.data?.response?.paymentTransactionId) || '';
  const payPage = (await fetchAtgConfig())?.data?.response?.qfConfiguration ?? {};
  const answer = await postPayPage(payPage, { id, checkoutIdMode: 'true', cvv, orderId });
  const token = answer?.response === PAYPAGE_SUCCESS_CODE && answer.checkoutId;
  const isConfirmed = token && (await attachCvv(order, { orderId, eProtectId: answer.id ?? id, cvv: token }));
  return isConfirmed ? null : errorMessage || problem;
}

/** Some changes name the order by its number, others by the shop's own id. */
type SeenCvv = { orderId: string; eProtectId: string /** What the card processor gave for it. */; cvv: string };

/** Whether the gateway takes the word of the card processor. */
export const attachCvv = (order: OrderDetailsRecord, seen: SeenCvv) =>
  useShopContext
    .getState()
    .addCVVToPostOrder({ isPostOrder: true, ...seen, email: orderEmail(order) })
    .catch(() => false);
