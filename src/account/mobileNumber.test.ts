/*
 * Runs both rules on one pair of entries at a time, since the confirmation is judged beside the
 * number.
 */
import { phoneNumberRules } from './mobileNumber';

const INVALID = 'Phone Number is invalid';

// Here false means no problem. With '212555014' and no confirmation, nine digits miss the ten or
// eleven required, while the empty confirmation merely fails to match.
test.each([
  ['2125550142', '2125550142', false, false],
  ['12125550142', '12125550142', false, false],
  ['212-555-0142', '212-555-0142', INVALID, INVALID],
  ['+12125550142', '+12125550142', INVALID, INVALID],
  ['212555014', '', INVALID, 'Phone Number should match'],
  ['212555014212', '212555014212', INVALID, INVALID],
  ['2125550142', '', false, 'Phone Number should match'],
  ['2125550142', '2125550143', false, 'Phone Number should match'],
  ['', '', 'Field cannot be empty', 'Field cannot be empty'],
])('of the number %j and its confirmation %j is wrong: %j and %j', (phoneNumber, confirmPhoneNumber, ...problems) => {
  const entries = { phoneNumber, confirmPhoneNumber };
  expect([phoneNumberRules.phoneNumber?.(entries), phoneNumberRules.confirmPhoneNumber?.(entries)]).toEqual(problems);
});
