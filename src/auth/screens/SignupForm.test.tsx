/*
 * Drives the whole sign-up form through its labels, with the gateway, the login after sign-up and
 * the navigation replaced by mocks. `signUp` fills in and submits a complete form against a given
 * gateway response; the validation tests use `show`, `type` and `leave` directly and submit
 * nothing. The redux store is the real one and is shared by the tests, so what one of them leaves
 * in it is there for the next.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeCredentialAndLogin } from '#/auth/account/postLogin';
import { commercePost } from '#/core/gateway/commercePost';
import { navigate } from '#/navigation/service';
import { store } from '#/shell/start/store';
import { ToastProvider } from '#/ui/toasts/ToastHost';
import { SignupFormComponent } from './SignupForm';

// Jest lifts `jest.mock` calls above the imports, so the form already receives these fakes when it
// is loaded.
jest.mock('#/core/gateway/commercePost', () => ({ commercePost: jest.fn() }));
jest.mock('#/auth/account/postLogin', () => ({ storeCredentialAndLogin: jest.fn() }));
jest.mock('#/navigation/service', () => ({ navigate: jest.fn() }));
// Only the fetch is replaced, by a thunk that does nothing. The rest of the module stays real, and
// the question picked in `signUp` has to be on offer without any request.
jest.mock('#/auth/account/secretQuestions', () => ({
  ...jest.requireActual('#/auth/account/secretQuestions'),
  secretQuestionsFetchAction: () => async () => {},
}));

const email = 'grace@example.com';
const password = 'Analytical1';

const show = () =>
  render(
    <Provider store={store}>
      <ToastProvider>
        <SignupFormComponent />
      </ToastProvider>
    </Provider>,
  );
const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
/**
 * Fields are judged on blur, which `changeText` alone does not trigger.
 */
const leave = (label: string) => fireEvent(screen.getByLabelText(label), 'blur');

/** Fills in everything and presses the button, which the gateway answers. */
async function signUp(response: object) {
  // The HTTP status stays 200 even for a refusal; `ok` follows the `success` flag in the body.
  const ok = 'success' in response && response.success === true;
  jest.mocked(commercePost).mockResolvedValue({ ok, status: 200, data: { response }, headers: {} });
  show();
  const entries = { 'First Name': 'Grace', 'Last Name': 'Hopper', Email: email, Password: password };
  for (const [label, text] of Object.entries({
    ...entries,
    'Confirm New Password': password,
    'Security Answer': 'Rex',
  }))
    type(label, text);
  // Each press is awaited in `act`, so the list is open before an option is looked up, and the
  // choice is stored before the button is pressed. Until then the button is disabled for want of a
  // question.
  await act(async () => fireEvent.press(screen.getByLabelText('Security Question')));
  await act(async () => fireEvent.press(screen.getByText('What is your favorite film?')));
  await act(async () => fireEvent.press(screen.getByLabelText('Create Account')));
}

test('a refusal that is about no field stands under the button', async () => {
  await signUp({ success: false, code: 'QF1', message: 'Please call our customer service.' });
  expect(screen.getByText('Please call our customer service.')).toBeTruthy();
});

// The gateway accepts the account, but the login after it reports false. The typed email and
// password must then reach the sign-in.
test('whoever got an account but could not be signed in goes on at the sign-in', async () => {
  jest.mocked(storeCredentialAndLogin).mockResolvedValue(false);
  await signUp({ success: true });
  expect(screen.getByText(/error occurred while logging you in/)).toBeTruthy();
  expect(navigate).toHaveBeenCalledWith('Modal_Login', expect.objectContaining({ _email: email, _password: password }));
});

// Only Email is left, yet both names above it are reported as well; the security answer further
// down stays without an error.
test('leaving a field judges what stands above it, and nothing below', () => {
  show();
  leave('Email');
  expect(screen.getByText('First Name is required')).toBeTruthy();
  expect(screen.getByText('Last Name is required')).toBeTruthy();
  expect(screen.getByText('Please enter a valid email address.')).toBeTruthy();
  expect(screen.queryByText('Secret Answer is required')).toBeNull();
});

// First the confirmation is untouched, so leaving Password reports no mismatch. After the
// confirmation was visited, changing Password to `Analytical2` does report one on blur, and typing
// `Analytical1` again clears it at once, without another blur.
test('a password is compared with its confirmation only once the customer has been there', () => {
  show();
  type('Password', password);
  leave('Password');
  expect(screen.queryByText('Passwords do not match')).toBeNull();

  type('Confirm New Password', password);
  leave('Confirm New Password');
  type('Password', 'Analytical2');
  leave('Password');
  expect(screen.getByText('Passwords do not match')).toBeTruthy();
  type('Password', password);
  expect(screen.queryByText('Passwords do not match')).toBeNull();
});
