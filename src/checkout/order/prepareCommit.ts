import type { QfConfiguration } from '#/core/config/gatewayConfiguration';
import { fetchAtgConfig } from '#/customer/session/twoStepCheck';
import { withPaymentTransaction } from '#/payment/processor/paymentTransaction';
import { PAYPAGE_SUCCESS_CODE, postPayPage } from '#/payment/processor/payPage';
import { TRY_LATER } from '#/payment/processor/protectCard';
import { OrderProblem } from './orderProblem';

const FALLBACK = 'Something went wrong';

export async function loadConfiguration() {
  const configuration = (await fetchAtgConfig())?.data?.response?.qfConfiguration;
  if (!configuration) throw new OrderProblem(TRY_LATER);
  return configuration;
}

type Payer = { cvv: string; email: string; orderId: string };

/** What the gateway wants to be sent for an order, after the card processor has seen the security code. */
export async function prepareCommit({ cvv, email, orderId }: Payer, configuration: Partial<QfConfiguration>) {
  if (cvv && configuration.enableWPPGPhase2) return confirmByPayPage(cvv, orderId, configuration);
  return { cvvRequired: cvv !== '', allowEmptyOrders: true, rentalTerms: false, cvv, orderId, email };
}

/** The gateway gets a token in place of the code. */
async function confirmByPayPage(cvv: string, orderId: string, payPage: Partial<QfConfiguration>) {
  const { id, answer } = await withPaymentTransaction(
    async (transaction) => {
      if (!transaction.isOpen) throw new OrderProblem(transaction.message || FALLBACK);
      if (!transaction.id) throw new OrderProblem(FALLBACK);
      const { id } = transaction;
      return { id, answer: await postPayPage(payPage, { id, cvv, orderId, checkoutIdMode: 'true' }) };
    },
    (seen) => seen.answer !== null && seen.answer.response !== PAYPAGE_SUCCESS_CODE,
    orderId,
  );
  if (answer?.response !== PAYPAGE_SUCCESS_CODE) throw new OrderProblem(answer?.message || TRY_LATER);
  return { cvv: answer.checkoutId, eProtectId: id, cvvRequired: true };
}
