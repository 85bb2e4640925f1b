/*
 * Takes a customer through turning on the biometric sign-in: the switch, the password, then the
 * button. What counts is what the credential store holds afterwards and which reason is on the
 * screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useCustomer } from '#/customer/customer';
import { BiometricsCredentialStore, LoginCredentialStore } from '#/customer/storage/accessors';
import { biometrics } from '#/platform/biometrics';
import { BiometricSignIn } from './BiometricSignIn';

// Only the phone's own part is replaced. The context and the credential stores run for real, so
// the kept sign-in can be read back.
jest.mock('#/platform/biometrics', () => ({ biometrics: { kind: jest.fn(), prompt: jest.fn() } }));

const credentials = { username: 'ada@example.com', password: 'Passw0rd1' };

// The wrong password fails before the phone is asked, although its owner would be recognised. In
// the third row the password is right, and the refusal alone keeps the store empty.
test.each([
  ['the right password, and is recognised', 'Passw0rd1', true, { ...credentials, firstName: 'Ada' }, []],
  ['a wrong password', 'Passw0rd2', true, null, ['Password is incorrect, please try again.']],
  ['the right password, and isn’t recognised', 'Passw0rd1', false, null, [/^Touch ID authorization failed/]],
])('who gives %s: the phone keeps their sign-in, or says why not', async (_, password, isOwner, kept, told) => {
  jest.mocked(biometrics.kind).mockResolvedValue('Touch ID');
  jest.mocked(biometrics.prompt).mockResolvedValue(isOwner ? 'recognised' : 'refused');
  await LoginCredentialStore.set(credentials);
  // Emptied for each row, or the sign-in kept by the first would still be there in the next.
  await BiometricsCredentialStore.clear();
  useCustomer.setState({ atgProfile: { email: credentials.username, firstName: 'Ada' } as never });
  render(<BiometricSignIn />);
  await act(async () => {});
  await act(async () => fireEvent(screen.getByTestId('accountSettingsScreen_biometricsToggle'), 'valueChange', true));
  fireEvent.changeText(screen.getByLabelText(/^Password, edix box/), password);
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Enable Touch ID' })));
  expect(await BiometricsCredentialStore.get()).toEqual(kept);
  for (const text of told) expect(screen.getByText(text)).toBeOnTheScreen();
});
