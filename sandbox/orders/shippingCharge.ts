import type { Customer } from '../customers/customer';
import type { PlacedOrder } from './placedOrders';
import { roundToCents, totalsOf } from './totals';

/** After a change of its speed, a placed order costs more or less. All else stays as it was bought. */
export function chargeShippingAnew(placed: PlacedOrder, customer: Customer | null) {
  const { shipping } = totalsOf(placed.order, customer);
  const difference = shipping - placed.totals.shipping;
  const total = roundToCents(placed.totals.total + difference);
  const toPay = roundToCents(placed.totals.toPay + difference);
  placed.totals = { ...placed.totals, shipping, total, toPay };
}
