/*
 * Checks when a tip may be shown, how a single option reads and what the first sign-in is without
 * a profile. Each case lays a few tip fields over the store's starting state and gives the result
 * straight to a selector, so nothing is dispatched.
 */
import type { RootState } from '#/core/store/rootState';
import { useCustomer } from '#/customer/customer';
import { store } from '#/shell/start/store';
import { firstLoginDateSelector, getUserTipOptions, isUserTipAvailableSelector } from './tipSelectors';

const state = store.getState();
const withTips = (tips: Partial<RootState['user']['tips']>): RootState => ({
  ...state,
  user: { ...state.user, tips: { ...state.user.tips, ...tips } },
});
const dismissedUntil = (availableFrom: number) => ({
  dismissed: [{ type: 'ask', dismisses: [{ dismissedAt: 0, availableFrom }] }],
});
/**
 * Its case adds a dismissal that ended in 1970, so only the acceptance can keep the tip back.
 */
const accepted = [{ type: 'ask', acceptedAt: 0, availableFrom: 0 }];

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
  // For a signed-in customer the selector reads the registration date, and a missing one becomes
  // null.
  useCustomer.setState(({ user }) => ({ user: { ...user, loggedIn: true } }));
  expect(firstLoginDateSelector(state)).toBeNull();
});
