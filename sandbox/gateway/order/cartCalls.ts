/*
 * Changes lines that are already in the open order: their quantity, their removal and their gift
 * marking. Each handler looks for its line by id and answers `NOT_IN_CART` when nothing matches,
 * before it changes anything.
 */
import type { FastifyInstance } from 'fastify';
import { isFreeGift, removeLines } from '../../orders/lines';
import { done, formRefusal } from '../replies';
import { openOrder } from './orderCalls';

/** What nobody gets many of. The refusal comes with the order, like a success. */
const MOST_PIECES: Record<string, number> = { '2100000420209': 2 };

const NOT_IN_CART = formRefusal('QF303', 'This item is no longer in your cart.');

/** What can be done with a line of the cart. */
export function addCartCalls(cart: FastifyInstance) {
  cart.post<{ Body: Record<string, string> }>('/updateQuantity', ({ body, shopper }) => {
    const { order } = shopper;
    const id = body.updatedCommerceItemId ?? '';
    // The quantity comes under a key that is the line's own id: with `updatedCommerceItemId` 'a1',
    // the field 'a1' holding '3' gives 3. A missing field gives NaN.
    const quantity = Number(body[id]);
    const line = order.lines.find((one) => one.id === id);
    // Written as a negation because NaN fails every comparison; `quantity < 0` would let it
    // through.
    if (!line || !(quantity >= 0)) return NOT_IN_CART;
    // An item without a limit is compared with Infinity. With a limit of 2, asking for 3 is
    // refused and the line keeps its old quantity.
    if (quantity > (MOST_PIECES[line.ean] ?? Infinity)) {
      return {
        ...openOrder(shopper),
        ...formRefusal('QF308', `We can sell you no more than ${MOST_PIECES[line.ean]} of these.`),
      };
    }
    if (quantity > 0) {
      line.quantity = quantity;
      return done();
    }
    // Quantity 0 means removal. The gift is looked up first, since it may be gone from the lines
    // afterwards.
    const gift = order.lines.find((one) => one.partOf === id && isFreeGift(one));
    removeLines(order, [id]);
    return gift
      ? { ...done(), gwp: { GWPItemRemoved: 'Your free gift was removed with the item it came with.' } }
      : done();
  });

  cart.post<{ Body: { removalCommerceIds?: string } }>('/removeItemFromOrder', ({ body, shopper: { order } }) => {
    const ids = body.removalCommerceIds?.split(',') ?? [];
    // One id that matches is enough to go on; the refusal is for a list in which none does.
    if (!order.lines.some(({ id }) => ids.includes(id))) return NOT_IN_CART;
    removeLines(order, ids);
    return done();
  });

  cart.post<{ Body: { commerceId?: string; giftItem?: boolean; giftNote?: string; giftWrap?: boolean } }>(
    '/markOrRemoveProductAsGift',
    ({ body, shopper: { order } }) => {
      const line = order.lines.find(({ id }) => id === body.commerceId);
      if (!line) return NOT_IN_CART;
      // Either flag makes the line a gift, and with neither the note and wrapping are cleared.
      line.gift =
        body.giftItem || body.giftWrap ? { note: body.giftNote ?? '', isWrapped: body.giftWrap ?? false } : null;
      return done();
    },
  );
}
