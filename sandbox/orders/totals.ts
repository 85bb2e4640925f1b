import { GIFT_WRAP_PRICE } from '../catalogue/giftWrap';
import { products } from '../catalogue/products';
import type { Customer } from '../customers/customer';
import { coupons } from './coupons';
import { giftCardByNumber } from './giftCards';
import type { Line, Order } from './order';
import { paidPriceOf } from './paidPrice';
import { shippingGroupsOf } from './shippingGroups';
import { speedOf } from './speeds';

const TAX_RATE = 0.07;
/** California charges it for every new screen. */
const RECYCLING_FEE = 4;

export const roundToCents = (amount: number) => Math.round(amount * 100) / 100;

export type Totals = {
  subtotal: number;
  discount: number;
  rewards: number;
  giftWrap: number;
  shipping: number;
  tax: number;
  recyclingFee: number;
  /** What each gift card pays, by its number. */
  giftCards: Record<string, number>;
  total: number;
  /** What the gift cards leave for other means. */
  toPay: number;
};

/** What an order costs today. Every amount is in whole cents, so that they add up to the total as shown. */
export function totalsOf(order: Order, customer: Customer | null): Totals {
  const { lines } = order;
  const subtotal = roundToCents(lines.reduce((sum, line) => sum + paidPriceOf(line, customer) * line.quantity, 0));
  const discount = roundToCents((subtotal * (coupons[order.coupon]?.percentOff ?? 0)) / 100);
  const wrapped = lines.filter(({ gift }) => gift?.isWrapped).reduce(countPieces, 0);
  const giftWrap = roundToCents(wrapped * GIFT_WRAP_PRICE);
  const shipping = roundToCents(
    shippingGroupsOf(order).reduce((sum, group) => sum + (speedOf(group, order, customer)?.shippingPrice ?? 0), 0),
  );
  const tax = order.isTaxExempt ? 0 : roundToCents((subtotal - discount + giftWrap) * TAX_RATE);
  const devices = lines.filter(({ ean }) => products[ean]?.skuType === 'device').reduce(countPieces, 0);
  const recyclingFee = order.shippingAddress?.state === 'CA' ? devices * RECYCLING_FEE : 0;
  const rewards = Math.min(order.rewards, subtotal - discount);
  const total = roundToCents(subtotal - discount - rewards + giftWrap + shipping + tax + recyclingFee);
  const { paid, left } = payByGiftCards(order.giftCards, total);
  return { subtotal, discount, rewards, giftWrap, shipping, tax, recyclingFee, giftCards: paid, total, toPay: left };
}

const countPieces = (sum: number, { quantity }: Line) => sum + quantity;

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
