/*
 * Runs the two-step sheet from choosing a channel to the verdict on a code, with only the gateway
 * and navigation mocked. Since the customer store and the half-hour check are real, the tests see
 * what an accepted code leaves behind. Timers are faked, so the clock moves only when a test
 * advances it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { atgBopisApiRequest } from '#/core/gateway/atgApiRequest';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import type { AtgProfile } from '#/customer/account/atgProfile';
import { useCustomer } from '#/customer/customer';
import { shouldAskForTfa } from '#/customer/session/twoStepCheck';
import { TwoFactorModal } from './TwoFactorModal';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgBopisApiRequest: jest.fn() }));
jest.mock('#/navigation/service', () => ({}));

const RIGHT_CODE = '123456';
/**
 * Shared by the tests and emptied before each one, so that `not.toHaveBeenCalled` speaks of the
 * current test alone.
 */
const validate = jest.fn();

const press = (text: string | RegExp) => act(async () => fireEvent.press(screen.getByText(text)));
/**
 * Boxes are counted from 1, as in their labels. A whole code typed into the first box spreads over
 * all six.
 */
const type = (text: string, box = 1) =>
  act(async () => fireEvent.changeText(screen.getByLabelText(`Digit ${box} of 6`), text));
const boxes = () => screen.getAllByLabelText(/^Digit/).map(({ props }) => props.value);

async function tryCode(code: string) {
  await type(code);
  await press('Verify');
  // The button drops a second press that follows too soon.
  act(() => jest.advanceTimersByTime(1000));
}

// The clock is faked before the sheet is drawn, and `askForTfaDate` is cleared so that no accepted
// code carries over from the test before.
beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  useCustomer.setState({
    atgProfile: { email: 'ada@example.com', phoneNumber: '2125550142' } as AtgProfile,
    askForTfaDate: undefined,
  });
  jest.mocked(atgBopisApiRequest).mockImplementation(async ({ data }) => {
    // A request without `otp` asks for a code to be sent and succeeds. One with `otp` succeeds
    // only for the right code.
    const ok = !data || !('otp' in data) || data.otp === RIGHT_CODE;
    return { ok, status: ok ? 200 : 400, data: { response: { success: ok } }, headers: {} };
  });
  render(<TwoFactorModal open toggle={() => {}} validate={validate} />);
});

test('the right code opens the way, for half an hour', async () => {
  await press(/Text my phone number/);
  await press('Send Code');
  await tryCode(RIGHT_CODE);
  expect(jest.mocked(atgBopisApiRequest).mock.calls.at(-1)?.[0].data).toMatchObject({
    channel: 'sms',
    channelValue: '2125550142',
  });
  expect(validate).toHaveBeenCalledWith(true);
  expect(shouldAskForTfa()).toBe(false);
  // The code was accepted a second before this, as `tryCode` moves the clock by 1000 ms, so 30
  // minutes more is just past the limit.
  jest.advanceTimersByTime(30 * 60 * 1000);
  expect(shouldAskForTfa()).toBe(true);
});

test('a code can be tried three times, however often it is sent', async () => {
  await press(/Send it to my email address/);
  await press('Send Code');
  await tryCode('000000');
  await tryCode('111111');
  expect(screen.getByText(/^Incorrect code/)).toBeTruthy();
  // Sending again doesn't reset the count: two failures before it and one after make three, which
  // brings the choice of channel back.
  await press('Resend Verification Code');
  await tryCode('222222');
  expect(screen.getByText(/maximum number of attempts/)).toBeTruthy();

  // No box needs pressing, as the sheet still holds the chosen channel. The count began again at
  // 0, so the old error is gone too.
  await press('Send Code');
  expect(screen.queryByText(/^Incorrect code/)).toBeNull();
  expect(validate).not.toHaveBeenCalled();
});

test('a code that nobody has checked is neither wrong nor a try', async () => {
  // Kept to be put back later, because `mockResolvedValue` replaces the implementation.
  const gateway = jest.mocked(atgBopisApiRequest).getMockImplementation() as typeof atgBopisApiRequest;
  await press(/Send it to my email address/);
  await press('Send Code');
  jest.mocked(atgBopisApiRequest).mockResolvedValue(getStandardFailureAPIResponse());
  // Three wrong codes would have closed the code entry. These don't count, so the boxes are still
  // there for the resend.
  for (const code of ['111111', '222222', '333333']) await tryCode(code);
  expect(screen.getByText(/^We got no answer/)).toBeTruthy();
  expect(screen.queryByText(/^Incorrect code/)).toBeNull();

  jest.mocked(atgBopisApiRequest).mockImplementation(gateway);
  await press('Resend Verification Code');
  expect(screen.queryByText(/^We got no answer/)).toBeNull();
  await tryCode(RIGHT_CODE);
  expect(validate).toHaveBeenCalledWith(true);
});

test('after a wrong code the boxes are empty, and the next digit takes the error away', async () => {
  await press(/Send it to my email address/);
  await press('Send Code');
  await tryCode('793256');
  expect(boxes()).toEqual(['', '', '', '', '', '']);
  await type('7');
  expect(boxes()).toEqual(['7', '', '', '', '', '']);
  expect(screen.queryByText(/^Incorrect code/)).toBeNull();
});

test('digits that are typed before the next box has the focus stand in their order', async () => {
  await press(/Send it to my email address/);
  await press('Send Code');
  await type('7');
  // The first box still has the 7 when the 9 arrives, so its text is "79". The second box is
  // awaited by then, and only the last character goes there.
  await type('79');
  // Typed in box 2 while box 3 is awaited, so the 3 lands in box 3.
  await type('3', 2);
  // Focus on the awaited box ends the redirection, so the 2 stays in the box where it is typed.
  await act(async () => fireEvent(screen.getByLabelText('Digit 4 of 6'), 'focus'));
  await type('2', 4);
  expect(boxes()).toEqual(['7', '9', '3', '2', '', '']);
});
