/*
 * Serves the calls that move goods between a customer's cart and their saved list. The handlers
 * read the shopper that the session hook has put on the request. Without a customer, the two
 * reading calls answer with nothing to show, and the three changing ones return SIGN_IN. A move in
 * either direction stores the item at its goal first and only then takes it from where it was.
 */
import type { FastifyInstance } from 'fastify';
import { pictureAddress } from '../../catalogue/addresses';
import { products } from '../../catalogue/products';
import { addLine } from '../../orders/lines';
import { forgetSavedItem, savedItemsOf, saveItems } from '../../orders/savedItems';
import { done, formRefusal } from '../replies';

const SIGN_IN = formRefusal('QF405', 'Please sign in to your account.');

/** The list for which a customer sets things aside from the cart. */
export function addSavedItemCalls(gateway: FastifyInstance) {
  // The list's id is made from the customer's, so that 7 gives "gl7". A guest has no list.
  gateway.post('/ecom/my-account/getSaveForLaterListId', ({ shopper: { customer } }) => ({
    ...done(),
    wishlistItems: customer && { listId: `gl${customer.id}` },
  }));

  gateway.post('/ecom/my-account/getSaveForLaterList', ({ shopper: { customer } }) => {
    const items = customer ? savedItemsOf(customer.id) : [];
    const records = items.map(({ id, ean }) => ({
      id,
      skuId: ean,
      productId: `prd${ean}`,
      productName: products[ean]?.work.title,
      imageUrls: [pictureAddress(ean)],
    }));
    // An empty list is sent as null, not as an empty array.
    return done({ saveForLaterList: records.length > 0 ? records : null });
  });

  // What belongs to the item, a plan or a free gift, stays in the cart: the app takes it out by itself.
  gateway.post<{ Body: { itemIds?: string } }>(
    '/ecom/cart-checkout/moveItemsFromCart',
    ({ body, shopper: { order, customer } }) => {
      // "a,b" names two lines. Without itemIds nothing matches, and a customer gets the QF303
      // refusal.
      const ids = body.itemIds?.split(',') ?? [];
      const moved = order.lines.filter(({ id }) => ids.includes(id));
      if (!customer) return SIGN_IN;
      if (moved.length === 0) return formRefusal('QF303', 'This item is no longer in your cart.');
      saveItems(
        customer.id,
        moved.map(({ ean }) => ean),
      );
      // Compares the line objects themselves, which works because moved was filtered from this
      // same array.
      order.lines = order.lines.filter((line) => !moved.includes(line));
      return done();
    },
  );

  gateway.post<{ Body: { itemIds?: string } }>(
    '/ecom/cart-checkout/addSaveForLaterItemToCart',
    ({ body, shopper: { order, customer } }) => {
      if (!customer) return SIGN_IN;
      // Here itemIds is compared whole, as the id of one saved item and not of a cart line.
      const item = savedItemsOf(customer.id).find(({ id }) => id === body.itemIds);
      const product = item && products[item.ean];
      // A product found implies an item found, so item.id can be used below.
      if (!product) return formRefusal('QF309', 'This item is no longer in your list.');
      if (product.availability === 'outOfStock') {
        return formRefusal('QF302', 'This item is temporarily out of stock.');
      }
      // The price is the catalogue's at this moment, and addLine may raise the quantity of a line
      // already there.
      addLine(order, { ean: product.ean, price: product.salePrice });
      forgetSavedItem(customer.id, item.id);
      return done();
    },
  );

  gateway.post<{ Body: { savedItemToBeRemoved?: string } }>(
    '/ecom/cart-checkout/removeSavedForLaterItem',
    ({ body, shopper: { customer } }) => {
      if (!customer) return SIGN_IN;
      forgetSavedItem(customer.id, body.savedItemToBeRemoved ?? '');
      return done();
    },
  );
}
