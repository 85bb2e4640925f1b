import type { FastifyInstance } from 'fastify';
import type { Order } from '../orders/order';
import { newOrders, type PlacedOrder } from '../orders/placedOrders';
import { allCarts } from './shoppers';

/** What has been ordered since the start, and what lies in everybody's cart. */
export type Purchases = { placed: Pick<PlacedOrder, 'number' | 'email' | 'order' | 'totals'>[]; carts: Order[] };

/** Tells what is so, whatever the app says. */
export function addPurchaseControl(host: FastifyInstance) {
  host.get('/__control/purchases', (): Purchases => ({ placed: newOrders(), carts: allCarts() }));
}
