import { type Example, shapedLike } from '#/core/http/records';
import type { OrderSummaryRecord, OrderSummaryReply } from './orderReply';

/** What the open order costs, line by line of the receipt. */
export type CartOrderSummary = {
  total: number;
  subtotal: number;
  /** What coupons and memberships take off. */
  discountAmount: number;
  rewardsApplied: number;
  giftWrapAmount: number;
  shippingAmount: number;
  /** "free", or empty when nothing is picked up. */
  pickUpInStore: string;
  taxAmount: number;
  taxExemptError?: string;
  /** What each gift card pays, by its number. */
  appliedGiftCardDetails: Record<string, number>;
  caRecyclingFee: number;
};

const example: Example<OrderSummaryRecord> = {
  orderTotal: 0,
  orderRawSubtotal: 0,
  estimatedShipping: 0,
  estimatedTax: 0,
  giftWrapItemPrice: 0,
  discounts: 0,
  caRecyclingFee: 0,
  rewardsApplied: 0,
};

/** A sum that the gateway leaves out is nothing to pay. */
export function normalizeShopOrderSummaryResponseData(body?: OrderSummaryReply | null): CartOrderSummary {
  const record = shapedLike(body?.response?.orderSummaryDetails ?? {}, example);
  return {
    total: record.orderTotal ?? 0,
    subtotal: record.orderRawSubtotal ?? 0,
    discountAmount: record.discounts ?? 0,
    rewardsApplied: record.rewardsApplied ?? 0,
    giftWrapAmount: record.giftWrapItemPrice ?? 0,
    shippingAmount: record.estimatedShipping ?? 0,
    pickUpInStore: record.pickUpInStore ?? '',
    taxAmount: record.estimatedTax ?? 0,
    taxExemptError: record.taxExemptError || undefined,
    appliedGiftCardDetails: record.appliedGiftCardDetails ?? {},
    caRecyclingFee: record.caRecyclingFee ?? 0,
  };
}
