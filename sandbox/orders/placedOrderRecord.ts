import { products } from '../catalogue/products';
import type { Address } from '../customers/customer';
import { addressRecord } from '../customers/records';
import type { Line } from './order';
import type { PlacedOrder } from './placedOrders';
import { type ShippingGroup, shippingGroupsOf } from './shippingGroups';

/** The gateway writes the days of placed orders with a time zone of four characters behind them. */
const day = (date: Date) => `${date.toLocaleDateString('en-US')} EST`;

/** An order that has been placed, as the account and the confirmation show it. */
export function placedOrderRecord({ number, placed, email, order, totals }: PlacedOrder) {
  const { shippingAddress, card } = order;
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
      .map((group) => ({
        ...groupRecord(group),
        storeId: group.type === 'bopisHardgoodShippingGroup' ? order.pickup.storeId : undefined,
      })),
  };
}

const addressWith = (email: string, address: Address) => ({ ...addressRecord(address), email });

const payment = (cardType: string, cardNumber: string, authorizationAmount: number) => ({
  cardType,
  cardNumber,
  giftCard: cardType === 'giftCard',
  authorizationAmount,
  audiobookCreditSubscription: false,
});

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
