/*
 * Checks what changeSpeed concludes from the gateway's reply and, when that reply is lost, from
 * the shipping price and the number of parcels in the order as it is read afterwards. The gateway
 * is mocked, so no request leaves the test.
 */
import type { DeliveryOption } from '#/cart/delivery/deliveryOptions';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import type { OrderDetailsRecord } from '../../placedOrder';
import { changeSpeed, SPEED_UNCLEAR } from './speeds';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

/**
 * The former price, 4.99, differs from the 12.99 of express, so a later 12.99 can prove the
 * change.
 */
const order = { orderNumber: '7', summary: { shippingAmount: 4.99 } } as OrderDetailsRecord;
const express = { shippingMethodId: '100004', shipMethodId: 'sg1', shippingPrice: 12.99 } as DeliveryOption;

// Each row gives the reply, the later shipping cost, the number of parcels and the expected
// refusal.
test.each([
  ['says so', { successMsg: 'Changed.' }, 4.99, 1, null],
  ['refuses', { response: { success: false } }, 12.99, 1, 'Order cannot be updated at this time.'],
  ['is lost, and shipping costs more now', null, 12.99, 1, null],
  ['is lost, and shipping costs the same', null, 4.99, 1, SPEED_UNCLEAR],
  ['is lost, and two parcels share the costs', null, 12.99, 2, SPEED_UNCLEAR],
])('an order travels faster when the reply %s', async (_, answer, ordershippingCost, parcels, expected) => {
  jest.mocked(atgApiRequest).mockImplementation(async ({ endpoint }) => {
    const maOrderDetails = { ordershippingCost, QFOrderShippingGroup: Array.from({ length: parcels }, () => ({})) };
    const data = endpoint.includes('updateShippingMethod') ? answer : { response: { maOrderDetails } };
    return { ok: data !== null, status: data ? 200 : 0, data, headers: {} };
  });
  expect(await changeSpeed(order, express)).toBe(expected);
});
