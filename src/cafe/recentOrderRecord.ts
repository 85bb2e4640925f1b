/*
 * Turns the ordering service's reply into what the app keeps of past orders: the orders by id,
 * their ids as a list, and the cafés they were placed in. Each raw order goes through
 * recentOrderNormalizer, which hands its lines to lineOf. The cafés are gathered on the way,
 * through venueNormalizer.
 */
import { needed, readList } from '#/core/http/records';
import { type CafeVenue, type RawVenue, venueNormalizer } from './venues';

/**
 * As a key of an object an id becomes a string, so 7 and '7' lead to the same entry.
 */
type Id = string | number;
type Amount = number | string;

/** What a customer has ordered in a café. Amounts and times are as the service sends them. */
export type CafeRecentOrder = {
  id: Id;
  subtotalAmount?: Amount;
  taxAmount?: Amount;
  totalAmount?: Amount;
  discountAmount?: Amount;
  items: CafeOrderLine[];
  orderStatus?: string;
  venueId: Id;
  imageUrl?: string;
  dateCreated?: string;
  dateFulfilled?: string;
};

type CafeOrderLine = {
  itemId: Id;
  name?: string;
  image?: string;
  /** What was chosen, by option. */
  selectedItemOptions: Record<string, Id[]>;
  /**
   * Has the same keys, in the same order, as selectedItemOptions, but holds names instead of ids.
   */
  selectedItemOptionsList: Record<string, string[]>;
  count: number;
  outOfStock?: boolean;
};

type RawLine = {
  menu_item: { id: Id; name?: string; images?: { list?: string; cover?: string }; out_of_stock?: boolean };
  addons?: { id: Id; menu_addon: { id: Id; name: string } }[];
  count: number;
};

/** An order as the ordering service tells of it. */
export type RawOrder = {
  id: Id;
  subtotal?: Amount;
  tax?: Amount;
  total?: Amount;
  discount_amount?: Amount;
  items?: RawLine[];
  state?: string;
  venue: RawVenue;
  created_at?: string;
  closed_at?: string;
};

export function normalizeRecentOrderResponseData(reply: { orders?: RawOrder[] } | null) {
  const venues: Record<Id, CafeVenue> = {};
  const orders = readList(reply?.orders, (record) => {
    const order = recentOrderNormalizer(record);
    // Needs the normalized order first, for its venueId. The first order from a café decides its
    // entry; later ones leave it alone.
    venues[order.venueId] ??= venueNormalizer(record.venue);
    return order;
  });
  // An object lists whole-number keys in ascending order, so only orderIds keeps the order of the
  // list: for orders 8 and 7 it is [8, 7], while the keys of orders read '7', '8'.
  return {
    orders: Object.fromEntries(orders.map((order) => [order.id, order])),
    orderIds: orders.map(({ id }) => id),
    venues,
  };
}

/**
 * An order's picture is the cover of the item in its first line, so an order without items has
 * none.
 */
const recentOrderNormalizer = ({ items = [], venue, ...order }: RawOrder): CafeRecentOrder => ({
  id: needed(order.id),
  subtotalAmount: order.subtotal,
  taxAmount: order.tax,
  totalAmount: order.total,
  discountAmount: order.discount_amount,
  items: readList(items, lineOf),
  orderStatus: order.state,
  venueId: needed(venue.id),
  imageUrl: items[0]?.menu_item?.images?.cover,
  dateCreated: order.created_at,
  dateFulfilled: order.closed_at,
});

function lineOf({ menu_item: item, addons = [], count }: RawLine): CafeOrderLine {
  const byOption = <Value>(pick: (addon: { id: Id; name: string }) => Value) => {
    const values: Record<Id, Value[]> = {};
    // Addons with the same id share one list. With pick taking the id, addon 5 with choice 51 and
    // addon 6 with choice 61 give { 5: [51], 6: [61] }.
    for (const { id, menu_addon } of addons) values[id] = [...(values[id] ?? []), pick(menu_addon)];
    return values;
  };
  return {
    itemId: item.id,
    name: item.name,
    image: item.images?.list,
    selectedItemOptions: byOption(({ id }) => id),
    selectedItemOptionsList: byOption(({ name }) => name),
    count,
    outOfStock: item.out_of_stock,
  };
}
