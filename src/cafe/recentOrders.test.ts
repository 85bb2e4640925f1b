/*
 * Runs fetchRecentOrdersAction against the app's own store, with only the HTTP client's request
 * method replaced, so that sending, normalizing and storing are tested together. Before each test
 * the store, the reply and the session token are set anew; a test then changes just the one it is
 * about.
 */
import { axiosRavidEDod } from '#/core/http/clients';
import { RavidedodSession } from '#/customer/storage/accessors';
import { store } from '#/shell/start/store';
import { fetchRecentOrdersAction } from './recentOrders';

const request = jest.spyOn(axiosRavidEDod, 'request');

const order = {
  id: 7,
  total: '9.50',
  venue: { id: 3, location_nickname: 'Port Morris' },
  items: [
    {
      menu_item: { id: 1, name: 'Latte', images: { cover: 'latte.jpg' } },
      addons: [
        { id: 5, menu_addon: { id: 51, name: 'Oat milk' } },
        { id: 6, menu_addon: { id: 61, name: 'Large' } },
      ],
      count: 2,
    },
  ],
};

beforeEach(async () => {
  // The tests share one store, so orders loaded by one would otherwise still be there in the next.
  store.dispatch({ type: '!reset' });
  // The reset also drops the recorded calls and the rejection that a test has set; the last test
  // counts on no calls being recorded. The two orders differ only in their id.
  request.mockReset().mockResolvedValue({ status: 200, data: { orders: [order, { ...order, id: 8 }] }, headers: {} });
  await RavidedodSession.set('token');
});

test('the orders of all cafés come with what was chosen, and with their cafés', async () => {
  expect(await store.dispatch(fetchRecentOrdersAction())).toBe(true);
  const { recentOrders, venues } = store.getState().cafe;
  // The ids were sent as the numbers 7 and 8 but come back as strings, being keys.
  expect(Object.keys(recentOrders)).toEqual(['7', '8']);
  expect(recentOrders[7]).toMatchObject({
    totalAmount: '9.50',
    venueId: 3,
    imageUrl: 'latte.jpg',
    items: [{ count: 2, selectedItemOptionsList: { 5: ['Oat milk'], 6: ['Large'] } }],
  });
  // Both orders name café 3, so one café is kept, under its nickname.
  expect(Object.values(venues).map(({ name }) => name)).toEqual(['Port Morris']);
});

test('orders that are there stay when the service fails', async () => {
  await store.dispatch(fetchRecentOrdersAction());
  // Replaces the good reply only after the first load has filled the state with two orders.
  request.mockRejectedValue(new Error('down'));
  expect(await store.dispatch(fetchRecentOrdersAction())).toBe(false);
  expect(Object.keys(store.getState().cafe.recentOrders)).toHaveLength(2);
});

test('without a session at the service nothing is sent', async () => {
  await RavidedodSession.clear();
  expect(await store.dispatch(fetchRecentOrdersAction())).toBe(false);
  expect(request).not.toHaveBeenCalled();
});
