/*
 * Presses through one full choice in the carousel and checks which id comes out of it. The order
 * first ships to home, so only the work tile reads SELECT and the exact text match finds it. The
 * error and the rerender then imitate home being refused and dropped from the order.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useCartContext } from '#/cart/CartContext';
import { CheckoutVisitProvider, createCheckoutVisit } from '../visit/checkoutVisit';
import { SelectShippingAddressCarousel } from './SelectShippingAddressCarousel';

const [home, work] = ['12 Garden Street', '7 Hill Road'].map((address1) => ({ address1, atgAddressId: address1 }));

test('who selects an address goes on with it, whatever becomes of the one that was proposed', () => {
  const goOn = jest.fn();
  const carousel = (selectedAddressAtg?: typeof home) => (
    <CheckoutVisitProvider value={createCheckoutVisit(false)}>
      <SelectShippingAddressCarousel
        addressList={[home ?? {}, work ?? {}]}
        askedForId={home?.atgAddressId}
        handleAddBtn={() => {}}
        handleCarouselSelection={goOn}
        handleEditBtn={() => {}}
        selectedAddressAtg={selectedAddressAtg}
        setCurrentAddress={() => {}}
      />
    </CheckoutVisitProvider>
  );
  render(carousel(home));
  fireEvent.press(screen.getByText('SELECT'));
  act(() => useCartContext.setState({ selectShippingAddressError: { message: 'We got no answer.' } }));
  // Without the order's address the shipped id turns undefined, which would clear the selection
  // had no tile been pressed.
  screen.rerender(carousel());
  fireEvent.press(screen.getByText('Continue'));
  expect(goOn).toHaveBeenCalledWith(work?.atgAddressId);
});
