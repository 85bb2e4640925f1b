/*
 * Checks where a guest is led after the sign-in prompt, by reading `previousScreen` from the real
 * guest store, while navigation is mocked. The first table covers how that screen is picked, the
 * second what each answer does to one that was already set.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import { Routes } from '#/navigation/routes';
import { getCurrentRoute, navigate } from '#/navigation/service';
import { GuestUserModal } from './GuestUserModal';

jest.mock('#/navigation/service', () => ({ navigate: jest.fn(), getCurrentRoute: jest.fn() }));

// Each row gives a name, the screen on which the guest is asked, extra props for the modal and the
// expected `previousScreen`.
test.each([
  ['on an account page', Routes.PROFILE__MY_PROFILE, {}, Routes.ACCOUNT__NOTIFICATIONS],
  ['in the store finder', Routes.MY_QF__SEARCH_STORE, {}, Routes.MY_QF__SEARCH_STORE],
  ['with a wish of their own', Routes.PROFILE__MY_PROFILE, { navigationIntent: Routes.CART__MAIN }, Routes.CART__MAIN],
  ['elsewhere', Routes.HOME__MAIN, {}, undefined],
  ['who may go on without an account', Routes.MY_QF__SEARCH_STORE, { canContinue: true }, undefined],
])('a guest who is asked to sign in %s returns to the right place', (_, currentRoute, props, returnTo) => {
  // The store outlives a single test, so a screen left by the row before must be cleared.
  useGuestInfoContext.getState().setPreviousScreen(undefined);
  jest.mocked(getCurrentRoute).mockReturnValue(currentRoute);
  render(<GuestUserModal isOpen onDismiss={() => {}} {...props} />);
  fireEvent.press(screen.getByText('Sign in'));
  expect(useGuestInfoContext.getState().guestEmail.previousScreen).toBe(returnTo);
  // Only the last row has `canContinue`, which leads to another sign-in route.
  const signIn = 'canContinue' in props ? Routes.MODAL__SIGNUP : Routes.ONBOARDING__LOGIN_SIGNUP;
  expect(navigate).toHaveBeenLastCalledWith(signIn);
});

test.each([
  ['Sign in', Routes.WISHLIST__MY_LISTS],
  ['Not now', undefined],
])(
  'a guest who is asked on the way to their lists, and says "%s", is led by the next sign-in to %s',
  (answer, destination) => {
    jest.mocked(getCurrentRoute).mockReturnValue(Routes.HOME__MAIN);
    // Home has no return route of its own, so signing in leaves this destination standing.
    useGuestInfoContext.getState().setPreviousScreen(Routes.WISHLIST__MY_LISTS);
    const onDismiss = jest.fn();
    render(<GuestUserModal isOpen onDismiss={onDismiss} />);
    fireEvent.press(screen.getByText(answer));
    expect(onDismiss).toHaveBeenCalledTimes(1);
    expect(useGuestInfoContext.getState().guestEmail.previousScreen).toBe(destination);
  },
);
