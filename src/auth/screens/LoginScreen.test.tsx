import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { storeCredentialAndLogin } from '#/auth/account/postLogin';
import { useBiometricsContext } from '#/auth/BiometricsContext';
import { useFormContext } from '#/core/holders/forms';
import { plugIn } from '#/core/ports';
import { BiometricsCredentialStore } from '#/customer/storage/accessors';
import { navigate } from '#/navigation/service';
import { biometrics } from '#/platform/biometrics';
import { store } from '#/shell/start/store';
import { LoginScreen } from './LoginScreen';

jest.mock('#/auth/account/postLogin', () => ({ storeCredentialAndLogin: jest.fn() }));
jest.mock('#/navigation/service', () => ({ navigate: jest.fn() }));
jest.mock('#/platform/biometrics', () => ({ biometrics: { kind: jest.fn(), prompt: jest.fn() } }));

plugIn({ debug: { checkForDebugModeCodes: () => false, sendMailLogs: async () => {} } });

const miles = { username: 'miles@example.com', password: 'Passw0rd1', firstName: 'Miles' };

const refuse = (friendlyError: string) =>
  jest.mocked(storeCredentialAndLogin).mockImplementation(async () => {
    useFormContext.getState().setformErrorMessagesAction('server_login', 'loginError', friendlyError);
    return false;
  });

async function open() {
  render(
    <Provider store={store}>
      <LoginScreen route={{}} />
    </Provider>,
  );
  await act(async () => {});
}

async function signInByHand(email = ' ada@example.com ') {
  fireEvent.changeText(screen.getByLabelText(/Your email address/), email);
  fireEvent.changeText(screen.getByLabelText(/Password, edix/), 'Passw0rd1');
  await act(async () => fireEvent.press(screen.getByLabelText('Continue')));
}

beforeEach(async () => {
  jest.clearAllMocks();
  jest.mocked(biometrics.kind).mockResolvedValue('Touch ID');
  jest.mocked(biometrics.prompt).mockResolvedValue('recognised');
  jest.mocked(storeCredentialAndLogin).mockResolvedValue(true);
  useBiometricsContext.setState({ biometricsSupported: false });
  await BiometricsCredentialStore.clear();
});

test('a kept customer signs in by finger', async () => {
  await BiometricsCredentialStore.set(miles);
  await open();
  expect(screen.getByText('Welcome Back\nMiles!')).toBeTruthy();
  await act(async () => fireEvent.press(screen.getByText('Sign In With Touch ID')));
  expect(biometrics.prompt).toHaveBeenCalledWith('Sign in with Touch ID', 'Close');
  expect(jest.mocked(storeCredentialAndLogin).mock.calls[0]?.slice(0, 2)).toEqual([miles.username, miles.password]);
  expect(await BiometricsCredentialStore.get()).toEqual(miles);
});

test.each(['locked', 'passwordWanted'] as const)(
  'a phone that says "%s" gives way to the form',
  async (recognition) => {
    await BiometricsCredentialStore.set(miles);
    jest.mocked(biometrics.prompt).mockResolvedValue(recognition);
    await open();
    await act(async () => fireEvent.press(screen.getByText('Sign In With Touch ID')));
    expect(screen.getByLabelText(/Password, edix/)).toBeTruthy();
    expect(storeCredentialAndLogin).not.toHaveBeenCalled();
  },
);

test('a kept password that is no longer right gives way to the form', async () => {
  await BiometricsCredentialStore.set(miles);
  refuse('Your email and password combination does not match our records. Please try again.');
  await open();
  await act(async () => fireEvent.press(screen.getByText('Sign In With Touch ID')));
  expect(screen.getByText(/does not match our records/)).toBeTruthy();
  expect(await BiometricsCredentialStore.get()).toBeNull();
});

test.each([
  ['succeeds takes the place of the kept one', true, null],
  ['fails costs nobody the kept one', false, miles],
])('a sign-in by hand that %s', async (_, isSignedIn, kept) => {
  await BiometricsCredentialStore.set(miles);
  jest.mocked(storeCredentialAndLogin).mockResolvedValue(isSignedIn);
  await open();
  await act(async () => fireEvent.press(screen.getByText(/Use Another Account/)));
  await signInByHand();
  expect(jest.mocked(storeCredentialAndLogin).mock.calls[0]?.[0]).toBe('ada@example.com');
  expect(await BiometricsCredentialStore.get()).toEqual(kept);
});

test('a locked account leads to the password assistant', async () => {
  const message =
    'Your account has been locked due to several unsuccessful login attempts. Please reset your password below.';
  refuse(message);
  await open();
  await signInByHand();
  expect(navigate).toHaveBeenCalledWith('Password_Assistant', {
    username: 'ada@example.com',
    accountLockMessage: message,
  });
});

test('nothing is sent before the form is in order', async () => {
  await open();
  await signInByHand('ada');
  expect(screen.getByText('Please enter a valid email address.')).toBeTruthy();
  expect(storeCredentialAndLogin).not.toHaveBeenCalled();
});
