/*
 * Presses the button as a guest, answers the dialog that opens, and reads from the shared store
 * which EAN is remembered.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { cartItem } from '#/cart/testing/cartItem';
import { useCustomer } from '#/customer/customer';
import { SaveForLaterButton } from './SaveForLaterButton';
import { useSaveForLaterContext } from './SaveForLaterContext';

test.each([
  ['Not now', ''],
  ['Sign in', '978'],
])('a guest who is asked to sign in, and presses "%s", will have the item set aside: "%s"', (answer, wished) => {
  useCustomer.setState({ atgProfile: undefined });
  // Passing true replaces the whole state instead of merging, so no EAN remains from the case
  // before.
  useSaveForLaterContext.setState(useSaveForLaterContext.getInitialState(), true);
  const work = { isBusy: false, busyWith: undefined, run: jest.fn() };
  render(<SaveForLaterButton item={cartItem({ ean: '978' })} work={work} />);
  fireEvent.press(screen.getByText('Save for later'));
  fireEvent.press(screen.getByText(answer));
  expect(useSaveForLaterContext.getState().guestSaveForLaterItemEan).toBe(wished);
});
