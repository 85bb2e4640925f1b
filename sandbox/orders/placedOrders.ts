import { remember } from '../memory';
import { earlierOrders } from './earlierOrders';
import type { Fates } from './fates';
import { newId, type Order } from './order';
import type { Totals } from './totals';

export type PlacedOrder = {
  number: string;
  placed: Date;
  email: string;
  order: Order;
  totals: Totals;
  /** What has become of its lines since. */
  fates?: Fates;
  /** By a credit of an audiobook subscription. */
  isPaidByCredit?: boolean;
};

const placedOrders = remember<PlacedOrder[]>(earlierOrders);

export function placeOrder(order: Order, totals: Totals, email: string) {
  const placedOrder: PlacedOrder = { number: newId(), placed: new Date(), email, order, totals };
  placedOrders.current.unshift(placedOrder);
  return placedOrder;
}

/** The latest first, without those that were there at the start. */
export const newOrders = () => placedOrders.current.slice(0, -earlierOrders().length);

export const placedOrderByNumber = (number: string) => placedOrders.current.find((one) => one.number === number);

/** Some calls know a placed order by the number that the customer knows, others by the shop's own id. */
export const placedOrderByAnyId = (id: string) =>
  placedOrders.current.find(({ number, order }) => number === id || order.id === id);

export const placedOrdersOf = (email: string) =>
  placedOrders.current.filter((one) => one.email.toLowerCase() === email.toLowerCase());

/** Several calls change the open order or, when they say so, one that has been placed. */
export type OrderChoice = { isPostOrder?: boolean | string; orderNumber?: string | number };

export const chosenOrder = (open: Order, { isPostOrder, orderNumber }: OrderChoice) =>
  (String(isPostOrder) === 'true' && placedOrderByNumber(String(orderNumber))?.order) || open;
