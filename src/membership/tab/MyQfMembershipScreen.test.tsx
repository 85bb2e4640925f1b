import { render, screen } from '@testing-library/react-native';
import { useCustomer } from '#/customer/customer';
import { MyQfMembershipScreen } from './MyQfMembershipScreen';

beforeEach(() => void jest.useFakeTimers({ now: new Date(2027, 2, 5, 12) }));
afterEach(() => void jest.useRealTimers());

const member = (expirationDate: string) => ({
  membership: { qfMembership: { memberId: '850001234567', expirationDate } },
});

test.each([
  ['a member', member('03/05/2027 23:59:59'), 'Your Membership will end on March 5th, 2027.'],
  ['a former member', member('03/04/2027 23:59:59'), 'Your Membership ended on March 4th, 2027.'],
  ['a customer without a membership', { membership: {} }, 'Link your account'],
  ['a guest', undefined, 'Link your account'],
])('%s sees their card, and what a membership is good for', (_, profile, text) => {
  useCustomer.setState({ atgProfile: profile as never });
  render(<MyQfMembershipScreen />);
  const hasCard = profile !== undefined && 'qfMembership' in profile.membership;
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByLabelText('Barcode 850001234567') !== null).toBe(hasCard);
  expect(screen.getByText(hasCard ? 'Your Member Benefits' : 'Sign-Up Bonus')).toBeOnTheScreen();
});
