import type { AddressRecord } from '#/addresses/addressCalls';
import type { AvailabilityStatus } from '#/catalog/availability';
import type { GiftWithPurchase, ProductRecord } from '#/catalog/productRecord';
import type { StoreDetails } from '#/stores/storeDetails';
import type { ShippingRelationship } from './orderReply';

/** The customer's open order, as the gateway last told of it. */
export type CartData = {
  /** "0" as long as there is no order. */
  id: string;
  lastModified: number;
  /** The number at the cart's tab. */
  itemCount: number;
  priceInfo: CartPriceInfo;
  items: CartItemData[];
  /** The paper around some of the items. */
  giftWrapItems: CartItemData[];
  shippingRelationship: ShippingRelationship[];
  shippingGroups: ShippingGroup[];
  discounts: CartDiscounts;
  /** The payment card of the order. */
  selectedCard?: SelectedCartCard;
  giftCardBalanceListVO?: GiftCardBalanceEntry[];
  /** What concerns the whole order, one message a line. */
  orderLevelMessages?: string;
  /** How far it is to free shipping. */
  shippingMessage?: string;
  stampMultiplierMessage?: string;
  /** Every item is picked up in a store. */
  bopisOnlyOrder: boolean;
  cartStockAvailableHeaderErrorMsg?: string;
  cartItemStockAvailableErrorMsgs?: string[];
};

/** Something in the cart: a product, a protection plan or a free gift. */
export type CartItemData = {
  /** Names the line in every call about it. */
  id: string;
  ean: string;
  quantity: number;
  commerceitemclasstype?: string;
  /** Sent home; otherwise the customer fetches it from a store. */
  shipItem: boolean;
  /** The order's pickup store, the same for every line; empty when there is none. */
  storePickUp: string;
  storePickUpDetails: StoreDetails;

  /** For one piece. */
  unitAmount: number;
  totalAmount: number;
  /** 0 when the product isn't on sale. */
  salePrice: number;
  listPrice: number;
  discounted: boolean;
  /** What a promotion takes off one piece. */
  discountAmount: number;

  giftItem: boolean;
  hasGiftWrap: boolean;
  giftMessage: string;
  giftWrapEligible: boolean;
  giftWrapPrice?: number;
  giftMessageEligible?: boolean;
  giftable?: boolean;
  giftCardAmount?: number;
  giftCardSendFrom?: string;
  giftCardSendTo?: string;
  giftCardMessage?: string;

  /** The present that comes with the product. */
  gwp?: GiftWithPurchase;
  /** `originalItemId` is the id of the line of this product's protection plan. */
  protectionPlanItem?: { originalItemId: string };

  /** Markup. */
  promotionCartMessage: string;
  saveForLaterAvailable: boolean;
  stockStatus: string;
  /** False until the gateway has told when it arrives, as far as it knows. */
  isArrivalKnown: boolean;
  /** When it arrives: "Friday, May 3". */
  deliveryPromiseMsg?: string;
  /** The same in a whole sentence. */
  reviewPromiseMsg: string;
  deliveryPromiseNoteCheckout: string;
  /** What the cart says under the item, one message a line. */
  itemLevelMessages: string;
  /** The edition of a magazine, in parentheses. */
  reviewIssueMsg: string;

  /** Empty, like all that follows, while the product's record can't be had. */
  skuType: string;
  displayName?: string;
  displayAuthor?: string;
  parentFormat?: string;
  secondaryFormat?: string;
  freeShippingEligible?: boolean;
  deliveryPromiseDate?: string;
  deliveryMessage?: string;
  availabilityStatus: AvailabilityStatus;
  bookDetails?: ProductRecord;

  /** The customer has taken it out; the gateway hasn't answered yet. */
  isSafeDeleted: boolean;
};

export type CartPriceInfo = {
  amount: number;
  total: number;
  shipping: number;
  tax: number;
  discountAmount: number;
  currencyCode: string;
};

export type CartDiscounts = {
  giftCards: CartGiftCardPayment[];
  /** Empty codes when there is none. */
  promoCode: { code: string };
  bookfairId: { code: string };
  taxExempt: { value: boolean };
};

export type CartGiftCardPayment = {
  giftCardNumber?: string;
  paymentId: string;
  paymentMethod: string;
  discountAmount: number;
};

export type SelectedCartCard = {
  creditCardType?: string;
  /** The last four digits. */
  creditCardNumber: string;
  displayNumber: string;
  nameOnCard: string;
  billingAddress?: AddressRecord;
};

export type GiftCardBalanceEntry = {
  giftCardNumber: string;
  giftCardAmount: number;
  giftCardAppliedAmount: number;
  giftCardRemainingBalance: number;
  balanceRetrievalSuccess: boolean;
};

/** Some items that reach the customer in the same way. */
export type ShippingGroup = {
  id: string;
  shippingGroupType: string;
  selectedShippingMethod?: string;
  storeId?: string;
  shippingAddress?: AddressRecord & { storeName?: string };
  proxyName?: string;
  proxyEmail?: string;
  proxyPhoneNumber?: string;
  textNotificationPhoneNumber?: string;
  specialInstructions?: string;
  /** A group without adjustments holds nothing. */
  priceInfo?: { adjustments?: unknown[] };
};

/** The cart of somebody who hasn't chosen anything yet. */
export const initialCartState = (): CartData => ({
  id: '0',
  lastModified: 0,
  itemCount: 0,
  priceInfo: { amount: 0, discountAmount: 0, shipping: 0, tax: 0, total: 0, currencyCode: 'null' },
  items: [],
  giftWrapItems: [],
  shippingRelationship: [],
  shippingGroups: [],
  discounts: { giftCards: [], promoCode: { code: '' }, bookfairId: { code: '' }, taxExempt: { value: false } },
  bopisOnlyOrder: false,
});
