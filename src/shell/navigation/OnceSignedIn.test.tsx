/*
 * Replaces the opening of the session by a promise that never settles and moves a fake clock, to
 * see what a returning customer is shown before and after the time limit.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useCustomer } from '#/customer/customer';
import { Routes } from '#/navigation/routes';
import { Text } from '#/ui/text/Text';
import { OnceSignedIn } from './OnceSignedIn';

jest.mock('#/customer/session/firstSession', () => ({ openMissingSession: () => new Promise(() => {}) }));

test('a customer whose sign-in hangs is told in time, and still gets their page', async () => {
  jest.useFakeTimers();
  useCustomer.setState({ isReturning: true });
  render(
    <OnceSignedIn route={Routes.ACCOUNT_SETTINGS}>
      <Text>Your orders</Text>
    </OnceSignedIn>,
  );
  expect(screen.queryByText('Try again')).toBeNull();
  // As long as the component's `PATIENCE_MS`. The async form also lets the promises behind the
  // timer settle, so the failure is on the screen for the next check.
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(screen.getByText('Try again')).toBeOnTheScreen();
  // No retry is needed: the customer's state alone brings the page.
  act(() => useCustomer.setState({ isReturning: false }));
  expect(screen.getByText('Your orders')).toBeOnTheScreen();
});
