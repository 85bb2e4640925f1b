/*
 * Runs the hook against the real cart store and one visit, and swaps the order beneath it. The
 * same order shown again must keep its address; another id must drop it and open the first step
 * again.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { useCartContext } from '#/cart/CartContext';
import { initialCartState } from '#/cart/order/cartData';
import { cartItem } from '#/cart/testing/cartItem';
import { linkHolders } from '#/core/holders/createHolder';
import { CheckoutVisitProvider, createCheckoutVisit } from '../visit/checkoutVisit';
import { useOrderAddress } from './useOrderAddress';

// The hook runs without a navigator this way, and takes the branch for the checkout on top.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

const visit = createCheckoutVisit(false);
const AtCheckout = ({ children }: PropsWithChildren) => (
  <CheckoutVisitProvider value={visit}>{children}</CheckoutVisitProvider>
);

const home = { firstName: 'Ada', address1: '1 Main St', postalCode: '07030' };

const showOrder = (id: string, shippingAddress?: typeof home) => {
  const parcel = { id: 'sg1', shippingGroupType: 'hardgoodShippingGroup', shippingAddress };
  useCartContext.setState({
    cartData: { ...initialCartState(), id, items: [cartItem()], shippingGroups: [parcel as never] },
  });
};

test('a checkout that is still open asks where another order goes, and keeps the address of its own', () => {
  linkHolders();
  showOrder('o1', home);
  renderHook(() => useOrderAddress(visit, false), { wrapper: AtCheckout });
  act(() => showOrder('o1', home));
  expect(visit.getState().address).toEqual(home);
  // The new order names no address and the address book offers none, so after the old one is
  // forgotten there is nothing to propose.
  act(() => showOrder('o2'));
  expect(visit.getState().address).toBeUndefined();
  expect(visit.getState().progress.states[1]).toBe('edit');
});
