import { fetchAtgConfig } from '#/auth/session/twoStepCheck';
import { useShopContext } from '#/checkout/ShopContext';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { validateisCvvRequired } from '#/core/validation/validators';
import { getWPPaymentTransactionId, isCvvRequired } from '#/payment/paymentCalls';
import { PAYPAGE_SUCCESS_CODE, postPayPage } from '#/payment/processor/payPage';
import type { OrderDetailsRecord } from '../placedOrder';
import { orderEmail } from '../rules';

/** Whether a change of a placed order needs its card's security code; null when the gateway doesn't say. */
export async function isCvvNeeded({ atgOrderId }: OrderDetailsRecord) {
  const question = isCvvRequired({ orderId: atgOrderId, isPostOrder: true });
  const reply = await question.catch(getStandardFailureAPIResponse);
  return validateisCvvRequired(reply).success && reply.data ? reply.data.cvvRequired === 'true' : null;
}

/** Has the card processor look at a security code, and gives the gateway what takes its place. False when one refuses. */
export async function confirmCvv(order: OrderDetailsRecord, cvv: string) {
  const { orderNumber } = order;
  const transaction = await getWPPaymentTransactionId().catch(getStandardFailureAPIResponse);
  const id = transaction.data?.response?.paymentTransactionId ?? '';
  const payPage = (await fetchAtgConfig())?.data?.response?.qfConfiguration ?? {};
  const answer = await postPayPage(payPage, { id, checkoutIdMode: 'true', cvv, orderId: orderNumber });
  if (answer?.response !== PAYPAGE_SUCCESS_CODE || !answer.checkoutId) return false;
  return useShopContext
    .getState()
    .addCVVToPostOrder({
      isPostOrder: true,
      orderId: orderNumber,
      eProtectId: id,
      cvv: answer.checkoutId,
      email: orderEmail(order),
    })
    .catch(() => false);
}
