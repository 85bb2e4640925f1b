import type { AddressRecord } from '#/addresses/addressCalls';
import type { CommerceReply } from '#/core/gateway/commercePost';

// Placed orders in the gateway's own spelling. Only `placedOrder.ts` reads them.

export type RawLine = {
  eanItemId?: string;
  SKUItem?: { displayName?: string };
  SKUType?: string;
  lineStatus?: string;
  quantity?: number;
  itemPrice?: number;
  /** Like all days here, with a time zone of four characters at its end. */
  promisedDeliveryDate?: string;
  shipDate?: string;
  eligibleForCancel?: boolean;
  lineNumber?: string;
};

export type RawParcel = { shipDate?: string; trackingNumber?: string; QFOrderLineItem?: RawLine[] | null };

export type RawShippingGroup = {
  shippingGroupId?: string;
  electronic?: boolean;
  bopis?: boolean;
  storeId?: string;
  membership?: boolean;
  trackingAvailable?: boolean;
  showTracking?: boolean;
  trackingNumber?: string;
  shippingGroupHeading?: string;
  /** "NXD" for what isn't shipped. */
  shipVia?: string;
  /** Where it goes; of the store, for what is picked up. */
  QFOrderAddress?: OrderAddress | null;
  /** Somebody else who picks it up. */
  proxyCustFullName?: string;
  /** Lines that are in no parcel yet. */
  QFOrderLineItem?: RawLine[] | null;
  QFOrderDO?: RawParcel[] | null;
};

/** An address of a placed order. */
export type OrderAddress = AddressRecord & { email?: string };

export type RawPlacedOrder = {
  orderNumber: string;
  orderSubmitteddate?: string;
  orderSubtotal?: number;
  orderTotal?: number;
  orderdiscount?: number;
  ordershippingCost?: number;
  orderTax?: number;
  orderGiftWarpcharges?: number;
  rewardsApplied?: number;
  orderEcofee?: number;
  shippingAddress?: OrderAddress | null;
  billingAddress?: OrderAddress | null;
  QFOrderPayments?: {
    cardType?: string;
    cardNumber?: string;
    giftCard?: boolean;
    authorizationAmount?: number;
    audiobookCreditSubscription?: boolean;
  }[];
  QFOrderShippingGroup?: RawShippingGroup[];
};

export type PlacedOrderReply = CommerceReply<
  unknown,
  { maOrderDetails: RawPlacedOrder | null; qfOrderDetails: RawPlacedOrder | null; atgOrderId: string }
>;

export type PickupStatusReply = CommerceReply<
  unknown,
  { bOPISOrderDetails: { orderLines?: { ean: string; itemStatus?: { quantityStatus?: string }[] }[] } }
>;
