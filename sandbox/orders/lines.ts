import { giftOfferOf } from '../catalogue/giftsWithPurchase';
import { products } from '../catalogue/products';
import { type Line, newId, type Order } from './order';

type Wanted = Pick<Line, 'ean' | 'price'> & Partial<Line>;

const isSame = (line: Line, { ean, price, isPickup = false }: Wanted) =>
  line.ean === ean && line.price === price && line.isPickup === isPickup && !line.partOf && !line.giftCard;

/** Puts something into the order: into the line that already holds the same, unless that line has a plan of its own. */
export function addLine(order: Order, wanted: Wanted) {
  const { quantity = 1 } = wanted;
  const isAlone = !wanted.partOf && !wanted.giftCard;
  const same = order.lines.find((line) => isAlone && isSame(line, wanted) && !hasPlan(order, line));
  if (same) {
    same.quantity += quantity;
    return;
  }
  const line: Line = {
    id: `ci${newId()}`,
    isPickup: false,
    gift: null,
    giftCard: null,
    partOf: null,
    ...wanted,
    quantity,
  };
  order.lines.push(line);
  const giftEan = freeGiftWith(line.ean);
  if (giftEan) order.lines.push({ ...line, id: `ci${newId()}`, ean: giftEan, price: 0, quantity: 1, partOf: line.id });
}

function freeGiftWith(ean: string) {
  const product = products[ean];
  const offer = product && giftOfferOf(product);
  return offer && 'giftEan' in offer ? offer.giftEan : undefined;
}

export const isFreeGift = ({ partOf, price }: Line) => partOf !== null && price === 0;

/** The protection plan bought for a line. */
export const planOf = ({ lines }: Order, { id }: Line) => lines.find((line) => line.partOf === id && !isFreeGift(line));

const hasPlan = (order: Order, line: Line) => planOf(order, line) !== undefined;

/** Takes lines out, with what was added for them. */
export function removeLines(order: Order, ids: string[]) {
  order.lines = order.lines.filter(({ id, partOf }) => !ids.includes(id) && !(partOf && ids.includes(partOf)));
}

/** What a guest has gathered joins what the customer had already, who keeps their own choices. */
export function mergeOrders(from: Order, into: Order) {
  const newIds = new Map(from.lines.map(({ id }) => [id, `ci${newId()}`]));
  for (const line of from.lines) {
    const isAlone = !line.partOf && !from.lines.some(({ partOf }) => partOf === line.id);
    const moved = { ...line, id: newIds.get(line.id) ?? line.id, partOf: newIds.get(line.partOf ?? '') ?? null };
    if (isAlone) addLine(into, moved);
    else into.lines.push(moved);
  }
  into.coupon ||= from.coupon;
  into.bookFairId ||= from.bookFairId;
  into.giftCards = [...new Set([...into.giftCards, ...from.giftCards])];
  if (!into.pickup.storeId) into.pickup = from.pickup;
}
