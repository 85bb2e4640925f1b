/*
 * Builds the record of an order that is still open. Groups and totals are worked out anew from the
 * order on each call, then shared by the parts of the record, so that ids and amounts agree
 * between them. Lines become commerce items, relationships tie each line to its shipping group by
 * id, and payment records split the total between gift cards and a credit card.
 */
import { GIFT_WRAP_PRICE } from '../catalogue/giftWrap';
import { products } from '../catalogue/products';
import type { Card, Customer } from '../customers/customer';
import { addressRecord } from '../customers/records';
import { planOf } from './lines';
import type { Line, Order } from './order';
import { paidPriceOf } from './paidPrice';
import { shippingGroupRecord } from './shippingGroupRecord';
import { type ShippingGroup, shippingGroupsOf } from './shippingGroups';
import { roundToCents, type Totals, totalsOf } from './totals';

/** An open order as the commerce gateway tells of it. */
export function orderRecord(order: Order, customer: Customer | null) {
  const { lines } = order;
  const groups = shippingGroupsOf(order);
  const totals = totalsOf(order, customer);
  // The item count adds up pieces, not lines, and leaves out gift wrap: three copies of a book and
  // one pen make 4. The check for length in bopisOnlyOrder matters because every() is true for an
  // empty list, which would make an empty cart a pickup order.
  return {
    id: order.id,
    lastModifiedTime: order.changed,
    commerceItemCount: lines.reduce((sum, { quantity }) => sum + quantity, 0),
    commerceItems: [...lines.map((line) => lineRecord(line, order, customer)), ...giftWrapLines(order)],
    relationships: groups.flatMap(relationshipRecords),
    shippingGroups: groups.map((group) => shippingGroupRecord(group, order)),
    paymentGroups: paymentRecords(order, totals),
    priceInfo: {
      amount: totals.subtotal,
      discountAmount: totals.discount,
      shipping: totals.shipping,
      tax: totals.tax,
      total: totals.total,
      currencyCode: 'USD',
    },
    couponCodes: order.coupon ? [order.coupon] : [],
    bookFairId: order.bookFairId,
    taxExempt: order.isTaxExempt,
    bopisOnlyOrder: lines.length > 0 && lines.every(({ isPickup }) => isPickup),
  };
}

function lineRecord(line: Line, order: Order, customer: Customer | null) {
  const { id, ean, quantity, price, gift, giftCard } = line;
  // The list price never falls below the line's price, and an unknown product takes the line's
  // price for both. At a price of 12, a list price of 15 stays and the line counts as discounted;
  // a list price of 10 is raised to 12 and it does not.
  const listPrice = Math.max(products[ean]?.listPrice ?? price, price);
  const plan = planOf(order, line);
  // The amount covers all pieces at the price that this customer pays, which can be the member
  // price. The salePrice and listPrice beside it are for one piece and ignore membership.
  return {
    id,
    productId: `prd${ean}`,
    catalogRefId: ean,
    quantity,
    commerceitemclasstype: giftCard ? 'giftCardCommerceItem' : 'commerceItem',
    bopisItem: line.isPickup,
    priceInfo: {
      amount: roundToCents(paidPriceOf(line, customer) * quantity),
      listPrice,
      salePrice: price,
      discounted: price < listPrice,
      currentPriceDetailsSorted: [{ detailedUnitPrice: price }],
      adjustments: [],
    },
    giftItem: gift !== null,
    hasGiftWrap: gift?.isWrapped ?? false,
    userEnteredGiftMessage: Boolean(gift?.note),
    giftMessage: gift?.note ?? '',
    giftCardAmount: giftCard?.value,
    giftCardSendFrom: giftCard?.from,
    giftCardSendTo: giftCard?.to,
    giftCardMessage: giftCard?.message,
    protectionPlanItem: plan && { originalItemId: plan.id },
  };
}

/** The paper around a line is a line of its own. */
const giftWrapLines = ({ lines }: Order) =>
  lines
    .filter(({ gift }) => gift?.isWrapped)
    .map(({ id, quantity }) => ({
      id: `${id}-wrap`,
      productId: 'prdgiftwrap',
      catalogRefId: 'giftwrap',
      quantity,
      commerceitemclasstype: 'giftWrapCommerceItem',
      priceInfo: {
        amount: roundToCents(GIFT_WRAP_PRICE * quantity),
        listPrice: GIFT_WRAP_PRICE,
        salePrice: GIFT_WRAP_PRICE,
        discounted: false,
        currentPriceDetailsSorted: [{ detailedUnitPrice: GIFT_WRAP_PRICE }],
        adjustments: [],
      },
    }));

/**
 * Groups hold the order's own lines, so the added "-wrap" items get no relationship. The ids must
 * match those in commerceItems and shippingGroups.
 */
const relationshipRecords = (group: ShippingGroup) =>
  group.lines.map(({ id, quantity }) => ({
    id: `r-${id}`,
    relationshipType: 'SHIPPINGQUANTITY',
    shippingGroupId: group.id,
    commerceItemId: id,
    quantity,
  }));

/**
 * Gift card amounts come from the totals, which have already shared out the sum. With a total of
 * 30.99 and cards that pay 5, 25 and 0.99, the credit card record follows with 0. That record is
 * there even before a card is chosen, because spreading null adds no fields.
 */
const paymentRecords = ({ id, card }: Order, { giftCards, toPay }: Totals) => [
  ...Object.entries(giftCards).map(([giftCardNumber, amount]) => ({
    id: `pg-${giftCardNumber.slice(-4)}`,
    paymentMethod: 'giftCard',
    giftCardNumber,
    amount,
  })),
  { id: `pg-${id}`, paymentMethod: 'creditCard', amount: toPay, ...(card && cardPayment(card)) },
];

/**
 * The number field carries the last digits alone.
 */
const cardPayment = ({ type, lastDigits, billingAddress }: Card) => ({
  creditCardNumber: lastDigits,
  creditCardType: type,
  billingAddress: addressRecord(billingAddress),
});
