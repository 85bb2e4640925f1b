import type { OrderSummaryReply } from './orderReply';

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

/** A sum that the gateway leaves out is nothing to pay. */
export function normalizeShopOrderSummaryResponseData(body?: OrderSummaryReply | null): CartOrderSummary {
  const record = body?.response?.orderSummaryDetails ?? {};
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
