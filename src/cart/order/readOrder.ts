import { readAddress } from '#/addresses/address';
import { asNumber, type Example, shapedLike } from '#/core/http/records';
import { initialCartState } from './cartData';
import type { OrderLine, OrderRecord } from './orderReply';

const orderExample: Example<OrderRecord> = { id: '', bookFairId: '', bopisOnlyOrder: false, taxExempt: false };

const lineExample: Example<OrderLine> = {
  id: '',
  productId: '',
  catalogRefId: '',
  quantity: 0,
  giftCardAmount: 0,
  bopisItem: false,
  giftItem: false,
  hasGiftWrap: false,
  userEnteredGiftMessage: false,
};

/**
 * The open order with its sums as numbers. Every line stays, however little is known of it: the customer pays for it.
 * Nothing comes of an order that doesn't say what is in it.
 */
export function readOrder(order?: OrderRecord): OrderRecord | undefined {
  if (!order || (!order.commerceItems && Number(order.commerceItemCount) !== 0)) return undefined;
  const { commerceItems = [] } = order;
  return {
    ...shapedLike(order, orderExample),
    commerceItemCount: asNumber(order.commerceItemCount) ?? commerceItems.length,
    priceInfo: { ...nothing, ...shapedLike(order.priceInfo ?? {}, nothing) },
    commerceItems: commerceItems.map(readLine),
    shippingGroups: order.shippingGroups?.map((group) => ({
      ...group,
      shippingAddress: group.shippingAddress && readAddress(group.shippingAddress),
    })),
    paymentGroups: order.paymentGroups?.map((group) => ({
      ...group,
      billingAddress: group.billingAddress && readAddress(group.billingAddress),
    })),
  };
}

const { priceInfo: nothing } = initialCartState();

const priceExample = { amount: 0, listPrice: 0, salePrice: 0 };

function readLine(line: OrderLine): OrderLine {
  const { quantity = 1, productId, catalogRefId, ...shaped } = shapedLike(line, lineExample);
  return {
    ...shaped,
    quantity,
    catalogRefId,
    productId: productId ?? catalogRefId ?? '',
    priceInfo: line.priceInfo && readPrice(line.priceInfo, quantity),
  };
}

/** A line without a list price was never cheaper or dearer than it is. */
function readPrice(raw: NonNullable<OrderLine['priceInfo']>, quantity: number) {
  const price = shapedLike(raw, priceExample);
  const currentPriceDetailsSorted = price.currentPriceDetailsSorted?.map((each) =>
    shapedLike(each, { detailedUnitPrice: 0 }),
  );
  const unitPrice = currentPriceDetailsSorted?.[0]?.detailedUnitPrice ?? (price.amount ?? 0) / (quantity || 1);
  return { ...price, listPrice: price.listPrice ?? unitPrice, currentPriceDetailsSorted };
}
