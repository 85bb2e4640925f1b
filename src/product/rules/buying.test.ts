/*
 * Checks what a customer is told and allowed when buying: product and offer status, order of
 * offers, the cart button, store pickup and protection plans. Small builders make products, offers
 * and cart lines, and tables run each rule over one changed fact at a time. The products share the
 * ean "a", which is how a cart line is matched to the product or missed. The rules are called
 * directly with plain objects, so no case depends on another.
 */
import { DELIVERY_OPTIONS } from '#/cart/delivery/deliveryOptions';
import type { AvailabilityStatus } from '#/catalog/availability';
import type { ProductRecord } from '#/catalog/productRecord';
import type { NewUsedOffer } from '#/product/records';
import { getIsDisabledAddtoCard } from './addToCart';
import { currentOffer, effectiveStatus, isInStock, isOfferAvailable, sortOffers } from './offers';
import { canBePickedUp, isPickupKnown, type PickupFacts, pickupButtonLabel, pickupHeading } from './pickup';
import { protectionPlansOf } from './protectionPlans';

const { BOPIS, ONLINE } = DELIVERY_OPTIONS;

const own = (availabilityStatus: AvailabilityStatus) => ({ ean: 'a', availabilityStatus, isOutSourceEan: false });
/** Sold by somebody else: its own status says nothing. */
const sellers = { ean: 'a', availabilityStatus: 'inStock', isOutSourceEan: true } as const;
/**
 * A seller's copy is judged by `stockStatus` and the shop's own copy by `available`, so a case
 * sets the one that its product is judged by.
 */
const offer = (stockStatus?: AvailabilityStatus, available = true) => ({ stockStatus, available });

// The last two columns differ on purpose. A seller's preorder keeps the status "preorder" but
// can't be sent now, because for a seller `isInStock` accepts "inStock" alone, while the shop's
// own preorder counts as sendable. A seller's product without an offer falls back to "outOfStock",
// whatever its own status says.
test.each([
  ['in stock', own('inStock'), undefined, 'inStock', true],
  ['to be preordered', own('preorder'), undefined, 'preorder', true],
  ['back ordered', own('backorder'), undefined, 'backorder', true],
  ['sold out', own('outOfStock'), undefined, 'outOfStock', false],
  ['in stock, but not as the chosen copy', own('inStock'), offer('inStock', false), 'inStock', false],
  ['offered by a seller', sellers, offer('inStock'), 'inStock', true],
  ['still to come from a seller', sellers, offer('preorder'), 'preorder', false],
  ['offered by no seller', sellers, undefined, 'outOfStock', false],
])('a product that is %s', (_, product, chosen, status, canBeSentNow) => {
  expect(effectiveStatus(product, chosen)).toBe(status);
  expect(isInStock(product, chosen)).toBe(canBeSentNow);
});

test('a copy still to come from a seller can be had, though not now', () => {
  expect(isOfferAvailable(sellers, offer('preorder'))).toBe(true);
  expect(isOfferAvailable(sellers, offer('outOfStock'))).toBe(false);
  // Without a chosen offer the shop's own product is refused here even when in stock, since
  // `isOfferAvailable` wants an available offer as well.
  expect(isOfferAvailable(own('inStock'), undefined)).toBe(false);
});

describe('offers', () => {
  const copy = (ean: string, format: NewUsedOffer['format']): NewUsedOffer => ({ ean, format, available: true });
  // Used and new copies alternate, so the result shows both the grouping and that equals keep
  // their order.
  const offers = [copy('1', 'BUY USED'), copy('2', 'BUY NEW'), copy('3', 'BUY USED'), copy('4', 'BUY NEW')];
  const eanOf = (found?: NewUsedOffer) => found?.ean;

  test('show new copies first and leave the record alone', () => {
    // The sort keys are 1, 0, 1, 0, with used as 1. New copies 2 and 4 move ahead of 1 and 3, and
    // neither pair is swapped.
    expect(sortOffers(offers).map(eanOf)).toEqual(['2', '4', '1', '3']);
    // Sorting happens on a copy; an in-place sort would change the record that other readers hold.
    expect(offers.map(eanOf)).toEqual(['1', '2', '3', '4']);
  });

  // A chosen seller is looked up first. Without one the page's own ean decides, and when no offer
  // has it the first offer stands in.
  test.each([
    ['the one of the page', '3', '', '3'],
    ['the first, where none is of the page', 'x', '', '1'],
    ['the one chosen among the sellers', 'x', '4', '4'],
  ])('current is %s', (_, pageEan, chosen, expected) => {
    expect(eanOf(currentOffer(offers, pageEan, chosen))).toBe(expected);
  });
});

/**
 * The details are partial and cast, so a case states just the fields it is about.
 */
const line = (ean: string, bookDetails: Partial<ProductRecord>) => ({
  items: [
    {
      id: '1',
      ean,
      quantity: 1,
      shipItem: true,
      skuType: 'book',
      isSafeDeleted: false,
      bookDetails: bookDetails as ProductRecord,
    },
  ],
});
const usedTextbook = { parentCategories: [{ displayName: 'Used Textbooks' }] };
/**
 * The cart rule needs both of these and the BOPIS delivery option before it lets a sold-out
 * product through.
 */
const atStore = { isBopisEligible: true, isBopisAvailable: true };

