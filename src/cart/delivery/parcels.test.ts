/*
 * Feeds small hand-made carts to the parcel functions and checks the speed a parcel gets by
 * default, the title of the step, whether the customer may go on, and the headings. The helpers
 * fill in what a case doesn't care about, and the groups share the id sg1, by which speeds and
 * relationships find them.
 */
import { initialCartState, type ShippingGroup } from '../order/cartData';
import { cartItem } from '../testing/cartItem';
import { canContinue, headingOf, missingSpeedOf, stepTitleOf } from './parcels';

/**
 * The one adjustment makes the group count as a parcel; the case "nothing" overrides priceInfo to
 * get a cart without any.
 */
const group = (shippingGroupType: string, facts: Partial<ShippingGroup> = {}): ShippingGroup => ({
  id: 'sg1',
  shippingGroupType,
  priceInfo: { adjustments: [{}] },
  ...facts,
});
/**
 * The name doubles as the id, so a group can select a speed by its name.
 */
const speed = (displayName: string, shippingPrice: number) => ({
  shippingMethodId: displayName,
  displayName,
  shippingPrice,
  deliveryPromise: '',
});
const cartOf = (...shippingGroups: ShippingGroup[]) => ({ ...initialCartState(), shippingGroups });

test.each([
  [['Standard Shipping', 'Member Shipping', 'Slow'], 'Member Shipping'],
  [['Slow', 'Standard Shipping'], 'Standard Shipping'],
  [['Quick', 'Slow'], 'Slow'],
  [[], undefined],
])('of %j a parcel gets %s by itself', (names, expected) => {
  // Slow costs 1 and the others 5. It sorts first, yet Member Shipping and Standard Shipping win
  // by name; only between Quick and Slow does the price decide.
  const options = names.map((name) => speed(name, name === 'Slow' ? 1 : 5));
  expect(missingSpeedOf(group('hardgoodShippingGroup'), options)?.displayName).toBe(expected);
});

test('a parcel keeps a speed that is still offered, and gets another in place of one that is not', () => {
  const options = [speed('Standard Shipping', 5), speed('Quick', 9)];
  const sent = (selectedShippingMethod: string) => group('hardgoodShippingGroup', { selectedShippingMethod });
  expect(missingSpeedOf(sent('Quick'), options)).toBeUndefined();
  expect(missingSpeedOf(sent('Gone'), options)?.displayName).toBe('Standard Shipping');
});

const PICKUP = group('bopisHardgoodShippingGroup');

test.each([
  ['a pickup', [PICKUP], 'Pick up Options', true],
  ['an e-mail', [group('electronicShippingGroup')], 'Delivery Options', true],
  ['an e-mail and a pickup', [group('electronicShippingGroup'), PICKUP], 'Pick up Options', true],
  ['a parcel without a speed', [group('hardgoodShippingGroup')], 'Delivery Options', false],
  ['nothing', [group('hardgoodShippingGroup', { priceInfo: {} })], 'Pick up Options', false],
])('the step for %s', (_, groups, title, isReady) => {
  expect([stepTitleOf(cartOf(...groups)), canContinue(cartOf(...groups))]).toEqual([title, isReady]);
});

test('a parcel whose speed nobody can choose keeps nobody from going on', () => {
  const cart = cartOf(group('hardgoodShippingGroup'));
  // With an offer and no choice the customer has to wait; an empty list means there is nothing to
  // choose.
  expect(canContinue(cart, { sg1: [speed('Quick', 9)] })).toBe(false);
  expect(canContinue(cart, { sg1: [] })).toBe(true);
});

test.each([
  ['bopisHardgoodShippingGroup', 1, '1 item for Pick Up in Store'],
  ['magazineSubscriptionShippingGroup', 3, '3 Print Magazine Subscriptions'],
  ['somethingElse', 2, '2 items Shipped from Quillfield'],
])('the heading of %s', (type, quantity, expected) => {
  const relationship = { id: 'r1', relationshipType: 'x', shippingGroupId: 'sg1', commerceItemId: 'ci1', quantity };
  const fee = { ...relationship, commerceItemId: 'fee' };
  // The fee has the same quantity as the item, so counting it would turn 3 subscriptions into 6.
  // Alone in the parcel it leaves a count of 0, hence no heading.
  const cart = {
    ...cartOf(group(type)),
    shippingRelationship: [relationship, fee],
    items: [cartItem(), cartItem({ id: 'fee', skuType: 'caRecyclingFee' })],
  };
  expect(headingOf(cart, group(type), true)?.text).toBe(expected);
  expect(headingOf({ ...cart, shippingRelationship: [fee] }, group(type), true)).toBeNull();
});
