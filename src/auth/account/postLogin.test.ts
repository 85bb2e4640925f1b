/*
 * Follows a customer from the sign-in form to the screen where they end up, and checks what is
 * stored and reported on the way. The sign-in, the gateway and the navigation service are mocked,
 * but the store and the steps after the sign-in are real. Those steps read the account from the
 * store, so the mocked sign-in has to put it there.
 */
import { commercePost } from '#/core/gateway/commercePost';
import { type PreviousScreen, useGuestInfoContext } from '#/customer/GuestInfoContext';
import { userSessionEstablishedAction } from '#/customer/session/sessionActions';
import type { LoggedInPayload } from '#/customer/session/sessionPayloads';
import { handleSignInEvent } from '#/customer/session/signIn';
import { BiometricsCredentialStore } from '#/customer/storage/accessors';
import { Params, Routes } from '#/navigation/routes';
import { closeSignIn, enterApp, navigate, openDestination, popToTop } from '#/navigation/service';
import { engagement } from '#/platform/engagement';
import { store } from '#/shell/start/store';
import { storeCredentialAndLogin } from './postLogin';

jest.mock('#/customer/session/signIn', () => ({ handleSignInEvent: jest.fn() }));
jest.mock('#/core/gateway/commercePost', () => ({ commercePost: jest.fn() }));
jest.mock('#/navigation/service', () => ({
  closeSignIn: jest.fn(),
  enterApp: jest.fn(),
  // Makes the customer no newcomer, so a sign-in that leads back to a feature skips the question
  // about tracking.
  isInApp: () => true,
  navigate: jest.fn(),
  nextScreen: async () => {},
  openDestination: jest.fn(),
  popToTop: jest.fn(),
}));

const payload = (cohort: string) =>
  ({
    atg: { atgAccount: { firstName: 'Ada', lastName: 'Reader', email: 'ada@example.com', membership: { cohort } } },
  }) as LoggedInPayload;

/** The sign-in itself, as far as the steps after it can tell. */
function acceptSignIn(cohort = 'Non-Members') {
  const loggedInPayload = payload(cohort);
  jest.mocked(handleSignInEvent).mockImplementation(async () => {
    // Must come before the result is given: the way back reads the cohort, and the analytics event
    // the names, from the store.
    store.dispatch(userSessionEstablishedAction(loggedInPayload));
    return { success: true, loggedInPayload };
  });
}

const signIn = (previousScreen?: PreviousScreen, { toCheckout = false, isKept = false } = {}) =>
  storeCredentialAndLogin('ada@example.com', 'Passw0rd1', true, toCheckout, previousScreen, isKept);

// Clearing the mocks forgets their calls but not their behaviour, so the replies are set anew for
// each test; the last one leaves both of them rejecting.
beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch({ type: '!reset' });
  jest.mocked(commercePost).mockResolvedValue({ ok: false, status: 0, data: null, headers: {} });
  acceptSignIn();
});

// The second column tells the two ways back apart: `popToTop` runs only for routes without an
// entry of their own in `waysBack`. Joining works here because the default cohort is
// `Non-Members`.
test.each([
  [Routes.CART__MAIN, closeSignIn, Routes.CART__MAIN, { [Params.SHOULD_GO_TO_CHECKOUT]: true }],
  [Routes.PROFILE__MEMBERSHIP, closeSignIn, Routes.ACCOUNT__MEMBERSHIP, undefined],
  [Routes.WISHLIST__MY_LISTS, closeSignIn, Routes.WISHLIST__MY_LISTS, { fromHomeScreen: true }],
  [Routes.JOIN_QF_REWARDS, popToTop, Routes.JOIN_QF_REWARDS, undefined],
  [Routes.ACCOUNT__GIFT_CARDS, popToTop, Routes.ACCOUNT__GIFT_CARDS, undefined],
])('a guest who was asked to sign in on %s comes back there', async (previousScreen, leave, route, params) => {
  useGuestInfoContext.getState().setPreviousScreen(previousScreen);
  expect(await signIn(previousScreen)).toBe(true);
  expect(leave).toHaveBeenCalled();
  // An undefined `params` also matches a destination that has no such key.
  expect(openDestination).toHaveBeenCalledWith({ route, params });
  expect(useGuestInfoContext.getState().guestEmail.previousScreen).toBeUndefined();
});

// The way back gives false for a member, so the flow falls through to the way home.
test('whoever turns out to be a member already goes home instead of joining', async () => {
  acceptSignIn('Premium');
  await signIn(Routes.JOIN_QF_REWARDS);
  expect(openDestination).not.toHaveBeenCalled();
  expect(enterApp).toHaveBeenCalled();
});

test('a customer on the way to checkout goes on there', async () => {
  await signIn(undefined, { toCheckout: true });
  expect(navigate).toHaveBeenCalledWith(Routes.CART__CHECKOUT);
});

test('the phone keeps the name of the customer who has just signed in', async () => {
  await signIn(undefined, { isKept: true });
  // The first name isn't typed by the customer; it comes from the account that the sign-in
  // returns.
  expect(await BiometricsCredentialStore.get()).toMatchObject({ username: 'ada@example.com', firstName: 'Ada' });
  expect(engagement.records.at(-1)?.details).toMatchObject({ attributes: { fullName: 'Reader Ada' } });
});

test('a failed sign-in leads nowhere, and a list that cannot be loaded holds nobody back', async () => {
  jest.mocked(commercePost).mockRejectedValue(new Error('DID NOT LOGIN'));
  expect(await signIn()).toBe(true);
  // Drops the calls of the first sign-in, which would otherwise count against the check on
  // `enterApp` below.
  jest.clearAllMocks();

  jest.mocked(handleSignInEvent).mockRejectedValue(new Error('DID NOT LOGIN'));
  expect(await signIn()).toBe(false);
  expect(enterApp).not.toHaveBeenCalled();
  // The flag is lowered in a `finally`, so it must be down after a failure too.
  expect(store.getState().widgets.loginInProgress).toBe(false);
});
