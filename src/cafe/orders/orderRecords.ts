/*
 * Turns the ordering service's replies into the app's current and recent orders. Both exported
 * normalizers hand the reply to `readOrders`, which goes through its list twice: once for the
 * orders, with the reader that fits their kind, and once for the cafés named in them. Recent
 * orders also carry their lines, which `lineOf` builds with the chosen options grouped by add-on
 * id. A null reply is accepted, and no state is kept.
 */
import { needed, readList } from '#/core/http/records';
import { type RawVenue, venueNormalizer } from '../venues/venueRecord';
import type { Amount, Id } from '../wire';

/** An order that hasn't been handed over yet. Amounts and times are as the service sends them. */
export type CafeCurrentOrder = {
  id: Id;
  totalAmount?: Amount;
  orderStatus?: string;
  venueId?: Id;
  /** What the customer says at the counter. */
  pickupCode?: Id;
  date?: string;
};

/** What a customer has ordered in a café. */
export type CafeRecentOrder = {
  id: Id;
  subtotalAmount?: Amount;
  taxAmount?: Amount;
  totalAmount?: Amount;
  discountAmount?: Amount;
  items: CafeOrderLine[];
  orderStatus?: string;
  venueId?: Id;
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
   * Has the same keys as `selectedItemOptions`, with names in place of ids; the entry at one
   * position in both lists belongs to the same choice.
   */
  selectedItemOptionsList: Record<string, string[]>;
  count: number;
  outOfStock?: boolean;
};

type RawLine = {
  menu_item: { id: Id; name?: string; images?: { list?: string; cover?: string }; out_of_stock?: boolean };
  /**
   * The outer id tells which option was chosen for, and `menu_addon` what was chosen. An outer id
   * may occur more than once.
   */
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
  pickup_code?: Id;
  venue?: RawVenue;
  created_at?: string;
  closed_at?: string;
};

export type RawOrders = { orders?: RawOrder[] };

/** Orders, and the cafés that they name. */
const readOrders = <Order>(reply: RawOrders | null, read: (record: RawOrder) => Order) => ({
  orders: readList(reply?.orders, read),
  venues: readList(reply?.orders, ({ venue }) => venue && venueNormalizer(venue)),
});

/**
 * The reader is a const declared further down. That works because it is looked up only when this
 * function is called, after the module has loaded.
 */
export const normalizeCurrentOrderResponseData = (reply: RawOrders | null) => readOrders(reply, currentOrderNormalizer);
export const normalizeRecentOrderResponseData = (reply: RawOrders | null) => readOrders(reply, recentOrderNormalizer);

const currentOrderNormalizer = (order: RawOrder): CafeCurrentOrder => ({
  id: needed(order.id),
  totalAmount: order.total,
  orderStatus: order.state,
  venueId: order.venue?.id,
  pickupCode: order.pickup_code,
  date: order.created_at,
});

/**
 * `items` is taken out first because it serves twice: for the lines, and for the order's picture,
 * which is the cover of the first line's menu item. An order without items gets no lines and an
 * undefined `imageUrl`.
 */
const recentOrderNormalizer = ({ items = [], venue, ...order }: RawOrder): CafeRecentOrder => ({
  id: needed(order.id),
  subtotalAmount: order.subtotal,
  taxAmount: order.tax,
  totalAmount: order.total,
  discountAmount: order.discount_amount,
  items: readList(items, lineOf),
  orderStatus: order.state,
  venueId: venue?.id,
  imageUrl: items[0]?.menu_item?.images?.cover,
  dateCreated: order.created_at,
  dateFulfilled: order.closed_at,
});

function lineOf({ menu_item: item, addons = [], count }: RawLine): CafeOrderLine {
  const byOption = <Value>(pick: (addon: { id: Id; name: string }) => Value) => {
    const values: Record<Id, Value[]> = {};
    // Appends instead of assigning, so several choices under one id are all kept: add-ons 7/oat,
    // 7/soy and 8/shot give { 7: ['oat', 'soy'], 8: ['shot'] }.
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
