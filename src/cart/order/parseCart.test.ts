/*
 * Sends raw order replies through parseCartFromResponse and checks the cart that comes out, with
 * only the gateway request replaced, so that the loading of products and notes and the merging of
 * both into items run for real. The order itself is handed in as an argument, while the two
 * further replies come from the mock, which has to be set before the parse. Two tests parse twice,
 * first with answers and then with failures, because what the first parse learned has to serve the
 * second.
 */
import type { ProductRecord } from '#/catalog/productRecord';
import { forgetCustomer } from '#/core/customer';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { useCustomer } from '#/customer/customer';
import type { GenericLine, OrderLine, OrderRecord, OrderReply } from './orderReply';
import { parseCartFromResponse } from './parseCart';

// Jest lifts this call above the imports, so the modules that load products and notes get the mock
// as well.
jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

/**
 * A reply that succeeded, whatever its body: even null passes as an answer, which is not the same
 * as the failure reply used further down.
 */
const ok = <Body>(data: Body) => ({ ok: true, status: 200, headers: {}, data });

/**
 * The id doubles as the EAN, so '1' finds both the note with id '1' and the product with qfSKUId
 * '1'. Overrides are spread last and win.
 */
const line = (id: string, more: Partial<OrderLine> = {}): OrderLine => ({
  id,
  catalogRefId: id,
  productId: `prd${id}`,
  quantity: 1,
  ...more,
});

/**
 * The item count stays 3 however many lines are given. An order with an empty list of lines is
 * still read; one that lacks the list and has a count other than 0 would be refused.
 */
const order = (commerceItems: OrderLine[], more: Partial<OrderRecord> = {}) =>
  ok<OrderReply>({
    order: {
      id: 'o1',
      lastModifiedTime: 1,
      commerceItemCount: 3,
      priceInfo: { amount: 0, total: 0, shipping: 0, tax: 0, discountAmount: 0, currencyCode: 'USD' },
      commerceItems,
      ...more,
    },
  });

/** The gateway's two other replies: its notes about the lines, and the products. */
function answer(notes: GenericLine[] | null, productDetails: Partial<ProductRecord>[]) {
  // One mock serves both requests and tells them apart by the endpoint, so it doesn't matter how
  // often or in which order they are made. Null notes give a reply without a body, while an empty
  // array gives an order without notes.
  jest
    .mocked(atgApiRequest)
    .mockImplementation(async ({ endpoint }) =>
      endpoint.includes('generic')
        ? ok(notes && { order: { commerceItems: notes } })
        : ok({ response: { success: true, productDetails } }),
    );
}

beforeEach(() => {
  forgetCustomer();
  jest.mocked(atgApiRequest).mockReset();
  // Without this, parseCartFromResponse returns undefined before it asks the gateway for anything.
  // It is set last, so that it holds whatever forgetting the customer does to the state.
  useCustomer.setState({ isAuthenticated: true });
});

/**
 * Stands where an arrival day would, but must not be taken for one: the case below expects it as
 * reviewPromiseMsg and no deliveryPromiseMsg.
 */
const LATE = 'Temporarily out of stock online.';

// Each row has the notes, the products and the part of the item that matters. In the first,
// "Arrives: Friday, May 3" stays whole in the item's messages but loses its first word as
// deliveryPromiseMsg, and the note for checkout is left out.
test.each<[string, GenericLine[] | null, Partial<ProductRecord>[], object]>([
  [
    'a magazine in stock: its edition, then its day',
    [{ id: '1', deliveryPromiseMsg: 'Arrives: Friday, May 3', deliveryPromiseNoteCheckout: 'A note' }],
    [{ qfSKUId: '1', skuType: 'magazine', edition: 'May', availabilityStatus: 1000 }],
    {
      itemLevelMessages: '(May)\nArrives: Friday, May 3',
      reviewIssueMsg: '(May)',
      deliveryPromiseMsg: 'Friday, May 3',
    },
  ],
  [
    'a pre-order that is also out of stock: only the note',
    [{ id: '1', deliveryPromiseMsg: LATE, deliveryPromiseNoteCheckout: 'A note' }],
    [{ qfSKUId: '1', skuType: 'book', availabilityStatus: 1002 }],
    { itemLevelMessages: 'A note', reviewPromiseMsg: LATE, deliveryPromiseMsg: undefined, giftable: true },
  ],
  [
    'a free gift: nothing but its own text, with the blank that the gateway forgets',
    [{ id: '1', gwpFreeItemCart: 'THIS ITEM IS FREEwith Emma', deliveryPromiseMsg: 'Arrives: today' }],
    [],
    { itemLevelMessages: 'THIS ITEM IS FREE with Emma' },
  ],
  [
    'an item about which nothing more can be learned',
    null,
    [],
    { availabilityStatus: 'inStock', saveForLaterAvailable: false, itemLevelMessages: '', bookDetails: undefined },
  ],
])('%s', async (_, notes, products, expected) => {
  answer(notes, products);
  expect((await parseCartFromResponse(order([line('1')])))?.items).toMatchObject([expected]);
});

