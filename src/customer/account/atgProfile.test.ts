/*
 * Checks how raw account fields are converted and which defaults fill the gaps.
 */
import { normalizeAtgUserDetails } from './atgProfile';

const profileOf = (account: object, giftCard = {}) =>
  normalizeAtgUserDetails({ membershipDetails: {}, userInfo: { account, giftCardList: [giftCard] } });

// Only the exact text 'true' counts; even the boolean gives false.
test.each([
  ['true', true],
  ['TRUE', false],
  ['false', false],
  [true, false],
  [undefined, false],
])('an explicit content setting of %j means %j', (explicitContentSetting, expected) => {
  expect(profileOf({ explicitContentSetting }).explicitContentSetting).toBe(expected);
});

test.each([
  ['2024-01-02T03:04:05', Date.UTC(2024, 0, 2, 3, 4, 5)],
  ['long ago', 1000],
  [undefined, 1000],
])('somebody who registered %j', (registrationDate, expected) => {
  // An unreadable or missing date falls back to the current time, which the frozen clock makes
  // 1000.
  jest.useFakeTimers({ now: 1000 });
  expect(profileOf({ registrationDate }).registrationDate).toBe(expected);
});

test('a gift card without a balance is empty, and belongs to the profile that it names', () => {
  expect(profileOf({}, { atgUserId: '1001' }).giftCards).toMatchObject([{ atgGiftCardId: '1001', giftCardBalance: 0 }]);
});
