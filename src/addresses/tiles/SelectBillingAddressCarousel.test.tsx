/*
 * Checks which address the carousel reports to its host, unasked for a signed-in customer and only
 * after a press for a guest. Both kinds of customer get the same two saved addresses from the cart
 * store, set by `enter` before rendering.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { SavedAddress } from '#/addresses/addressCalls';
import { useCartContext } from '#/cart/CartContext';
import { useCustomer } from '#/customer/customer';
import { SelectBillingAddressCarousel } from './SelectBillingAddressCarousel';

const home = { atgAddressId: 'a1', firstName: 'Ada', lastName: 'Reader', address1: '12 Garden Street' } as SavedAddress;
/**
 * Second in the list and the default, so `home` can only be reported when something names it.
 */
const work = { ...home, atgAddressId: 'a2', address1: '1 Main Street', defaultAddress: true };
const choose = jest.fn();

function enter(loggedIn: boolean) {
  choose.mockClear();
  const { user } = useCustomer.getInitialState();
  useCustomer.setState({ user: { ...user, loggedIn } });
  useCartContext.setState({ addressDetails: [home, work] });
}

// Index 0 must count as a place and not as a missing one.
test.each([
  ['the address that the form holds', { currentAddress: home }, home],
  ['the place that the form names', { selectedBillingAddressIndex: 0 }, home],
  ['the usual address otherwise', {}, work],
])('a customer finds marked: %s', (_, choice, expected) => {
  enter(true);
  render(<SelectBillingAddressCarousel handleCarouselSelection={choose} {...choice} />);
  // Comparing the whole list of calls also proves that there was just one.
  expect(choose.mock.calls).toEqual([[expected]]);
});

test('a guest gets back what they had typed, and the address of the order only where the form offers it', () => {
  enter(false);
  const { rerender } = render(<SelectBillingAddressCarousel handleCarouselSelection={choose} />);
  expect(screen.queryByText('12 Garden Street')).toBeNull();

  // `shouldHideCarousel` is still true here: what was typed is shown regardless.
  rerender(<SelectBillingAddressCarousel handleCarouselSelection={choose} oldGuestAddress={home} />);
  expect(screen.getByText('12 Garden Street')).toBeOnTheScreen();

  // With the typed address gone, the guest sees the saved ones, and nothing is chosen for them.
  rerender(<SelectBillingAddressCarousel handleCarouselSelection={choose} shouldHideCarousel={false} />);
  expect(choose).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('1 Main Street'));
  expect(choose.mock.calls).toEqual([[work]]);
});
