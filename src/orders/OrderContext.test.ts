/*
 * Runs the real order holder against a mocked gateway request, so loading, searching and looking
 * up pass through the holder's own code. Every test begins with a signed-in customer and a loaded
 * history of one order, 00123.
 */
import { forgetCustomer } from '#/core/customer';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { useApi } from '#/core/holders/api';
import { RequestStatus } from '#/core/store/requestStatus';
import { useCustomer } from '#/customer/customer';
import { useOrder } from './OrderContext';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));
const request = jest.mocked(atgApiRequest);
const answer = (response: object, ok = true) => ({ ok, status: 200, data: { response }, headers: {} });

const held = { orderNumber: '00123', orderLineItems: [] };
const orders = () => useOrder.getState();

beforeEach(() => {
  const atgProfile = { ...useCustomer.getState().atgProfile, atgUserId: '1001', email: 'a@b.example' };
  useCustomer.setState({ atgProfile } as Partial<ReturnType<typeof useCustomer.getState>>);
  // With true the state is replaced, not merged, so nothing that one test stored reaches the next.
  // The initial state has to be spread in because it carries the holder's methods, too.
  useOrder.setState({ ...useOrder.getInitialState(), orderHistory: { data: [held], status: 'loaded' } }, true);
});

// The ok flag alone doesn't decide: a refusal with code QF640 counts as success, while an ok
// answer without a list has failed.
test.each([
  ['nothing has been ordered', { code: 'QF640' }, false, RequestStatus.SUCCESS],
  ['the list is missing', {}, true, RequestStatus.FAILED],
  ['there is an empty list', { orderHistoryList: [] }, true, RequestStatus.SUCCESS],
])('when %s, the history says so', async (_, response, ok, expected) => {
  request.mockResolvedValue(answer(response, ok));
  await orders().getUserOrderHistory(true);
  expect(useApi.getState().apiState.orderHistory.requestStatus).toBe(expected);
});

test('an order is found by its number, however that is written', () => {
  expect(orders().searchOrderHistory(' 123 ')).toBe(held);
  expect(orders().searchOrderHistory('abc')).toBeUndefined();
  // The search for 'abc' found nothing and left the earlier result in place.
  expect(orders().searchedOrderHistory).toEqual([held]);
});

test('an order that arrives after its customer has left is nobody’s', async () => {
  let arrive = (_: ReturnType<typeof answer>) => {};
  request.mockReturnValue(new Promise((resolve) => (arrive = resolve)));
  const looking = orders().getOrderDetails([{ orderNumber: '7' }], { email: 'a@b.example', merge: true });
  // The customer leaves while the request is still open, so the answer below must not be stored.
  forgetCustomer();
  arrive(answer({ maOrderDetails: { orderNumber: '7' }, atgOrderId: 'o7' }));
  await looking;
  expect(orders().orderDetails).toEqual({});
});
