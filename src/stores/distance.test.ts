/*
 * Checks the distance texts and the orders by distance. All places share one longitude, so only
 * latitude counts, at about 69.1 miles a degree.
 */
import {
  distanceText,
  getCoordinatesForStoresNearestToPoint,
  orderStoresByDistance,
  orderVenueByDistance,
} from './distance';
import type { StoreDetails } from './storeDetails';

const here = { latitude: 40.795339949990506, longitude: -73.92642156104975 };
const storeAt = (id: string, latitude?: number): StoreDetails => ({
  id,
  name: id,
  latitude,
  longitude: here.longitude,
});

// 42.2353 lies about 1.44 degrees north, or 99.5 miles; 42.2553 gives 100.9, beyond the limit of
// 100.
test.each([
  ['a mile', 40.80981, '1.0 miles away'],
  ['as far as anybody drives', 42.2353, '99.5 miles away'],
  ['too far', 42.2553, ''],
  ['right here', here.latitude, ''],
  ['a place that nobody knows', undefined, ''],
])('%s', (_, latitude, text) => {
  expect(distanceText(storeAt('1', latitude), here)).toBe(text);
  expect(distanceText(storeAt('1', latitude))).toBe('');
});

test('the nearest stores come first, at equal distance in the order of the search', () => {
  const stores = [storeAt('far', 45), storeAt('lost'), storeAt('b', 41), storeAt('c', 41), storeAt('near', 40.8)];
  expect(orderStoresByDistance(stores, here).map(({ id }) => id)).toEqual(['near', 'b', 'c', 'far']);
  // Without a point even the store without a place stays.
  expect(orderStoresByDistance(stores)).toEqual(stores);
  const leftOut = stores[0];
  expect(orderStoresByDistance(stores, null, leftOut)).not.toContain(leftOut);
  // With a point, leftOut is ignored.
  expect(orderStoresByDistance(stores, here, leftOut)).toContain(leftOut);
  // Ten stores, two of them without a place, leave eight, which are cut to seven.
  expect(getCoordinatesForStoresNearestToPoint([...stores, ...stores], here)).toHaveLength(7);
});

test('the nearest cafés come first, around the place that the customer has searched for', () => {
  const [south, middle, north] = [storeAt('south', 40), storeAt('middle', 41), storeAt('north', 42)];
  const venues = [middle, north, south];
  const order = (...more: [] | [Parameters<typeof orderVenueByDistance>[2]]) =>
    orderVenueByDistance(venues, { latitude: 39, longitude: here.longitude }, ...more).map(({ id }) => id);
  expect(order()).toEqual(['south', 'middle', 'north']);
  // From latitude 43, north is one degree away and south three; from the customer's 39, south
  // would come first.
  expect(order({ searchedPlace: { latitude: 43, longitude: here.longitude }, leftOut: middle })).toEqual([
    'north',
    'south',
  ]);
});
