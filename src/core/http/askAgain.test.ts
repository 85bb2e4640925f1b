/*
 * Checks which calls are made a second time, and how long the pause before that lasts. `makeCall`
 * hands `withSecondTry` a scripted `send`, and fake timers let the pauses pass at once. Refusals
 * are counted per service name in a map that outlives a test, so calls get a fresh name unless a
 * test wants the count to build up.
 */
import { type ApiRequestOptions, type ApiResponse, getStandardFailureAPIResponse } from './apiResponse';
import { withSecondTry } from './askAgain';

const reply = (status: number, data: unknown = null): ApiResponse => ({ ok: status < 300, status, data, headers: {} });
const lost = getStandardFailureAPIResponse();
const page = '<!DOCTYPE html><title>Access Denied</title>';

const cart: ApiRequestOptions = { method: 'POST', endpoint: '/order-details/detailed' };
const add: ApiRequestOptions = { method: 'POST', endpoint: '/cart-checkout/addItemToOrder' };

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

let service = 0;

/** Calls a new service, which answers in this order. */
function makeCall(options: ApiRequestOptions, answers: ApiResponse[], name = `service ${service++}`) {
  const coming = [...answers];
  // Once the script runs out, further tries get a lost answer.
  const send = jest.fn(async () => coming.shift() ?? lost);
  const call = new AbortController();
  return { send, call, answer: withSecondTry(name, options, call, send) };
}

test.each<[what: string, ApiRequestOptions, ApiResponse, tries: number]>([
  ['a question whose answer got lost', cart, lost, 2],
  ['a question to a service in trouble', cart, reply(502), 2],
  ['a question to a busy service', cart, reply(429), 2],
  ['a question that a filter has turned away', cart, reply(403, page), 2],
  ['a question that is answered by "no"', cart, reply(404, { message: 'No order' }), 1],
  ['a question that nobody waits for', { ...cart, awaitedBy: 'nobody' }, lost, 1],
  ['a change', add, lost, 1],
])('%s is asked so often', async (_, options, first, tries) => {
  const { send, answer } = makeCall(options, [first, reply(200)]);
  await jest.runAllTimersAsync();
  expect(send).toHaveBeenCalledTimes(tries);
  expect(await answer).toMatchObject({ status: tries === 2 ? 200 : first.status });
});

test('nobody asks again who has left meanwhile', async () => {
  const { send, call } = makeCall(cart, [lost]);
  // Half of the 1000 ms pause, so the abort falls between the tries and the check after the pause
  // stops the second one.
  await jest.advanceTimersByTimeAsync(500);
  call.abort();
  await jest.runAllTimersAsync();
  expect(send).toHaveBeenCalledTimes(1);
});

test('a service that refuses again and again is left alone for longer each time, until it answers', async () => {
  const ask = async (...answers: ApiResponse[]) => {
    const start = Date.now();
    const { answer } = makeCall(cart, answers, 'the busy one');
    const ended = answer.then(() => Date.now() - start);
    await jest.runAllTimersAsync();
    return ended;
  };
  const busy = reply(503);
  // The first 503 makes the count 1, so the pause is 1000 * 2 ** 0. The second one raises it to 2
  // without a further pause.
  expect(await ask(busy, busy)).toBe(1000);
  // The count is 3 when the pause is worked out: 1000 * 2 ** 2.
  expect(await ask(busy, busy)).toBe(4000);
  // A count of 5 would give 16000, which is capped at 8000.
  expect(await ask(busy, busy)).toBe(8000);
  await ask(reply(200));
  // The 200 has deleted the count, so the pauses start over.
  expect(await ask(busy, busy)).toBe(1000);
});