// The order of checks in `getIsDisabledAddtoCard` shows in the rows. The used textbook already in
// the cart blocks an in-stock product because the cart is looked at first. The seller's product
// without offers stays blocked at the store because sellers are settled before pickup is
// considered.
test.each([
  ['in stock', { product: own('inStock') }, true],
  ['still to come', { product: own('preorder'), deliveryOption: ONLINE }, true],
  ['sold out', { product: own('outOfStock') }, false],
  ['sold out, to be picked up', { product: own('outOfStock'), ...atStore, deliveryOption: BOPIS }, true],
  ['sold out, to be sent home', { product: own('outOfStock'), ...atStore, deliveryOption: ONLINE }, false],
  ['sold out, not handed out', { product: own('outOfStock'), isBopisAvailable: true, deliveryOption: BOPIS }, false],
  ['a seller’s, back ordered', { product: sellers, offer: offer('backorder') }, true],
  ['a seller’s without offers, at the store', { product: sellers, ...atStore, deliveryOption: BOPIS }, false],
  ['in the cart as an ordinary line', { product: own('inStock'), cart: line('a', {}) }, true],
  ['in the cart as a used textbook', { product: own('inStock'), cart: line('a', usedTextbook) }, false],
  ['beside another used textbook', { product: own('inStock'), cart: line('b', usedTextbook) }, true],
])('a product that is %s may go into the cart or not', (_, facts, isAllowed) => {
  // The rule answers whether the button is disabled, while the table says what is allowed, hence
  // the negation.
  expect(getIsDisabledAddtoCard(facts)).toBe(!isAllowed);
});

describe('pickup', () => {
  const store = { id: '7', name: 'Union Square' };
  const yes = { isGlobalBopisEligible: true, isBopisEligible: true, isBopisAvailable: true };
  const facts: PickupFacts = { bopisStore: store, pickupAnswer: 'given', ...yes };
  // Until a store answers, the flags are all false and mean nothing. The heading must therefore
  // look at `pickupAnswer` before the flags, or these cases would read as pickup being switched
  // off.
  const unknown = { isGlobalBopisEligible: false, isBopisEligible: false, isBopisAvailable: false };

  // Each row changes a pickup that would succeed. The heading tells apart reasons that the button
  // doesn't: a store without stock, a product not handed out and a silent store all give "FIND IN
  // STORES".
  test.each([
    ['at a store that has it', {}, 'Get it at Union Square', 'PICK UP IN STORE'],
    ['at a store without it', { isBopisAvailable: false }, 'Unavailable at Union Square.', 'FIND IN STORES'],
    [
      'of what stores only sell',
      { isBopisEligible: false },
      'Not available for Store Pickup. May be available for in-store purchase at Union Square.',
      'FIND IN STORES',
    ],
    ['without a store', { bopisStore: { id: '0', name: '' } }, 'Your local store may have stock', 'FIND IN STORES'],
    [
      'while it is switched off',
      { isGlobalBopisEligible: false },
      'is currently unavailable',
      'UNAVAILABLE FOR PICKUP',
    ],
    [
      'before the store has answered',
      { ...unknown, pickupAnswer: 'awaited' },
      'Checking the stock at Union Square',
      'FIND IN STORES',
    ],
    [
      'when nobody answers',
      { ...unknown, pickupAnswer: 'missing' },
      "The stock at Union Square can't be checked",
      'FIND IN STORES',
    ],
  ] satisfies [string, Partial<PickupFacts>, string, string][])('%s', (_, change, text, label) => {
    // Some headings consist of `before` alone, so the missing parts default to empty text before
    // joining.
    const { before, name = '', after = '' } = pickupHeading({ ...facts, ...change });
    expect(before + name + after).toContain(text);
    expect(pickupButtonLabel({ ...facts, ...change })).toBe(label);
  });

  test.each([
    ['a store that has answered', {}, true],
    ['a store that is silent', { pickupAnswer: 'missing' }, false],
    ['no store', { bopisStore: undefined }, false],
  ] satisfies [string, Partial<PickupFacts>, boolean][])('with %s is a yes or no, or neither', (_, change, isKnown) => {
    expect(isPickupKnown({ ...facts, ...change })).toBe(isKnown);
  });

  test('is possible somewhere for a product that stores hand out', () => {
    // With no store chosen, stock at a store is ignored and eligibility decides; with one chosen,
    // its stock counts, as the next line shows.
    expect(canBePickedUp({ ...facts, bopisStore: undefined, isBopisAvailable: false })).toBe(true);
    expect(canBePickedUp({ ...facts, isBopisAvailable: false })).toBe(false);
  });
});

test('a product has the plans that are both offered and described, each once, the shortest first', () => {
  const plan = (ean: string, planTerm: number) => ({ ean, planTerm, price: 1 });
  // Plan p3 is described under two keys and offered twice, "other" is described but not offered,
  // and "unknown" is offered but not described. That leaves p2 with term 2 before p3 with term 3.
  const warrantyDetails = { one: [plan('p3', 3), plan('p2', 2)], two: [plan('p3', 3), plan('other', 1)] };
  const protectionPlansEAN = ['p3', 'p2', 'p3', 'unknown'].map((repositoryId) => ({ repositoryId }));
  const plans = protectionPlansOf({ eanChar: 'x', protectionPlansEAN, warrantyDetails });
  expect(plans.map(({ ean }) => ean)).toEqual(['p2', 'p3']);
  // Offered plans without any descriptions give an empty list.
  expect(protectionPlansOf({ eanChar: 'x', protectionPlansEAN })).toEqual([]);
});
