/*
 * Turns a guest's cart into an order and tells how far that order has got. One list holds the
 * orders of all customers, and both listings pick the guest's own out of it by customer id. No
 * clock moves an order on: currentOrders counts a look and thereby changes the state, while
 * recentOrders reads the same counter and leaves it alone.
 */
import { randomInt } from 'node:crypto';
import { remember } from '../memory';
import { addonRecords, dollars, totalOf } from './cart';
import type { CartLine, Guest } from './guests';
import { itemById } from './menu';
import { isSoldOut } from './stock';
import { venueById, venueRecord } from './venues';

/** An order goes one step further each time that the customer looks for it. */
const STATES = ['accepted', 'preparing', 'ready'];

type CafeOrder = {
  id: string;
  customerId: string;
  venueId: string;
  lines: CartLine[];
  price: ReturnType<typeof totalOf>;
  pickupCode: string;
  createdAt: string;
  closedAt: string | null;
  /**
   * Counts how often currentOrders has met the order, and so is the index in STATES of the state
   * to tell next.
   */
  looks: number;
};

const orders = remember<CafeOrder[]>(() => []);

const ordersOf = ({ customer }: Guest) => orders.current.filter(({ customerId }) => customerId === customer.id);

/** Takes what is in the cart, which is empty then. */
export function placeOrder(guest: Guest) {
  // The id comes from the length of the list, so the first is c000001; it stays unique only as
  // long as orders are never removed. The price has to be worked out before the cart is emptied
  // below.
  const order: CafeOrder = {
    id: `c${String(orders.current.length + 1).padStart(6, '0')}`,
    customerId: guest.customer.id,
    venueId: guest.venueId ?? '',
    lines: guest.lines,
    price: totalOf(guest),
    pickupCode: String(randomInt(100, 1000)),
    createdAt: new Date().toISOString(),
    closedAt: null,
    looks: 0,
  };
  orders.current.push(order);
  // The order holds the old array itself, so the guest gets a new one. Emptying the old one in
  // place would empty the order too.
  guest.lines = [];
  return order;
}

/** Those that haven't been handed over yet. */
export function currentOrders(guest: Guest) {
  const current = ordersOf(guest).filter(({ closedAt }) => !closedAt);
  return current.flatMap((order) => {
    // The index is read before it grows: looks one to three tell accepted, preparing and ready.
    // The fourth finds no state, closes the order and drops it from the reply, since flatMap
    // leaves nothing of an empty array.
    const state = STATES[order.looks++];
    if (!state) order.closedAt = new Date().toISOString();
    return state ? currentRecord(order, state) : [];
  });
}

const currentRecord = (order: CafeOrder, state: string) => ({
  id: order.id,
  total: dollars(order.price.total),
  state,
  pickup_code: order.pickupCode,
  created_at: order.createdAt,
  venue: venueOf(order),
});

/** All of them, the latest first. */
export const recentOrders = (guest: Guest) =>
  ordersOf(guest)
    .toReversed()
    .map((order) => ({
      id: order.id,
      subtotal: dollars(order.price.subtotal),
      discount_amount: dollars(order.price.discount),
      tax: dollars(order.price.tax),
      total: dollars(order.price.total),
      state: order.closedAt ? 'closed' : (STATES[Math.max(0, order.looks - 1)] ?? 'closed'),
      created_at: order.createdAt,
      closed_at: order.closedAt,
      venue: venueOf(order),
      items: order.lines.map((line) => ({
        count: line.count,
        menu_item: {
          id: line.itemId,
          name: itemById(line.itemId)?.name,
          out_of_stock: isSoldOut(line.itemId),
          images: { cover: null, list: null },
        },
        addons: addonRecords(line).map(({ id, menu_addon: { id: addonId, name } }) => ({
          id,
          menu_addon: { id: addonId, name },
        })),
      })),
    }));

function venueOf({ venueId }: CafeOrder) {
  const store = venueById(venueId);
  // An order placed without a venue finds no store and gets undefined here, so its JSON has no
  // venue at all.
  return store && venueRecord(store);
}
