/*
 * Checks `remember` with a question that numbers its answers, so that an answer's number tells
 * which call it came from. Covered are sharing and expiry, a change of customer, answers that
 * don't count, and answers prepared ahead and then spent.
 */
import { forgetCustomer } from './customer';
import type { Awaiter } from './gateway/awaiter';
import { remember } from './remember';

const MINUTE_MS = 60_000;

// The fake clock lets minutes pass at once through `setSystemTime`.
beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

/** Gives "answer 1", "answer 2" and so on; "nothing" is no answer. */
function makeMemory(told = (place: number) => `answer ${place}`) {
  const asked: (() => Awaiter)[] = [];
  // `push` gives the new length, so the first question gets place 1. The callbacks are kept
  // uncalled, because what they say can change later.
  const ask = async (awaitedBy: () => Awaiter, _ean: string) => told(asked.push(awaitedBy));
  const memory = remember(ask, { goodForMinutes: 5, isGood: (answer) => answer !== 'nothing' });
  return { ...memory, asked };
}

test.each<[string, () => void, string]>([
  ['a little later', () => jest.setSystemTime(Date.now() + 4 * MINUTE_MS), 'answer 1'],
  ['too late', () => jest.setSystemTime(Date.now() + 6 * MINUTE_MS), 'answer 2'],
  ['for the next customer', forgetCustomer, 'answer 2'],
])('who asks %s', async (_, pass, expected) => {
  const { get } = makeMemory();
  // Two requests at the same time share one question; otherwise the second would get "answer 2".
  expect(await Promise.all([get('page', '978'), get('page', '978')])).toEqual(['answer 1', 'answer 1']);
  pass();
  expect(await get('page', '978')).toBe(expected);
});

test('an answer to a former customer that comes late is nothing for the next', async () => {
  const { get } = makeMemory();
  // Not awaited, so the customer changes while this question is still open.
  const late = get('page', '978');
  forgetCustomer();
  const next = get('page', '978');
  // The third request shows that the late "answer 1" hasn't replaced what the new customer got.
  expect([await late, await next, await get('page', '978')]).toEqual(['answer 1', 'answer 2', 'answer 2']);
});

test('what was no answer is asked again', async () => {
  const { get } = makeMemory((place) => (place === 1 ? 'nothing' : 'known'));
  expect([await get('page', '978'), await get('page', '978')]).toEqual(['nothing', 'known']);
});

test('what was asked for ahead of time gets in a hurry with whoever needs it', async () => {
  const { asked, get, prepare } = makeMemory();
  prepare('978');
  prepare('978');
  // Preparing the same number twice asks once, and so far nobody waits for it.
  expect(asked.map((awaitedBy) => awaitedBy())).toEqual(['nobody']);
  const answer = get('customer', '978');
  get('page', '978');
  // The question already under way now reports the customer, and the page that joins later doesn't
  // lower that.
  expect(asked.map((awaitedBy) => awaitedBy())).toEqual(['customer']);
  expect(await answer).toBe('answer 1');
});

test.each([
  ['is good once', { isPrepared: true, isGivenUp: false }, ['answer 1'], ['answer 2']],
  [
    'that was given up meanwhile is had anew',
    { isPrepared: true, isGivenUp: true },
    ['answer 1', 'answer 2'],
    ['answer 3'],
  ],
  ['that is fresh is refused once', { isPrepared: false, isGivenUp: true }, ['answer 1'], ['answer 2']],
])('an answer %s', async (_, { isPrepared, isGivenUp }, first, second) => {
  const { prepare, spend } = makeMemory();
  // Collects each answer that `spend` hands over; a second entry means that the first was refused
  // and another one was fetched. Only a prepared answer gets that second try: refused when fresh,
  // "answer 1" stays the only one.
  const use = async (isRefused: boolean) => {
    const used: string[] = [];
    await spend(
      async (answer) => used.push(answer),
      () => isRefused,
      '978',
    );
    return used;
  };
  if (isPrepared) prepare('978');
  expect(await use(isGivenUp)).toEqual(first);
  // The second use has nothing prepared and gets a new number, so a spent answer isn't handed out
  // again, although it is still within its five minutes.
  expect(await use(false)).toEqual(second);
});
