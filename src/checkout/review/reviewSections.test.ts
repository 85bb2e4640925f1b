/*
 * Checks how the lines of a cart are gathered under headings for the review, what is said of a
 * line's arrival, and whether a line could change its way of delivery. For the headings, a whole
 * cart is built from the initial state, with shipping groups and the relationships that tie line
 * ids to them. The two tables below need no cart: they hand single lines straight to the
 * functions.
 */
import { type CartItemData, initialCartState } from '#/cart/order/cartData';
import { cartItem } from '#/cart/testing/cartItem';
import { arrivalOf, canSwitchDelivery, reviewSectionsOf } from './reviewSections';

/** Each group holds the lines with these ids, and two of "b". */
function cartOf(groups: [type: string, lineIds: string[]][], items: CartItemData[]) {
  // A group's place in the list makes its id, so two groups of one type stay apart. A relationship
  // adds the line id to that place: "b" in the second group becomes "1b" and points to "sg1".
  return {
    ...initialCartState(),
    items,
    shippingGroups: groups.map(([shippingGroupType], place) => ({ id: `sg${place}`, shippingGroupType })),
    shippingRelationship: groups.flatMap(([, lineIds], place) =>
      lineIds.map((commerceItemId) => ({
        id: `${place}${commerceItemId}`,
        relationshipType: 'x',
        shippingGroupId: `sg${place}`,
        commerceItemId,
        quantity: commerceItemId === 'b' ? 2 : 1,
      })),
    ),
  };
}

test('parcels that travel alike are reviewed together, in the order in which they were met, each thing counted', () => {
  const cart = cartOf(
    [
      ['bopisHardgoodShippingGroup', ['a']],
      ['hardgoodShippingGroup', ['b']],
      ['electronicShippingGroup', []],
      ['oversizeHardgoodShippingGroup', ['c', 'fee']],
    ],
    [...['a', 'b', 'c'].map((id) => cartItem({ id })), cartItem({ id: 'fee', skuType: 'caRecyclingFee' })],
  );
  // The electronic group is empty and gets no heading. The oversize group has no heading of its
  // own and joins the other parcels: two of "b" and one of "c" make 3, as the recycling fee is not
  // counted.
  expect(reviewSectionsOf(cart).map(({ heading }) => heading)).toEqual([
    '1 item to be picked up in store',
    '3 items to be delivered',
  ]);
});

const SHIPPED = 'hardgoodShippingGroup';
const PICKED_UP = 'bopisHardgoodShippingGroup';

// The protection plan is put in the store section on purpose: it still gets its message there,
// while the book in the same section gets null.
test.each<[string, Partial<CartItemData>, typeof SHIPPED | typeof PICKED_UP, object | null]>([
  [
    'a book',
    { deliveryPromiseDate: '20270105' },
    SHIPPED,
    { label: 'Estimated Arrival Date', date: 'Tuesday, January 05' },
  ],
  ['a book in a store', {}, PICKED_UP, null],
  ['a preorder', { stockStatus: 'PreOrder', itemLevelMessages: 'Later' }, SHIPPED, { label: 'Later', date: '' }],
  [
    'a protection plan',
    { commerceitemclasstype: 'protectionPlanCommerceItem', skuType: 'Warranty', reviewPromiseMsg: 'At once' },
    PICKED_UP,
    { label: '', date: 'At once' },
  ],
  ['a gift card that goes abroad', { skuType: 'giftCard' }, SHIPPED, null],
])('when %s arrives', (_, facts, section, expected) => {
  expect(arrivalOf(cartItem(facts), section, facts.skuType === 'giftCard' ? 'CA' : 'US')).toEqual(expected);
});

test.each<[string, Partial<CartItemData>, boolean]>([
  ['a book', {}, true],
  ['a preorder', { stockStatus: 'preorder' }, false],
  ['a magazine', { skuType: 'magazine' }, false],
  ['a present', { ean: 'present' }, false],
])('whether %s could go the other way', (_, facts, expected) => {
  // The same giver stands in the cart for each row, and its gift matches the row whose ean is
  // "present".
  const giver = cartItem({ gwp: { giftEan: 'present' } as CartItemData['gwp'] });
  expect(canSwitchDelivery(cartItem(facts), [giver], SHIPPED)).toBe(expected);
});
