/*
 * Records how the customer answered each type of tip. A first dismissal goes into `dismissed` with
 * a waiting time, a second one moves the type to `rejected`, and taking a tip up puts it into
 * `accepted`. Writing an answer first drops the type's former entry from that list, so a list
 * holds at most one entry for each type. The times come from the clock when the reducer runs, not
 * from the action.
 */
import dayjs from 'dayjs';
import { createAction } from '#/core/store/actions';
import { makeReducer } from '#/core/store/makeReducer';
import { USER_SESSION_ESTABLISHED } from '#/customer/session/sessionActions';
import type { LoggedInPayload } from '#/customer/session/sessionPayloads';
import { TipConfig, type TipType } from './tipTable';

/**
 * Adds `tips` to the type of the user state, so that selectors can read `state.user.tips` with its
 * full type.
 */
declare module '#/core/store/rootState' {
  interface UserState {
    tips: UserTips;
  }
}

/** How the customer answered the tips of the personal feed. Times are milliseconds since 1970. */
type UserTips = {
  /** Put off, but not too often yet. */
  dismissed: { type: string; dismisses: { dismissedAt: number; availableFrom: number }[] }[];
  /** `availableFrom` is null for a tip that no waiting brings back. */
  accepted: { type: string; acceptedAt: number; availableFrom: number | null }[];
  rejected: { type: string; rejectedAt: number; availableFrom: number | null }[];
  options: Record<string, boolean>;
};

const USER_TIP_DISMISSED = 'MY_USER__TIP_DISMISSED';
const USER_TIP_ACCEPTED = 'MY_USER__TIP_ACCEPTED';
const USER_RESET_TIPS = 'MY_USER__RESET_TIPS';
const USER_SET_TIPS_OPTIONS = 'MY_USER__SET_TIPS_OPTIONS';

/** @public */ export const dismissTipAction = createAction<TipType>(USER_TIP_DISMISSED);
/** @public */ export const acceptTipAction = createAction<TipType>(USER_TIP_ACCEPTED);
/** Forgets how the customer took the tips up or refused them. */
export const resetTips = createAction<TipType[]>(USER_RESET_TIPS);
/** @public */ export const resetTipAction = (type: TipType) => resetTips([type]);
/** @public */ export const setTipsOptions = createAction<UserTips['options']>(USER_SET_TIPS_OPTIONS);

const noAnswers: UserTips = { dismissed: [], accepted: [], rejected: [], options: { hasAnswerQuestions: false } };

/**
 * `dismiss` is read while this table is being built, which works only because function
 * declarations are hoisted. A const defined further down would throw here.
 */
export const tips = makeReducer<UserTips>(noAnswers, {
  [USER_TIP_DISMISSED]: dismiss,
  // An earlier dismissal stays in `dismissed` and still counts. Put off once, then taken up and
  // reset, the tip is refused at the next dismissal.
  [USER_TIP_ACCEPTED]: (answers, type: TipType) => ({
    ...answers,
    accepted: [
      ...without([type], answers.accepted),
      { type, acceptedAt: Date.now(), availableFrom: getTipAvailableFromDate(type) },
    ],
  }),
  // Dismissals are kept, so a reset does not cut short the wait of a tip that was only put off.
  [USER_RESET_TIPS]: (answers, types: TipType[]) => ({
    ...answers,
    accepted: without(types, answers.accepted),
    rejected: without(types, answers.rejected),
  }),
  // Options that the payload does not name keep their values, and a missing payload changes
  // nothing.
  [USER_SET_TIPS_OPTIONS]: (answers, options?: UserTips['options']) => ({
    ...answers,
    options: { ...answers.options, ...options },
  }),
  // A session that brings `nodeJs` starts afresh, options included. Without it the same object is
  // returned.
  [USER_SESSION_ESTABLISHED]: (answers, { nodeJs }: LoggedInPayload) => (nodeJs ? noAnswers : answers),
});

/** Who has put a tip off often enough has refused it. */
function dismiss(answers: UserTips, type: TipType): UserTips {
  const dismissedAt = Date.now();
  const earlier = answers.dismissed.find((entry) => entry.type === type)?.dismisses ?? [];
  const dismisses = [...earlier, { dismissedAt, availableFrom: inDays(TipConfig.DAYS_UNTIL_DISMISSED_AVAILABLE) }];
  const dismissed = without([type], answers.dismissed);
  // With two dismissals allowed, the first makes a length of 1 and is stored with its three days.
  // The second makes 2 and falls through to the refusal.
  if (dismisses.length < TipConfig.ALLOWED_DISMISSES) {
    return { ...answers, dismissed: [...dismissed, { type, dismisses }] };
  }
  const rejection = { type, rejectedAt: dismissedAt, availableFrom: getTipAvailableFromDate(type) };
  // The type leaves `dismissed` as it is refused, so once the refusal is reset the count begins
  // again at none.
  return { ...answers, dismissed, rejected: [...without([type], answers.rejected), rejection] };
}

const without = <Entry extends { type: string }>(types: string[], entries: Entry[]) =>
  entries.filter(({ type }) => !types.includes(type));

function getTipAvailableFromDate(type: TipType) {
  const days = TipConfig.RESET_DAYS[type];
  // Null passes through as null, which marks a tip that no waiting brings back. For 60 days the
  // result is the time sixty days from now.
  return days && inDays(days);
}

const inDays = (days: number) => dayjs().add(days, 'day').valueOf();
