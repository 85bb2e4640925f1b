/*
 * Checks that a failed load shows its message and no checkbox, which would otherwise look like a
 * choice of "off".
 */
import { act, render, screen } from '@testing-library/react-native';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { useCustomer } from '#/customer/customer';
import { nodeJsApiRequest } from '#/customer/profileBackend';
import { AccountNotifications } from './AccountNotifications';

jest.mock('#/customer/profileBackend', () => ({ nodeJsApiRequest: jest.fn() }));

test('choices that can’t be loaded aren’t shown as none', async () => {
  jest.mocked(nodeJsApiRequest).mockResolvedValue(getStandardFailureAPIResponse());
  useCustomer.setState(({ user }) => ({ user: { ...user, loggedIn: true } }));
  render(<AccountNotifications />);
  // An empty act lets the pending load settle and the screen render again before anything is
  // looked for.
  await act(async () => {});
  expect(screen.getByText("Your settings couldn't be loaded.")).toBeOnTheScreen();
  expect(screen.queryByRole('checkbox')).toBeNull();
});
