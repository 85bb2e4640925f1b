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
  const { quantity = 1, ...shaped } = shapedLike(line, lineExample);
  const priceInfo = line.priceInfo && shapedLike(line.priceInfo, priceExample);
  return {
    ...shaped,
    quantity,
    productId: shaped.productId ?? shaped.catalogRefId ?? '',
    ...(priceInfo && {
      priceInfo: {
        ...priceInfo,
        currentPriceDetailsSorted: priceInfo.currentPriceDetailsSorted?.map((price) =>
          shapedLike(price, { detailedUnitPrice: 0 }),
        ),
      },
    }),
  };
}
