/*
 * Renders the header over made-up navigation states and checks what it shows, what a screen reader
 * is told and how many screens its buttons leave. The navigation service is mocked, so presses are
 * only counted.
 */
import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Routes } from '#/navigation/routes';
import { goBack, popToTop } from '#/navigation/service';
import { emptyCart } from '../cart/cartRecord';
import { useCafe } from '../useCafe';
import { CafeModalHeader } from './CafeModalHeader';

// Jest lifts this above the imports, so the header and `SheetBar` get the mocks as well.
jest.mock('#/navigation/service', () => ({ goBack: jest.fn(), popToTop: jest.fn() }));

const PlainPhone = ({ children }: PropsWithChildren) => (
  <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>{children}</SafeAreaInsetsContext>
);

/**
 * Builds just the part of the props that the header needs, hence the cast. Without `beneath` the
 * screen is the only one in its stack, as on a sheet's first screen.
 */
function show(name: string, options: object, beneath?: string) {
  const route = { key: 'top', name };
  const routes = [...(beneath ? [{ key: 'beneath', name: beneath }] : []), route];
  const props = { route, options, navigation: { getState: () => ({ routes }) } };
  render(<CafeModalHeader {...(props as unknown as NativeStackHeaderProps)} />, { wrapper: PlainPhone });
}

/**
 * Only the number of lines matters to the header, so one plain line will do.
 */
const withItem = { items: [{ id: 1, count: 1, item: { id: 2, name: 'Latte' }, itemOptions: [] }] };

// The mocks are shared by the tests, and calls left from an earlier one would spoil the counts.
beforeEach(() => jest.clearAllMocks());

// All three lie over the store search, but only the checkout with items speaks of the order
// options. In the second case the visible label is the screen's title, `Pay`, while the screen
// reader hears where the button leads.
test.each([
  [
    'checkout, with something in the cart,',
    withItem,
    Routes.CAFE__CHECKOUT,
    {},
    'Order Options',
    'back to Order Options',
  ],
  ['checkout with an empty cart', emptyCart, Routes.CAFE__CHECKOUT, { title: 'Pay' }, 'Pay', 'back to Store Search'],
  ['a screen without a title', withItem, Routes.CAFE__ITEMS, {}, 'Store Search', 'back to Store Search'],
])('%s shows the way back', (_, cart, route, options, label, screenReaderLabel) => {
  useCafe.setState({ cart: { data: cart, status: 'loaded' } });
  show(route, options, Routes.CAFE__SEARCH_VENUES);
  expect(screen.getByText(label)).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText(screenReaderLabel));
  expect(goBack).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByLabelText('close'));
  // Closing from here leaves the sheet's own stack and then the one around it, hence two calls.
  expect(popToTop).toHaveBeenCalledTimes(2);
});

test('the first screen of a sheet has a heading, and nothing beneath to be closed', () => {
  show(Routes.CAFE__CATEGORIES, { headerTitle: 'Menu' });
  expect(screen.getByRole('header', { name: 'Menu' })).toBeOnTheScreen();
  expect(screen.queryByLabelText(/^back/)).toBeNull();
  fireEvent.press(screen.getByLabelText('close'));
  // With nothing beneath in the sheet, one call is enough.
  expect(popToTop).toHaveBeenCalledTimes(1);
});
