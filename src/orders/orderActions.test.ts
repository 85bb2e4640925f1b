/*
 * Drives the order actions through the real central store with only the gateway request mocked, so
 * the orders' holder and its link to that store are tested along with them. The mock answers with
 * a history of 150 orders, numbered 0 to 149, or with the details of whichever order is asked for.
 */
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { RequestStatus } from '#/core/store/requestStatus';
import { useCustomer } from '#/customer/customer';
import { store } from '#/shell/start/store';
import { getOrderHistoryAction, searchOrderHistoryAction } from './orderActions';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

const request = jest.mocked(atgApiRequest);
/**
 * Lies among the first hundred numbers of the mocked history, so exactly one look-up fails.
 */
const REFUSED = '7';

/**
 * Called without an argument, it leaves the customer without an id.
 */
function signIn(atgUserId?: string) {
  const atgProfile = { ...useCustomer.getState().atgProfile, atgUserId, email: 'a@b.example' };
  useCustomer.setState({ atgProfile } as Partial<ReturnType<typeof useCustomer.getState>>);
}

beforeEach(() => {
  jest.clearAllMocks();
  const orderHistoryList = Array.from({ length: 150 }, (_, index) => ({ orderNumber: String(index) }));
  request.mockImplementation(async ({ endpoint, data }) => {
    const { orderId } = (data ?? {}) as { orderId?: string };
    const response = endpoint.includes('getOHApp')
      ? { orderHistoryList }
      : { maOrderDetails: { orderNumber: orderId } };
    // A history request carries no `orderId` and so succeeds.
    return { ok: orderId !== REFUSED, status: 200, data: { response }, headers: {} };
  });
});

test('the store shows the history, and the first hundred orders but the one that can’t be had', async () => {
  signIn();
  await store.dispatch(getOrderHistoryAction());
  expect(request).not.toHaveBeenCalled();

  signIn('1001');
  await store.dispatch(getOrderHistoryAction());
  // The action starts the look-ups without awaiting them. The timer fires after pending promise
  // callbacks, which lets the mocked replies reach the store first.
  await new Promise((resolve) => setTimeout(resolve));
  const { accountOrders, atg } = store.getState();
  expect(accountOrders.orderHistory).toHaveLength(150);
  // Orders 0 to 99 are looked up and number 7 is refused: 100 - 1 = 99.
  expect(Object.keys(accountOrders.orderDetails)).toHaveLength(99);
  expect(atg.api.orderHistory.requestStatus).toBe(RequestStatus.SUCCESS);
});

test('an order is searched for by its number', async () => {
  signIn('1001');
  const found = await store.dispatch(searchOrderHistoryAction(' 0012 '));
  expect(found).toMatchObject({ orderHistory: { orderNumber: '12' }, orderDetails: { orderNumber: '12' } });
  expect(await store.dispatch(searchOrderHistoryAction(REFUSED))).toBeUndefined();
});
