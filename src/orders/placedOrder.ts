import { isDigital } from '#/catalog/vocabulary';
import { asNumber, type Example, needed, readList, shapedLike } from '#/core/http/records';
import type {
  OrderAddress,
  PickupStatusReply,
  PlacedOrderReply,
  RawLine,
  RawParcel,
  RawPlacedOrder,
  RawShippingGroup,
} from './placedOrderReply';

/** One line of a placed order. */
export type OrderItem = {
  ean: string;
  name: string;
  orderStatus?: string;
  /** When it is to arrive. */
  deliveryDate?: string;
  shipDate?: string;
  /** Of the parcel in which it travels. */
  trackingNumber?: string;
  quantity?: number;
  itemPrice?: number;
  isElectronic: boolean;
  isMembership: boolean;
  skuType: string;
  eligibleForCancel: boolean;
  commerceItemId: string;
};

/** What reaches the customer together: a delivery, what waits in a store, or what is sent electronically. */
export type OrderShippingGroup = {
  shippingGroupID?: string;
  electronic: boolean;
  bopis: boolean;
  /** Where it is picked up. */
  storeId?: string;
  /** Of a shipment that can be followed as a whole. */
  trackingNumber?: string;
  items: OrderItem[];
};

/** The money of a placed order, in dollars. */
export type SubmittedOrderTotals = {
  itemCount: number;
  subtotal?: number;
  total?: number;
  discountAmount?: number;
  shippingAmount?: number;
  taxAmount?: number;
  giftWrapAmount?: number;
  pickUpInStore: boolean;
  rewardsApplied?: number;
  ecoFee?: number;
};

/** A placed order. */
export type OrderDetailsRecord = {
  /** As it was asked for. */
  orderNumber: string;
  /** The address with which it was looked up. */
  email?: string;
  /** The shop's own id of the order, which its changes are sent with. */
  atgOrderId: string;
  orderDate?: string;
  orderStatus: string;
  summary: SubmittedOrderTotals;
  shippingAddress?: OrderAddress | null;
  billingAddress?: OrderAddress | null;
  groups: OrderShippingGroup[];
  /** The parcels of the first group. Each line knows its own. */
  trackingInfo?: RawParcel[] | null;
  cardType?: string;
  cardLastDigits: string;
  /** Paid by a credit of an audiobook subscription. */
  creditPurchase: boolean;
  /** What is charged to anything but gift cards. */
  orderPrice?: number;
  giftCardAmount?: number;
  giftCardNumber?: string;
};

/** What is known of an order before it has been loaded. */
export type OrderToLoad = { orderNumber: string; orderStatus?: string };

const orderExample: Example<RawPlacedOrder> = {
  orderSubmitteddate: '',
  orderSubtotal: 0,
  orderTotal: 0,
  orderdiscount: 0,
  ordershippingCost: 0,
  orderTax: 0,
  orderGiftWarpcharges: 0,
  rewardsApplied: 0,
  orderEcofee: 0,
};

const paymentExample = { cardType: '', cardNumber: '', authorizationAmount: 0 };

/** The order in a reply; null when it holds none. */
export function normalizePlacedOrder(
  { orderNumber, orderStatus }: OrderToLoad,
  reply: PlacedOrderReply | null,
  pickupStatuses: Record<string, string>,
): OrderDetailsRecord | null {
  const rawOrder = rawOrderIn(reply);
  if (!rawOrder) return null;
  const order = shapedLike(rawOrder, orderExample);
  const rawGroups = order.QFOrderShippingGroup ?? [];
  const groups = readList(rawGroups, (group) => normalizeOrderDetails(group, pickupStatuses));
  const payments = readList(order.QFOrderPayments, (payment) => shapedLike(payment, paymentExample));
  const giftCard = payments.find((payment) => payment.giftCard);
  return {
    orderNumber,
    atgOrderId: reply?.response?.atgOrderId ?? '',
    orderDate: order.orderSubmitteddate,
    orderStatus: statusOf(rawGroups) || orderStatus || '',
    summary: totalsOf(order, groups),
    shippingAddress: order.shippingAddress,
    billingAddress: order.billingAddress,
    groups,
    trackingInfo: rawGroups[0]?.QFOrderDO,
    cardType: payments[0]?.cardType,
    cardLastDigits: payments[0]?.cardNumber?.slice(-4) ?? '',
    creditPurchase: Boolean(payments[0]?.audiobookCreditSubscription),
    orderPrice: payments.find((payment) => !payment.giftCard)?.authorizationAmount,
    ...(giftCard && { giftCardAmount: giftCard.authorizationAmount, giftCardNumber: giftCard.cardNumber }),
  };
}

