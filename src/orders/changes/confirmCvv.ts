import { change } from '#/core/change';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { validateisCvvRequired } from '#/core/validation/validators';
import { fetchAtgConfig } from '#/customer/session/twoStepCheck';
import { addCvv, isCvvRequired } from '#/payment/paymentCalls';
import { openPaymentTransaction } from '#/payment/processor/paymentTransaction';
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

/**
 * Has the card processor look at a security code, and gives the gateway what takes its place. When one of them refuses
 * and doesn't say why, `problem` is the refusal.
 */
export async function confirmCvv(
  order: OrderDetailsRecord,
  cvv: string,
  problem: string,
  transaction = openPaymentTransaction(order.orderNumber),
): Promise<Refusal> {
  const { orderNumber: orderId } = order;
  const begun = await transaction;
  const id = (begun.isOpen && begun.id) || '';
  const payPage = (await fetchAtgConfig())?.data?.response?.qfConfiguration ?? {};
  const answer = await postPayPage(payPage, { id, checkoutIdMode: 'true', cvv, orderId });
  const token = answer?.response === PAYPAGE_SUCCESS_CODE && answer.checkoutId;
  const isConfirmed = token && (await attachCvv(order, { orderId, eProtectId: answer.id ?? id, cvv: token }));
  return isConfirmed ? null : (!begun.isOpen && begun.message) || problem;
}

/** Some changes name the order by its number, others by the shop's own id. */
type SeenCvv = { orderId: string; eProtectId: string /** What the card processor gave for it. */; cvv: string };

/** Whether the gateway takes the word of the card processor. After that it wants the code no more. */
export async function attachCvv(order: OrderDetailsRecord, seen: SeenCvv) {
  const outcome = await change(() => addCvv({ isPostOrder: true, ...seen, email: orderEmail(order) }), {
    judge: ({ ok }) => ({ success: ok }),
    async hasHappened() {
      const isNeeded = await isCvvNeeded(order);
      return isNeeded === null ? undefined : !isNeeded;
    },
  });
  return outcome.kind === 'done';
}
