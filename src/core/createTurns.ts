import { onCustomerLeaving, staysDuring } from './customer';

type Turn<Outcome> = { words: string; outcome: Promise<Outcome | null>; isRepeated: boolean };

/**
 * For a change that may be asked for again before it has ended, as by somebody who closes its sheet early and opens that
 * anew. Each waits for the one before, so that the last one counts. What is asked for twice in the same words is made once:
 * who has asked last gets the outcome, and the other null. So does whoever has left meanwhile, and nothing begins for them.
 */
export function createTurns<Outcome>() {
  let latest: Turn<Outcome> | undefined;
  onCustomerLeaving(() => {
    latest = undefined;
  });

  return async (request: object, make: () => Promise<Outcome>): Promise<Outcome | null> => {
    const words = JSON.stringify(request);
    const same = latest?.words === words ? latest : undefined;
    if (same) same.isRepeated = true;
    const turn = { words, outcome: same?.outcome ?? makeAfter(latest?.outcome, make), isRepeated: false };
    latest = turn;
    const outcome = await turn.outcome.finally(() => {
      if (latest === turn) latest = undefined;
    });
    return turn.isRepeated ? null : outcome;
  };
}

async function makeAfter<Outcome>(former: Promise<unknown> | undefined, make: () => Promise<Outcome>) {
  if (!former) return make();
  return (await staysDuring(former.catch(() => {}))) ? make() : null;
}