const rawOrderIn = (reply: PlacedOrderReply | null) =>
  reply?.response?.maOrderDetails ?? reply?.response?.qfOrderDetails;

/** The number under which a store keeps something of the order; nothing when none does. */
export function pickupNumberIn(reply: PlacedOrderReply | null) {
  const order = rawOrderIn(reply);
  return order?.QFOrderShippingGroup?.some(({ bopis }) => bopis) ? order.orderNumber : undefined;
}

/** How far the store is with each product. */
export const pickupStatusesIn = (reply: PickupStatusReply | null): Record<string, string> =>
  Object.fromEntries(
    readList(reply?.response?.bOPISOrderDetails?.orderLines, ({ ean, itemStatus }) => [
      needed(ean),
      itemStatus?.[0]?.quantityStatus ?? '',
    ]),
  );

/** The first status that is not "Canceled", or that when there is no other. */
function statusOf(groups: RawShippingGroup[]) {
  const statuses = groups
    .flatMap(({ QFOrderLineItem, QFOrderDO }) =>
      QFOrderLineItem?.length ? QFOrderLineItem : (QFOrderDO?.[0]?.QFOrderLineItem ?? []),
    )
    .flatMap(({ lineStatus }) => lineStatus || []);
  return statuses.find((status) => status !== 'Canceled') ?? statuses[0];
}

const totalsOf = (order: RawPlacedOrder, groups: OrderShippingGroup[]): SubmittedOrderTotals => ({
  itemCount: groups.reduce((count, { items }) => count + items.length, 0),
  subtotal: order.orderSubtotal,
  total: order.orderTotal,
  discountAmount: order.orderdiscount,
  shippingAmount: order.ordershippingCost,
  taxAmount: order.orderTax,
  giftWrapAmount: order.orderGiftWarpcharges,
  pickUpInStore: groups.some(({ bopis }) => bopis),
  rewardsApplied: order.rewardsApplied,
  ecoFee: order.orderEcofee,
});

/** Lines that are in no parcel come first, then those of each parcel. */
function normalizeOrderDetails(group: RawShippingGroup, pickupStatuses: Record<string, string>): OrderShippingGroup {
  const { bopis = false, electronic = false, membership = false } = group;
  const parcels = group.QFOrderDO ?? [];
  const parcelOfDay = (day?: string) =>
    day ? parcels.findLast(({ shipDate, trackingNumber }) => trackingNumber && shipDate === day) : undefined;

  const lines = [
    ...(group.QFOrderLineItem ?? []).map((line) => ({ line, parcel: parcelOfDay(line.shipDate) })),
    ...parcels.flatMap((parcel) =>
      (parcel.QFOrderLineItem ?? []).map((line) => ({ line: { ...line, shipDate: parcel.shipDate }, parcel })),
    ),
  ];
  return {
    shippingGroupID: group.shippingGroupId,
    electronic,
    bopis,
    storeId: group.storeId,
    trackingNumber: group.trackingAvailable && group.showTracking ? group.trackingNumber : undefined,
    items: lines.map(({ line, parcel }) => ({
      ...normalizeItem(line),
      isMembership: membership,
      trackingNumber: parcel?.trackingNumber || undefined,
      orderStatus: (bopis && pickupStatuses[line.eanItemId ?? '']) || line.lineStatus,
    })),
  };
}

const normalizeItem = (line: RawLine) => ({
  ean: line.eanItemId ?? '',
  name: line.SKUItem?.displayName ?? '',
  deliveryDate: getValidDateString(line.promisedDeliveryDate),
  shipDate: getValidDateString(line.shipDate),
  quantity: asNumber(line.quantity),
  itemPrice: asNumber(line.itemPrice),
  isElectronic: isDigital(line.SKUType),
  skuType: line.SKUType ?? '',
  eligibleForCancel: Boolean(line.eligibleForCancel),
  commerceItemId: line.lineNumber ?? '',
});

/** A day without the time zone behind it. Read with that, it would be the day before in the Americas. */
export const getValidDateString = (text?: string) => text?.slice(0, -4).trim();
