/*
 * Checks how shippingTextParse handles a trailing dash, the capital letter, the closing full stop
 * and the words in bold.
 */
import { shippingTextParse } from './shippingText';

// The last case shows that only the first "Rewards" becomes bold.
test.each([
  ['add $5.00 more for free shipping -', 'Add $5.00 more for free shipping.'],
  ['Free shipping!', 'Free shipping!'],
  ['earn Rewards stamps with Rewards', 'Earn <b>Rewards stamps</b> with Rewards.'],
  ['Rewards for Rewards.', '<b>Rewards</b> for Rewards.'],
])('"%s" reads "%s"', (message, expected) => {
  expect(shippingTextParse(message)).toBe(expected);
});
