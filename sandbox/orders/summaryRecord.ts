import type { Customer } from '../customers/customer';
import type { Order } from './order';
import { totalsOf } from './totals';

/** The money block of an order. */
export function summaryRecord(order: Order, customer: Customer | null) {
  const totals = totalsOf(order, customer);
  return {
    orderRawSubtotal: totals.subtotal,
    discounts: totals.discount,
    rewardsApplied: 0,
    giftWrapItemPrice: totals.giftWrap,
    estimatedShipping: totals.shipping,
    pickUpInStore: order.lines.some(({ isPickup }) => isPickup) ? 'free' : '',
    estimatedTax: totals.tax,
    taxExemptError: null,
    appliedGiftCardDetails: totals.giftCards,
    caRecyclingFee: 0,
    orderTotal: totals.toPay,
  };
}
