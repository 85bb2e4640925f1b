/*
 * Runs the cart's operations against a gateway that is faked at one function, atgApiRequest.
 * Before each test orderLines and the cart in the store hold the same two lines, and a test then
 * makes them differ. It picks one of two gateways: answer gives one path a reply of its own, while
 * actAndLose carries changes out on orderLines and loses the replies of one path. What was sent is
 * read back with requestsTo, what the customer sees from the cart store and useErrorTexts. Replies
 * held back in promises show the state while a call is under way.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { AddressForm } from '#/addresses/addressCalls';
import { useCartContext } from '#/cart/CartContext';
import { initialCartState } from '#/cart/order/cartData';
import { useIsPriceOpen } from '#/cart/order/openPrice';
import type { OrderLine } from '#/cart/order/orderReply';
import { cartItem } from '#/cart/testing/cartItem';
import { forgetCustomer } from '#/core/customer';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { awaiterNow } from '#/core/gateway/callQueue';
import {
  type ApiRequestOptions,
  type ApiResponse,
  getCancelledAPIResponse,
  getStandardFailureAPIResponse,
} from '#/core/http/apiResponse';
import { pause } from '#/core/pause';
import { useCustomer } from '#/customer/customer';
import { useErrorTexts } from '#/navigation/showError';
import '#/shell/start/store';
import { initialBopisStore } from '#/stores/storeDetails';
import { changeOrder } from './changeOrder';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

const ok = (data: object) => ({ ok: true, status: 200, headers: {}, data });

/** What the gateway's order holds. */
let orderLines: OrderLine[] = [];
const line = (id: string, quantity = 1): OrderLine => ({ id, catalogRefId: id, productId: `prd${id}`, quantity });

/**
 * Built anew for each reply, so that it holds whatever orderLines are at that moment.
 */
const openOrder = () => ({
  order: { id: 'o1', commerceItemCount: orderLines.length, commerceItems: orderLines, priceInfo: {} },
});

/** Answers one call in a way of its own, and all others as a gateway in good health does. */
function answer(path: string, reply: () => Promise<ApiResponse>) {
  // Replaces the former gateway altogether, so a second call of answer ends the special reply of
  // the first.
  jest.mocked(atgApiRequest).mockImplementation(async ({ endpoint }) => {
    // Matches any part of the endpoint, in exact case. Tests pass 'nothing' where no call is to be
    // special.
    if (endpoint.includes(path)) return reply();
    return ok(endpoint.includes('/detailed') ? openOrder() : {});
  });
}

/**
 * Gives the bodies in the order of the calls, so that tests can check sequence and number as well
 * as content.
 */
const requestsTo = (path: string) =>
  jest
    .mocked(atgApiRequest)
    .mock.calls.map(([options]) => options as ApiRequestOptions)
    .filter(({ endpoint }) => endpoint.includes(path))
    .map(({ data }) => data);

const cart = () => useCartContext.getState();

beforeEach(() => {
  jest.mocked(atgApiRequest).mockReset();
  // The second argument replaces the state instead of merging, or an error text of the test before
  // would remain.
  useErrorTexts.setState({}, true);
  useCustomer.setState({ isAuthenticated: true });
  orderLines = [line('a', 3), line('b')];
  const items = [cartItem({ id: 'a', ean: 'a', quantity: 3 }), cartItem({ id: 'b', ean: 'b' })];
  // The warning is there so that a test can see a removal clear it.
  useCartContext.setState({ cartData: { ...initialCartState(), items }, cartWarningMessage: 'Changed' });
});

const refusal = { formError: true, formExceptions: [{ localizedMessage: '<p>No more than 2.</p>' }] };

test.each([
  ['refuses', async () => ok(refusal), /^No more than 2.$/],
  ['refuses, with the order', async () => ok({ ...openOrder(), ...refusal }), /^No more than 2.$/],
  ['does not answer, nor has it acted', async () => getStandardFailureAPIResponse(), /nothing has changed/],
  ['cannot sign the customer in', () => Promise.reject(new Error('DID NOT LOGIN')), /nothing has changed/],
])('the gateway %s: the customer learns why, and the cart shows what the order holds', async (_, reply, text) => {
  // The cart shows 3 and the press asks for 4, so a 5 on show can only come from the order. It
  // also proves that the change was not made.
  orderLines = [line('a', 5)];
  answer('updateQuantity', reply);
  expect(await cart().modifyCart({ id: 'a', modifier: 1 })).toBeDefined();
  expect(useErrorTexts.getState().cart?.body).toMatch(text);
  expect(cart().cartData.items.map(({ id, quantity }) => [id, quantity])).toEqual([['a', 5]]);

  answer('removeItemFromOrder', reply);
  expect(await cart().hardRemoveItemAction('a')).toBe(false);
  // The line was marked while the removal ran, and has to be free again after its failure.
  expect(cart().cartData.items).toMatchObject([{ id: 'a', isSafeDeleted: false }]);
});

