import { useCartContext } from '#/cart/CartContext';
import { initialCartState } from '#/cart/order/cartData';
import type { OrderLine } from '#/cart/order/orderReply';
import { cartItem } from '#/cart/testing/cartItem';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import type { ApiRequestOptions } from '#/core/http/apiResponse';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { useCustomer } from '#/customer/customer';
import { useErrorTexts } from '#/navigation/showError';
import '#/shell/start/store';
import { initialBopisStore } from '#/stores/storeDetails';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

const ok = (data: object) => ({ ok: true, status: 200, headers: {}, data });

/** What the gateway's order holds. */
let orderLines: OrderLine[] = [];
const line = (id: string, quantity = 1): OrderLine => ({ id, catalogRefId: id, productId: `prd${id}`, quantity });

const openOrder = () => ({
  order: { id: 'o1', commerceItemCount: orderLines.length, commerceItems: orderLines, priceInfo: {} },
});

/** Answers one call in a way of its own, and all others as a gateway in good health does. */
function answer(path: string, reply: () => Promise<ReturnType<typeof ok>>) {
  jest.mocked(atgApiRequest).mockImplementation(async ({ endpoint }) => {
    if (endpoint.includes(path)) return reply();
    return ok(endpoint.includes('/detailed') ? openOrder() : {});
  });
}

const requestsTo = (path: string) =>
  jest
    .mocked(atgApiRequest)
    .mock.calls.map(([options]) => options as ApiRequestOptions)
    .filter(({ endpoint }) => endpoint.includes(path))
    .map(({ data }) => data);

const cart = () => useCartContext.getState();

beforeEach(() => {
  jest.mocked(atgApiRequest).mockReset();
  useErrorTexts.setState({}, true);
  useCustomer.setState({ isAuthenticated: true });
  orderLines = [line('a', 3), line('b')];
  const items = [cartItem({ id: 'a', ean: 'a', quantity: 3 }), cartItem({ id: 'b', ean: 'b' })];
  useCartContext.setState({ cartData: { ...initialCartState(), items }, cartWarningMessage: 'Changed' });
});

const refusal = { formError: true, formExceptions: [{ localizedMessage: '<p>No more than 2.</p>' }] };

test.each([
  ['refuses', async () => ok(refusal), 'No more than 2.'],
  ['refuses, with the order', async () => ok({ ...openOrder(), ...refusal }), 'No more than 2.'],
  ['does not answer', async () => getStandardFailureAPIResponse(), /no answer/],
  ['cannot sign the customer in', () => Promise.reject(new Error('DID NOT LOGIN')), /no answer/],
])('the gateway %s: the customer learns why, and the cart shows what the order holds', async (_, reply, text) => {
  orderLines = [line('a', 4)];
  answer('updateQuantity', reply as () => Promise<ReturnType<typeof ok>>);
  expect(await cart().modifyCart({ id: 'a', modifier: 1 })).toBeDefined();
  expect(useErrorTexts.getState().cart?.body).toEqual(typeof text === 'string' ? text : expect.stringMatching(text));
  expect(cart().cartData.items.map(({ id, quantity }) => [id, quantity])).toEqual([['a', 4]]);

  answer('removeItemFromOrder', reply as () => Promise<ReturnType<typeof ok>>);
  expect(await cart().hardRemoveItemAction('a')).toBe(false);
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
  answer('removeItemFromOrder', async () => {
    await cart().modifyCart({ id: 'a', modifier: 1 });
    await cart().hardRemoveItemAction('a');
    await cart().getCheckout();
    orderLines = [];
    return ok({ response: { success: true } });
  });
  expect(await cart().hardRemoveItemAction('a', 'gift')).toBe(true);
  expect(requestsTo('removeItemFromOrder')).toEqual([{ removalCommerceIds: 'a,gift' }]);
  expect(requestsTo('updateQuantity')).toEqual([]);
  expect(requestsTo('/checkout')).toContainEqual({ b: 1 });
  expect(cart()).toMatchObject({ cartData: { items: [] }, cartWarningMessage: '' });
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

test('whoever asks for an order that is still to come shares it', async () => {
  answer('nothing', async () => ok({}));
  await Promise.all([cart().refreshCart(), cart().refreshCartWithNewPrice()]);
  expect(requestsTo('/detailed')).toHaveLength(1);
  await cart().refreshCart();
  expect(requestsTo('/detailed')).toHaveLength(2);
});
