import type { Availability } from '../catalogue/product';
import { products } from '../catalogue/products';
import type { Customer } from '../customers/customer';
import { dayIn } from './deliveryDay';
import { isFreeGift } from './lines';
import type { Line, Order } from './order';
import { paidPriceOf } from './paidPrice';
import { groupTypeOf, isShipped, shippingGroupsOf } from './shippingGroups';
import { speedOf } from './speeds';

/** The second half of what the gateway tells of an open order: messages about its lines, and what is still missing. */
export function genericOrderRecord(order: Order, customer: Customer | null) {
  const missing = order.lines.filter(({ ean, isPickup }) => !isPickup && products[ean]?.availability === 'outOfStock');
  return {
    // Checkout compares this text; nothing is wrong as long as it is null.
    shippingBillingErrorCheckout: null,
    cartStockAvailableHeaderErrorMsg: missing.length > 0 ? 'Some items in your cart are no longer available.' : '',
    cartItemStockAvailableErrorMsgs: missing.map(({ ean }) => `${products[ean]?.work.title} is out of stock.`),
    commerceItems: order.lines.map((line) => ({
      id: line.id,
      giftWrapEligible: isShipped(line) && !line.partOf,
      promotionCartMessage: paidPriceOf(line, customer) < line.price ? 'Member price' : '',
      saveForLaterAvailable: !line.partOf && !line.giftCard,
      stockStatus: products[line.ean]?.availability ?? 'outOfStock',
      gwpFreeItemCart: isFreeGift(line) ? freeGiftMessage(line, order) : undefined,
      deliveryPromiseMsg: deliveryPromise(line, order, customer),
      deliveryPromiseNoteCheckout: '',
    })),
  };
}

/** The gateway forgets a blank here, which the app knows. */
function freeGiftMessage({ partOf }: Line, { lines }: Order) {
  const giver = lines.find(({ id }) => id === partOf);
  return giver && `THIS ITEM IS FREEwith ${products[giver.ean]?.work.title}`;
}

const LATE: Partial<Record<Availability, string>> = {
  outOfStock: 'Temporarily out of stock online.',
  preorder: 'Pre-order: Ships when it is published.',
  backorder: 'Backordered: Ships in 2 to 3 weeks.',
};

/** What the app shows stands behind the colon. */
function deliveryPromise(line: Line, order: Order, customer: Customer | null) {
  const group = shippingGroupsOf(order).find(({ type }) => type === groupTypeOf(line));
  const speed = group && speedOf(group, order, customer);
  if (!speed) return '';
  return LATE[products[line.ean]?.availability ?? 'outOfStock'] ?? `Get it by: ${dayIn(speed.days)}`;
}
