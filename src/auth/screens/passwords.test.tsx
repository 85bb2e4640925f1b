/*
 * Exercises the ways to a new password for somebody who can't sign in: `ChangePassword` after the
 * security question, and `PasswordAssistantScreen` before it. The password calls are mocked, so
 * each test first sets the gateway's answers, then renders a screen and presses its buttons by
 * their text. Expectations cover what the customer reads, and in places whether a call was made or
 * the page closed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import {
  atgResetPassword,
  confirmPasswordApi,
  forgotPassword,
  validateSecurityAnswer,
} from '#/auth/account/passwordCalls';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { closePage } from '#/navigation/service';
import { ToastProvider } from '#/ui/toasts/ToastHost';
import { ChangePassword } from './ChangePassword';
import { PasswordAssistantScreen } from './PasswordAssistant';
import '#/shell/start/store';

// Without a factory, Jest replaces each exported function by a mock that returns undefined, so a
// test has to set an answer for every call whose result the screen uses.
jest.mock('#/auth/account/passwordCalls');
jest.mock('#/customer/session/twoStepCheck', () => ({ checkTfaFlag: async () => false }));
jest.mock('#/navigation/service', () => ({ navigate: jest.fn(), pop: jest.fn(), closePage: jest.fn() }));

const email = 'ada@example.com';
const NEW_PASSWORD = 'Analytical1';

/**
 * Wraps a response the way the gateway calls deliver it. Left out, it is a plain success; `ok`
 * follows the `success` flag while the status stays 200.
 */
function answer(call: unknown, response: object = { success: true }) {
  const ok = 'success' in response && response.success === true;
  (call as jest.Mock).mockResolvedValue({ ok, status: 200, data: { response }, headers: {} });
}

const show = (content: ReactNode) => render(<ToastProvider>{content}</ToastProvider>);
/**
 * The async `act` lets the promises started by the press settle before the test looks at the
 * screen.
 */
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

function fill(...texts: string[]) {
  // The inputs share the beginning of their test ID, so they are told apart by position: the first
  // text goes to the first input, and inputs beyond the given texts stay as they are.
  const inputs = screen.getAllByTestId(/^searchTab_searchField_placeHolder/);
  for (const [index, text] of texts.entries()) fireEvent.changeText(inputs[index] as never, text);
}

// Clears the recorded calls; otherwise the counts of `closePage` would add up over the table
// below.
beforeEach(() => jest.clearAllMocks());

describe('a new password after the security question', () => {
  const open = () => show(<ChangePassword route={{ params: { email } }} />);

  // The last column is how often the page is closed. Success and too many attempts both end the
  // visit, hence 1; the other two refusals leave the form open for another try, hence 0.
  test.each([
    ['accepted', { success: true }, 'Password Updated', 1],
    ['refused too often', { success: false, code: 'QF1066' }, /exceeded 3 reset password attempts/, 1],
    ['used before', { success: false, code: 'QF895' }, /different from your previous passwords/, 0],
    ['refused otherwise', { success: false, code: 'QF1', message: 'Please start again.' }, 'Please start again.', 0],
  ])('that is %s says so, and leads back once or not at all', async (_, response, message, times) => {
    answer(confirmPasswordApi, response);
    open();
    fill(NEW_PASSWORD, NEW_PASSWORD);
    await press('Save Changes');
    expect(screen.getByText(message)).toBeTruthy();
    expect(closePage).toHaveBeenCalledTimes(times);
  });

  test('is not sent while it is the user name', async () => {
    // The user name is the part before the @, so `Reader12` as a password equals it and must be
    // stopped before any request.
    show(<ChangePassword route={{ params: { email: 'Reader12@example.com' } }} />);
    fill('Reader12', 'Reader12');
    await press('Save Changes');
    expect(screen.getByText('Your password cannot be your username')).toBeTruthy();
    expect(confirmPasswordApi).not.toHaveBeenCalled();
  });
});

test('nobody is told of a wrong address or answer while the gateway is away', async () => {
  // A standard failure stands for a gateway that gave no proper answer. The customer must then
  // read the general message and not that the address is wrong.
  jest.mocked(forgotPassword).mockResolvedValue(getStandardFailureAPIResponse());
  // From here time passes only where the test advances it. The real timers are put back at the end
  // for the tests that follow.
  jest.useFakeTimers();
  show(<PasswordAssistantScreen navigation={{ isFocused: () => true }} route={{ params: { username: email } }} />);
  await press('continue');
  expect(screen.getByText('Something went wrong, please try again later.')).toBeTruthy();

  // The same screen now gets a good answer and moves on to the choice of ways, so that the failure
  // can be repeated at the security answer.
  answer(forgotPassword, { success: true, securityQuestion: 'In what city were you born?' });
  jest.mocked(validateSecurityAnswer).mockResolvedValue(getStandardFailureAPIResponse());
  jest.advanceTimersByTime(1000);
  await press('continue');
  await press('Answer my security question');
  fill('Boston');
  jest.advanceTimersByTime(1000);
  await press('continue');
  expect(screen.getByText('Something went wrong, please try again later.')).toBeTruthy();
  jest.useRealTimers();
});

// The address is accepted but sending the link fails. The reason has to appear, and the
// announcement has to be gone once another second has passed.
test('an e-mail that could not be sent is not announced for long', async () => {
  answer(forgotPassword, { success: true, securityQuestion: 'In what city were you born?' });
  answer(atgResetPassword, { success: false, message: 'Our mail is down.' });
  jest.useFakeTimers();
  show(<PasswordAssistantScreen navigation={{ isFocused: () => true }} route={{ params: { username: email } }} />);
  await press('continue');
  jest.advanceTimersByTime(1000);
  await press('Send a link to my email');
  await press('continue');
  expect(screen.getByText('Our mail is down.')).toBeTruthy();
  await act(async () => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('Check Your Email!')).toBeNull();
  jest.useRealTimers();
});

test('whoever has chosen neither way to a new password learns at once what is asked for', async () => {
  answer(forgotPassword, { success: true, securityQuestion: 'In what city were you born?' });
  jest.useFakeTimers();
  show(<PasswordAssistantScreen navigation={{ isFocused: () => true }} route={{ params: { username: email } }} />);
  await press('continue');
  jest.advanceTimersByTime(1000);
  // Pressed without choosing a way: the security question appears together with the error for its
  // empty answer, and nothing is sent.
  await press('continue');
  expect(screen.getByText('In what city were you born?')).toBeTruthy();
  expect(screen.getByText('Security answer cannot be empty')).toBeTruthy();
  expect(validateSecurityAnswer).not.toHaveBeenCalled();
  jest.useRealTimers();
});
