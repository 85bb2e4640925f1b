import type { AddressRecord } from '#/addresses/addressCalls';
import type { GiftWithPurchase } from '#/catalog/productRecord';
import type { CommerceReply } from '#/core/gateway/commercePost';

/** The open order as the gateway sends it. Every call that changes much of it answers with the whole. */
export type OrderReply = CommerceReply<{
  order: OrderRecord;
  /** Markup. */
  shippingPromotions: { promotionMessage?: string; qualifierMessage?: string; stampMultiplierMessage?: string };
}>;

export type OrderRecord = {
  id: string;
  lastModifiedTime: number;
  commerceItemCount: number;
  bopisOnlyOrder?: boolean;
  priceInfo: Record<'amount' | 'total' | 'shipping' | 'tax' | 'discountAmount', number> & { currencyCode: string };
  commerceItems: OrderLine[];
  relationships?: ShippingRelationship[];
  shippingGroups?: ShippingGroupRecord[];
  paymentGroups?: PaymentGroupRecord[];
  couponCodes?: string[] | Record<string, string>;
  bookFairId?: string;
  taxExempt?: boolean;
};

/** A line of the open order. */
export type OrderLine = {
  id: string;
  /** The product's EAN; `productId` has "prd" in front of it. */
  catalogRefId: string;
  productId: string;
  quantity: number;
  /** The customer fetches it from a store. */
  bopisItem?: boolean;
  /** "giftWrapCommerceItem" for the paper around another line. */
  commerceitemclasstype?: string;
  priceInfo?: LinePriceRecord;
  giftItem?: boolean;
  hasGiftWrap?: boolean;
  userEnteredGiftMessage?: boolean;
  giftMessage?: string;
  giftCardAmount?: number;
  giftCardSendFrom?: string;
  giftCardSendTo?: string;
  giftCardMessage?: string;
  gwp?: GiftWithPurchase;
  /** On a product with a protection plan: the id of the plan's line, in spite of the name. */
  protectionPlanItem?: { originalItemId: string };
};

type LinePriceRecord = {
  amount: number;
  listPrice: number;
  /** 0 when the product isn't on sale. */
  salePrice: number;
  discounted: boolean;
  currentPriceDetailsSorted?: { detailedUnitPrice: number }[];
  adjustments?: { adjustmentDescription: string; totalAdjustment: number; quantityAdjusted: number }[];
};

/** How many of a line go with which parcel. */
export type ShippingRelationship = {
  id: string;
  relationshipType: string;
  shippingGroupId: string;
  commerceItemId: string;
  quantity: number;
};

export type ShippingGroupRecord = {
  id: string;
  /** "hardgoodShippingGroup" for what is shipped, "bopisHardgoodShippingGroup" for what is picked up, and others. */
  shippingGroupClassType: string;
  shippingMethod?: string;
  storeId?: string;
  storeName?: string;
  shippingAddress?: AddressRecord | null;
  proxyName?: string;
  proxyEmail?: string;
  proxyPhone?: string;
  shipTextPhone?: string;
  specialInstructions?: string;
  /** A group without adjustments holds nothing. */
  priceInfo?: { adjustments?: unknown[] };
};

type PaymentGroupRecord = {
  id: string;
  paymentMethod: string;
  amount: number;
  giftCardNumber?: string;
  /** The last four digits. */
  creditCardNumber?: string;
  creditCardType?: string;
  billingAddress?: AddressRecord;
};

/** What the gateway tells of the same order in a second reply: notes about its lines, and what is missing. */
export type GenericOrderReply = CommerceReply<{ order: GenericOrderRecord }>;

export type GenericOrderRecord = {
  /** Checkout compares this text; nothing is wrong as long as there is none. */
  shippingBillingErrorCheckout?: string;
  rentalEmagazineErrorCheckout?: string;
  membershipError?: string;
  cartStockAvailableHeaderErrorMsg?: string;
  cartItemStockAvailableErrorMsgs?: string[];
  commerceItems?: GenericLine[];
};

export type GenericLine = {
  id: string;
  stockStatus?: string;
  saveForLaterAvailable?: boolean;
  giftWrapEligible?: boolean;
  /** Markup. */
  promotionCartMessage?: string;
  /** "Arrives: Friday, May 3" */
  deliveryPromiseMsg?: string;
  deliveryPromiseNoteCheckout?: string;
  /** Only a free gift has it. */
  gwpFreeItemCart?: string;
};

/** What an order costs. */
export type OrderSummaryReply = CommerceReply<unknown, { orderSummaryDetails: OrderSummaryRecord }>;

export type OrderSummaryRecord = {
  orderTotal?: number;
  orderRawSubtotal?: number;
  estimatedShipping?: number;
  estimatedTax?: number;
  giftWrapItemPrice?: number;
  discounts?: number;
  /** "free", or empty when nothing is picked up. */
  pickUpInStore?: string;
  taxExemptError?: string | null;
  /** Amounts by card number. */
  appliedGiftCardDetails?: Record<string, number> | null;
  caRecyclingFee?: number;
  rewardsApplied?: number;
};
