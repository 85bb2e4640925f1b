/*
 * Hears one entry as a screen reader would: the label on the name replaces the plain name, and
 * address and city follow. The wrapper is needed because the entry reads the surrounding search.
 */
import { render, screen } from '@testing-library/react-native';
import { heardAt } from '#/ui/testing/heardAt';
import { StoreEntry } from './StoreEntry';
import { StoresSearchContextProvider } from './StoresSearchContext';

test('a store in a list says where it is', () => {
  const store = {
    id: '2675',
    name: 'Union Square',
    address: '33 East 17th Street',
    city: 'New York',
    state: 'NY',
    zip: '10003',
  };
  render(<StoreEntry link={null} onPress={() => {}} store={store} />, { wrapper: StoresSearchContextProvider });
  expect(heardAt(screen.getByRole('button'))).toBe(
    'Show Union Square on the map, 33 East 17th Street, New York, NY 10003',
  );
});
