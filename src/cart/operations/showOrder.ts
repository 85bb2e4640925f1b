import type { CartStore, LoadOptions } from '#/cart/cartContextValue';
import { lacksSpeed } from '#/cart/delivery/parcels';
import { type CartData, initialCartState } from '#/cart/order/cartData';
import { loadNotes } from '#/cart/order/notes';
import { outdatePrice } from '#/cart/order/openPrice';
import type { OrderRecord, OrderReply } from '#/cart/order/orderReply';
import { areProductsSeen, cartOf, loadProducts } from '#/cart/order/parseCart';
import { readOrder } from '#/cart/order/readOrder';
import { keepUnchanged } from '#/core/arrays';
import { onCustomerLeaving } from '#/core/customer';
import { noAddress } from './address';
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
  /** Parcels without a speed get one next, and cost something else then. */
  beginsCheckout?: boolean;
};

/**
 * Shows an order as soon as it has arrived. `priced` ends when it is known what it costs; the products' fresh records and the
 * gateway's notes follow, unless there is a newer order by then. Null when the reply can't be read.
 */
export async function showOrder(store: CartStore, reply: OrderReply | null, options: Options = {}) {
  const { isQuiet, awaitedBy = 'customer', needsNoPrice, shippingMessage, beginsCheckout } = options;
  const order = readOrder(reply?.order);
  if (!order && reply?.order) return null;

  const cart = () => (order ? cartOf(order, { ...reply, shippingMessage }) : initialCartState());
  const { cartData, summaryLoad, updateCartCount } = store.getState();
  const isPriced = summaryLoad.status === 'loaded' && billOf(cart()) === billOf(cartData);
  if (!isPriced || awaitedBy === 'customer') outdatePrice();
  const mine = outdateOrder();
  const isLatest = () => latestOrder === mine;

  // Of what nobody has seen yet, a row could show no more than the number.
  const isNew = order !== undefined && !areProductsSeen(order);
  updateCartCount(order?.commerceItemCount ?? 0);
  if (isNew) await loadProducts(order, awaitedBy);
  if (!isLatest()) return { priced: Promise.resolve() };
  draw(store, cart());

  const isPriceToChange = beginsCheckout && lacksSpeed(store.getState().cartData);
  // Whoever goes on without it comes first.
  const urgent = needsNoPrice && awaitedBy === 'customer' ? 'page' : awaitedBy;
  const priced = loadPrice(store, { isQuiet, awaitedBy: isPriceToChange ? 'nobody' : urgent });
  const learner = awaitedBy === 'nobody' ? 'nobody' : 'page';
  async function learnMore(about: OrderRecord) {
    await priced;
    for (const learn of [loadProducts, loadNotes]) {
      if (isLatest()) await learn(about, () => (isLatest() ? learner : 'gone'));
      if (isLatest()) draw(store, cart());
    }
  }
  if (order) learnMore(order);
  return { priced };
}

/** After a change has been made: its reply may hold the order, which then shows at once. It is loaded anew in any case. */
export function showChange(store: CartStore, reply: unknown) {
  outdatePrice();
  outdateOrder();
  if (!holdsOrder(reply)) return;
  const order = readOrder(reply.order);
  if (!order) return;
  store.getState().updateCartCount(order.commerceItemCount);
  if (areProductsSeen(order)) draw(store, cartOf(order, reply));
}

const holdsOrder = (reply: unknown): reply is OrderReply =>
  typeof reply === 'object' && reply !== null && 'order' in reply;

/** What the customer is taking out stays marked, and the number of items is that of whoever has read the order last. */
const draw = ({ setState }: CartStore, cartData: CartData) =>
  setState(({ cartData: { id: formerId, items, itemCount }, cartOrderSummary }) => {
    const leaving = new Set(items.filter(({ isSafeDeleted }) => isSafeDeleted).map(({ id }) => id));
    const latest = cartData.items.map((item) => ({ ...item, isSafeDeleted: leaving.has(item.id) }));
    return {
      // An address goes with the order that it belonged to.
      ...(cartData.id !== formerId && noAddress),
      cartData: { ...cartData, itemCount, items: keepUnchanged(items, latest) },
      // The first book didn't come for free.
      cartOrderSummary: items.length === 0 && cartData.items.length > 0 ? undefined : cartOrderSummary,
    };
  });

/** Two orders that are alike in this cost the same. */
const billOf = ({ items, giftWrapItems, priceInfo, shippingGroups, discounts }: CartData) =>
  JSON.stringify([
    [...items, ...giftWrapItems].map(({ id, quantity, totalAmount }) => [id, quantity, totalAmount]),
    priceInfo,
    shippingGroups,
    discounts,
  ]);
