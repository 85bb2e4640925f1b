/*
 * Pins down the money arithmetic of rewards and the reading of typed amounts, above all the
 * comma's two meanings.
 */
import { cartItem } from '#/cart/testing/cartItem';
import { amountIn, eligibleSubtotal, slidAmount, sourceAfter, typedAmount } from './rewardAmount';

// Three times 4.35 sums to a hair under 13.05 in binary, which rounding mends. Items that aren't
// eligible or lack details add nothing.
test('rewards pay for what is eligible, to the cent', () => {
  const eligible = cartItem({ totalAmount: 4.35, bookDetails: { eanChar: '1', rewardsEligible: true } });
  const unknown = cartItem({ bookDetails: undefined });
  expect(eligibleSubtotal([eligible, eligible, eligible, cartItem(), unknown])).toBe(13.05);
});

test.each([
  ['1.239', '1.23'],
  ['1.2.3', '1.2'],
  ['12', '12'],
  ['.', '.'],
  ['-5', ''],
  ['5x', '0.00'],
  ['1,', '1,'],
  ['1,509', '1,509'],
  ['1,5,0', '1,5'],
])('typing %s leaves %s', (text, left) => expect(typedAmount(text)).toBe(left));

// A comma before three digits separates thousands; before fewer it is a decimal point.
test.each([
  ['1.50', 1.5],
  ['1,50', 1.5],
  ['1,', 1],
  ['1,500', 1500],
  ['1,500.25', 1500.25],
  ['.', 0],
])('%s are %d dollars', (text, amount) => expect(amountIn(text)).toBe(amount));

// 8 is the whole part of 8.4, so it stands for the maximum.
test('the last step of the slider reaches the cents', () => {
  expect([7, 8].map((value) => slidAmount(value, 8.4))).toEqual(['7.00', '8.40']);
});

test('both ways of choosing an amount are reported as such', () => {
  expect((['Slider', 'Slider', 'Text Box', 'Slider'] as const).reduce(sourceAfter, '')).toBe('Both');
});