test.each([
  ['a', -5, '0'],
  ['a', 2_000_000, '999999'],
  ['unknown', 1, undefined],
])('the quantity of %s changed by %s', async (id, modifier, sent) => {
  answer('updateQuantity', async () => ok({ response: { success: true } }));
  expect(await cart().modifyCart({ id, modifier })).toBeUndefined();
  expect(requestsTo('updateQuantity')).toEqual(
    sent ? [{ [id]: sent, isProtectionPlanItem: false, updatedCommerceItemId: id }] : [],
  );
});

test('an item that is being removed is no longer bought or changed, and leaves with its gift', async () => {
  let checkingOut: Promise<boolean> | undefined;
  // The presses are made inside the reply, while the removal is still under way and the line is
  // marked.
  answer('removeItemFromOrder', async () => {
    await cart().modifyCart({ id: 'a', modifier: 1 });
    await cart().hardRemoveItemAction('a');
    // Kept instead of awaited: the checkout waits for changes under way, and this reply belongs to
    // one of them.
    checkingOut = cart().getCheckout();
    orderLines = [line('b')];
    return ok({ response: { success: true } });
  });
  expect(await cart().hardRemoveItemAction('a', 'gift')).toBe(true);
  expect(await checkingOut).toBe(true);
  // One request carries both ids, and the second press on the same line has added none.
  expect(requestsTo('removeItemFromOrder')).toEqual([{ removalCommerceIds: 'a,gift' }]);
  expect(requestsTo('updateQuantity')).toEqual([]);
  expect(requestsTo('/checkout')).toContainEqual({ b: 1 });
  expect(cart().cartWarningMessage).toBe('');
});

/** A gateway that acts on the lines, and whose replies about one thing get lost. */
function actAndLose(path: string) {
  jest.mocked(atgApiRequest).mockImplementation(async ({ endpoint, data = {} }) => {
    // What remains after the two named fields includes the new quantity, under the id of its line:
    // { a: '4' } sets line a to 4.
    const { updatedCommerceItemId: id = '', removalCommerceIds = '', ...quantities } = data as Record<string, string>;
    orderLines = orderLines
      .filter((one) => !removalCommerceIds.split(',').includes(one.id))
      .map((one) => (one.id === id ? { ...one, quantity: Number(quantities[id]) } : one));
    // Comes after the lines were changed: the gateway has acted, and only its word about it is
    // missing.
    if (endpoint.includes(path)) return getStandardFailureAPIResponse();
    // Only an endpoint that ends in checkout gets the order, and not those that merely have it in
    // their path.
    return ok(/detailed|checkout$/.test(endpoint) ? openOrder() : {});
  });
}

const shownQuantities = () => cart().cartData.items.map(({ id, quantity }) => [id, quantity]);

// In the first case the order has to prove that the change was made. In the second the change is
// confirmed, and the cart has to show it without a fresh order.
test.each([
  ['their own replies', '/cart-checkout/'],
  ['the order itself', '/detailed'],
])('changes count, and nothing sounds as if they had failed, although %s get lost', async (_, path) => {
  actAndLose(path);
  expect(await cart().modifyCart({ id: 'a', modifier: 1 })).toBeUndefined();
  expect(await cart().hardRemoveItemAction('b')).toBe(true);
  expect(shownQuantities()).toEqual([['a', 4]]);
  expect(useErrorTexts.getState().cart).toBeUndefined();
});

test('a piece costs as much as before until the order tells what more of them cost', async () => {
  // Two pieces at 18 are 9 each, so three are expected to cost 27 while the order can't be loaded.
  const items = [cartItem({ id: 'a', quantity: 2, totalAmount: 18 })];
  useCartContext.setState({ cartData: { ...initialCartState(), items } });
  actAndLose('/detailed');
  await cart().modifyCart({ id: 'a', modifier: 1 });
  expect(cart().cartData.items).toMatchObject([{ quantity: 3, totalAmount: 27 }]);
});

test('a line stays the same record while nothing about it changes, so that nobody draws it anew', async () => {
  actAndLose('nothing');
  // This first load matters: it puts the gateway's own lines in place of the ones set up by hand,
  // and only from then on can a record be expected to stay.
  await cart().refreshCart();
  const [, untouched] = cart().cartData.items;
  await cart().modifyCart({ id: 'a', modifier: 1 });
  await cart().refreshCart();
  expect(shownQuantities()).toEqual([
    ['a', 4],
    ['b', 1],
  ]);
  // Compares identity and not content, since an equal copy would be drawn again.
  expect(cart().cartData.items[1]).toBe(untouched);
});

