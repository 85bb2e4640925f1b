import { getOrderDetails } from '#/cart/calls/cartCalls';
import { commitOrder, type PlacedOrderReply } from '#/cart/calls/checkoutCalls';
import { change, NOT_ARRIVED } from '#/core/change';
import { type ApiResponse, getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { htmlToText } from '#/core/validation/htmlToText';
import type { ValidationResult } from '#/core/validation/validateAPIResponse';
import { customerId } from '#/customer/customer';
import { accountEmailSelector } from '#/customer/selectors';
import { getOrderHistory, getSubmittedOrder } from '#/orders/orderCalls';

/** What has become of an order that was sent to the gateway. */
export type CommitOutcome =
  /** Without its record when the reply got lost, and the customer's orders have told. */
  | { kind: 'placed'; number: string; order?: PlacedOrderReply['order'] }
  | { kind: 'refused'; code?: string; message: string }
  /** It may have been placed all the same. */
  | { kind: 'unknown'; message: string };

const NOT_CONFIRMED = 'We could not confirm your order. Check your e-mail or order history before you try again.';
const SOMETHING_WRONG = 'Something went wrong with the order, please try again later!';

/** Sends an order, within a turn that was taken for it. Gives nothing when it has never left. */
export async function commit(
  order: object,
  orderId: string,
  mayLeave: () => boolean,
): Promise<CommitOutcome | undefined> {
  let number: string | undefined;
  const outcome = await change(() => commitOrder(order, { awaitedBy: 'turn', mayLeave }), {
    judge: judgeCommit,
    async hasHappened() {
      number = await findPlacedOrder(orderId);
      // One that isn't there yet may still be under way.
      return number ? true : undefined;
    },
  });
  if (outcome.kind === 'done') {
    number ??= outcome.data?.QFOrderId;
    return number
      ? { kind: 'placed', number, order: outcome.data?.order }
      : { kind: 'unknown', message: SOMETHING_WRONG };
  }
  if (outcome.kind === 'refused' && outcome.code === NOT_ARRIVED) return;
  if (outcome.kind === 'refused' && (await isOrderGone(orderId))) {
    // Nobody can refuse it any more: it was sent twice on its way, and this is the answer to the second one.
    number = await findPlacedOrder(orderId).catch(() => undefined);
    return number ? { kind: 'placed', number } : { kind: 'unknown', message: NOT_CONFIRMED };
  }
  if (outcome.kind === 'refused' && outcome.reason) {
    return { kind: 'refused', code: outcome.code, message: outcome.reason };
  }
  return { kind: 'unknown', message: (outcome.kind === 'unknown' && outcome.reason) || NOT_CONFIRMED };
}

/** A reply that holds neither an order nor a reason says nothing. */
function judgeCommit({ ok, data }: ApiResponse<PlacedOrderReply>): ValidationResult {
  const { response, formError, formExceptions = [] } = data ?? {};
  if (ok) return { success: true };
  if (response?.message) {
    return { success: false, errorCode: response.code, errorMessage: htmlToText(response.message) };
  }
  if (!formError) return { success: false };
  const messages = formExceptions.map(({ localizedMessage = '' }) => ` ${htmlToText(localizedMessage)}`);
  return { success: false, errorMessage: messages.join('').trimEnd() || SOMETHING_WRONG };
}

/** Another one is open by now. */
async function isOrderGone(orderId: string) {
  const { data } = await getOrderDetails('turn').catch(getStandardFailureAPIResponse);
  const openId = data?.order?.id;
  return openId !== undefined && String(openId) !== orderId;
}

/** The number of a placed order, by the id that it had as an open one. Guests have no list in which it could be found. */
async function findPlacedOrder(orderId: string) {
  const profileId = customerId();
  if (!profileId) return undefined;
  const history = await getOrderHistory(profileId, false, 'turn');
  const latest = history.data?.response?.orderHistoryList?.[0]?.orderNumber;
  if (!latest) return undefined;
  const { data } = await getSubmittedOrder(accountEmailSelector(), latest, 'ThankYou', 'turn');
  return data?.response?.atgOrderId === orderId ? latest : undefined;
}

/** What is charged to cards. */
export const chargedTotalOf = (order: PlacedOrderReply['order']) =>
  (order?.paymentGroups ?? [])
    .filter(({ giftCardNumber }) => !giftCardNumber)
    .reduce((sum, { amount }) => sum + amount, 0);
