/*
 * Renders the three café hooks as one and checks that they follow the same store, from before the
 * check-in to the emptied search results.
 */
import { act, renderHook } from '@testing-library/react-native';
import '#/shell/start/store';
import { services } from '../../sandbox/server';
import { useCafeCartContext, useCafeStoresSearchContext, useCheckInContext } from './contexts';
import { checkInWith, phoneInCafe } from './testing/phoneInCafe';

const { begin } = phoneInCafe(services());

test('who knows the café by its contexts sees the same, and can do the same', async () => {
  await begin();
  const { result } = renderHook(() => ({
    ...useCafeCartContext(),
    ...useCheckInContext(),
    ...useCafeStoresSearchContext(),
  }));
  expect(result.current).toMatchObject({ cart: undefined, isCheckedIn: false, checkedInUserVenue: undefined });

  await act(() => checkInWith('latte'));
  // Checking in by the store's number `2676` leads to the venue id `v2676`, and the venue found
  // also becomes the only search result.
  await act(() => result.current.checkInVenueWithQfStoreId('2676'));
  expect(result.current).toMatchObject({
    cart: { items: [{ item: { name: 'Latte' } }] },
    isCheckedIn: true,
    checkedInUserVenue: { venueId: 'v2676' },
    cafeVenue: { name: 'Port Morris' },
    cafeSearchResults: { venueIds: ['v2676'], venues: { v2676: { storeId: '2676' } } },
  });

  // Only the ids are emptied here, yet `venues` comes back empty too, since the results are
  // rebuilt from the venues that are listed.
  act(() => result.current.setCafeSearchResults(({ venues }) => ({ venueIds: [], venues })));
  expect(result.current.cafeSearchResults).toEqual({ venueIds: [], venues: {} });
});
