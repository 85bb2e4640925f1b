import type { Line } from './order';
import type { PlacedOrder } from './placedOrders';
import { groupTypeOf } from './shippingGroups';

/** What has become of a line since it was ordered. */
export type Fate = {
  status: string;
  /** When it is to arrive, or to come out. */
  promised?: Date;
  shipped?: Date;
  /** The parcel in which it travels, by its tracking number. */
  parcel?: string;
};

/** By the line's id. A line without one has just been ordered. */
export type Fates = Record<string, Fate>;

const DAY = 24 * 60 * 60 * 1000;
export const CANCELED = 'Canceled';
const CANCELABLE = ['Processing', 'Pre-Order'];

export function fateOf({ fates = {}, placed }: PlacedOrder, line: Line): Fate {
  const isDelivered = groupTypeOf(line) === 'electronicShippingGroup';
  const fresh = isDelivered
    ? { status: 'In Your Digital Library', shipped: placed }
    : { status: 'Processing', promised: new Date(placed.getTime() + 5 * DAY) };
  return fates[line.id] ?? fresh;
}

export const isCancelable = (order: PlacedOrder, line: Line) => CANCELABLE.includes(fateOf(order, line).status);

/** Whether the lines were all still to be had back: all are cancelled then, and otherwise none. */
export function cancelLines(order: PlacedOrder, ids: string[]) {
  const lines = order.order.lines.filter(({ id }) => ids.includes(id));
  if (lines.length === 0 || lines.length < ids.length || !lines.every((line) => isCancelable(order, line)))
    return false;
  order.fates = { ...order.fates, ...Object.fromEntries(lines.map(({ id }) => [id, { status: CANCELED }])) };
  return true;
}
