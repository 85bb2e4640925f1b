/*
 * Runs soldOutItemOf over small carts and compares the id of the item it finds, or undefined where
 * nothing keeps the order back.
 */
import { cartItem } from '#/cart/testing/cartItem';
import { soldOutItemOf } from './checkout';

/**
 * The cases that spread this item change a single field of it, so that field decides the outcome.
 */
const soldOut = cartItem({ id: 'soldOut', availabilityStatus: 'outOfStock' });

test.each([
  ['an item that is sold out', [cartItem(), soldOut], 'soldOut'],
  ['a sold-out item behind one that is picked up', [{ ...soldOut, shipItem: false }, soldOut], undefined],
  ['a textbook', [{ ...soldOut, skuType: 'textbook' }], undefined],
  [
    "another seller's copy",
    [{ ...soldOut, bookDetails: { eanChar: '1', outsourceEanDetails: { outsourceUsed: true } } }],
    undefined,
  ],
])('what keeps an order from checkout: %s', (_, items, expected) => {
  expect(soldOutItemOf(items)?.id).toBe(expected);
});
