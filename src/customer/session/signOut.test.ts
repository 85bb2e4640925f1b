/*
 * Checks what is left of a customer after signing out and after starting afresh. Before each test
 * the secure store, the cookies, the key-value store and the holders are filled as if somebody
 * were signed in. The test then runs `logoutUser` or `eraseCustomer` and compares what remains in
 * memory and on the device.
 */
import { useAddressBook } from '#/addresses/addressBook';
import { useAuthContext } from '#/auth/AuthContext';
import { useCartContext } from '#/cart/CartContext';
import { saveCheckoutStateToLocalStorage } from '#/cart/calls/lastCheckoutReply';
import { useApi } from '#/core/holders/api';
import { linkHolders } from '#/core/holders/createHolder';
import { openBackDoor } from '#/core/store/backDoor';
import { reset } from '#/navigation/service';
import { useOrder } from '#/orders/OrderContext';
import { keyValue } from '#/platform/keyValue';
import { secureStore } from '#/platform/secureStore';
import { setSessions, useCustomer } from '../customer';
import { useGuestInfoContext } from '../GuestInfoContext';
import { nodeLogout } from '../profileBackend';
import { KEYS } from '../storage/accessors';
import { AtgCookiesStore } from '../storage/cookieJar';
import { secrets } from '../storage/secrets';
import { eraseCustomer } from './nukeState';
import type { LoggedInPayload } from './sessionPayloads';
import { logoutUser } from './signOut';

jest.mock('#/core/pause', () => ({ pause: async () => {} }));
jest.mock('#/navigation/service', () => ({ reset: jest.fn(), navigate: jest.fn() }));
jest.mock('../profileBackend', () => ({ nodeLogout: jest.fn() }));

const dispatch = jest.fn();

/**
 * Gives the keys that still hold something, in the order of `KEYS`, because `Promise.all` keeps
 * the order of its input. The expected lists must therefore follow that order too.
 */
const storedKeys = async () => {
  const texts = await Promise.all(Object.values(KEYS).map(async (key) => [key, await secureStore.get(key)]));
  return texts.flatMap(([key, text]) => (text === null ? [] : [key]));
};

beforeEach(async () => {
  linkHolders();
  openBackDoor({ getState: jest.fn(), dispatch });
  // The tests share this mock, so a call left over from the case before could satisfy the
  // expectation about `LOGGED_OUT__USER`.
  dispatch.mockClear();
  // Every key gets a value, since a key that was empty from the start couldn't show whether it was
  // erased.
  for (const key of Object.values(KEYS)) await secrets.set(key, '{"username":"ada","password":"secret"}');
  await AtgCookiesStore.set(['DYN_USER_ID=1; Path=/']);
  setSessions({ userLoginSession: { atg: { atgAccount: { atgUserId: '1' } } } as LoggedInPayload });
  useCustomer.setState({ askForTfaDate: Date.now(), guestEmail: 'ada@example.com' });
  useGuestInfoContext.getState().setGuestEmailObj('ada@example.com');
  useAddressBook.setState({ addresses: { data: [{}], status: 'loaded' } });
  useCartContext.getState().setCartWarningMessage('Your cart has changed.');
  await saveCheckoutStateToLocalStorage({ order: {} });
  useOrder.setState({ orderHistory: { data: [{ orderNumber: '1', orderLineItems: [] }], status: 'loaded' } });
  useApi.getState().fetching('account');
});

// In the second case the backend's call rejects. `logoutUser` must still resolve, or the `await`
// below would fail the test.
test.each([
  ['answers', async () => ({})],
  ['is away', () => Promise.reject(new Error('Network Error'))],
])('signing out forgets the customer when the backend %s', async (_, answer) => {
  jest.mocked(nodeLogout).mockImplementationOnce(answer as typeof nodeLogout);
  await logoutUser();

  expect(useAuthContext.getState()).toMatchObject({
    user: { loggedIn: false, pId: '' },
    isAuthenticated: false,
    atgProfile: undefined,
    askForTfaDate: undefined,
    guestEmail: '',
  });
  expect(useGuestInfoContext.getState().guestEmail.email).toBe('');
  expect(useAddressBook.getState().addresses.data).toBeUndefined();
  expect(useCartContext.getState().cartWarningMessage).toBe('');
  expect(useApi.getState().apiState.account.requestStatus).toBeNull();
  expect(dispatch).toHaveBeenCalledWith({ type: 'LOGGED_OUT__USER' });
  expect(reset).toHaveBeenCalledWith(0, [{ name: 'OnboardingStack' }]);
  // Nothing may stay in the key-value store, whereas four entries of the secure store outlive the
  // customer.
  expect(await keyValue.keys()).toEqual([]);
  expect(await storedKeys()).toEqual([
    'YARNIX_USER_SESSION',
    'NATIVE_DEVICE_ENV',
    'FIRST_TIME_GUEST',
    'BIOMETRIC_CREDENTIALS',
  ]);
});

test('starting afresh forgets the customer, on the device and in memory', async () => {
  await eraseCustomer();
  expect(useAuthContext.getState().user.loggedIn).toBe(false);
  expect(useOrder.getState().orderHistory.data).toBeUndefined();
  // Unlike signing out, this leaves `ATG_PID_SESSION` in place, so five keys remain instead of
  // four.
  expect(await storedKeys()).toEqual([
    'YARNIX_USER_SESSION',
    'ATG_PID_SESSION',
    'NATIVE_DEVICE_ENV',
    'FIRST_TIME_GUEST',
    'BIOMETRIC_CREDENTIALS',
  ]);
});
