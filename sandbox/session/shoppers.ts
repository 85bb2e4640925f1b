import type { Customer } from '../customers/customer';
import { customerById } from '../customers/customers';
import { remember } from '../memory';
import { mergeOrders } from '../orders/lines';
import { newId, newOrder, type Order } from '../orders/order';

/** Somebody with an open order: a guest, or a customer who has signed in. */
export type Shopper = { id: string; customer: Customer | null; order: Order };

/** By the shopper's id. */
const openOrders = remember(() => new Map<string, Order>());

/** Guests' ids have ten digits, customers' four; so each can be told from the id alone. */
export const newGuestId = newId;
const isGuestId = (id: string) => /^\d{10}$/.test(id);

/** The shopper of this id, whose order is empty at first; null for a customer that there isn't. */
export function shopperById(id: string): Shopper | null {
  const customer = customerById(id);
  if (!customer && !isGuestId(id)) return null;
  const order = openOrders.current.get(id) ?? beginOrder(customer);
  openOrders.current.set(id, order);
  return { id, customer, order };
}

/** Customers need not say again where they live and how they pay. */
const beginOrder = (customer: Customer | null): Order => ({
  ...newOrder(),
  shippingAddress: customer?.addresses.find(({ isDefault }) => isDefault) ?? null,
  card: customer?.cards.find(({ isDefault }) => isDefault) ?? null,
});

export const allCarts = () => [...openOrders.current.values()];

/** The next order begins empty. */
export function closeOrder({ id }: Shopper) {
  openOrders.current.delete(id);
}

/** At sign-in, what a guest has gathered moves into the customer's order. True when that wasn't empty either. */
export function handOver(guestId: string, customer: Customer) {
  const guest = shopperById(guestId);
  const buyer = shopperById(customer.id);
  if (!guest || guest.customer || !buyer) return false;
  const areJoined = guest.order.lines.length > 0 && buyer.order.lines.length > 0;
  mergeOrders(guest.order, buyer.order);
  closeOrder(guest);
  return areJoined;
}
