import type { CartStore, LoadOptions } from '#/cart/cartContextValue';
import { type CartData, initialCartState } from '#/cart/order/cartData';
import { loadNotes } from '#/cart/order/notes';
import { whilePriceIsOpen } from '#/cart/order/openPrice';
import type { OrderRecord, OrderReply } from '#/cart/order/orderReply';
import { areProductsSeen, cartOf, loadProducts } from '#/cart/order/parseCart';
import { readOrder } from '#/cart/order/readOrder';
import { onCustomerLeaving } from '#/core/customer';
import { loadPrice, priceLoad } from './price';

/** Stands for the order as it is known by now. What was asked for about a former one comes too late to be shown. */
let latestOrder = {};

/** Another order has arrived, or the one that is known has changed. Whoever shows it next asks for its price. */
export function outdateOrder() {
  latestOrder = {};
  priceLoad.letOthersPass();
  return latestOrder;
}
onCustomerLeaving(outdateOrder);

type Options = LoadOptions & {
  /** How far it is to free shipping, in place of what the reply says. */
  shippingMessage?: string;
};

/**
 * Shows an order as soon as it has arrived. `priced` ends when it is known what it costs; the products' fresh records and the
 * gateway's notes follow, unless there is a newer order by then. Null when the reply can't be read.
 */
export async function showOrder(store: CartStore, reply: OrderReply | null, options: Options = {}) {
  const { isQuiet, awaitedBy = 'customer', shippingMessage } = options;
  const order = readOrder(reply?.order);
  if (!order && reply?.order) return null;

  const mine = outdateOrder();
  const isLatest = () => latestOrder === mine;
  const before = store.getState();
  const draw = () => drawOrder(store, order, { ...reply, shippingMessage });
  // Of what nobody has seen yet, a row could show no more than the number.
  const isNew = order !== undefined && !areProductsSeen(order);
  if (order) before.updateCartCount(order.commerceItemCount);
  if (isNew) await loadProducts(order, awaitedBy);
  if (!isLatest()) return { priced: Promise.resolve() };
  draw();

  const isPriceKnown = before.summaryLoad.status === 'loaded' && billOf(before) === billOf(store.getState());
  const pricing = loadPrice(store, { isQuiet, awaitedBy });
  const priced = isPriceKnown && awaitedBy !== 'customer' ? pricing : whilePriceIsOpen(pricing);

  async function learnMore(about: OrderRecord) {
    await priced;
    for (const learn of isNew ? [loadNotes] : [loadProducts, loadNotes]) {
      if (isLatest()) await learn(about, awaitedBy === 'nobody' ? 'nobody' : 'page');
      if (isLatest()) draw();
    }
  }
  if (order) learnMore(order);
  return { priced };
}

/** Shows at once what the reply to a change tells of the order, which is loaded anew afterwards. */
export function showOrderIn(store: CartStore, reply: OrderReply) {
  const order = readOrder(reply.order);
  if (!order) return;
  outdateOrder();
  store.getState().updateCartCount(order.commerceItemCount);
  if (areProductsSeen(order)) drawOrder(store, order, reply);
}

/** What the customer is taking out stays marked, and the number of items is that of whoever has read the order last. */
const drawOrder = ({ setState }: CartStore, order: OrderRecord | undefined, besides: Parameters<typeof cartOf>[1]) =>
  setState(({ cartData: { items, itemCount } }) => {
    if (!order) return { cartData: initialCartState() };
    const leaving = new Set(items.filter(({ isSafeDeleted }) => isSafeDeleted).map(({ id }) => id));
    const cart = cartOf(order, besides);
    return {
      cartData: {
        ...cart,
        itemCount,
        items: cart.items.map((item) => ({ ...item, isSafeDeleted: leaving.has(item.id) })),
      },
    };
  });

/** Two orders that are alike in this cost the same. */
const billOf = ({ cartData: { items, giftWrapItems, priceInfo, shippingGroups, discounts } }: { cartData: CartData }) =>
  JSON.stringify([
    [...items, ...giftWrapItems].map(({ id, quantity, totalAmount }) => [id, quantity, totalAmount]),
    priceInfo,
    shippingGroups,
    discounts,
  ]);