test("a product whose record can't be had now is as it was", async () => {
  answer([], [{ qfSKUId: '1', displayName: 'Emma', availabilityStatus: 1001 }]);
  await parseCartFromResponse(order([line('1')]));
  // Replaces the answers of the first parse, so every request fails from here on and the name and
  // stock status can only come from what was learned before.
  jest.mocked(atgApiRequest).mockResolvedValue(getStandardFailureAPIResponse());
  const cart = await parseCartFromResponse(order([line('1')]));
  expect(cart?.items).toMatchObject([{ displayName: 'Emma', availabilityStatus: 'outOfStock' }]);
});

const home = { address1: '12 Garden Street', postalCode: '07030' };

// A remembered day holds only for the parcel it was told for. Going from no method to "standard"
// keeps it, while going from "express" to "standard", or from postal code 07030 to 99501, drops
// it.
test.each([
  ['of the same parcel', { shippingMethod: 'standard' }, { shippingMethod: 'standard' }, 'Friday, May 3'],
  ['of its first speed', {}, { shippingMethod: 'standard' }, 'Friday, May 3'],
  ['of a former speed', { shippingMethod: 'express' }, { shippingMethod: 'standard' }, undefined],
  ['of a former address', { shippingAddress: home }, { shippingAddress: { ...home, postalCode: '99501' } }, undefined],
])('until the gateway tells anew, the day %s is promised, or none', async (_, former, present, day) => {
  const goingBy = (group: object) =>
    order([line('1')], { shippingGroups: [{ id: 'sg1', shippingGroupClassType: 'hardgoodShippingGroup', ...group }] });
  answer([{ id: '1', deliveryPromiseMsg: 'Arrives: Friday, May 3' }], []);
  await parseCartFromResponse(goingBy(former));
  jest.mocked(atgApiRequest).mockResolvedValue(getStandardFailureAPIResponse());
  expect((await parseCartFromResponse(goingBy(present)))?.items[0]?.deliveryPromiseMsg).toBe(day);
});

test('gift wrap stands apart, and every item knows the store that the last group names', async () => {
  answer([], []);
  // Without address1 the group has no address at all, and such a group can't name the store. "No
  // address" comes last but is passed over, which leaves "Hoboken".
  const store = (name: string, address1?: string) => ({
    id: name,
    shippingGroupClassType: 'bopisHardgoodShippingGroup',
    storeId: name,
    storeName: name,
    shippingAddress: address1 ? { address1 } : undefined,
  });
  const reply = order(
    [line('1', { bopisItem: true }), line('2'), line('3', { commerceitemclasstype: 'giftWrapCommerceItem' })],
    { shippingGroups: [store('Union', 'A'), store('Hoboken', 'B'), store('No address')], couponCodes: ['ONE', 'TWO'] },
  );
  const cart = await parseCartFromResponse(reply);
  // Item 2 is shipped and still carries the store, since an order has one pickup store for all its
  // lines.
  expect(cart?.items.map(({ id, shipItem, storePickUp }) => [id, shipItem, storePickUp])).toEqual([
    ['1', false, 'Hoboken'],
    ['2', true, 'Hoboken'],
  ]);
  expect(cart?.giftWrapItems.map(({ id }) => id)).toEqual(['3']);
  expect(cart?.discounts.promoCode.code).toBe('ONE');
});

// In the first row the link starts at index 15, so the text before it is kept and trimmed. In the
// second it starts at 0, where cutting would leave nothing, so the whole message is turned into
// text.
test.each([
  ['Spend $5 more. <a href="/x">Details</a>', 'Spend $5 more.'],
  ['<a href="/x">Free shipping &amp; more</a>', 'Free shipping & more'],
  [undefined, undefined],
])('of the shipping message %s the cart says %s', async (qualifierMessage, expected) => {
  answer([], []);
  const reply = order([]);
  const data = { ...reply.data, shippingPromotions: { promotionMessage: '', qualifierMessage } };
  expect((await parseCartFromResponse({ ...reply, data }))?.shippingMessage).toBe(expected);
  // An order without lines has no products to ask for, so the one request is that for the notes.
  expect(atgApiRequest).toHaveBeenCalledTimes(1);
});

test('nothing comes of the order of a customer who leaves meanwhile', async () => {
  // The customer is forgotten while the request is under way, after the check for authentication
  // has passed, so only the check that follows the loading can stop the cart.
  jest.mocked(atgApiRequest).mockImplementation(async () => {
    forgetCustomer();
    return ok({});
  });
  expect(await parseCartFromResponse(order([line('1')]))).toBeUndefined();
});
