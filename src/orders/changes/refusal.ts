import { change, type Outcome, problemOf } from '#/core/change';
import type { ApiResponse } from '#/core/http/apiResponse';
import type { ValidationResult } from '#/core/validation/validateAPIResponse';
import { getSubmittedOrder } from '../orderCalls';
import { normalizePlacedOrder, type OrderDetailsRecord } from '../placedOrder';
import { orderEmail } from '../rules';

/** Why a change of a placed order was refused, for the customer; null when it has been made. */
export type Refusal = string | null;

export const REFUSED = 'Order cannot be updated at this time.';
const NO_ANSWER = 'We got no answer, so your order may have changed all the same.';

type OrderChange<Body> = {
  send: () => Promise<ApiResponse<Body>>;
  /** Whether an order shows that the change has been made, if it can show that: after a lost reply it is looked up. */
  isIn: (order: OrderDetailsRecord) => boolean | undefined;
  judge?: (reply: ApiResponse<Body>) => ValidationResult;
};

export const changeOrder = <Body>(order: OrderDetailsRecord, { send, isIn, judge }: OrderChange<Body>) =>
  change(send, {
    judge,
    async hasHappened() {
      const { ok, data } = await getSubmittedOrder(orderEmail(order), order.orderNumber, 'MyAccount');
      const present = ok && normalizePlacedOrder(order, data, {});
      return present ? isIn(present) : undefined;
    },
  });

export function refusalIn(outcome: Outcome): Refusal {
  if (outcome.kind === 'done') return null;
  return (outcome.kind === 'unknown' ? outcome.reason || NO_ANSWER : problemOf(outcome, REFUSED)) ?? REFUSED;
}
