/*
 * Compares two versions of one order by the parts that a customer sees of it. The first table lays
 * a partial change over a complete order and expects the names of the parts that then differ, in
 * the order in which agreement.ts declares them. The second table takes such names and checks the
 * sentence made of them.
 */
import { initialCartState } from '#/cart/order/cartData';
import { type Agreement, differencesBetween, tellDifferences } from './agreement';

const book = { ean: '1', quantity: 1, shipItem: true };
const home = {
  firstName: 'Ada',
  lastName: 'Reader',
  address1: '12 Garden Street',
  city: 'Hoboken',
  postalCode: '07030',
};
/**
 * The entry in adjustments matters: the row with a second parcel whose priceInfo is empty expects
 * no difference, so such a parcel doesn't count as delivery.
 */
const parcel = {
  id: 'sg1',
  shippingGroupType: 'hardgoodShippingGroup',
  selectedShippingMethod: 'standard',
  priceInfo: { adjustments: [{}] },
};
const standardBy = (deliveryPromise: string) => ({
  shippingMethodId: 'standard',
  deliveryPromise,
  displayName: 'Standard Shipping',
  shippingPrice: 0,
});
const pickup = { ...parcel, shippingGroupType: 'bopisHardgoodShippingGroup', storeId: '2671' };
const visa = { creditCardType: 'visa', creditCardNumber: '1111', displayNumber: '1111', nameOnCard: 'Ada Reader' };
/**
 * Only the card numbers are compared. The discount of 5 doesn't lower the total by itself, so the
 * gift card row states 10.25, which is 15.25 less 5.
 */
const paidBy = (...giftCardNumbers: string[]) => ({
  ...initialCartState().discounts,
  giftCards: giftCardNumbers.map((giftCardNumber) => ({
    giftCardNumber,
    paymentId: giftCardNumber,
    paymentMethod: 'giftCard',
    discountAmount: 5,
  })),
});

const seen: Agreement = {
  id: 'o1',
  items: [book],
  address: home,
  shippingGroups: [parcel],
  speeds: { sg1: [standardBy('Saturday')] },
  discounts: paidBy(),
  selectedCard: visa,
  total: 15.25,
};

// Rows that expect an empty list show what is tolerated, such as capitals and a trailing space in
// the city. The spread is shallow: a row that gives shippingGroups replaces the whole list and has
// to repeat a parcel that it keeps.
test.each<[what: string, held: Partial<Agreement>, expected: string[]]>([
  ['nothing', {}, []],
  ['another book', { items: [book, { ...book, ean: '2' }] }, ['content']],
  ['a second copy', { items: [{ ...book, quantity: 2 }] }, ['content']],
  ['the book in a store', { items: [{ ...book, shipItem: false }], shippingGroups: [pickup] }, ['content', 'delivery']],
  ['the same in an order begun since', { id: 'o2' }, ['content']],
  ['another flat in the house', { address: { ...home, address2: 'Apt 2' } }, ['address']],
  ['the address as the gateway spells it', { address: { ...home, city: 'HOBOKEN ' } }, []],
  [
    'a faster speed',
    { shippingGroups: [{ ...parcel, selectedShippingMethod: 'express' }], total: 23.25 },
    ['delivery', 'total'],
  ],
  ['a later day', { speeds: { sg1: [standardBy('Sunday')] } }, ['delivery']],
  ['a parcel of fees alone', { shippingGroups: [parcel, { ...parcel, id: 'sg2', priceInfo: {} }] }, []],
  ['another card', { selectedCard: { ...visa, displayNumber: '4444' } }, ['payment']],
  ['a gift card', { discounts: paidBy('600'), total: 10.25 }, ['payment', 'total']],
  ['a higher price', { total: 15.26 }, ['total']],
  ['the same sum, added up in another way', { total: 5.05 + 10.2 }, []],
])('the gateway holds %s', (_, held, expected) => {
  expect(differencesBetween(seen, { ...seen, ...held })).toEqual(expected);
});

// The space after the full stop in both patterns demands that a second sentence follows.
test.each<[Parameters<typeof tellDifferences>[0], RegExp]>([
  [['total'], /^The total of your order has changed\. /],
  [['content', 'delivery', 'total'], /^The content, delivery and total of your order have changed\. /],
])('what differs in %j is told in a sentence', (differences, expected) => {
  expect(tellDifferences(differences)).toMatch(expected);
});
