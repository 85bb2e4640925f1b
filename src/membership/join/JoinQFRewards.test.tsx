import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { forgetCustomer } from '#/core/customer';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { fetchAtgAccountDetails } from '#/customer/account/accountRefresh';
import { useCustomer } from '#/customer/customer';
import { closePage } from '#/navigation/service';
import { showErrorToast, showToastWithRewardEnrollmentMessage } from '#/ui/toasts/toasts';
import { useMembershipContext } from '../MembershipContext';
import { JoinQFRewards } from './JoinQFRewards';

jest.mock('#/customer/account/accountRefresh', () => ({ fetchAtgAccountDetails: jest.fn(async () => {}) }));
jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));
jest.mock('#/navigation/arrival', () => ({ usePageStart: () => null }));
jest.mock('#/navigation/service', () => ({ closePage: jest.fn(), goBack: jest.fn(), navigate: jest.fn() }));
jest.mock('#/navigation/useParams', () => ({ useParams: () => ({ isFromHomePage: true }) }));
jest.mock('#/ui/toasts/toasts', () => ({
  ...jest.requireActual('#/ui/toasts/toasts'),
  showErrorToast: jest.fn(),
  showToastWithRewardEnrollmentMessage: jest.fn(),
}));

const done = { ok: true, status: 200, headers: {}, data: {} };
/**
 * Reduces the recorded requests to endpoint and data, in the order they were sent.
 */
const sent = () => jest.mocked(atgApiRequest).mock.calls.map(([{ endpoint, data }]) => [endpoint, data]);

beforeEach(() => {
  jest.useFakeTimers();
  // This forgets the calls but keeps the implementations, so the default replies have to be set
  // again below. Otherwise the 500 or the unsettled promise of one test would reach the next.
  jest.clearAllMocks();
  jest.mocked(atgApiRequest).mockResolvedValue(done);
  jest.mocked(closePage).mockReturnValue(true);
  useCustomer.setState({ atgProfile: { atgUserId: '1001', email: 'a@b.example' } as never });
  useMembershipContext.setState(useMembershipContext.getInitialState());
  render(<JoinQFRewards />);
});

const tick = (text: RegExp) => fireEvent.press(screen.getByText(text));
/**
 * The 1000 ms match DRAWER_DELAY, so an error that waits for the drawer has been shown by the time
 * this returns.
 */
const join = async () => {
  fireEvent.press(screen.getByText('Join Rewards'));
  await act(() => jest.advanceTimersByTimeAsync(1000));
};

test('nobody joins without having agreed', async () => {
  await join();
  expect(sent()).toEqual([]);
});

test.each([
  ['a customer without a membership', 'guest', '19'],
  ['a former member', 'legacy', '17'],
] as const)('%s joins, and gets the mails they wish for', async (_, membershipType, memberTermType) => {
  // Still in time after the render, because joinRewards reads the type from the store when the
  // button is pressed: 'legacy' gives term type 17, 'guest' gives 19.
  useMembershipContext.setState({ membershipType });
  tick(/^I agree/);
  tick(/^I would like/);
  await join();
  expect(sent()).toEqual([
    ['/memberships/memberInstantPurchase', { membershipEAN: '9780594080848', memberTermType }],
    ['/global/signUpForQFEmails', { email: 'a@b.example' }],
  ]);
  expect(closePage).toHaveBeenCalledTimes(1);
  expect(showToastWithRewardEnrollmentMessage).toHaveBeenCalledTimes(1);
});

test('when the reply gets lost, the account tells whether it has worked', async () => {
  jest.mocked(atgApiRequest).mockResolvedValue(getStandardFailureAPIResponse());
  // The refresh brings term type 19 into the account, and joinRewards then counts the customer as
  // joined by their type, without a successful reply.
  jest.mocked(fetchAtgAccountDetails).mockImplementationOnce(async () =>
    useCustomer.setState({
      membership: { data: { membership: { termTypeVO: { id: '19', description: '' } } }, status: 'loaded' },
    }),
  );
  tick(/^I agree/);
  await join();
  expect(showToastWithRewardEnrollmentMessage).toHaveBeenCalledTimes(1);
});

test('after a failure the drawer is open again and tells of it', async () => {
  jest.mocked(atgApiRequest).mockResolvedValue({ ...done, ok: false, status: 500 });
  tick(/^I agree/);
  await join();
  expect(closePage).toHaveBeenCalledTimes(1);
  expect(useMembershipContext.getState().shouldShowMembershipBenefits).toBe(true);
  expect(showErrorToast).toHaveBeenCalledTimes(1);
});

test('who has closed the screen meanwhile stays where they are', async () => {
  jest.mocked(atgApiRequest).mockResolvedValue({ ...done, ok: false, status: 500 });
  // With false from closePage, fail() tells at once and leaves the drawer shut.
  jest.mocked(closePage).mockReturnValue(false);
  tick(/^I agree/);
  await join();
  expect(useMembershipContext.getState().shouldShowMembershipBenefits).toBe(false);
  expect(showErrorToast).toHaveBeenCalledTimes(1);
});

test('nobody joins twice who presses again while there is no answer yet', async () => {
  jest.mocked(atgApiRequest).mockReturnValue(new Promise(() => {}));
  tick(/^I agree/);
  await join();
  await join();
  expect(sent()).toHaveLength(1);
});

test('who signs out meanwhile leaves nothing to tell to the next customer', async () => {
  jest.mocked(atgApiRequest).mockReturnValue(new Promise(() => {}));
  tick(/^I agree/);
  await join();
  forgetCustomer();
  // Gives a delayed toast the time to appear, so that its absence means something.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(showErrorToast).not.toHaveBeenCalled();
});
