/*
 * Picks the price of one piece for both the totals and the order record, so that their amounts
 * agree.
 */
import { hasRewards, memberPriceOf } from '../catalogue/memberPrice';
import { products } from '../catalogue/products';
import type { Customer } from '../customers/customer';
import type { Line } from './order';
import { isPremiumMember } from './speeds';

/** What somebody pays for one piece. */
export function paidPriceOf({ ean, price, partOf, giftCard }: Line, customer: Customer | null) {
  const product = products[ean];
  // Added lines, gift cards and lines whose price differs from the product's sale price keep their
  // own price, even for members.
  const isOurs = product && !partOf && !giftCard && price === product.salePrice && hasRewards(product);
  return isOurs && isPremiumMember(customer) ? memberPriceOf(product) : price;
}
