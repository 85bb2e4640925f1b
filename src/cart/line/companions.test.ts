/*
 * Checks how plans and gifts are matched to their products, both when the cart is split into lists
 * and when single lines are looked up. The same reader, plan, gift and book serve both tests.
 */
import { cartItem } from '#/cart/testing/cartItem';
import { cartListsOf, freeGiftOf, getChildPdpFrom, giverOf } from './companions';

const plans = [{ ean: 'plan', planTerm: 2, price: 24.5 }];
/**
 * The reader points to its plan by line id in protectionPlanItem, which cartListsOf goes by, and
 * offers it in bookDetails, which getChildPdpFrom goes by.
 */
const reader = cartItem({
  id: 'reader',
  ean: 'reader',
  skuType: 'device',
  gwp: { giftEan: 'gift' },
  protectionPlanItem: { originalItemId: 'plan' },
  bookDetails: { eanChar: 'reader', protectionPlansEAN: [{ repositoryId: 'plan' }], warrantyDetails: { any: plans } },
});
const plan = cartItem({ id: 'plan', ean: 'plan', skuType: 'Warranty' });
const gift = cartItem({ id: 'gift', ean: 'gift' });
const book = cartItem({ id: 'book' });

const ids = (items: { id: string }[]) => items.map(({ id }) => id);

test.each([
  ['a plan that comes before its product', [plan, book, reader], ['book', 'reader', 'plan']],
  ['a plan in its place', [reader, plan, book], ['reader', 'plan', 'book']],
  ['a plan whose product is picked up', [plan, { ...reader, shipItem: false }, book], ['plan', 'book']],
  ['a recycling fee', [book, cartItem({ id: 'fee', skuType: 'caRecyclingFee' })], ['book']],
])('what is sent home: %s', (_, items, expected) => {
  expect(ids(cartListsOf(items).shippedItems)).toEqual(expected);
});

test('a product, its plan and its free gift know each other', () => {
  // The order counts: the plan is directly below the reader, and freeGiftOf and giverOf have to
  // skip it to pair reader and gift.
  const items = [reader, plan, gift, book];
  expect(getChildPdpFrom(reader, items)).toBe(plan);
  expect(freeGiftOf(reader, items)).toBe(gift);
  expect(giverOf(gift, items)).toBe(reader);
  expect([getChildPdpFrom(gift, items), freeGiftOf(book, items), giverOf(book, items)]).toEqual(
    Array(3).fill(undefined),
  );
});
