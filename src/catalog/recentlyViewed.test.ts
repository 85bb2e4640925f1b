/*
 * Checks that clearing the recently viewed products while a request for them is under way leaves
 * the list empty.
 */
import { axiosAtgGateway } from '#/core/http/clients';
import { answerRequests, plugInPhone } from '#/core/http/fakeBackend';
import { useRecentlyViewed } from './recentlyViewed';

// Jest lifts this above the imports, so the store loads with neither customer nor cart.
jest.mock('#/core/holders/accessors', () => ({ getCustomer: () => undefined, getCartInfo: () => undefined }));

const { getRecentlyViewed, clearRecentlyViewedData } = useRecentlyViewed.getState();

test('a list that is emptied stays empty: what still waits to join it goes first', async () => {
  plugInPhone();
  const browsedProducts = [{ eanId: '1', imageUrl: '' }];
  const requests = answerRequests(axiosAtgGateway, () => ({ data: { response: { success: true, browsedProducts } } }));
  // Both calls start together, and the replies still hold a product.
  await Promise.all([getRecentlyViewed('1'), clearRecentlyViewedData()]);
  expect(requests.map(({ url }) => url?.split('/').at(-1))).toEqual([
    'getRecentlyViewedProducts',
    'clearRecentlyViewedHistory',
  ]);
  expect(useRecentlyViewed.getState().recentlyViewed).toEqual([]);
});
