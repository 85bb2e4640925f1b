/*
 * Chooses the tips for a load of the feed and brings answered ones back. Each type has two rules:
 * `isValid` is asked while picking and `canReset` while clearing old answers. Picking goes through
 * TIP_TYPE in order and passes over a tip that is still answered or put off, so the reset has to
 * run before it. The rules read the Redux state, but sign-in and cafe orders come from stores of
 * their own, so a rule can change its result while `state` stays the same.
 */
import dayjs from 'dayjs';
import { getAppReviewSelector } from '#/account/selectors';
import { fetchRecentOrdersAction } from '#/cafe/orders/cafeOrders';
import { useCafe } from '#/cafe/useCafe';
import {
  getMostRecentReadingBookDateSelector,
  getReadBooksAfterDate,
  getReadingListBooksSelector,
} from '#/catalog/readingListSelectors';
import { ReadingStatus } from '#/catalog/vocabulary';
import { version } from '#/core/config/config';
import type { ActionFunction } from '#/core/store/actions';
import type { RootState } from '#/core/store/rootState';
import { useCustomer } from '#/customer/customer';
import { myFollowedUserIdsSelector } from '../me/selectors';
import { useDiscoveryFeed } from './discoveryFeed';
import {
  countSessionsSelector,
  firstLoginDateSelector,
  getUserTipSelector,
  isUserTipAvailableSelector,
} from './tipSelectors';
import { resetTips } from './tipsReducer';
import { TIP_TYPE, TipConfig, type TipType } from './tipTable';

type Rules = {
  /** Whether the tip suits the customer now, beside those already picked. */
  isValid: (state: RootState, picked: readonly TipType[]) => boolean;
  /** Whether a tip that the customer took up or refused may be given again. */
  canReset: (state: RootState) => boolean;
};

/**
 * Serves as both rules of CHOOSE_STORE, which is therefore neither picked nor cleared, whatever
 * the state.
 */
const never = () => false;

const tipRules: Record<TipType, Rules> = {
  REVIEW_APP: {
    isValid: (state) =>
      !getAppReviewSelector(state) && countSessionsSelector(state) >= 5 && isDaysBack(7, firstLoginDateSelector(state)),
    canReset(state) {
      const review = getAppReviewSelector(state);
      const isAnswered = getUserTipSelector(state, 'REVIEW_APP') !== undefined;
      // Only the major number counts: a review given for 3.9.0 is outdated in 4.0.0, but one for
      // 4.0.0 is not in 4.5.0.
      return isAnswered && review !== null && majorOf(review.forVersion) < majorOf(version);
    },
  },
  ADD_TO_FINISHED_LIST: {
    isValid(state) {
      const finished = Object.values(getReadingListBooksSelector()(state, { status: ReadingStatus.FINISHED }));
      // With fewer than six books the first test settles it, so `Math.max` does not meet an empty
      // list. A book without a date counts as changed in 1970.
      return finished.length < 6 || isDaysBack(60, Math.max(...finished.map(({ changeDate = 0 }) => changeDate)));
    },
    canReset: (state) => hasWaited(state, 'ADD_TO_FINISHED_LIST'),
  },
  ASK_QUESTIONS: {
    isValid: (state, picked) =>
      isSignedIn() &&
      !picked.includes('ANSWER_QUESTIONS') &&
      isDaysBack(7, lastReadingDate(state)) &&
      isEverySession(4, state),
    canReset(state) {
      const answeredAt = answerDate(state, 'ASK_QUESTIONS');
      const readingSince = getMostRecentReadingBookDateSelector()(state) ?? 0;
      // The customer must not have begun a newer book since the answer; having none in hand counts
      // as 0 and passes. The seven days are counted from the answer itself and not read from
      // `availableFrom`, so changing RESET_DAYS alone does not move this rule.
      return isSignedIn() && answeredAt !== null && readingSince < answeredAt && isDaysBack(7, answeredAt);
    },
  },
  ADD_TO_READING_LIST: {
    isValid: (state) => isSignedIn() && isDaysBack(10, lastReadingDate(state)) && isEverySession(5, state),
    canReset: (state) => isSignedIn() && hasWaited(state, 'ADD_TO_READING_LIST'),
  },
  FIND_FRIENDS: {
    isValid: (state) => isSignedIn() && myFollowedUserIdsSelector(state).length < 6 && isEverySession(5, state),
    canReset: (state) => isSignedIn() && hasWaited(state, 'FIND_FRIENDS'),
  },
  CHOOSE_STORE: { isValid: never, canReset: never },
  ANSWER_QUESTIONS: {
    // Asking comes earlier in TIP_TYPE, so this check is the one that keeps the two question tips
    // apart. The matching check in ASK_QUESTIONS would take over if the order were turned round.
    isValid: (state, picked) => isSignedIn() && !picked.includes('ASK_QUESTIONS') && isEverySession(3, state),
    canReset(state) {
      const date = answerDate(state, 'ANSWER_QUESTIONS');
      // At least two books must have been read since the answer, besides the waiting time.
      const hasRead = date !== null && getReadBooksAfterDate()(state, { date }).length >= 2;
      return isSignedIn() && hasRead && hasWaited(state, 'ANSWER_QUESTIONS');
    },
  },
  ORDER_FROM_CAFE: {
    isValid: () => isSignedIn() && !hasCafeOrders(),
    canReset: (state) => isSignedIn() && hasWaited(state, 'ORDER_FROM_CAFE'),
  },
};

