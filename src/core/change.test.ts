/*
 * Checks what `change` makes of a call to a service. Each test passes a `send` that replies,
 * throws or never ends, and most add a `hasHappened` that says whether the change is there after
 * all. The table compares the outcome with what `problemOf` tells the customer. The later tests
 * are about time and order: an app out of sight, a slow service, a customer who leaves, and a
 * second try under the same `once` name.
 */
import { AppState } from 'react-native';
import { change, NOT_ARRIVED, problemOf } from './change';
import { forgetCustomer } from './customer';
import { type ApiResponse, getCancelledAPIResponse, getStandardFailureAPIResponse } from './http/apiResponse';
import { pause } from './pause';

const reply = (status: number, data: unknown = null): ApiResponse => ({ ok: status < 300, status, data, headers: {} });
const no = { response: { success: false, code: 'QF1', message: 'Sold out' } };
const page = '<!DOCTYPE html><title>Hotel network</title>';

type Fact = boolean | undefined | Error;
/**
 * An Error makes the look itself fail, which has to end like undefined: nobody can tell.
 */
const lookUp = (fact: Fact) => async () => {
  if (fact instanceof Error) throw fact;
  return fact;
};

// With `told` undefined the customer must hear nothing. The fact decides only where the reply
// leaves doubt: a lost reply and false give NOT_ARRIVED, but with `isLate` the same pair gives
// 'unknown', as the change may still come.
test.each<[what: string, ApiResponse | Error, Fact, expected: object, told: RegExp | undefined]>([
  ['yes', reply(200, { id: 7 }), undefined, { kind: 'done', data: { id: 7 } }, undefined],
  ['no', reply(200, no), true, { kind: 'refused', reason: 'Sold out', code: 'QF1' }, /^Sold out$/],
  ['no, without a reason', reply(400), true, { kind: 'refused' }, /try again later/],
  ['nothing, and it is there', getStandardFailureAPIResponse(), true, { kind: 'done', data: null }, undefined],
  [
    'nothing, and it is not there',
    getStandardFailureAPIResponse(),
    false,
    { code: NOT_ARRIVED },
    /nothing has changed/,
  ],
  [
    'nothing in time, and it is not there yet',
    { ...getStandardFailureAPIResponse(), isLate: true },
    false,
    { kind: 'unknown' },
    /may not have/,
  ],
  ['that a balancer has waited for too long', reply(504), false, { kind: 'unknown' }, /may not have/],
  ['that it is too busy to look', reply(429), true, { kind: 'refused', code: NOT_ARRIVED }, /very busy/],
  ['with a filter that knows nothing of it', reply(403, page), true, { code: NOT_ARRIVED }, /very busy/],
  ['nothing, and nobody can tell', getStandardFailureAPIResponse(), undefined, { kind: 'unknown' }, /may not have/],
  [
    'nothing, nor does the look',
    getStandardFailureAPIResponse(),
    new Error('away'),
    { kind: 'unknown' },
    /may not have/,
  ],
  ['that it is in trouble', reply(500, no), undefined, { kind: 'unknown', reason: 'Sold out' }, /^Sold out$/],
  ['that it is in trouble, after acting', reply(503, no), true, { kind: 'done' }, undefined],
  ['with a page of the network between', reply(200, page), undefined, { kind: 'unknown' }, /may not have/],
  ['that the call was dropped', getCancelledAPIResponse(), true, { kind: 'dropped' }, undefined],
  ['nobody, for want of a session', new Error('DID NOT LOGIN'), true, { code: NOT_ARRIVED }, /nothing has changed/],
])('the service says %s', async (_, answer, fact, expected, told) => {
  const send = async () => {
    // A raised call never reached the service, so its row expects NOT_ARRIVED even though the fact
    // there is true: no look is made.
    if (answer instanceof Error) throw answer;
    return answer;
  };
  const outcome = await change(send, { hasHappened: lookUp(fact) });
  // Compares just the keys that a row names, so a row may leave out `kind` or `reason`.
  expect(outcome).toMatchObject(expected);
  if (told) expect(problemOf(outcome)).toMatch(told);
  else expect(problemOf(outcome)).toBeUndefined();
});

test('phones cut off an app that is out of sight: its lost replies are looked up when the customer is back', async () => {
  AppState.currentState = 'background';
  const look = jest.fn(() => true);
  const changing = change(async () => getStandardFailureAPIResponse(), { hasHappened: look });
  // Lets the lost reply come in first, so that the change is already waiting for the app to be in
  // front.
  await pause(0);
  expect(look).not.toHaveBeenCalled();
  AppState.currentState = 'active';
  // Setting the state alone calls no listener, so the one registered last is called by hand.
  jest.mocked(AppState.addEventListener).mock.lastCall?.[1]('active');
  expect(await changing).toEqual({ kind: 'done', data: null });
});

test('a slow service may still be at work on a change whose reply got lost: it is asked once more', async () => {
  jest.useFakeTimers();
  let looks = 0;
  // A look takes 3000 ms, more than the 2000 ms after which `change` asks once more. The first
  // makes `looks` 1 and says false, the second makes it 2 and says true.
  const look = () => pause(3000).then(() => ++looks > 1);
  const changing = change(async () => getStandardFailureAPIResponse(), { hasHappened: look });
  await jest.runAllTimersAsync();
  jest.useRealTimers();
  expect(await changing).toEqual({ kind: 'done', data: null });
});

test('who leaves meanwhile hears nothing', async () => {
  // This call never settles, so nothing but the customer's leaving can end the wait.
  const changing = change(() => new Promise<ApiResponse>(() => {}));
  forgetCustomer();
  expect(await changing).toEqual({ kind: 'dropped' });
});

test.each([
  ['has got through, and nothing is sent again', true, 'done', 1],
  ['was lost, and the change is sent again', false, 'done', 2],
  ['is still unknown, and nothing is sent', undefined, 'unknown', 1],
])('before a second try, the first %s', async (_, fact, kind, calls) => {
  // Changes in doubt are kept outside the single call, and the rows share one name: leaving clears
  // them, so each row starts afresh.
  forgetCustomer();
  const send = jest.fn().mockResolvedValueOnce(getStandardFailureAPIResponse()).mockResolvedValue(reply(200));
  const hasHappened = jest.fn().mockResolvedValueOnce(undefined).mockResolvedValue(fact);
  const add = () => change(send, { hasHappened, once: 'the address' });
  expect(await add()).toMatchObject({ kind: 'unknown' });
  expect(await add()).toMatchObject({ kind });
  expect(send).toHaveBeenCalledTimes(calls);
});
