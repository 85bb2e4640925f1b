/*
 * Checks that changes made through `createTurns` run one after the other, that equal ones are
 * merged, and that a leaving customer ends them. `sendCards` holds each reply back until the test
 * calls `reply`, so the tests can look at what has been sent in between.
 */
import { createTurns } from './createTurns';
import { forgetCustomer } from './customer';
import '#/shell/start/store';

/** Sends cards one after the other; each reply comes when the test says so. */
function sendCards() {
  const replies: (() => void)[] = [];
  const sent: string[] = [];
  const inTurn = createTurns<string>();
  const send = (card: string) =>
    inTurn([card], () => {
      sent.push(card);
      return new Promise((resolve) => replies.push(() => resolve(`${card} is added`)));
    });
  const reply = async () => {
    replies.shift()?.();
    // Lets the promise steps behind the reply run, so that the next card can be sent before the
    // test goes on.
    await new Promise(process.nextTick);
  };
  return { send, sent, reply };
}

test('the next one waits for the one before, so that the last one counts', async () => {
  const { send, sent, reply } = sendCards();
  const outcomes = Promise.all([send('Visa'), send('Discover')]);
  expect(sent).toEqual(['Visa']);
  await reply();
  await reply();
  expect(await outcomes).toEqual(['Visa is added', 'Discover is added']);
});

test('what is asked for again before the reply is sent once, and told to who has asked last', async () => {
  const { send, sent, reply } = sendCards();
  const outcomes = Promise.all([send('Visa'), send('Visa')]);
  await reply();
  expect(await outcomes).toEqual([null, 'Visa is added']);

  // The former turn has ended, so the same words count as a new request.
  send('Visa');
  expect(sent).toEqual(['Visa', 'Visa']);
});

test('nothing begins for a customer who has left meanwhile', async () => {
  const { send, sent, reply } = sendCards();
  send('Visa');
  const next = send('Discover');
  // Must come before the reply: the waiting turn then ends with null instead of sending Discover.
  forgetCustomer();
  await reply();
  expect(await next).toBeNull();
  expect(sent).toEqual(['Visa']);
});