test('where neither a change nor the look at the order is answered, the customer reads that nobody knows', async () => {
  // Every call fails here, so neither the reply nor a look at the order can settle what became of
  // the change.
  jest.mocked(atgApiRequest).mockResolvedValue(getStandardFailureAPIResponse());
  expect(await cart().modifyCart({ id: 'a', modifier: 1 })).toMatchObject({ kind: 'unknown' });
  expect(useErrorTexts.getState().cart?.body).toMatch(/may not have worked/);
});

test.each([
  ['5', 'the next change', () => cart().modifyCart({ id: 'a', modifier: 1 }), ['5', '6']],
  ['5', 'the checkout', () => cart().getCheckout(), ['5']],
  ['3', 'nothing, being no change', () => cart().takeTypedQuantity(), []],
  ['', 'nothing, being no number', () => cart().takeTypedQuantity(), []],
])('a typed "%s" goes before %s', async (text, _, press, quantities) => {
  actAndLose('nothing');
  cart().typeQuantity('a', text);
  await press();
  expect(requestsTo('updateQuantity')).toMatchObject(quantities.map((a) => ({ a })));
  // Holds in each case, also where nothing was sent: a number that has been taken may not be taken
  // again.
  expect(cart().typedQuantity).toBeUndefined();
});

test('who leaves while their typed quantity is on its way adds nothing to the cart of the next', async () => {
  answer('updateQuantity', async () => {
    // The customer leaves in the middle of the call for the typed number, before the change that
    // waits behind it has had its turn.
    forgetCustomer();
    return getCancelledAPIResponse();
  });
  cart().typeQuantity('a', '7');
  const send = jest.fn();
  expect(await changeOrder(useCartContext, { send, isMade: () => undefined })).toEqual({ kind: 'dropped' });
  expect(send).not.toHaveBeenCalled();
});

test('what was typed and is refused is not bought otherwise', async () => {
  answer('updateQuantity', async () => ok(refusal));
  cart().typeQuantity('a', '7');
  expect(await cart().getCheckout()).toBe(false);
  // The checkout would otherwise buy the former 3, which is not what the customer typed.
  expect(requestsTo('/checkout')).toEqual([]);
});

test.each([
  ['nothing is picked up yet', true, [{ receiveProductAs: 'BOPIS', itemId: 'a' }]],
  ['something is picked up already', false, []],
])('choosing a store while %s', async (_, shipItem, switches) => {
  useCartContext.setState({
    cartData: { ...initialCartState(), items: [cartItem({ id: 'a' }), cartItem({ id: 'b', shipItem })] },
  });
  answer('BopisStore', async () => ok(openOrder()));
  await cart().setItemPickupStoreAction({ itemId: 'a', store: { ...initialBopisStore, id: '7' } });
  expect(requestsTo('setItemAsBOPIS')).toEqual(switches);
  expect(requestsTo('changeBopisStoreInOrder')).toEqual([{ storeId: '7' }]);
});

test('an item is sent home after all when the store of its choice hands out nothing', async () => {
  // Only the call that sets the store is refused. The switch of the line has BOPIS in capitals in
  // its endpoint, so it is not matched and goes well.
  answer('BopisStore', async () => ok(refusal));
  await cart().setItemPickupStoreAction({ itemId: 'a', store: { ...initialBopisStore, id: '7' } });
  // The second switch takes back the first, which had been accepted before the store was refused.
  expect(requestsTo('setItemAsBOPIS')).toEqual([
    { receiveProductAs: 'BOPIS', itemId: 'a' },
    { receiveProductAs: 'shipToHome', itemId: 'a' },
  ]);
  expect(useErrorTexts.getState().cart?.body).toBe('No more than 2.');
});

test('an item stands where its customer wants it, though the order can’t be loaded anew', async () => {
  // Without an order to load, the new way can only come from what the action itself writes into
  // the cart.
  answer('/detailed', async () => getStandardFailureAPIResponse());
  const way = () => cart().cartData.items.map(({ shipItem }) => shipItem);
  const [first, ...others] = way();
  expect(await cart().setItemShippingStatusAction({ itemId: 'a', status: !first })).toEqual({ success: true });
  expect(way()).toEqual([!first, ...others]);
});

