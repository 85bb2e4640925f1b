/*
 * Runs the launch for a returning customer, a returning guest and somebody new, and checks which
 * page it leads to and whether the customer's things are erased. The visitor's kind comes from
 * real stores on the device, which each test fills first; the sign-in request and the guest
 * session are mocked.
 */
import { saveCredentialsToDevice } from '#/customer/session/credentials';
import { openGuestSessionAtLaunch } from '#/customer/session/firstSession';
import { eraseCustomer } from '#/customer/session/nukeState';
import { SignInError, sendSignInRequest } from '#/customer/session/signIn';
import * as storedSession from '#/customer/session/storedSession';
import { FirstTimeGuest, LoginCredentialStore } from '#/customer/storage/accessors';
import { Routes } from '#/navigation/routes';
import { handleAppLaunchEvent } from './handleAppLaunchEvent';

jest.mock('#/customer/session/firstSession');
jest.mock('#/customer/session/nukeState');
// The rest of the module stays real, because the launch recognises a refusal by the class
// SignInError.
jest.mock('#/customer/session/signIn', () => ({
  ...jest.requireActual('#/customer/session/signIn'),
  sendSignInRequest: jest.fn(),
}));

// Credentials left by one test would make the next visitor a customer, as they are looked at
// before the guest flag.
beforeEach(async () => {
  jest.clearAllMocks();
  await LoginCredentialStore.clear();
  await FirstTimeGuest.clear();
});

const home = { routeName: Routes.HOME__MAIN, stackName: 'Home' };
const welcome = { routeName: Routes.ONBOARDING__WELCOME, stackName: '' };
const signIn = { routeName: Routes.ONBOARDING__LOGIN_SIGNUP, stackName: '' };

// SignInError(false) counts as a refusal: the customer is led away once and erased once.
// SignInError(true) means nobody answered, so they go home with everything kept.
test.each([
  ['signed in', async () => undefined, home, 0],
  ['refused', async () => Promise.reject(new SignInError(false)), signIn, 1],
  ['without an answer', async () => Promise.reject(new SignInError(true)), home, 0],
])('a returning customer, %s', async (_, reply, result, timesForgotten) => {
  await saveCredentialsToDevice({ username: 'reader@example.com', password: 'Passw0rd1' });
  jest.mocked(sendSignInRequest).mockImplementation(reply);
  const leave = jest.fn();
  expect(await handleAppLaunchEvent(leave)).toMatchObject(result);
  expect(leave).toHaveBeenCalledTimes(timesForgotten);
  expect(eraseCustomer).toHaveBeenCalledTimes(timesForgotten);
});

const guest = { obtained: 1, atg: { pId: '7' } };

// A refused guest still goes home, but what the phone holds is erased first.
test.each([
  ['with a session', { succes: true, result: guest } as const, home, 0],
  ['refused', { succes: false, result: null } as const, home, 1],
  ['without an answer', { succes: false, result: null, isUnanswered: true } as const, home, 0],
])('a returning guest, %s', async (_, session, result, timesForgotten) => {
  // The flag is a string, and precisely 'false' marks a returning guest.
  await FirstTimeGuest.set('false');
  jest.mocked(openGuestSessionAtLaunch).mockResolvedValue(session);
  expect(await handleAppLaunchEvent(jest.fn())).toMatchObject(result);
  expect(eraseCustomer).toHaveBeenCalledTimes(timesForgotten);
});

test('a guest is asked who they are while the phone has something of a customer', async () => {
  await FirstTimeGuest.set('false');
  // True for one call, which is the one that decides about the visitor.
  jest.spyOn(storedSession, 'isSomethingUnclaimed').mockReturnValueOnce(true);
  expect(await handleAppLaunchEvent(jest.fn())).toMatchObject(welcome);
});

test('somebody new is welcomed without asking any service', async () => {
  expect(await handleAppLaunchEvent(jest.fn())).toMatchObject(welcome);
  expect(openGuestSessionAtLaunch).not.toHaveBeenCalled();
});
