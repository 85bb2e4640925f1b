/*
 * Checks expiryText with the clock stopped ten minutes before midnight, and puts the real timers
 * back after each test.
 */
import dayjs from 'dayjs';
import { expiryText } from './couponTexts';

afterEach(() => void jest.useRealTimers());

test.each([
  [-10, 'Expired'],
  [-7, 'Expired'],
  [-6, 'Last Sunday at 12:00 AM'],
  [-1, 'Yesterday at 12:00 AM'],
  [0, 'Expiring Today'],
  [1, 'Expires Tomorrow'],
  [3, 'Expires Tuesday'],
  [7, 'Expires March 15'],
])('a coupon that ends in %i days: %s', (days, text) => {
  // A Saturday, late; the clocks change in the night.
  jest.useFakeTimers({ now: new Date(2025, 2, 8, 23, 50) });
  // Cut to the start of the day, 1 gives a moment only ten minutes away, which must still read as
  // tomorrow.
  const endDate = dayjs().add(days, 'day').startOf('day').toISOString();
  expect(expiryText({ endDate })).toBe(text);
});

test.each([undefined, null, '', 'for ever'])('a coupon that ends %j says nothing of it', (endDate) => {
  expect(expiryText({ endDate })).toBe('');
});
