/*
 * Writes a placed order as a record of its amounts, addresses, payments and shipping groups. The
 * amounts come from the totals stored with the order and are not worked out anew, so a later
 * change of prices leaves them alone. Each group merges its lines with a destination that depends
 * on its type. orderAccountRecord builds on the result and replaces the fields that depend on
 * progress.
 */
import { products } from '../catalogue/products';
import type { Address } from '../customers/customer';
import { addressRecord } from '../customers/records';
import { storeById } from '../stores/stores';
import type { Line, Order } from './order';
import type { PlacedOrder } from './placedOrders';
import { storeAddress } from './shippingGroupRecord';
import { type ShippingGroup, shippingGroupsOf } from './shippingGroups';

/** The gateway writes the days of placed orders with a time zone of four characters behind them. */
const day = (date: Date) => `${date.toLocaleDateString('en-US')} EST`;

/** An order that has been placed, as the account and the confirmation show it. */
export function placedOrderRecord({ number, placed, email, order, totals }: PlacedOrder) {
  const { shippingAddress, card } = order;
  // The credit card, if there is one, comes first with what the gift cards left to pay. Groups
  // without lines are dropped here, because shippingGroupsOf returns the one for ordinary goods
  // even when it is empty.
  return {
    orderNumber: number,
    orderSubmitteddate: day(placed),
    orderSubtotal: totals.subtotal,
    orderdiscount: totals.discount,
    ordershippingCost: totals.shipping,
    orderTax: totals.tax,
    orderGiftWarpcharges: totals.giftWrap,
    orderEcofee: totals.recyclingFee,
    rewardsApplied: totals.rewards,
    orderTotal: totals.total,
    shippingAddress: shippingAddress && addressWith(email, shippingAddress),
    billingAddress: card && addressWith(email, card.billingAddress),
    QFOrderPayments: [
      ...(card ? [payment(card.type, card.lastDigits, totals.toPay)] : []),
      ...Object.entries(totals.giftCards).map(([cardNumber, amount]) => payment('giftCard', cardNumber, amount)),
    ],
    QFOrderShippingGroup: shippingGroupsOf(order)
      .filter(({ lines }) => lines.length > 0)
      .map((group) => ({ ...groupRecord(group), ...destinationOf(group, order) })),
  };
}

const addressWith = (email: string, address: Address) => ({ ...addressRecord(address), email });

/**
 * The flag follows from the type, so gift cards must be passed with exactly 'giftCard'.
 */
const payment = (cardType: string, cardNumber: string, authorizationAmount: number) => ({
  cardType,
  cardNumber,
  giftCard: cardType === 'giftCard',
  authorizationAmount,
  audiobookCreditSubscription: false,
});

/** Where a parcel goes, or waits for whom. "NXD" stands for what nobody carries. */
function destinationOf({ type }: ShippingGroup, { shippingAddress, pickup }: Order) {
  if (type === 'electronicShippingGroup') return { shippingGroupHeading: 'Digital Items', shipVia: 'NXD' };
  // Pickup is the one case left after this branch. A missing shipping address stays null in the
  // record.
  if (type !== 'bopisHardgoodShippingGroup') {
    return {
      shippingGroupHeading: 'Items from Quillfield',
      shipVia: 'UPS',
      QFOrderAddress: shippingAddress && addressRecord(shippingAddress),
    };
  }
  // The store is looked up for its address only. If none is found, the order's storeId is still
  // written and the address is left without a value.
  const store = storeById(pickup.storeId);
  return {
    shippingGroupHeading: 'Items for Pick Up in Store',
    shipVia: 'NXD',
    storeId: pickup.storeId,
    QFOrderAddress: store && storeAddress(store),
    proxyCustFullName: pickup.proxy?.name,
  };
}

/**
 * Tracking is off and QFOrderDO is empty at first; orderAccountRecord fills both from the parcels
 * and puts a prefix before the id.
 */
const groupRecord = ({ id, type, lines }: ShippingGroup) => ({
  shippingGroupId: id,
  electronic: type === 'electronicShippingGroup',
  bopis: type === 'bopisHardgoodShippingGroup',
  membership: false,
  trackingAvailable: false,
  showTracking: false,
  QFOrderLineItem: lines.map(lineRecord),
  QFOrderDO: [],
});

/**
 * The lineNumber must remain the line's id, since orderAccountRecord finds the line by it. The
 * status and the right to cancel are starting values that it replaces. An unknown product leaves
 * its name and type undefined, and itemPrice is for one piece.
 */
const lineRecord = ({ id, ean, quantity, price }: Line) => ({
  lineNumber: id,
  eanItemId: ean,
  SKUItem: { displayName: products[ean]?.work.title },
  SKUType: products[ean]?.skuType,
  quantity,
  itemPrice: price,
  lineStatus: 'In Process',
  eligibleForCancel: true,
});
