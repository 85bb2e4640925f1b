/*
 * Drives the global modals through the real store, as features do: a test raises a modal by an
 * action, `showError` or `tellLate`, then reads and presses what is on the screen. `LateNews` is
 * rendered beside the handler because late messages need both. Signing out and navigation are
 * mocked, so the tests can count those calls without their effects.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { logoutAction } from '#/customer/session/signOut';
import {
  type GlobalModalId,
  GlobalModals,
  permissionDeniedAction,
  setActiveGlobalModalAction,
} from '#/navigation/globalModals';
import { LateNews } from '#/navigation/LateNews';
import { Routes } from '#/navigation/routes';
import { getCurrentRoute, pop } from '#/navigation/service';
import { showError } from '#/navigation/showError';
import { tellLate } from '#/navigation/tellLate';
import { links } from '#/platform/links';
import { store } from '#/shell/start/store';
import { GlobalModalHandler } from './GlobalModalHandler';

// The mock still returns a function that the store can dispatch, as the real action's callers
// expect; it just does nothing.
jest.mock('#/customer/session/signOut', () => ({ logoutAction: jest.fn(() => async () => {}) }));
jest.mock('#/navigation/service', () => ({ pop: jest.fn(), navigate: jest.fn(), getCurrentRoute: jest.fn() }));

const raise = (id: GlobalModalId) => act(async () => void store.dispatch(setActiveGlobalModalAction({ id })));
/**
 * The async `act` lets state changes and promises started by the press settle before the test
 * looks at the screen.
 */
const press = (element: Parameters<typeof fireEvent.press>[0]) => act(async () => fireEvent.press(element));
/**
 * Closes a modal by a tap outside it, which has to be told apart from its cancel button.
 */
const pressBeside = () => press(screen.getByTestId('modalHost_backdrop'));
const isAnyOpen = () => store.getState().widgets.activeGlobalModal !== null;

beforeEach(() => {
  jest.clearAllMocks();
  // The store is shared by all tests here while the tree is rendered anew, so the reset comes
  // before the render.
  store.dispatch({ type: '!reset' });
  render(
    <Provider store={store}>
      <GlobalModalHandler />
      <LateNews />
    </Provider>,
  );
});

test('an error shows its own title, and none of an earlier one', async () => {
  await act(async () => showError('cart', { title: 'Cart has been updated' }));
  expect(screen.getByText('Cart has been updated')).toBeTruthy();

  // No title is given this time, so the modal must fall back on its own and not keep the one from
  // the first error.
  await act(async () => showError('cart', { body: 'No such coupon' }));
  expect(await screen.findByText('Something went wrong with Cart')).toBeTruthy();
  expect(screen.getByText('No such coupon')).toBeTruthy();
});

test('a newer modal takes the place of the open one', async () => {
  await act(async () => showError('cart'));
  await act(async () => showError('product', { body: 'One per customer' }));
  // A string matches the whole text, so this finds the product modal's title and not the longer
  // one of the cart.
  expect(await screen.findByText('Something went wrong')).toBeTruthy();
  expect(screen.queryByText('Something went wrong with Cart')).toBeNull();
});

test('whatever else goes wrong, all that is told late can be read, one after the other', async () => {
  // The two late messages are told before the error, yet the error is expected first; they follow
  // in the order they were told.
  await act(async () => {
    tellLate('Your card', 'We got no answer.');
    tellLate('Your name', 'Not in a valid format.');
    showError('cart', { body: 'No connection' });
  });
  for (const body of ['No connection', 'We got no answer.', 'Not in a valid format.']) {
    expect(await screen.findByText(body)).toBeTruthy();
    // Just one button to dismiss means that the waiting messages aren't piled up behind the open
    // one.
    expect(screen.getAllByText('Dismiss')).toHaveLength(1);
    await press(screen.getByText('Dismiss'));
  }
});

test('who cancels the camera leaves the scanner and no other page; who taps beside the modal stays', async () => {
  jest.mocked(getCurrentRoute).mockReturnValue(Routes.SEARCH__BARCODE_SCAN);
  await act(() => store.dispatch(permissionDeniedAction('camera')));
  // The tap beside closes the modal but doesn't go back, even on the scanner's page.
  await pressBeside();
  expect(isAnyOpen()).toBe(false);
  expect(pop).not.toHaveBeenCalled();

  await act(() => store.dispatch(permissionDeniedAction('camera')));
  await press(await screen.findByText('Cancel'));
  expect(pop).toHaveBeenCalledTimes(1);

  // The same button on a product page must not go back: the count stays at the 1 from the scanner.
  jest.mocked(getCurrentRoute).mockReturnValue(Routes.PDP__MAIN);
  await act(() => store.dispatch(permissionDeniedAction('camera')));
  await press(await screen.findByText('Cancel'));
  expect(pop).toHaveBeenCalledTimes(1);
});

test('a refused permission leads to the settings of the phone', async () => {
  // Opening the settings fails here on purpose; the modal has to close all the same.
  const openSettings = jest.spyOn(links, 'openSettings').mockRejectedValue(new Error('No settings'));
  await act(() => store.dispatch(permissionDeniedAction('locationStore')));
  await press(screen.getByText('TURN ON LOCATION'));
  expect(openSettings).toHaveBeenCalled();
  expect(isAnyOpen()).toBe(false);
});

test('an account that has to sign in anew is signed out, however the modal closes', async () => {
  await raise(GlobalModals.RELOG_ACCOUNT);
  // Leaves by the backdrop and not by the button, since no way of closing may skip the sign-out.
  await pressBeside();
  expect(logoutAction).toHaveBeenCalled();
  expect(isAnyOpen()).toBe(false);
});
