/*
 * Checks the card by what a customer sees and by what the mocked analytics, backend, wallet and
 * toast modules are called with. `show` fills the customer and membership stores and then renders
 * the card, so a test names only the type and what is known of the member. The wallet tests go on
 * with `addToWallet`; their mocked answers must be in place before it, since its press starts the
 * request.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { addEvent } from '#/core/analytics/addEvent';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { useCustomer } from '#/customer/customer';
import { nodeJsApiRequest } from '#/customer/profileBackend';
import { WalletAPI } from '#/platform/wallet';
import { showErrorToast } from '#/ui/toasts/toasts';
import { type MembershipContextValue, useMembershipContext } from '../MembershipContext';
import type { MemberType } from '../membershipType';
import { MembershipCard } from './MembershipCard';

jest.mock('#/core/analytics/addEvent', () => ({ addEvent: jest.fn() }));
jest.mock('#/customer/profileBackend', () => ({ nodeJsApiRequest: jest.fn() }));
jest.mock('#/platform/wallet', () => ({ WalletAPI: { canAddPasses: jest.fn(), addPass: jest.fn() } }));
// Just the error toast is replaced; the module's other exports stay real for the components that
// import them.
jest.mock('#/ui/toasts/toasts', () => ({ ...jest.requireActual('#/ui/toasts/toasts'), showErrorToast: jest.fn() }));

const record = { memberId: '850001234567', expirationDate: '03/05/2027 23:59:59' };
const employee = { employeeCardNumber: '200123', employeeDiscountId: 'd1' };

function show(
  type: MemberType,
  { qfMembership, ...known }: { qfMembership?: object } & Partial<MembershipContextValue>,
) {
  useCustomer.setState({ atgProfile: { membership: { qfMembership } } as never });
  // Spreading the initial state resets the fields an earlier test has set, since `known` names
  // only some of them.
  useMembershipContext.setState({ ...useMembershipContext.getInitialState(), ...known });
  render(<MembershipCard place="Membership Drawer" type={type} />);
}

beforeEach(() => {
  // This forgets calls but keeps implementations, so the two wallet defaults are set anew for the
  // test after one that made them fail.
  jest.clearAllMocks();
  jest.mocked(WalletAPI.canAddPasses).mockReturnValue(true);
  jest.mocked(WalletAPI.addPass).mockResolvedValue(undefined);
});

test.each([
  ['the member’s number', { qfMembership: record, employeeDetails: employee }, '850001234567'],
  ['else the bookseller’s', { employeeDetails: employee }, '200123'],
  ['else that of their discount', { employeeDetails: { employeeDiscountId: 'd1' } }, 'd1'],
])('a bookseller’s card has %s', (_, known, number) => {
  show('employee', known);
  expect(screen.getByLabelText(`Barcode ${number}`)).toBeOnTheScreen();
  expect(screen.queryByText('Show barcode')).toBeNull();
});

test('a card with rewards turns to its barcode and back, which is reported when it shows the code', () => {
  show('premium', { qfMembership: record });
  // Both sides are mounted all the time. The barcode isn't found because `FlipView` marks the side
  // that is turned away as hidden.
  expect(screen.queryByLabelText('Barcode 850001234567')).toBeNull();
  fireEvent.press(screen.getByText('Show barcode'));
  expect(screen.getByLabelText('Barcode 850001234567')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Hide barcode'));
  const attributes = { source: 'Membership Drawer', membershipType: 'premium' };
  // Two presses but one event: at the second the barcode is already shown, and `report` sends
  // nothing.
  expect(jest.mocked(addEvent).mock.calls).toEqual([['Membership Barcode Viewed', attributes]]);
});

const addToWallet = async () => {
  fireEvent.press(screen.getByLabelText('Add to Wallet'));
  // An empty async act lets the pending promises and the state updates that follow them settle
  // before anything is expected.
  await act(async () => {});
};

test('the wallet gets the pass that the backend has made of the card', async () => {
  jest.mocked(nodeJsApiRequest).mockResolvedValue({ ok: true, status: 200, headers: {}, data: 'UEsDBA==' });
  show('premium', { qfMembership: record });
  await addToWallet();
  expect(jest.mocked(nodeJsApiRequest).mock.calls[0]?.[0].data).toEqual({
    os: 'ios',
    membershipType: 'premium',
    membershipNumber: '850001234567',
    expirationDate: 'March 5th, 2027',
  });
  expect(WalletAPI.addPass).toHaveBeenCalledWith('UEsDBA==');
  expect(addEvent).toHaveBeenCalledWith('Membership Added To Wallet', expect.anything());
  expect(showErrorToast).not.toHaveBeenCalled();
});

test.each([
  ['the phone has no wallet', () => jest.mocked(WalletAPI.canAddPasses).mockReturnValue(false)],
  ['there is no pass', () => jest.mocked(nodeJsApiRequest).mockResolvedValue(getStandardFailureAPIResponse())],
  ['the session has ended', () => jest.mocked(nodeJsApiRequest).mockRejectedValue(new Error('401'))],
  ['the wallet refuses the pass', () => jest.mocked(WalletAPI.addPass).mockRejectedValue(new Error('unsigned'))],
])('the customer learns that %s', async (_, happen) => {
  jest.mocked(nodeJsApiRequest).mockResolvedValue({ ok: true, status: 200, headers: {}, data: 'UEsDBA==' });
  // Runs after the good answer is set, so that a failing one replaces it.
  happen();
  show('premium', { qfMembership: record });
  await addToWallet();
  expect(showErrorToast).toHaveBeenCalledTimes(1);
  expect(addEvent).not.toHaveBeenCalled();
});

test('a bookseller whose card has no pass learns that, and nothing is asked for', async () => {
  // With neither a record nor a discount id, `MembershipCard` hands `AddToWallet` null in place of
  // a card, though 200123 still makes a barcode.
  show('employee', { employeeDetails: { employeeCardNumber: '200123' } });
  await addToWallet();
  expect(showErrorToast).toHaveBeenCalledTimes(1);
  expect(nodeJsApiRequest).not.toHaveBeenCalled();
});

test('rewards that can’t be brought up to date stay on the card, which says so', () => {
  // An empty object counts as data; together with the failed status it makes the card outdated.
  // With null there would be no message.
  useCustomer.setState({ membership: { data: {}, status: 'failed' } });
  show('premium', { qfMembership: record, rewards: { rewardsDollarsAvailable: '5', stamps: '12' } });
  expect(screen.getByText('$5')).toBeOnTheScreen();
  expect(screen.getByText(/^We ran into an issue/)).toBeOnTheScreen();
});
