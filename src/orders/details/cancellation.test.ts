/*
 * Tests choosing what to cancel and sending it. The first test passes entries through the pure
 * functions; the second runs cancelItems against a mocked gateway and checks how the reply, or the
 * order read after a lost reply, decides the outcome.
 */
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import type { OrderDetailsRecord, OrderItem } from '../placedOrder';
import { cancelItems, giveReason, missingIn, selectedIn, toggleItem } from './cancellation';

// Jest hoists this above the imports, so the modules under test get the mock too.
jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

const item = (commerceItemId: string) => ({ commerceItemId, name: `Book ${commerceItemId}` }) as OrderItem;
const [emma, persuasion] = [item('1'), item('2')];

test('only what is still ticked, and can still be had back, is cancelled', () => {
  let entries = toggleItem([], emma);
  // The reason is given first and leaves the item unticked; the toggle then ticks it.
  entries = toggleItem(giveReason(entries, persuasion, 'Changed my mind'), persuasion);
  expect(selectedIn(entries, [emma, persuasion])).toHaveLength(2);
  expect(selectedIn(entries, [persuasion])).toMatchObject([{ name: 'Book 2', reason: 'Changed my mind' }]);

  // Unticks the second book, so the first is left without a reason. Offering only the second as
  // cancelable then leaves nothing selected.
  entries = toggleItem(entries, persuasion);
  expect(selectedIn(entries, [emma, persuasion])).toMatchObject([{ name: 'Book 1' }]);
  expect(missingIn(selectedIn(entries, [emma]))).toMatch('select the reason');
  expect(missingIn(selectedIn(entries, [persuasion]))).toMatch('No items');
});

// In the second row the refusal holds although the order says Canceled; the order decides only
// when the reply is null.
test.each([
  ['says so', { successMsg: 'Canceled.' }, 'Processing', 'done'],
  ['refuses', { response: { success: false, code: 'QF642' } }, 'Canceled', 'refused'],
  ['is lost, and the order says so', null, 'Canceled', 'done'],
  ['is lost, and so was the request', null, 'Processing', 'refused'],
])('an item is cancelled when the reply %s', async (_, answer, lineStatus, kind) => {
  // One mock answers both calls, told apart by the endpoint.
  jest.mocked(atgApiRequest).mockImplementation(async ({ endpoint }) => {
    const line = { lineNumber: '1', eanItemId: '978', quantity: 1, itemPrice: 5, lineStatus };
    const order = { response: { maOrderDetails: { QFOrderShippingGroup: [{ QFOrderLineItem: [line] }] } } };
    const data = endpoint.includes('cancelItem') ? answer : order;
    return { ok: data !== null, status: data ? 200 : 0, data, headers: {} };
  });
  const order = { orderNumber: '7', atgOrderId: 'o7' } as OrderDetailsRecord;
  expect(await cancelItems(order, toggleItem([], emma))).toMatchObject({ kind });
});
