/*
 * Runs the selectors against the state of the real app store, while the holders of customer and
 * guest are replaced by mocks. `signIn` decides what the mocked `getCustomer` returns, so a test
 * that depends on the customer calls it before the selector. Where other state is needed, a test
 * spreads `state` and overrides one branch; nothing is dispatched, so the tests don't disturb one
 * another through the store.
 */
import { getCustomer, getGuestInfo } from '#/core/holders/accessors';
import type { RootState } from '#/core/store/rootState';
import { store } from '#/shell/start/store';
import { filterMembersByIdsSelector, memberSelector } from './members';
import { accountEmailSelector, isMyQuestionSelector } from './profile';
import { activeGlobalModalSelector, secretQuestionsSelector } from './status';
import { firstLoginDateSelector, getUserTipOptions, isUserTipAvailableSelector } from './userTips';

// Jest lifts this call above the imports, so the selector modules already get the mocks when they
// load.
jest.mock('#/core/holders/accessors', () => ({ getCustomer: jest.fn(), getGuestInfo: jest.fn() }));

const signIn = (auth: object) => jest.mocked(getCustomer).mockReturnValue(auth as ReturnType<typeof getCustomer>);
const state = store.getState();

test("a guest's address counts while the account has none", () => {
  signIn({ atgProfile: { email: '' } });
  jest
    .mocked(getGuestInfo)
    .mockReturnValue({ guestEmail: { email: 'a@b.example' } } as ReturnType<typeof getGuestInfo>);
  // An empty address in the profile counts as none, so the guest's is taken.
  expect(accountEmailSelector()).toBe('a@b.example');
  signIn({ atgProfile: { email: 'me@b.example' } });
  expect(accountEmailSelector()).toBe('me@b.example');
});

test('what is not there is the same nothing every time', () => {
  // `toBe` compares by identity. A new empty object for each call would look like a change to
  // whoever compares results by reference.
  expect(memberSelector(state, { id: 'x' })).toBe(memberSelector(state, { id: 'y' }));
  expect(secretQuestionsSelector(state)).toBe(secretQuestionsSelector(state));
  expect(activeGlobalModalSelector(state)).toBeUndefined();
});

test('members are found by their ids, strangers left out', () => {
  const ann = { profile: { name: 'Ann' } };
  // Neither the empty id nor `b` has an entry in `users`, so three ids give one member and no
  // gaps.
  expect(filterMembersByIdsSelector({ ...state, users: { a: ann } }, { ids: ['', 'a', 'b'] })).toEqual([ann]);
  expect(filterMembersByIdsSelector(state, {})).toEqual([]);
});

test('a question is mine when the signed-in member asked it', () => {
  signIn({ atgProfile: {}, user: { pId: 'me' } });
  // The match is between the question's `creator.uid` and the customer's `user.pId`, both `me`
  // here.
  const communities = { ...state.communities, questions: { q: { creator: { uid: 'me' } } } };
  expect(isMyQuestionSelector({ ...state, communities }, { questionId: 'q' })).toBe(true);
  expect(isMyQuestionSelector(state, { questionId: 'q' })).toBe(false);
});

const withTips = (tips: Partial<RootState['user']['tips']>): RootState => ({
  ...state,
  user: { ...state.user, tips: { ...state.user.tips, ...tips } },
});
const dismissedUntil = (availableFrom: number) => ({
  dismissed: [{ type: 'ask', dismisses: [{ dismissedAt: 0, availableFrom }] }],
});
const accepted = [{ type: 'ask', acceptedAt: 0, availableFrom: 0 }];

// A dismissal holds until its `availableFrom`: one millisecond ago makes the tip available again,
// a minute ahead does not. In the last row the dismissal ran out at 0, so only the acceptance can
// be what withholds the tip.
test.each([
  ['new', {}, true],
  ['dismissed a while ago', dismissedUntil(Date.now() - 1), true],
  ['dismissed just now', dismissedUntil(Date.now() + 60_000), false],
  ['accepted', { ...dismissedUntil(0), accepted }, false],
])('a tip that is %s', (_, tips, isAvailable) => {
  expect(isUserTipAvailableSelector(withTips(tips), 'ask')).toBe(isAvailable);
});

test('an option that is off reads null', () => {
  expect(getUserTipOptions(state, 'hasAnswerQuestions')).toBeNull();
});

test('a customer without a profile has no first sign-in', () => {
  signIn({ user: { loggedIn: true } });
  expect(firstLoginDateSelector(state)).toBeNull();
});
