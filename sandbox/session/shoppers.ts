import { randomInt } from 'node:crypto';
import type { Customer } from '../customers/customer';
import { customerById } from '../customers/customers';
import { remember } from '../memory';
import { newOrder, type Order } from '../orders/order';

/** Somebody with an open order: a guest, or a customer who has signed in. */
export type Shopper = { id: string; customer: Customer | null; order: Order };

const openOrders = remember(() => new Map<string, Order>());

/** Guests' ids have ten digits, customers' four; so each can be told from the id alone. */
const isGuestId = (id: string) => /^\d{10}$/.test(id);

export const newGuestId = () => String(randomInt(1e9, 1e10 - 1));

/** The shopper of this id, who has an empty order at first; null for a customer that there isn't. */
export function shopperById(id: string): Shopper | null {
  const customer = customerById(id);
  if (!customer && !isGuestId(id)) return null;
  const order = openOrders.current.get(id) ?? newOrder();
  openOrders.current.set(id, order);
  return { id, customer, order };
}

/** At sign-in, what a guest has gathered moves into the customer's order. */
export function handOver(guestId: string | null, customer: Customer) {
  const guest = guestId === null ? null : shopperById(guestId);
  const buyer = shopperById(customer.id);
  if (!guest || guest.customer || !buyer) return;
  buyer.order.lines.push(...guest.order.lines);
  openOrders.current.delete(guest.id);
}
