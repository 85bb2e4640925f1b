/*
 * Renders the membership screen for a running, an ended and a missing membership and for a guest,
 * and checks the sentence or button, the barcode and the benefits.
 */
import { render, screen } from '@testing-library/react-native';
import { useCustomer } from '#/customer/customer';
import { MyQfMembershipScreen } from './MyQfMembershipScreen';

/**
 * Month first: 03/05 is March 5th.
 */
const record = { memberId: '850001234567', expirationDate: '03/05/2127 23:59:59' };
const ended = { ...record, expirationDate: '03/05/2020 23:59:59' };

test.each([
  ['a member', { membership: { qfMembership: record } }, 'Your Membership will end on March 5th, 2127.'],
  ['a former member', { membership: { qfMembership: ended } }, 'Your Membership ended on March 5th, 2020.'],
  ['a customer without a membership', { membership: {} }, 'Link your account'],
  ['a guest', undefined, 'Link your account'],
])('%s sees their card, and what a membership is good for', (_, profile, text) => {
  useCustomer.setState({ atgProfile: profile as never });
  render(<MyQfMembershipScreen />);
  // An ended membership still has its card. The check for undefined comes first because 'in'
  // throws on it.
  const hasCard = profile !== undefined && 'qfMembership' in profile.membership;
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByLabelText('Barcode 850001234567') !== null).toBe(hasCard);
  expect(screen.getByText(hasCard ? 'Your Member Benefits' : 'Sign-Up Bonus')).toBeOnTheScreen();
});
