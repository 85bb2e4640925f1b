/*
 * Checks which customers get a membership strip on the home page, what it says, and how the drawer
 * opens from it. `show` sets the remote config and both stores before it renders, so a row in the
 * tables names only what differs from a signed-in customer without a membership.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { addEvent } from '#/core/analytics/addEvent';
import { notLoaded } from '#/core/load';
import { useCustomer } from '#/customer/customer';
import { type MembershipContextValue, useMembershipContext } from '../MembershipContext';
import { MembershipHome } from './MembershipHome';

/**
 * The name must begin with `mock`: Jest lifts `jest.mock` above the declarations and lets its
 * factory refer only to outside variables named so. `nodeConfig` reads it at each call, which lets
 * `show` put another object in its place.
 */
let mockConfig = { enableNewMembership: true };
jest.mock('#/core/config/remoteConfig', () => ({
  ...jest.requireActual('#/core/config/remoteConfig'),
  nodeConfig: () => mockConfig,
}));
jest.mock('#/core/analytics/addEvent', () => ({ addEvent: jest.fn() }));

type Known = Partial<MembershipContextValue>;

/**
 * The tables tell two kinds of bookseller apart by the number alone: 200123 has a strip, 100123
 * has none.
 */
const employee = (employeeCardNumber: string): Known => ({
  membershipType: 'employee',
  employeeDetails: { status: 'A', employeeCardNumber },
});
const failed: Known = { isMembershipInfoError: true };

function show(known: Known, { isCustomer = true, isNewProgrammeOn = true, isAuthenticated = true } = {}) {
  mockConfig = { enableNewMembership: isNewProgrammeOn };
  // `known` comes last so that a test can override the defaults, `membershipDetailsLoaded` among
  // them.
  useMembershipContext.setState({
    ...useMembershipContext.getInitialState(),
    membershipDetailsLoaded: isCustomer,
    rewards: { rewardsDollarsAvailable: 10, stamps: '7' },
    ...known,
  });
  // `useOffer` takes an authenticated session without a profile for a guest. With neither of the
  // two, the offer is still unknown.
  useCustomer.setState({
    isAuthenticated,
    atgProfile: isCustomer ? ({ atgUserId: '1001', membership: {} } as never) : undefined,
  });
  render(<MembershipHome />);
}

/**
 * The empty strip carries no test id, so null stands both for no strip at all and for one without
 * content.
 */
const strip = () => screen.queryByTestId('homepage_membershipDrawerClosed');

test.each<[string, Known, string]>([
  ['a premium member', { membershipType: 'premium' }, 'Rewards $10Stamps 7/10'],
  ['a member of the former programme', { membershipType: 'legacy' }, 'My Membership'],
  ['a bookseller', employee('200123'), 'My Bookseller Discount'],
  ['a customer without a membership', {}, 'Join Membership'],
  ['somebody who may be a member', failed, 'Membership'],
])('the strip of %s', (_, known, text) => {
  show(known);
  expect(strip()).toHaveTextContent(text, { exact: true });
});

test.each<[string, Known, object]>([
  ['for a bookseller whose card is for stores only', employee('100123'), {}],
  ['before the membership is known', { membershipDetailsLoaded: false }, {}],
  ['before it is known who the customer is', {}, { isCustomer: false, isAuthenticated: false }],
  ['for a guest while nothing is on offer', {}, { isCustomer: false, isNewProgrammeOn: false }],
])('there is no strip %s', (_, known, circumstances) => {
  show(known, circumstances);
  expect(strip()).toBeNull();
});

test('a guest opens the drawer once, however often they press', () => {
  show({}, { isCustomer: false });
  const line = screen.getByTestId('homepage_membershipDrawerClosed');
  fireEvent.press(line);
  fireEvent.press(line);
  // The second press finds `shouldShowMembershipBenefits` already set and is dropped by `open`,
  // hence a single event.
  expect(jest.mocked(addEvent).mock.calls).toEqual([['Membership Drawer Viewed', { membershipType: 'guest' }]]);
  expect(screen.getByText('Introducing Premium Membership and Rewards!')).toBeOnTheScreen();
});

test('nobody is invited before it is known that they have no membership', () => {
  // `show` doesn't name `membership`, so this value is still there when the drawer is first
  // rendered, already open.
  useCustomer.setState({ membership: notLoaded });
  show({ shouldShowMembershipBenefits: true });
  expect(screen.queryByText('Join Rewards')).toBeNull();
  act(() => useCustomer.setState({ membership: { data: null, status: 'failed' } }));
  expect(screen.getByText("Your membership couldn't be loaded.")).toBeOnTheScreen();
  expect(screen.queryByText('Join Rewards')).toBeNull();
  // Loaded with an empty object means that the customer is known to have no membership, and only
  // now are they invited.
  act(() => useCustomer.setState({ membership: { data: {}, status: 'loaded' } }));
  expect(screen.getByText('Join Rewards')).toBeOnTheScreen();
});
