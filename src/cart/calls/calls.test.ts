/*
 * Pins what the calls of cart, delivery, payment and orders hand to `atgApiRequest`, which is
 * mocked so that nothing reaches the network. Each case queues one answer, runs one call and
 * compares the serialized data with a literal string, so names, types and order of the fields all
 * count. The last test runs two checkouts in a row and looks into the device's storage after each.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { getSubmittedOrder } from '#/orders/orderCalls';
import { addCvv } from '#/payment/paymentCalls';
import { fetchOrderSummary, removeItems, updateQuantity } from './cartCalls';
import { checkout } from './checkoutCalls';
import { setBopisProxy, setDeliveryMethod } from './deliveryCalls';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));
const request = jest.mocked(atgApiRequest);

/**
 * `ok` follows from the status, so only 200 counts as worked. Each answer serves a single request
 * and has to be queued before the call that uses it.
 */
const answer = (status: number, data: object) =>
  request.mockResolvedValueOnce({ ok: status === 200, status, data, headers: {} });

/** The body as it goes over the wire, in the order of its fields. */
const sentBody = () => JSON.stringify(request.mock.lastCall?.[0].data);

test.each([
  ['one item', () => removeItems(['a']), '{"removalCommerceIds":"a"}'],
  ['an item with its plan', () => removeItems(['a', 'b']), '{"removalCommerceIds":"a,b"}'],
  [
    'a quantity',
    () => updateQuantity('ci7', false, 3),
    '{"ci7":"3","isProtectionPlanItem":false,"updatedCommerceItemId":"ci7"}',
  ],
  ['no proxy', () => setBopisProxy({ proxyPickUp: false }), '{"selfPickUp":true}'],
  ['a pickup', () => setDeliveryMethod({ itemId: 'a', status: false }), '{"receiveProductAs":"BOPIS","itemId":"a"}'],
  [
    'a CVV without an address',
    () => addCvv({ isPostOrder: false, orderId: 'o', eProtectId: 'e', cvv: '1', email: '' }),
    '{"isPostOrder":false,"orderId":"o","eProtectId":"e","cvv":"1"}',
  ],
  ['the open order', () => fetchOrderSummary(), '{"cartPage":"false"}'],
  ['a placed order', () => fetchOrderSummary('9'), '{"cartPage":"false","isPostOrder":"true","orderNumber":"9"}'],
  [
    "a guest's order",
    () => getSubmittedOrder('a@b.example', '9', 'ThankYou'),
    '{"pageType":"ThankYou","email":"a@b.example","orderId":"9"}',
  ],
])('%s', async (_, call, body) => {
  answer(200, {});
  await call();
  expect(sentBody()).toBe(body);
});

test('the device keeps the reply of the last checkout only while that one worked', async () => {
  answer(200, { order: { id: 'o1' } });
  await checkout({ '978': 1 });
  const [key] = await AsyncStorage.getAllKeys();
  expect(key).toMatch(/_last_checkout_response$/);
  expect(await AsyncStorage.getItem(key ?? '')).toBe('{"order":{"id":"o1"}}');

  // Status 400 makes `ok` false: the first reply was removed before the request went out, and
  // nothing is written in its place, so no key is left.
  answer(400, {});
  await checkout({ '978': 1 });
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
});
