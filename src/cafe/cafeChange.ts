import { change, type Outcome } from '#/core/change';
import { NO_SESSION } from './services';
import type { CafeReply } from './wire';

/** What the ordering service has against a change, by field. */
export type CafeErrors = Record<string, string | string[]>;
type Refusal = { errors?: CafeErrors };

type Options = {
  /** What to tell the customer of a refusal. */
  reasonOf?: (errors: CafeErrors) => string | undefined;
  hasHappened?: () => Promise<boolean | undefined>;
};

export const SESSION_ENDED = 'Your session has ended. Please sign in again.';

/** A change of what the ordering service keeps. */
export const changeCafe = (
  send: () => Promise<CafeReply<Refusal>>,
  { reasonOf = firstMessage, hasHappened }: Options = {},
): Promise<Outcome<Refusal>> =>
  change(
    async () => {
      const reply = await send();
      // Nothing has left the phone, so there is no doubt what has become of it.
      return reply.message === NO_SESSION ? { ...reply, status: 401 } : reply;
    },
    {
      judge: ({ ok, status, data }) => ({
        success: ok,
        errorMessage: status === 401 ? SESSION_ENDED : reasonOf(data?.errors ?? {}),
      }),
      hasHappened,
    },
  );

/** The messages about one field, or nothing. */
export const messagesOf = (errors: CafeErrors, field: string) => [errors[field] ?? []].flat().join('\n') || undefined;

const firstMessage = (errors: CafeErrors) => Object.keys(errors).map((field) => messagesOf(errors, field))[0];

let last: Promise<unknown> = Promise.resolve();

/** Whatever an order depends on changes in turn with it, so that none leaves in the middle of a change. */
export function inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
  const turn = last.then(work);
  last = turn.catch(() => {});
  return turn;
}
