/*
 * Presses the prompt's second button in each combination of isAccountNeeded and
 * disableGuestCheckout, and checks that it continues as a guest, opens sign-up or does neither.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { nodeConfig } from '#/core/config/remoteConfig';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { SignInPrompt } from './SignInPrompt';

jest.mock('#/navigation/service', () => ({ navigate: jest.fn() }));
jest.mock('#/core/config/remoteConfig', () => ({ nodeConfig: jest.fn() }));

// The columns after the name are isAccountNeeded, disableGuestCheckout, the button's text, and
// whether the press goes on as a guest or signs up. With guest checkout disabled the button reads
// Cancel and both outcomes are false.
test.each([
  ['may go on', false, false, 'Continue as a Guest', true, false],
  ['with an e-book', true, false, 'Create an account', false, true],
  ['where the shop wants accounts', false, true, 'Cancel', false, false],
  ['with an e-book where the shop wants accounts', true, true, 'Cancel', false, false],
])('a guest %s', async (_, isAccountNeeded, disableGuestCheckout, button, goesOn, signsUp) => {
  jest.mocked(nodeConfig).mockReturnValue({ disableGuestCheckout });
  // The navigate mock is shared by the cases, so calls from an earlier one would otherwise be
  // counted here.
  jest.mocked(navigate).mockClear();
  const onContinueAsGuest = jest.fn();
  const props = { isAccountNeeded, onContinueAsGuest, isOpen: true, onDismiss: () => {} };
  await render(<SignInPrompt {...props} />);

  await fireEvent.press(screen.getByText(button));
  expect(onContinueAsGuest).toHaveBeenCalledTimes(goesOn ? 1 : 0);
  const signUp = [[Routes.MODAL__SIGNUP, { isCheckingoutCart: true }]];
  expect(jest.mocked(navigate).mock.calls).toEqual(signsUp ? signUp : []);
});
