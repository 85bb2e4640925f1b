/*
 * Checks that a found order is opened only while the profile screen is still the current route,
 * and that neither row gives a reason back.
 */
import { Routes } from '#/navigation/routes';
import { getCurrentRoute, navigate } from '#/navigation/service';
import { useOrder } from '#/orders/OrderContext';
import { openOrder } from './openOrder';

jest.mock('#/navigation/service', () => ({ getCurrentRoute: jest.fn(), navigate: jest.fn() }));

test.each([
  ['opens for somebody who waits for it', Routes.PROFILE__MAIN, 1],
  ['takes nobody away from where they have gone', Routes.HOME__MAIN, 0],
])('an order that is found %s', async (_, route, times) => {
  jest.mocked(navigate).mockClear();
  jest.mocked(getCurrentRoute).mockReturnValue(route);
  // Each call puts a new object under 28, so the order differs from the former one even in the
  // second row, where the store still holds the first row's.
  useOrder.setState({ getOrderDetails: async () => useOrder.setState({ orderDetails: { 28: {} as never } }) });
  expect(await openOrder('28', 'ada@example.com', 'form')).toBeUndefined();
  expect(navigate).toHaveBeenCalledTimes(times);
});
