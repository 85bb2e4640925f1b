import type { Customer } from '../customers/customer';
import { coupons } from './coupons';
import { giftCardByNumber } from './giftCards';
import type { Order } from './order';
import { shippingGroupsOf } from './shippingGroups';
import { speedOf } from './speeds';

export const GIFT_WRAP_PRICE = 3.99;
const TAX_RATE = 0.07;

export const roundToCents = (amount: number) => Math.round(amount * 100) / 100;

export type Totals = {
  subtotal: number;
  discount: number;
  giftWrap: number;
  shipping: number;
  tax: number;
  /** What each gift card pays, by its number. */
  giftCards: Record<string, number>;
  total: number;
  /** What the gift cards leave for other means. */
  toPay: number;
};

/** What an order costs today. Every amount is in whole cents, so that they add up to the total as shown. */
export function totalsOf(order: Order, customer: Customer | null): Totals {
  const { lines } = order;
  const subtotal = roundToCents(lines.reduce((sum, { price, quantity }) => sum + price * quantity, 0));
  const discount = roundToCents((subtotal * (coupons[order.coupon]?.percentOff ?? 0)) / 100);
  const wrapped = lines.filter(({ gift }) => gift?.isWrapped).reduce((sum, { quantity }) => sum + quantity, 0);
  const giftWrap = roundToCents(wrapped * GIFT_WRAP_PRICE);
  const shipping = roundToCents(
    shippingGroupsOf(order).reduce((sum, group) => sum + (speedOf(group, order, customer)?.shippingPrice ?? 0), 0),
  );
  const tax = order.isTaxExempt ? 0 : roundToCents((subtotal - discount + giftWrap) * TAX_RATE);
  const total = roundToCents(subtotal - discount + giftWrap + shipping + tax);
  const { paid, left } = payByGiftCards(order.giftCards, total);
  return { subtotal, discount, giftWrap, shipping, tax, giftCards: paid, total, toPay: left };
}

/** Uses up one card after the other. */
function payByGiftCards(numbers: string[], total: number) {
  const paid: Record<string, number> = {};
  let left = total;
  for (const number of numbers) {
    const amount = Math.min(left, giftCardByNumber(number)?.balance ?? 0);
    paid[number] = roundToCents(amount);
    left = roundToCents(left - amount);
  }
  return { paid, left };
}