test('what was changed elsewhere never stands beside the former total as if that were current', async () => {
  const { result: isPriceOpen } = renderHook(useIsPriceOpen);
  answer('nothing', async () => ok({}));
  await act(() => cart().refreshCart());
  expect(isPriceOpen.current).toBe(false);

  orderLines = [line('a', 5)];
  // Lets the test decide when the price arrives, so that it can look at the cart between the order
  // and its price.
  let tellPrice = () => {};
  const price = new Promise<ReturnType<typeof ok>>((resolve) => {
    tellPrice = () => resolve(ok({}));
  });
  answer('getOrderSummary', () => price);
  const reload = cart().refreshCart({ awaitedBy: 'page' });
  // Gives the order time to arrive, while the reload itself still waits for the price.
  await act(() => pause(0));
  expect([shownQuantities(), isPriceOpen.current]).toEqual([[['a', 5]], true]);
  tellPrice();
  await act(() => reload);
  expect(isPriceOpen.current).toBe(false);
});

test('a guest who sends the order elsewhere learns what it costs there', async () => {
  const { result: isPriceOpen } = renderHook(useIsPriceOpen);
  answer('nothing', async () => ok({}));
  await act(() => cart().refreshCart());
  let isFormerPriceOpen: boolean | undefined;
  answer('getOrderSummary', async () => {
    // Read while the price is being asked for: at that point the former total may no longer pass
    // for current.
    isFormerPriceOpen = isPriceOpen.current;
    return ok({});
  });
  await act(() => cart().addAddressAction({ firstName: 'Ada', address1: '1 Main St' } as AddressForm));
  await act(() => pause(0));
  expect([isFormerPriceOpen, isPriceOpen.current]).toEqual([true, false]);
});

test('what was typed has its price, although the change that it goes before is refused', async () => {
  const { result: isPriceOpen } = renderHook(useIsPriceOpen);
  answer('nothing', async () => ok({}));
  cart().typeQuantity('a', '5');
  // Only this change is refused. The typed 5 before it is accepted, so the order costs something
  // else than before, although the change as a whole has failed.
  const send = async () => ok(refusal);
  await act(() => changeOrder(useCartContext, { send, isMade: () => undefined, isShownLater: true }));
  await act(() => pause(0));
  expect(isPriceOpen.current).toBe(false);
});

test('what is still learnt of an order that has been placed does not bring it back', async () => {
  let tell = () => {};
  // Held back until the cart has been cleared, as a slow reply would be. The refresh below ends
  // without waiting for it.
  const notes = new Promise<ApiResponse>((resolve) => {
    tell = () => resolve(getStandardFailureAPIResponse());
  });
  answer('genericOrderDetails', () => notes);
  await cart().refreshCart();
  await pause(0);
  cart().clearCartData();
  tell();
  await pause(0);
  expect(cart().cartData.items).toEqual([]);
});

test('nobody hears of a reload that fails after a press has made it needless', async () => {
  let lose = () => {};
  const reply = new Promise<ApiResponse>((resolve) => {
    lose = () => resolve(getStandardFailureAPIResponse());
  });
  answer('/detailed', () => reply);
  const reload = cart().refreshCart();
  // Pressed while the reload is still waiting for its reply. The checkout brings an order of its
  // own, so the reload is no longer needed.
  const checkout = cart().getCheckout();
  await pause(0);
  lose();
  // The reload still tells its caller that it failed. Only the message is left out, which
  // refreshCart would show otherwise, as it is not quiet by default.
  expect([await reload, await checkout]).toEqual([false, true]);
  expect(useErrorTexts.getState().cart).toBeUndefined();
});

test('a press that goes by what the order holds waits for no price, and its next call comes before that', async () => {
  let tellPrice = () => {};
  const price = new Promise<ReturnType<typeof ok>>((resolve) => {
    tellPrice = () => resolve(ok({}));
  });
  answer('getOrderSummary', () => price);
  // The price is still held back here, so this would hang if the refresh waited for it.
  await cart().refreshCart({ needsNoPrice: true });
  const latest = jest.mocked(atgApiRequest).mock.lastCall?.[0];
  expect(latest?.endpoint).toContain('getOrderSummary');
  // The fallback is the value that must not come out, so a call without an awaiter fails the test
  // too.
  expect(awaiterNow(latest?.awaitedBy ?? 'customer')).toBe('page');
  // Lets the price end within this test, so that its load does not reach into the next.
  tellPrice();
  await pause(0);
});

test('whoever asks for an order that is still to come shares it', async () => {
  answer('nothing', async () => ok({}));
  // The second asks before the order has arrived, so one request serves both. The refresh after
  // that comes too late to share and makes a second one.
  await Promise.all([cart().refreshCart(), cart().refreshCartWithNewPrice()]);
  expect(requestsTo('/detailed')).toHaveLength(1);
  await cart().refreshCart();
  expect(requestsTo('/detailed')).toHaveLength(2);
});
