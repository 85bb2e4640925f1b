import { onCustomerLeaving } from './customer';
import type { Awaiter } from './gateway/awaiter';
import { type AwaitedBy, queue } from './gateway/callQueue';

type Answer<Data> = {
  coming: Promise<Data>;
  waiters: ReturnType<typeof queue.createWaiters>;
  goodUntil: number;
};

const COMING = Number.POSITIVE_INFINITY;

type Rules<Data> = {
  /** How long an answer stays good after it has come. */
  goodForMinutes: number;
  /** What isn't good is never kept. */
  isGood: (answer: Data) => boolean;
};

/** Those who ask before the answer has come share it, and that is all. */
const whileItComes: Rules<unknown> = { goodForMinutes: 0, isGood: () => false };

/**
 * Keeps answers as long as they are good, by what they are about: nobody waits twice for what can't have changed, nor at a
 * press for what could be had before. They go with the customer. `ask` hands `awaitedBy` on to the gateway, because somebody
 * may come to wait for an answer that was asked for ahead of time.
 */
export function remember<About extends unknown[], Data>(
  ask: (awaitedBy: () => Awaiter, ...about: About) => Promise<Data>,
  { goodForMinutes, isGood }: Rules<Data> = whileItComes,
) {
  const answers = new Map<string, Answer<Data>>();
  onCustomerLeaving(() => answers.clear());

  function find(about: About) {
    for (const [key, { goodUntil, waiters }] of answers) {
      const isDropped = goodUntil === COMING && waiters.awaitedBy() === 'gone';
      if (isDropped || Date.now() >= goodUntil) answers.delete(key);
    }
    return answers.get(JSON.stringify(about));
  }

  function get(awaitedBy: AwaitedBy, ...about: About): Promise<Data> {
    const known = find(about);
    if (!known) return getAnew(awaitedBy, ...about);
    known.waiters.join(awaitedBy);
    return known.coming;
  }

  /** Asks in any case, and keeps the answer for others. */
  function getAnew(awaitedBy: AwaitedBy, ...about: About): Promise<Data> {
    const key = JSON.stringify(about);
    const waiters = queue.createWaiters(awaitedBy);
    const coming = ask(waiters.awaitedBy, ...about);
    const answer: Answer<Data> = { coming, waiters, goodUntil: COMING };
    answers.set(key, answer);
    const settle = (isKept: boolean) => {
      if (isKept) answer.goodUntil = Date.now() + goodForMinutes * 60_000;
      else if (answers.get(key) === answer) answers.delete(key);
    };
    coming.then(
      (data) => settle(isGood(data)),
      () => settle(false),
    );
    return coming;
  }

  /** Asks for what will be needed, as soon as it is quiet. */
  function prepare(...about: About) {
    if (!find(about)) getAnew('nobody', ...about);
  }

  /**
   * Works with an answer that is good once. The service may have given up one that was had ahead of time: where the result
   * reads so, `work` gets a new one.
   */
  async function spend<Result>(
    work: (answer: Data) => Promise<Result>,
    isGivenUp: (result: Result) => boolean,
    ...about: About
  ): Promise<Result> {
    const wasKnown = find(about) !== undefined;
    const take = () => {
      const answer = get('customer', ...about);
      answers.delete(JSON.stringify(about));
      return answer;
    };
    const result = await work(await take());
    return wasKnown && isGivenUp(result) ? work(await take()) : result;
  }

  return { get, getAnew, prepare, spend };
}
