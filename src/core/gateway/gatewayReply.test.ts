/*
 * Checks how a gateway reply is judged from its HTTP status, endpoint and body together. The table
 * gives the judge one reply for each row, and the last test first sends a reply through
 * `withEnvelope`, as a real call does before it is judged.
 */
import { isGatewayReplyOk, withEnvelope } from './gatewayReply';

/**
 * No rule names this endpoint, so status and body alone decide, unlike with the next two.
 */
const cart = '/cart-checkout/updateQuantity';
const summary = '/order-details/v1/getOrderSummary';
const stock = '/inventory/lookup/item';
const repriced = { success: { messageCode: 'ORDER_REPRICED_SUCCESSFULLY' } };
/**
 * Code and message are judged as one text, "QF354 - No recently browsed items are found", so the
 * same code with another message stays a refusal.
 */
const response = (success: boolean, code?: string, message?: string) => ({ response: { success, code, message } });

test.each([
  ['the envelope says so', 200, cart, response(true), true],
  ['the envelope says no', 200, cart, response(false, 'QF1', 'Nope'), false],
  ['the envelope says so, the status no', 500, cart, response(true), false],
  ['only some products are missing', 200, cart, response(false, 'QF316', 'x'), true],
  ['a harmless code comes with a bad status', 400, cart, response(false, 'QF2024', 'x'), true],
  ['nothing was browsed yet', 200, cart, response(false, 'QF354', 'No recently browsed items are found'), true],
  ['that code means something else', 200, cart, response(false, 'QF354', 'Other'), false],
  ['nothing is known', 200, cart, {}, false],
  ['there is no reply', 0, cart, null, false],
  ['the order was repriced', 200, cart, repriced, true],
  ['an order comes without envelope', 200, cart, { order: { id: 'o1' } }, true],
  ['an order comes with a failure', 500, cart, { order: { id: 'o1' } }, false],
  ['security questions come without envelope', 200, cart, { secretQuestion: ['?'] }, true],
  ['the order summary is bare', 200, summary, {}, true],
  ['stock is known', 200, stock, { item: { available: 1 }, store_num: '2001' }, true],
  ['stock is unknown', 200, stock, { item: { available: 1 } }, false],
  ['suggestions are text', 200, '/type-ahead/typeahead', 'anything', true],
])('when %s', (_, status, endpoint, data, expected) => {
  // `ok` follows the status as in HTTP, so status 0, for no reply, counts as failed.
  const reply = { ok: status >= 200 && status < 300, status, data, headers: {} };
  expect(isGatewayReplyOk(reply, endpoint)).toBe(expected);
});

test('recommendations get the envelope that they lack', () => {
  // Without the added envelope this body would fit no rule and be judged as failed, despite its
  // status 200.
  const reply = withEnvelope({ ok: true, status: 200, data: { docs: [] }, headers: {} }, '/ren/getrecs/pdp');
  expect(reply.data).toEqual({ docs: [], response: { success: true } });
  expect(isGatewayReplyOk(reply, '/ren/getrecs/pdp')).toBe(true);
});
