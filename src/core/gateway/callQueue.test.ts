/*
 * Checks when and in what order the shared queue sends calls, on a fake clock and against a
 * gateway that answers after a set time. Each test makes calls through `ask`, moves the clock and
 * compares `asked` with the sends it expects; a call that was broken off and sent again stands
 * there twice. One queue serves all tests, so each has to leave it idle.
 */
import { type ApiResponse, getCancelledAPIResponse } from '#/core/http/apiResponse';
import type { Awaiter } from './awaiter';
import { type AwaitedBy, queue } from './callQueue';
import { createPageCalls } from './pageCalls';

/** What the gateway has been asked, and after how many seconds, to the tenth. */
let asked: string[];
let start: number;

beforeEach(() => {
  jest.useFakeTimers();
  asked = [];
  start = Date.now();
});

// What waits is dropped first, so that running the timers only ends the call under way and sends
// no others.
afterEach(async () => {
  queue.clear();
  await jest.runAllTimersAsync();
  jest.useRealTimers();
});

const seconds = (count: number) => jest.advanceTimersByTimeAsync(count * 1000);
const answer: ApiResponse = { ok: true, status: 200, data: null, headers: {} };

/** Calls the gateway, which takes four seconds for a reply. Gives whether there was one. */
async function ask(name: string, awaitedBy: AwaitedBy, { takes = 4, isOfCatalogue = true } = {}) {
  const send = (turn?: AbortSignal) =>
    new Promise<ApiResponse>((resolve) => {
      // Rounding hides the timer tick that the queue lets pass between a reply and the next call
      // of a page: 7.001 counts as 7.
      asked.push(`${name} ${Math.round((Date.now() - start) / 100) / 10}`);
      setTimeout(resolve, takes * 1000, answer);
      // An aborted turn with the cancelled status makes the queue put the call back. The answer's
      // timer still fires, but the settled promise ignores it.
      turn?.addEventListener('abort', () => resolve(getCancelledAPIResponse()));
    });
  return (await queue.add(awaitedBy, send, isOfCatalogue)).ok;
}

describe('a press, two seconds after another call,', () => {
  test.each<[string, Awaiter, { takes?: number; isOfCatalogue?: boolean }, string[]]>([
    [
      'goes before what its page still lacks, which is asked for again',
      'page',
      {},
      ['former 0', 'press 2', 'former 6'],
    ],
    ['waits for that of an earlier press', 'customer', {}, ['former 0', 'press 4']],
    ['waits for what tells of the order or the account', 'page', { isOfCatalogue: false }, ['former 0', 'press 4']],
  ])('%s', async (_, awaiter, options, expected) => {
    const former = ask('former', awaiter, options);
    await seconds(2);
    const press = ask('press', 'customer');
    await seconds(10);
    expect(asked).toEqual(expected);
    expect(await Promise.all([former, press])).toEqual([true, true]);
  });
});

// A press may break off the former call only once that has run for 1.5 s. An answer at 1.4 comes
// before that; one due at 1.6 doesn't, so the call starts anew at 1.5 + 4 = 5.5.
test.each([
  ['that is nearly answered stays', 1.4, ['former 0', 'press 1.4']],
  ['that takes longer gives way', 1.6, ['former 0', 'press 1.5', 'former 5.5']],
])('a call %s, though a press has come at once', async (_, takes, expected) => {
  const calls = [ask('former', 'page', { takes }), ask('press', 'customer')];
  await seconds(10);
  expect(asked).toEqual(expected);
  expect(await Promise.all(calls)).toEqual([true, true]);
});

describe('a page that has been left', () => {
  /** It waits for its record, and for two more replies after that. */
  function openPage(name: string) {
    const { whileOpen, stand } = createPageCalls();
    const replies = Promise.all([
      ask(`${name}'s record`, whileOpen('customer')),
      ask(`${name}'s texts`, whileOpen('page')),
      ask(`${name}'s covers`, whileOpen('nobody')),
    ]);
    return { replies, stand };
  }

  test('and closed holds up nobody, and asks for nothing more', async () => {
    const first = openPage('Emma');
    await seconds(3);
    first.stand('closed');
    const second = openPage('Dracula');
    await seconds(20);
    // Emma's record is broken off at 3 and dropped with her other calls. Dracula's texts end at
    // 11, and the covers follow after 0.8 s of quiet.
    expect(asked).toEqual(["Emma's record 0", "Dracula's record 3", "Dracula's texts 7", "Dracula's covers 11.8"]);
    expect(await first.replies).toEqual([false, false, false]);
    expect(await second.replies).toEqual([true, true, true]);
  });

  test('gives way also when it is closed only after the next one has asked', async () => {
    const first = openPage('Emma');
    const second = openPage('Dracula');
    await seconds(3);
    expect(asked).toEqual(["Emma's record 0"]);
    // No call is made after this, so closing the page has to make the queue look again by itself.
    first.stand('closed');
    await seconds(20);
    expect(asked.slice(1, 3)).toEqual(["Dracula's record 3", "Dracula's texts 7"]);
    expect(await second.replies).toEqual([true, true, true]);
  });

  test('still gets the reply that is on its way when nothing else is wanted', async () => {
    const { replies, stand } = openPage('Emma');
    await seconds(3);
    // The calls that wait belong to the closed page too, so the record may run to its end at 4.
    stand('closed');
    await seconds(20);
    expect(asked).toEqual(["Emma's record 0"]);
    expect(await replies).toEqual([true, false, false]);
  });

  test('gets all that it lacks when it only lies below another one, after that', async () => {
    const first = openPage('Emma');
    await seconds(5);
    first.stand('covered');
    const second = openPage('Dracula');
    await seconds(40);
    // Emma's texts, begun at 4, are broken off at about 5.5. They come again only after Dracula's,
    // because a covered page ranks below an open one.
    expect(asked.map((call) => call.replace(/ [\d.]+$/, ''))).toEqual([
      "Emma's record",
      "Emma's texts",
      "Dracula's record",
      "Dracula's texts",
      "Emma's texts",
      "Emma's covers",
      "Dracula's covers",
    ]);
    expect(await Promise.all([first.replies, second.replies])).toEqual([
      [true, true, true],
      [true, true, true],
    ]);
  });

  test('shares an answer that goes on as long as somebody else is there', async () => {
    const [first, second] = [createPageCalls(), createPageCalls()];
    const waiters = queue.createWaiters(first.whileOpen('page'));
    const shared = ask('shared', waiters.awaitedBy);
    // The second page keeps the call at 'page', so `next`, which is no more urgent, can't break it
    // off.
    waiters.join(second.whileOpen('page'));
    await seconds(2);
    first.stand('closed');
    const next = ask('next', 'page');
    await seconds(10);
    expect(asked).toEqual(['shared 0', 'next 4']);
    expect(await Promise.all([shared, next])).toEqual([true, true]);
  });
});

test('a page that somebody opens asks before what the former one still lacks', async () => {
  let open = () => {};
  queue.letPageAskFirst(
    new Promise<void>((resolve) => {
      open = resolve;
    }),
  );
  ask('former', 'page');
  ask('press', 'customer', { takes: 0.5 });
  // The gateway is free from 0.5 on, yet `former` has to wait until the page opens, or for one
  // second at most.
  await seconds(0.7);
  ask('next', 'customer');
  open();
  await seconds(8);
  expect(asked).toEqual(['press 0', 'next 0.7', 'former 4.7']);
});
