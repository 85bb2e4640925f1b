/*
 * Checks how many covers fit in a window and how wide each gets.
 */
import { columnsOf } from './columns';

// On the first phone 375 - 32 - 16 leaves 327, so two covers of (327 - 24) / 2 = 151.5.
test.each([
  ['a phone', 375, 16, 2, 151.5],
  ['a large phone', 438, 16, 3, 114],
  ['a phone on its side', 812, 16, 5, 133.6],
  ['a tablet', 768, 121.9968, 3, 153.3355],
  ['a tablet that was upright when the list opened', 1024, 121.9968, 5, 133.6013],
  ['a window narrower than a cover', 160, 16, 1, 112],
])('covers stand side by side on %s', (_, width, padding, count, coverWidth) => {
  expect(columnsOf(width, padding)).toEqual({ count, coverWidth: expect.closeTo(coverWidth, 3) });
});
