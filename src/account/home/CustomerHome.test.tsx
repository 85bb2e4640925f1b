/*
 * Renders the account's home from a state made by hand and checks which texts and rows each kind
 * of customer gets. `show` sets the config and fills the customer store before it renders, so each
 * test describes its customer by a membership record and a few changed fields. Gateway requests
 * stay pending, which leaves the state as the test has put it.
 */
import { render, screen } from '@testing-library/react-native';
import type { MembershipRecord } from '#/customer/account/accountCalls';
import { useCustomer } from '#/customer/customer';
import { CustomerHome } from './CustomerHome';

/**
 * The name has to begin with "mock": Jest lifts `jest.mock` above the other code and lets a
 * factory use only outside variables named so.
 */
let mockConfig = {};
jest.mock('#/core/config/remoteConfig', () => ({
  ...jest.requireActual('#/core/config/remoteConfig'),
  // Reads the variable at each call, so the config that `show` assigns later is the one found.
  nodeConfig: () => mockConfig,
}));
jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: () => new Promise(() => {}) }));
jest.mock('#/core/store/backDoor', () => ({ storeBackDoor: { dispatch: jest.fn() } }));
jest.mock('#/customer/account/accountRefresh');

const rewards = { rewardsDollarsAvailable: '5.00', stamps: '3' };

const memberOf = (id: string): MembershipRecord => ({
  membership: { termTypeVO: { id, description: '' }, rewards },
});
const bookseller = (employeeCardNumber: string): MembershipRecord => ({
  membership: { employee: { status: 'A', employeeCardNumber } },
});

/**
 * Undefined data stands for a membership still loading and null for one that failed. Further
 * options overwrite fields of the profile.
 */
function show(data: MembershipRecord | null | undefined, { isOffered = true, ...account } = {}) {
  mockConfig = { enableNewMembership: isOffered };
  const membership = data === undefined ? { data, status: 'loading' } : { data, status: data ? 'loaded' : 'failed' };
  const atgProfile = { atgUserId: '1001', firstName: 'Ada', phoneNumber: '2125550142', ...account };
  useCustomer.setState({ atgProfile, membership } as never);
  render(<CustomerHome />);
}

const ROW = 'Membership & Rewards';
const SHORTCUT = 'MEMBERSHIPS';

test.each([
  ['a premium member', memberOf('16'), {}, 'Premium Member', ['$5.00', 'Stamps 3/10', ROW, SHORTCUT]],
  ['a member of the former programme', memberOf('14'), {}, 'Member', [ROW, SHORTCUT]],
  ['one while nothing new is on offer', memberOf('14'), { isOffered: false }, 'Member', [SHORTCUT]],
  ['a bookseller', bookseller('200123'), {}, 'Bookseller', [ROW, SHORTCUT]],
  ['a bookseller whose card is for stores only', bookseller('100123'), {}, 'Bookseller', []],
  ['somebody without a membership', memberOf('none'), {}, undefined, [ROW, SHORTCUT]],
])('the account of %s', (_, membership, circumstances, label, more) => {
  show(membership, circumstances);
  expect(screen.queryByTestId('accountScreen_membershipTypeText')?.props.children).toBe(label);
  const all = ['$5.00', 'Stamps 3/10', ROW, SHORTCUT];
  // The filter keeps the order of `all`, so each expected list must follow it. Equality also
  // proves that the texts left out of a row are absent.
  expect(all.filter((text) => screen.queryByText(text))).toEqual(more);
});

test('a membership that can’t be loaded is no missing one', () => {
  show(null);
  expect(screen.getByText("Your membership couldn't be loaded.")).toBeOnTheScreen();
  expect(screen.getByText('Hi, Ada')).toBeOnTheScreen();
});

test.each([null, ''])('who has the phone number %j is asked for one', (phoneNumber) => {
  show(memberOf('16'), { phoneNumber } as never);
  expect(screen.getByText('Secure Your Account')).toBeOnTheScreen();
});
