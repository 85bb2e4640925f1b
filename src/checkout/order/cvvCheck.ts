import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { remember } from '#/core/remember';
import { validateisCvvRequired } from '#/core/validation/validators';
import { isCvvRequired } from '#/payment/paymentCalls';
import type { Agreement } from './agreement';

/** What the gateway says for one way to pay an order. It may want another card confirmed, or another sum. */
const answers = remember(
  (awaitedBy, orderId: string, _payment: string) =>
    isCvvRequired({ orderId }, awaitedBy).catch(getStandardFailureAPIResponse),
  { goodForMinutes: 5, isGood: (reply) => validateisCvvRequired(reply).success },
);

const paymentOf = ({ selectedCard, discounts, total }: Agreement) =>
  JSON.stringify([selectedCard, discounts.giftCards, total]);

/** Asks ahead of the press whether the customer will have to confirm their card. */
export const prepareCvvCheck = (order: Agreement) => void answers.get('page', order.id, paymentOf(order));

/** Each attempt has an answer of its own: after a refusal the gateway may see it differently. */
export const checkCvv = (order: Agreement) =>
  answers.spend(
    async (reply) => reply,
    () => false,
    order.id,
    paymentOf(order),
  );
