/*
 * Runs the pickup store functions against the real cart and stores contexts, with only the gateway
 * request mocked. Tests put an order into the cart context, replace its actions where a reply is
 * needed, and then read back the store, the calls sent and the error shown. The customer's own
 * store is 7 at the start of each test, and 8 is the one that competes with it.
 */
import { useCartContext } from '#/cart/CartContext';
import { initialCartState } from '#/cart/order/cartData';
import { cartItem } from '#/cart/testing/cartItem';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { useErrorTexts } from '#/navigation/showError';
import '#/shell/start/store';
import { useStoresContext } from '#/stores/StoresContext';
import { initialBopisStore, type StoreDetails } from '#/stores/storeDetails';
import { changePickupStore, doesPickupMove, pickupStore, preparePickup } from './pickupStore';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

const store = (id: string, name: string): StoreDetails => ({ ...initialBopisStore, id, name });
const own = store('7', 'Union Square');
const other = store('8', 'Cobble Hill');

const shipped = cartItem({ id: 'a' });
const pickedUpAt = (storePickUpDetails: StoreDetails) => cartItem({ id: 'b', shipItem: false, storePickUpDetails });

const show = (...items: (typeof shipped)[]) => useCartContext.setState({ cartData: { ...initialCartState(), items } });

/** The order has come. */
const comeWith = (...items: (typeof shipped)[]) => {
  // The items go in before the status, and the result is true, so this can play a refreshCart that
  // succeeds.
  show(...items);
  useCartContext.setState({ cartLoad: { data: true, status: 'loaded' } });
  return true;
};

const calls = () => jest.mocked(atgApiRequest).mock.calls.map(([{ endpoint, data }]) => [endpoint, data]);

beforeEach(() => {
  jest.mocked(atgApiRequest).mockReset();
  // The second argument replaces the whole state instead of merging, so actions swapped in by one
  // test don't reach the next.
  useErrorTexts.setState({}, true);
  useCartContext.setState(useCartContext.getInitialState(), true);
  useStoresContext.setState({ ...useStoresContext.getInitialState(), favoriteStore: own }, true);
});

// The last row has an item for pickup whose store is the placeholder; that doesn't count as
// chosen, so the search goes on to the favorite.
test.each([
  ['their own', [shipped], own],
  ['that of the order, once something is picked up', [shipped, pickedUpAt(other)], other],
  ['their own, while the order names none', [pickedUpAt(initialBopisStore)], own],
])('the store where customers pick up is %s', (_, items, expected) => {
  show(...items);
  expect(pickupStore()).toBe(expected);
});

test('nobody changes the store before it is known what would move with them', async () => {
  // The cart starts empty and not loaded, so the pickup is found only by the second look, after
  // the refresh.
  useCartContext.setState({ refreshCart: async () => comeWith(pickedUpAt(own)) });
  expect(await doesPickupMove()).toBe(true);
  comeWith(shipped);
  expect(await doesPickupMove()).toBe(false);

  // Only a shipped item is visible here, but the order can't be had, so the answer is a cautious
  // yes.
  useCartContext.setState({ cartLoad: { data: true, status: 'failed' }, refreshCart: async () => false });
  expect(await doesPickupMove()).toBe(true);
});

test.each([
  ['takes everything along', other, other],
  ['stays where the order is when that can’t move', own, own],
])('who picks up elsewhere %s', async (_, storeOfOrder, expected) => {
  comeWith(pickedUpAt(own));
  // Plays the gateway's answer: the order comes back with store 8 when the move worked, and with 7
  // when it didn't.
  const move = jest.fn(async () => void comeWith(pickedUpAt(storeOfOrder)));
  useCartContext.setState({ setItemPickupStoreAction: move });
  // Not awaited yet: movingTo is set before the first wait and outranks the store of the order, so
  // the new store shows even in the case that fails later.
  const changing = changePickupStore(other);
  // At once, on every open page.
  expect(pickupStore()).toBe(other);
  expect(await changing).toBe(expected === other);
  expect(move).toHaveBeenCalledWith({ itemId: 'b', store: other });
  expect([pickupStore().id, useStoresContext.getState().favoriteStore]).toEqual([expected.id, expected]);
});

describe('before something is put into the order for pickup', () => {
  const reply = (response: object) => ({ ok: true, status: 200, headers: {}, data: { response } });
  // Has to match the text in pickupStore.ts exactly, since preparePickup compares whole strings to
  // choose the friendlier error.
  const invalid = 'The store id provided is invalid or not eligible for BOPIS, kindly provide a valid store id.';
  // Store 7 is told because these orders name no store of their own. With an item already at store
  // 8, preparePickup returns before any call.
  const told = ['my-account/populateStoreDetails', { storeId: '7' }];

  test.each([
    ['the gateway hears which store is meant', [shipped], { success: true }, true, [told], undefined],
    ['nothing that is picked up already moves', [pickedUpAt(other)], {}, true, [], undefined],
    [
      'the customer learns that the store hands nothing out',
      [],
      { success: false, code: 'QF504', message: invalid },
      false,
      [told],
      'Pick Up in Store is Currently Unavailable',
    ],
  ])('%s', async (_, items, response, isReady, sent, title) => {
    comeWith(...items);
    jest.mocked(atgApiRequest).mockResolvedValue(reply(response));
    expect(await preparePickup()).toBe(isReady);
    expect(calls()).toEqual(sent);
    expect(useErrorTexts.getState().cart?.title).toBe(title);
  });

  // Nothing has loaded the order since the reset, so preparePickup stops with an error before it
  // tells the gateway a store.
  test('an order that can’t be had is left alone', async () => {
    expect(await preparePickup()).toBe(false);
    expect(calls()).toEqual([]);
    expect(useErrorTexts.getState().cart).toBeDefined();
  });
});
