/*
 * Renders an order's address while the favorite store is 2671, and checks that this store's phone
 * number appears for an order at the same store but not for one at store 2672.
 */
import { render, screen } from '@testing-library/react-native';
import { useStoresContext } from '#/stores/StoresContext';
import { initialBopisStore } from '#/stores/storeDetails';
import { PickupPlace } from './PickupPlace';

const lineTestIDs = {
  title: 'title',
  city: 'city',
  postalCode: 'postalCode',
  phone: 'phone',
  storePhone: 'storePhone',
};

test.each([
  ['its own', '2671', '(212) 555-0100'],
  ["not the customer's usual one's", '2672', undefined],
])('an order without the number of its store shows %s', (_, storeId, expected) => {
  useStoresContext.setState({ favoriteStore: { ...initialBopisStore, id: '2671', phone: '2125550100' } });
  const group = { id: 'sg1', storeId, shippingAddress: { address1: '33 E 17th St', city: 'New York' } };
  render(<PickupPlace group={group as never} lineTestIDs={lineTestIDs} testID="place" />);
  expect(screen.getByText('33 E 17th St')).toBeTruthy();
  // For store 2672 the line is left out altogether, so the query gives null and the optional chain
  // turns that into the expected undefined.
  expect(screen.queryByTestId('place_storePhone')?.props.children).toBe(expected);
});