/**
 * Orders that have not been loaded count as none, which is why the feed fetches them before it
 * picks.
 */
const hasCafeOrders = () => Boolean(useCafe.getState().recentOrders?.data?.length);

const isSignedIn = () => useCustomer.getState().user.loggedIn;

/**
 * `diff` cuts off to whole days, so 6 days and 23 hours are 6 and fail a rule of 7. An unknown
 * date fails too.
 */
const isDaysBack = (days: number, date: number | null) => date !== null && dayjs().diff(date, 'day') >= days;

const isEverySession = (nth: number, state: RootState) => {
  const count = countSessionsSelector(state);
  // Zero is divisible by any number, so without the first test a count of 0 would pass. For every
  // fourth session, 4, 8 and 12 pass.
  return count > 0 && count % nth === 0;
};

/** Since when the customer has had a book in hand; who reads none is counted from the first sign-in. */
const lastReadingDate = (state: RootState) =>
  getMostRecentReadingBookDateSelector()(state) ?? firstLoginDateSelector(state);

/**
 * Parsing stops at the first dot, so '10.2.0' gives 10 and compares as a number: 9 is below 10,
 * which text would not give.
 */
const majorOf = (versionText: string) => Number.parseInt(versionText, 10);

/** When the customer took the tip up or refused it. */
function answerDate(state: RootState, type: TipType) {
  const answer = getUserTipSelector(state, type);
  if (!answer) return null;
  // Refusals and acceptances come through the same selector and are told apart by the field they
  // carry.
  return 'rejectedAt' in answer ? answer.rejectedAt : answer.acceptedAt;
}

function hasWaited(state: RootState, type: TipType) {
  const availableFrom = getUserTipSelector(state, type)?.availableFrom;
  // False for a tip without an answer and for one whose `availableFrom` is null, so neither is
  // reset.
  return typeof availableFrom === 'number' && availableFrom <= Date.now();
}

/** The tips for one load of the feed. */
export function pickTips(state: RootState): TipType[] {
  const picked: TipType[] = [];
  for (const type of TIP_TYPE) {
    if (picked.length === TipConfig.ALLOWED_TIPS_PER_SESSION) break;
    // The tips picked so far go into the rule, so an earlier type can rule out a later one.
    if (isUserTipAvailableSelector(state, type) && tipRules[type].isValid(state, picked)) picked.push(type);
  }
  return picked;
}

/** Makes tips available again whose time has come. */
export const resetTipsAction = (): ActionFunction => (dispatch, getState) => {
  const state = getState();
  const due = TIP_TYPE.filter((type) => tipRules[type].canReset(state));
  if (due.length > 0) dispatch(resetTips(due));
};

/** Puts new tips between the cards of the feed. */
export const homeDiscoveryGenerateUserTips = (): ActionFunction<Promise<void>> => async (dispatch, getState) => {
  const { clearUserTips, insertUserTips } = useDiscoveryFeed.getState();
  // Old tips go before the wait for the cafe orders, so they do not stand in the feed meanwhile.
  clearUserTips();
  dispatch(resetTipsAction());
  if (!hasCafeOrders()) await fetchRecentOrdersAction();
  // The state is read afresh here, because the reset and the time spent waiting may have changed
  // it.
  insertUserTips(pickTips(getState()));
};
