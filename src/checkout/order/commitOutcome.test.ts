/*
 * Sends an order through commit with canned gateway replies and checks what it concludes. The
 * replies of a row are queued in the order in which commit asks: first the answer to the order
 * itself, then, where that leaves doubt, the open order, the order history and the record of the
 * latest order. The number of replies therefore also tells how far commit has to look.
 */
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { useCustomer } from '#/customer/customer';
import { commit } from './commitOutcome';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

/**
 * Data is null here, so as an answer about the open order it gives no id. The order then doesn't
 * count as gone, and a refusal stands.
 */
const lost = { ok: false, status: 0, data: null, headers: {} };
const reply = (data: object | null, ok = false) => ({ ...lost, ok, status: 200, data });
const refusal = { success: false, code: 'QF844', message: 'Declined' };
const history = (...numbers: string[]) =>
  reply({ response: { orderHistoryList: numbers.map((orderNumber) => ({ orderNumber })) } }, true);
const record = (atgOrderId: string) => reply({ response: { atgOrderId } }, true);
const open = (id: string) => reply({ order: { id } }, true);

// When o2 is open after a refusal of o1, the first number in the history is looked up: 9001 has
// the record o1, so the order was placed after all. A record o0 belongs to an earlier order and
// proves nothing.
test.each<[string, object[], object]>([
  ['a number', [reply({ response: { success: true }, QFOrderId: '9001' }, true)], { kind: 'placed', number: '9001' }],
  ['no number', [reply({ response: { success: true } }, true)], { kind: 'unknown' }],
  ['a refusal', [reply({ response: refusal }), open('o1')], { kind: 'refused', code: 'QF844', message: 'Declined' }],
  ['a refusal, and nobody knows more', [reply({ response: refusal }), lost], { kind: 'refused' }],
  [
    'a refusal, when another one is open by now',
    [reply({ response: refusal }), open('o2'), history('9001'), record('o1')],
    { kind: 'placed', number: '9001' },
  ],
  [
    'a refusal, when another one is open and nobody finds it',
    [reply({ response: refusal }), open('o2'), history()],
    { kind: 'unknown', message: expect.stringContaining('could not confirm') },
  ],
  [
    'mistakes in the form',
    [reply({ formError: true, formExceptions: [{ localizedMessage: 'A' }, { localizedMessage: 'B' }] }), open('o1')],
    { kind: 'refused', message: ' A B' },
  ],
  [
    'mistakes that it keeps to itself',
    [reply({ formError: true }), open('o1')],
    { kind: 'refused', message: expect.stringContaining('Something went wrong') },
  ],
  ['a gateway that says nothing', [reply(null), open('o1')], { kind: 'unknown' }],
  ['a gateway in trouble', [{ ...lost, status: 502 }, history()], { kind: 'unknown' }],
  [
    'nobody, and stands among those placed',
    [lost, history('9001', '8000'), record('o1')],
    { kind: 'placed', number: '9001' },
  ],
  ['nobody, and another was the last placed', [lost, history('8000'), record('o0')], { kind: 'unknown' }],
  [
    'nobody, and nobody knows more',
    [lost, lost],
    { kind: 'unknown', message: expect.stringContaining('could not confirm') },
  ],
])('an order that is answered by %s', async (_, replies, expected) => {
  // Without a customer id findPlacedOrder gives up before it asks for the history.
  useCustomer.setState({ atgProfile: { atgUserId: '1001', email: 'ada@example.com' } as never });
  // Nothing here empties the queue between rows, so a reply too many would answer the next row's
  // order.
  for (const one of replies) jest.mocked(atgApiRequest).mockResolvedValueOnce(one as never);
  expect(await commit({}, 'o1', () => true)).toMatchObject(expected);
});

// A rejected request is told apart from a lost reply: commit gives undefined instead of an unknown
// outcome, and looks nothing up.
test('an order that could not leave is not in doubt', async () => {
  jest.mocked(atgApiRequest).mockRejectedValueOnce(new Error('DID NOT LOGIN'));
  expect(await commit({}, 'o1', () => true)).toBeUndefined();
});
