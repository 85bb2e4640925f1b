/*
 * Takes the order through its last two requests. `checkout` forgets the stored reply, sends the
 * quantities and stores the new reply if it is ok; `commitOrder` only posts the order and touches
 * no storage.
 */
import type { OrderReply } from '#/cart/order/orderReply';
import { CommerceEndpoints } from '#/core/gateway/commerceEndpoints';
import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';
import type { ApiRequestOptions } from '#/core/http/apiResponse';
import { logDanger } from '#/core/log/console';
import { crashReporter } from '#/platform/crashReporter';
import { clearCheckoutStateFromLocalStorage, saveCheckoutStateToLocalStorage } from './lastCheckoutReply';

/** Starts the checkout with the quantity of each product. The device keeps the reply of the last one that worked. */
export async function checkout(quantitiesByEan: Record<string, number>) {
  try {
    // Has to come before the request: a checkout that is refused or raises then leaves no older
    // reply behind. A failed removal is logged and doesn't stop the checkout.
    await clearCheckoutStateFromLocalStorage();
    const reply = await commercePost<OrderReply>(CommerceEndpoints.CHECKOUT, quantitiesByEan);
    // Not awaited, so the reply doesn't wait for the device; a failed write is logged inside.
    if (reply.ok) saveCheckoutStateToLocalStorage(reply.data);
    return reply;
  } catch (error) {
    logDanger(`Error: ${error}`);
    crashReporter.error(error, 'CHECKOUT');
    throw error;
  }
}

export type PlacedOrderReply = CommerceReply<{
  QFOrderId: string;
  order: {
    commerceItemCount?: number;
    priceInfo?: { total: number };
    commerceItems?: { giftItem?: boolean }[];
    paymentGroups?: { amount: number; giftCardNumber?: string }[];
  };
}>;

export const commitOrder = (order: object, options: Pick<ApiRequestOptions, 'awaitedBy' | 'mayLeave'> = {}) =>
  commercePost<PlacedOrderReply>(CommerceEndpoints.COMMIT_ORDER, order, options);
