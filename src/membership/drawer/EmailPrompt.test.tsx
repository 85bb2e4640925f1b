/*
 * Presses the button of `EmailPrompt` against a mocked gateway, then checks the message and
 * whether the button can be pressed again. The provider is rendered around the prompt because the
 * message is a toast and not part of the prompt itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import { useCustomer } from '#/customer/customer';
import { ToastProvider } from '#/ui/toasts/ToastHost';
import { EmailPrompt } from './EmailPrompt';

jest.mock('#/core/gateway/atgApiRequest', () => ({ atgApiRequest: jest.fn() }));

test.each([
  ['is sent', true, 'Your email confirmation was sent to'],
  ['is refused', false, 'Error sending email. Please try again.'],
])('a member learns whether the mail %s, and can ask again for one that isn’t', async (_, success, told) => {
  // Both cases answer with status 200; only `success` in the body tells a refusal from a sent
  // mail.
  jest.mocked(atgApiRequest).mockResolvedValue({ ok: true, status: 200, headers: {}, data: { response: { success } } });
  useCustomer.setState({ atgProfile: { atgUserId: '1001', email: 'ada@example.com' } as never });
  render(
    <ToastProvider>
      <EmailPrompt />
    </ToastProvider>,
  );
  const button = screen.getByRole('button', { name: 'Re-send confirmation email' });
  await act(async () => fireEvent.press(button));
  expect(screen.getByText(told, { exact: false })).toBeOnTheScreen();
  expect(button.props.accessibilityState?.disabled ?? false).toBe(success);
});
