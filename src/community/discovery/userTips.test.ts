/*
 * Tests which tips are picked for a customer and when an answered one comes back. `given` sets the
 * facts by signing the customer in or out and by replacing the selectors for sessions, first
 * sign-in and reading lists, while the tips themselves live in the real store. The clock is faked,
 * so days pass only through `wait`. The last test hands the reset a state with a review in it and
 * looks at what it dispatches.
 */
import dayjs from 'dayjs';
import * as readingLists from '#/catalog/readingListSelectors';
import { version } from '#/core/config/config';
import type { RootState } from '#/core/store/rootState';
import { useCustomer } from '#/customer/customer';
import { store } from '#/shell/start/store';
import * as sessions from './tipSelectors';
import { acceptTipAction, dismissTipAction } from './tipsReducer';
import type { TipType } from './tipTable';
import { pickTips, resetTipsAction } from './userTips';

const DAY = 24 * 60 * 60 * 1000;
const NOW = Date.UTC(2027, 0, 31, 12);

type Facts = { signedIn?: boolean; sessions?: number; firstLoginDaysAgo?: number; finishedDaysAgo?: number[] };

/** What the app would know of a customer. */
function given({ signedIn = false, sessions: count = 0, firstLoginDaysAgo, finishedDaysAgo = [] }: Facts) {
  useCustomer.setState(({ user }) => ({ user: { ...user, loggedIn: signedIn } }));
  jest.spyOn(sessions, 'countSessionsSelector').mockReturnValue(count);
  const firstLogin = firstLoginDaysAgo === undefined ? null : NOW - firstLoginDaysAgo * DAY;
  jest.spyOn(sessions, 'firstLoginDateSelector').mockReturnValue(firstLogin);
  // The position in the array serves as the key of the book, so two books finished on the same day
  // stay apart.
  const finished = finishedDaysAgo.map((days, ean) => [ean, { changeDate: NOW - days * DAY }]);
  // `getReadingListBooksSelector` is called to get a selector, so the mock has to return a
  // function.
  jest.spyOn(readingLists, 'getReadingListBooksSelector').mockReturnValue(() => Object.fromEntries(finished));
}

beforeEach(() => {
  // The clock is stopped before any facts are set, because the dates in `given` are counted back
  // from NOW and the rules compare them with the current time.
  jest.useFakeTimers({ now: NOW });
  store.dispatch({ type: '!reset' });
});
afterEach(() => jest.useRealTimers());

/**
 * Six is the number at which the date of the last finished book begins to count. The other five
 * lie at least 65 days back, so `latest` decides: 59 days is too recent, 60 is enough.
 */
const sixBooks = (latest: number) => [100, 90, 80, 70, 65, latest];

// Twelve sessions divide by 3 and by 4, so answering and asking could both be due, and the days
// since the first sign-in decide. After six, neither the review nor asking qualifies, which leaves
// answering. After nine, both do, and they fill the two places.
test.each<[string, Facts, TipType[]]>([
  ['a guest', {}, ['ADD_TO_FINISHED_LIST']],
  ['a customer', { signedIn: true }, ['ADD_TO_FINISHED_LIST', 'ORDER_FROM_CAFE']],
  ['a regular customer', { sessions: 5, firstLoginDaysAgo: 7 }, ['REVIEW_APP', 'ADD_TO_FINISHED_LIST']],
  ['a customer of six days', { sessions: 5, firstLoginDaysAgo: 6 }, ['ADD_TO_FINISHED_LIST']],
  ['a reader who has just finished a sixth book', { finishedDaysAgo: sixBooks(59) }, []],
  ['a reader who finished the last one long ago', { finishedDaysAgo: sixBooks(60) }, ['ADD_TO_FINISHED_LIST']],
  [
    'who could both ask and answer questions',
    { signedIn: true, sessions: 12, firstLoginDaysAgo: 6, finishedDaysAgo: sixBooks(1) },
    ['ANSWER_QUESTIONS', 'ORDER_FROM_CAFE'],
  ],
  [
    'who could both ask and answer questions, and is asked first',
    { signedIn: true, sessions: 12, firstLoginDaysAgo: 9, finishedDaysAgo: sixBooks(1) },
    ['REVIEW_APP', 'ASK_QUESTIONS'],
  ],
])('%s gets the tips that suit', (_, facts, expected) => {
  given(facts);
  expect(pickTips(store.getState())).toEqual(expected);
});

const isGiven = (type: TipType) => pickTips(store.getState()).includes(type);
/**
 * Counts from the faked present, so waits add up: 2 and then 1 make three days.
 */
const wait = (days: number) => jest.setSystemTime(dayjs().add(days, 'day').valueOf());

test('a tip put off comes back after three days, and put off again after sixty', () => {
  given({});
  store.dispatch(dismissTipAction('ADD_TO_FINISHED_LIST'));
  wait(2);
  expect(isGiven('ADD_TO_FINISHED_LIST')).toBe(false);
  wait(1);
  expect(isGiven('ADD_TO_FINISHED_LIST')).toBe(true);

  store.dispatch(dismissTipAction('ADD_TO_FINISHED_LIST'));
  wait(59);
  // Picking does not clear answers by itself. A refused tip needs this reset, which finds nothing
  // due after 59 days and clears the refusal after 60.
  store.dispatch(resetTipsAction());
  expect(isGiven('ADD_TO_FINISHED_LIST')).toBe(false);
  wait(1);
  store.dispatch(resetTipsAction());
  expect(isGiven('ADD_TO_FINISHED_LIST')).toBe(true);
});

const major = Number.parseInt(version, 10);

test.each<[string, TipType, string, boolean]>([
  ['asks for a review of a new major version', 'REVIEW_APP', `${major - 1}.9.0`, true],
  ['asks for no second review of the same one', 'REVIEW_APP', `${major}.0.0`, false],
  ['never speaks of stores again', 'CHOOSE_STORE', `${major - 1}.9.0`, false],
])('who has taken a tip up: the feed %s', (_, type, forVersion, comesBack) => {
  given({ signedIn: true });
  store.dispatch(acceptTipAction(type));
  // Longer than any waiting time in the table, so a tip that stays away does so by its rule and
  // not for want of days.
  wait(1000);
  const state = store.getState();
  const reviewed: RootState = {
    ...state,
    user: { ...state.user, appReview: { reviewType: 'RATED', forVersion, submittedAt: 0 } },
  };
  const dispatch = jest.fn();
  resetTipsAction()(dispatch, () => reviewed, undefined);
  // Flattening the calls gives the dispatched actions, whose payload is the list of types. If
  // nothing was due there are no calls, and `some` gives false.
  expect(dispatch.mock.calls.flat().some(({ payload }) => payload.includes(type))).toBe(comesBack);
});
