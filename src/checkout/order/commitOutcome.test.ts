import { outcomeOf } from './commitOutcome';

const placed = { response: { success: true }, QFOrderId: '9001' };

test.each<[string, Parameters<typeof outcomeOf>[0], object]>([
  ['a number', { ok: true, status: 200, data: placed, headers: {} }, { kind: 'placed', number: '9001' }],
  ['no number', { ok: true, status: 200, data: { response: { success: true } }, headers: {} }, { kind: 'unknown' }],
  [
    'a refusal',
    { ok: false, status: 200, data: { response: { success: false, code: 'QF844', message: 'Declined' } }, headers: {} },
    { kind: 'refused', code: 'QF844', message: 'Declined' },
  ],
  [
    'mistakes in the form',
    {
      ok: false,
      status: 200,
      data: { formError: true, formExceptions: [{ localizedMessage: 'A' }, { localizedMessage: 'B' }] },
      headers: {},
    },
    { kind: 'refused', message: ' A B' },
  ],
  [
    'mistakes that it keeps to itself',
    { ok: false, status: 200, data: { formError: true }, headers: {} },
    { kind: 'refused', message: expect.stringContaining('Something went wrong') },
  ],
  ['no reply', { ok: false, status: 0, data: null, headers: {} }, { kind: 'unknown' }],
  ['a gateway in trouble', { ok: false, status: 502, data: null, headers: {} }, { kind: 'unknown' }],
])('an order that is answered by %s', (_, reply, expected) => expect(outcomeOf(reply)).toMatchObject(expected));
