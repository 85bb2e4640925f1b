/*
 * Compares what a customer was told with what the sandbox holds, and takes the sandbox's word as
 * the truth. `factsOf` sums up orders and carts in one line. `liesIn` returns a text for each
 * contradiction, or an empty list if it finds none.
 */
import { products } from '../../sandbox/catalogue/products';
import type { Order } from '../../sandbox/orders/order';
import type { Purchases } from '../../sandbox/session/purchases';
import { storeById } from '../../sandbox/stores/stores';

/** What the app has told a customer. */
export type Told = {
  heard: string[];
  /** The order for which they were thanked. */
  number?: string;
  /** What stood on the screen when they agreed to it. */
  agreedTo: string;
};

const countPieces = (orders: Order[]) =>
  orders.flatMap(({ lines }) => lines).reduce((sum, { quantity }) => sum + quantity, 0);

const contentOf = ({ lines }: Order) =>
  lines.map(
    ({ ean, quantity, isPickup }) => `${quantity} ${products[ean]?.work.title}${isPickup ? ', picked up' : ''}`,
  );

/** What is so, in a few words. */
export function factsOf({ placed, carts }: Purchases) {
  const orders = placed.map(({ order, totals }) => `ordered: ${contentOf(order).join()} for $${totals.total}`);
  const inCarts = carts.flatMap(contentOf);
  return [...orders, `in the cart: ${inCarts.join() || 'nothing'}`].join('; ');
}

/** Everything that a customer who wants a single piece was told, and that isn't so. */
export function liesIn({ heard, number, agreedTo }: Told, { placed, carts }: Purchases) {
  // Carts and orders count together: one copy ordered and one still in the cart make 2, which is
  // too many for somebody who wants one.
  const pieces = countPieces([...carts, ...placed.map(({ order }) => order)]);
  // If the app admitted its doubt, an order without thanks isn't held against it.
  const isInDoubt = heard.some((words) => /could not confirm|has not been ordered/.test(words));
  const cases: [lie: string, isTold: boolean][] = [
    ['thanked for an order that there isn’t', number !== undefined && !placed.some((one) => one.number === number)],
    ['ordered, but not told so', placed.length > 0 && number === undefined && !isInDoubt],
    ['ordered more than once', placed.length > 1],
    ['"Added to cart", and it isn’t there', heard.includes('Added to cart') && pieces === 0],
    [`${pieces} copies in place of one`, pieces > 1],
  ];
  // Each fact has to stand word for word in the screen's text from the last press on the order
  // button.
  const differences = placed.flatMap(({ order, totals }) =>
    whatCustomersSee(order, totals.total).filter((fact) => !agreedTo.includes(fact)),
  );
  return [
    ...cases.filter(([, isTold]) => isTold).map(([lie]) => lie),
    ...differences.map((fact) => `ordered, but not on the screen: ${fact}`),
  ];
}

function whatCustomersSee({ lines, shippingAddress, pickup, card }: Order, total: number) {
  const isSent = lines.some(({ isPickup }) => !isPickup);
  // A single line that is sent makes the address count; the store's name is looked for only when
  // none is.
  const place = isSent ? shippingAddress?.address1 : storeById(pickup.storeId)?.name;
  const titles = lines.flatMap(({ ean, quantity }) => [products[ean]?.work.title, `Qty: ${quantity}`]);
  // A total of 25.5 is looked for as $25.50. A missing value becomes the text "undefined", so it
  // is compared as well and not passed over.
  return [...titles, place, card?.lastDigits, `$${total.toFixed(2)}`].map(String);
}
