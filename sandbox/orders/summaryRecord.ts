/*
 * Renames the fresh totals of an order for display.
 */
import type { Customer } from '../customers/customer';
import type { Order } from './order';
import { totalsOf } from './totals';

/** The money block of an order. */
export function summaryRecord(order: Order, customer: Customer | null) {
  // The orderTotal below is what remains after gift cards: if they cover a total of 30.99, it
  // shows 0.
  const totals = totalsOf(order, customer);
  return {
    orderRawSubtotal: totals.subtotal,
    discounts: totals.discount,
    rewardsApplied: totals.rewards,
    giftWrapItemPrice: totals.giftWrap,
    estimatedShipping: totals.shipping,
    pickUpInStore: order.lines.some(({ isPickup }) => isPickup) ? 'free' : '',
    estimatedTax: totals.tax,
    taxExemptError: null,
    appliedGiftCardDetails: totals.giftCards,
    caRecyclingFee: totals.recyclingFee,
    orderTotal: totals.toPay,
  };
}
