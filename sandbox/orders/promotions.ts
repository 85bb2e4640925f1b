/*
 * Chooses the cart's message about free shipping: none without ordinary goods to ship, then the
 * one for members, then one that depends on what the goods are worth.
 */
import type { Customer } from '../customers/customer';
import type { Order } from './order';
import { isShipped } from './shippingGroups';
import { FREE_SHIPPING_FROM, isPremiumMember } from './speeds';

/** What the cart says about shipping costs. */
export function shippingPromotions({ lines }: Order, customer: Customer | null) {
  const shipped = lines.filter(isShipped);
  if (shipped.length === 0) return {};
  if (isPremiumMember(customer)) return { promotionMessage: 'As a member, you get free shipping on this order.' };
  // This adds up the same prices as speedsFor does, so message and charge agree. Two books at 8.99
  // are worth 17.98, which leaves 22.02 to spend.
  const worth = shipped.reduce((sum, { price, quantity }) => sum + price * quantity, 0);
  const missing = FREE_SHIPPING_FROM - worth;
  if (missing <= 0) return { promotionMessage: 'Your order qualifies for free shipping.' };
  return {
    // The app makes a sentence of it.
    qualifierMessage: `spend $${missing.toFixed(2)} more to get free shipping - <a href="/shipping">details</a>`,
  };
}
