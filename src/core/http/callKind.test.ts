/*
 * Pins down the time limits of calls and the list of endpoints that may be asked twice. Both rest
 * on `onlyReads`, which goes by the method and the last part of the path.
 */
import { CommerceEndpoints } from '#/core/gateway/commerceEndpoints';
import { limitOf, onlyReads } from './callKind';

const SECOND = 1000;

// Being awaited matters for questions only: `detailed` drops from 30 to 8 seconds when nobody
// waits, while `addItemToOrder` keeps its 30. Ordering is tested before all else and gets 120.
test.each<[endpoint: string, service: string, isAwaited: boolean, seconds: number]>([
  ['/order-details/detailed', 'axiosAtgGateway', true, 30],
  ['/order-details/detailed', 'axiosAtgGateway', false, 8],
  ['/cart-checkout/addItemToOrder', 'axiosAtgGateway', false, 30],
  ['/cart-checkout/checkout', 'axiosAtgGateway', true, 120],
  ['/order-details/v1/commitOrder', 'axiosAtgGateway', true, 120],
  ['/inventory/lookup/item', 'axiosBopisAtgGateway', true, 30],
  ['/statistics.json', 'axiosBazaarVoice', true, 8],
  ['/cards', 'axiosRavidEDodPayment', true, 60],
])('%s of %s, awaited: %s, may take %i seconds', (endpoint, service, isAwaited, seconds) => {
  const method = endpoint.endsWith('.json') ? 'GET' : 'POST';
  const awaitedBy = isAwaited ? 'customer' : 'nobody';
  expect(limitOf(service, { method, endpoint, awaitedBy })).toBe(seconds * SECOND);
});

test('only these calls about orders and accounts may be asked again', () => {
  const endpoints = Object.values(CommerceEndpoints);
  // A new endpoint whose last part starts like a question, such as "get" or "check" before a
  // capital, shows up here and fails the test until somebody has decided that repeating it is
  // harmless.
  expect(endpoints.filter((endpoint) => onlyReads({ method: 'POST', endpoint }))).toEqual([
    CommerceEndpoints.GET_GENERIC_ORDER_DETAILS,
    CommerceEndpoints.GET_ORDER_DETAILS,
    CommerceEndpoints.GET_CURRENT_ORDER_SHIPPING_INFO,
    CommerceEndpoints.GET_ORDER_SUMMARY,
    CommerceEndpoints.GET_SUBMITTED_ORDER,
    CommerceEndpoints.GET_SUBMITTED_BOPIS_ORDER_DETAILS,
    CommerceEndpoints.CHECK_GIFT_CARD,
    CommerceEndpoints.GET_ORDER_DELIVERY_OPTIONS,
    CommerceEndpoints.GET_CREDIT_CARD_LIST,
    CommerceEndpoints.IS_CVV_REQUIRED,
    CommerceEndpoints.GET_CONFIGURATION_GLOBALS,
    CommerceEndpoints.GET_PAYMENT_TRANSACTION_ID,
  ]);
});
