/*
 * Checks that an ampersand and a hash survive encoding; raw, they would cut the query short.
 */
import { googleMapsAddress } from './mapsAddresses';

test('the whole address reaches the maps app', () => {
  const store = { id: '1', name: 'A', address: '10 Main & 2nd St #4', city: 'New York', state: 'NY', zip: '10003' };
  expect(new URL(googleMapsAddress(store)).searchParams.get('q')).toBe('10 Main & 2nd St #4, New York, NY 10003');
});
