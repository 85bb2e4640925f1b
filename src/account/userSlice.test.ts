/*
 * Runs lists of actions through the combined user reducers, without a store, and checks what a
 * settings choice, an app review and a sign-in leave behind. The second test reuses the state
 * after the review, so it shows that the sign-in itself takes the review away.
 */
import { combineReducers } from '@reduxjs/toolkit';
import { userReducers } from './userSlice';

const user = combineReducers(userReducers);
const beginning = user(undefined, { type: '' });

const signedIn = (payload: object) => ({ type: 'USER__SESSION_ESTABLISHED', payload });
const set = (id: string) => ({ type: 'SETTINGS__NOTIFICATION_SET', payload: { id, value: true } });
const reviewed = { type: 'MY_USER__SET_APP_REVIEW', payload: { reviewType: 'RATED', forVersion: '4.15.2' } };

test.each([
  ['a choice changes nothing else', [set('MARKETING_PUSH_ENABLED')], { MARKETING_PUSH_ENABLED: true }],
  [
    'the choices of whoever signs in replace the former ones',
    [set('MARKETING_PUSH_ENABLED'), signedIn({ notifications: { notifications: { CAFE_OFFERS_PUSH_ENABLED: 1 } } })],
    { CAFE_OFFERS_PUSH_ENABLED: true },
  ],
  [
    'a sign-in that tells of no choices leaves them',
    [set('MARKETING_PUSH_ENABLED'), signedIn({ notifications: {} })],
    { MARKETING_PUSH_ENABLED: true },
  ],
])('push notifications: %s', (_, actions, expected) => {
  // The case's own entries are spread over these, so a switch that it doesn't name must be off,
  // such as `MARKETING_PUSH_ENABLED` after the second case's sign-in.
  const off = { CAFE_STATUS_PUSH_ENABLED: false, MARKETING_PUSH_ENABLED: false, CAFE_OFFERS_PUSH_ENABLED: false };
  expect(actions.reduce(user, beginning)).toMatchObject({ notifications: { ...off, ...expected } });
});

test('the next customer has reviewed nothing yet', () => {
  const state = user(beginning, reviewed);
  expect(state).toMatchObject({ appReview: { reviewType: 'RATED', submittedAt: expect.any(Number) } });
  // An empty `nodeJs` object is enough: the reducer asks whether it is there, not what is in it.
  expect(user(state, signedIn({ nodeJs: {} }))).toMatchObject({ appReview: null });
});
