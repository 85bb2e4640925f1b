import type { PlacedOrderReply } from '#/cart/calls/checkoutCalls';
import type { ApiResponse } from '#/core/http/apiResponse';
import { htmlToText } from '#/core/validation/htmlToText';

/** What has become of an order that was sent to the gateway. */
export type CommitOutcome =
  | { kind: 'placed'; number: string; order: PlacedOrderReply['order'] }
  | { kind: 'refused'; code?: string; message: string }
  /** It may have been placed all the same. */
  | { kind: 'unknown'; message: string };

const NOT_CONFIRMED = 'We could not confirm your order. Check your e-mail or order history before you try again.';
const SOMETHING_WRONG = 'Something went wrong with the order, please try again later!';

export function outcomeOf({ ok, data }: ApiResponse<PlacedOrderReply>): CommitOutcome {
  const { response, QFOrderId, order, formError, formExceptions = [] } = data ?? {};
  if (ok && response?.success) {
    return QFOrderId ? { kind: 'placed', number: QFOrderId, order } : { kind: 'unknown', message: SOMETHING_WRONG };
  }
  if (response?.message) return { kind: 'refused', code: response.code, message: htmlToText(response.message) };
  if (formError) {
    const messages = formExceptions.map(({ localizedMessage = '' }) => ` ${htmlToText(localizedMessage)}`);
    return { kind: 'refused', message: messages.join('').trimEnd() || SOMETHING_WRONG };
  }
  return { kind: 'unknown', message: NOT_CONFIRMED };
}

/** What is charged to cards. */
export const chargedTotalOf = (order: PlacedOrderReply['order']) =>
  (order?.paymentGroups ?? [])
    .filter(({ giftCardNumber }) => !giftCardNumber)
    .reduce((sum, { amount }) => sum + amount, 0);
