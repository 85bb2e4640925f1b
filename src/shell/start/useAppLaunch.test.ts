/*
 * Checks that the first screen appears before the services have answered, and that a sign-in
 * request goes out only after an answer of "good". A promise that the test settles by hand stands
 * for that answer, so the state before and after it can be looked at separately. The kept
 * credentials are what make the visitor a returning customer.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { linkHolders } from '#/core/holders/createHolder';
import { openBackDoor } from '#/core/store/backDoor';
import { useCustomer } from '#/customer/customer';
import { saveCredentialsToDevice } from '#/customer/session/credentials';
import { isAppLaunchInProgress } from '#/customer/session/launchGate';
import { sendSignInRequest } from '#/customer/session/signIn';
import { getAppSingleton } from './AppContext';
import type { ApplicationState } from './applicationState';
import { useAppLaunch } from './useAppLaunch';

// A pause that never ends keeps a time limit built on it from running out, so the launch goes on
// when the test answers.
jest.mock('#/core/pause', () => ({ pause: () => new Promise(() => {}) }));
jest.mock('#/customer/session/signIn', () => ({ sendSignInRequest: jest.fn() }));
jest.mock('#/platform/reachability', () => ({ onConnectionChange: () => () => {} }));

beforeAll(() => {
  linkHolders();
  openBackDoor({ getState: jest.fn(), dispatch: jest.fn(async () => {}) });
});

test.each([
  ['signed in when the services have let the app run', 'good', 1],
  ['left alone when they have shut it', 'maintenance', 0],
] as const)('a returning customer sees the first screen at once, and is %s', async (_, state, signIns) => {
  jest.mocked(sendSignInRequest).mockClear();
  getAppSingleton().setLoading(true);
  await saveCredentialsToDevice({ username: 'reader@example.com', password: 'Passw0rd1' });
  let answer = (_state: ApplicationState) => {};
  const resolved = new Promise<ApplicationState>((resolve) => {
    // The executor runs at once, so by the time the hook renders, answer already settles the
    // promise.
    answer = resolve;
  });
  const { unmount } = renderHook(() => useAppLaunch(resolved));

  await waitFor(() =>
    expect(getAppSingleton()).toMatchObject({ loading: false, appLaunchResult: { stackName: 'Home' } }),
  );
  expect(useCustomer.getState().isReturning).toBe(true);
  expect(sendSignInRequest).not.toHaveBeenCalled();

  await act(async () => answer(state));
  // With "maintenance" the launch stops before runLaunch, whose finally block would end it, so the
  // gate stays closed.
  expect(sendSignInRequest).toHaveBeenCalledTimes(signIns);
  // Nothing is asked for in an app that is shut.
  expect(isAppLaunchInProgress()).toBe(state !== 'good');
  unmount();
});
