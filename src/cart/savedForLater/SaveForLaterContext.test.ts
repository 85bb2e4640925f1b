/*
 * Runs the saved list, the cart and the customer's state together and replaces just the gateway
 * call beneath them. A test says with answer() how the gateway replies, calls an action and checks
 * its outcome, the list or the paths that were sent. The holders and the mock are shared by the
 * whole module, so the setup before each test puts them back. Some tests leave an action unawaited
 * on purpose, to change something while it is under way.
 */
import { useCartContext } from '#/cart/CartContext';
import { initialCartState } from '#/cart/order/cartData';
import { cartItem } from '#/cart/testing/cartItem';
import { noteProducts } from '#/catalog/seenProducts';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { useCustomer } from '#/customer/customer';
import { store } from '#/shell/start/store';
import { useSaveForLaterContext } from './SaveForLaterContext';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

/** The gateway gives these answers, by the end of their paths, and is out of reach for all other calls. */
function answer(bodies: Record<string, object>) {
  jest.mocked(atgApiRequest).mockImplementation(async ({ endpoint = '' }) => {
    // For '/cart-checkout/moveItemsFromCart' the key is 'moveItemsFromCart'.
    const data = bodies[endpoint.split('/').at(-1) ?? ''];
    // A path without an answer gets a failed reply, not an exception, so a test names just the
    // replies that matter to it.
    return data ? { ok: true, status: 200, headers: {}, data } : getStandardFailureAPIResponse();
  });
}

const sentPaths = () => jest.mocked(atgApiRequest).mock.calls.map(([{ endpoint }]) => endpoint);
const list = () => useSaveForLaterContext.getState();

beforeEach(() => {
  store.dispatch({ type: '!reset' });
  // Drops the answers of the test before as well as its recorded calls.
  jest.mocked(atgApiRequest).mockReset();
  useSaveForLaterContext.setState(useSaveForLaterContext.getInitialState(), true);
  useCustomer.setState({ isAuthenticated: true, atgProfile: { atgUserId: 'u1' } as never });
  // The item 'plan' is the one that tests pass as childId, as something that belongs to 'ci1'.
  useCartContext.setState({ cartData: { ...initialCartState(), items: [cartItem(), cartItem({ id: 'plan' })] } });
});

// Both replies arrive; they differ in what the gateway decided. The id of the list isn't among the
// answers, and the move is sent all the same.
test.each([
  ['saved', { response: { success: true } }, 'done'],
  ['refused', { formError: true, formExceptions: [] }, 'refused'],
])('what belongs to an item leaves the cart only when the item was %s', async (_, reply, outcome) => {
  answer({ moveItemsFromCart: reply, removeItemFromOrder: { response: { success: true } } });
  expect(await list().addItemToSaveForLaterListAction(['ci1'], 'plan')).toBe(outcome);
  expect(sentPaths().includes('/cart-checkout/removeItemFromOrder')).toBe(outcome === 'done');
});

test('nothing is set aside for a customer who has left', async () => {
  answer({ getSaveForLaterListId: { response: { success: true } } });
  // Not awaited: the action has already noted 'u1' and now waits for the id of the list. The next
  // line changes the customer during that wait, and setAside compares the two before it sends the
  // move.
  const saving = list().addItemToSaveForLaterListAction(['ci1']);
  useCustomer.setState({ atgProfile: undefined });
  expect(await saving).toBe('dropped');
  expect(sentPaths()).not.toContain('/cart-checkout/moveItemsFromCart');
});

test('a checkout that is pressed meanwhile waits for all that leaves the cart', async () => {
  const done = { response: { success: true } };
  // The checkout would be answered with success, so the false below can't come from a failed
  // reply.
  answer({ getSaveForLaterListId: done, moveItemsFromCart: done, removeItemFromOrder: done, checkout: done });
  const saving = list().addItemToSaveForLaterListAction(['ci1'], 'plan');
  expect(await useCartContext.getState().getCheckout()).toBe(false);
  expect(await saving).toBe('done');
  expect(sentPaths()).not.toContain('/cart-checkout/checkout');
});

test('who sets something aside waits for nothing that was known before', async () => {
  const done = { response: { success: true } };
  const record = { id: 's1', skuId: '978', productId: 'prd978' };
  answer({
    getSaveForLaterListId: { ...done, wishlistItems: { listId: 'gl1' } },
    getSaveForLaterList: { response: { success: true, saveForLaterList: [record] } },
    moveItemsFromCart: done,
  });
  // With this product noted, loadSavedItems finds '978' among the seen ones and has no details to
  // ask for.
  noteProducts(['978'], [{ eanChar: '978', qfSKUId: '978', displayName: 'Emma' } as never]);
  await list().getSaveForLaterListAction();
  // Forgets the calls of the first load but keeps the answers, which mockReset would drop too.
  jest.mocked(atgApiRequest).mockClear();
  expect(await list().addItemToSaveForLaterListAction(['ci1'])).toBe('done');
  // The first load has also prepared the id of the list, so the move goes out without asking for
  // it.
  expect(sentPaths()[0]).toBe('/cart-checkout/moveItemsFromCart');
  expect(sentPaths()).not.toContain('/product-details/getProductDetails');
  expect(list().saveForLaterList.data).toMatchObject([{ ean: '978', book: { name: 'Emma' } }]);
});

test('a list that cannot be loaded is not an empty one', async () => {
  answer({});
  await list().getSaveForLaterListAction();
  expect(list().saveForLaterList).toEqual({ data: null, status: 'failed' });

  // Here the gateway does reply, with null for the list. That counts as an empty list, while the
  // failed reply above gave no data at all.
  answer({ getSaveForLaterList: { response: { success: true, saveForLaterList: null } } });
  await list().getSaveForLaterListAction();
  expect(list().saveForLaterList).toEqual({ data: [], status: 'loaded' });
});
