/*
 * Checks the order and titles of the list's rows, and that a map region keeps its places above the
 * covered part. Both are plain functions, so no rendering is needed.
 */
import type { StoreDetails } from '#/stores/storeDetails';
import { middleOf, regionAround } from './mapRegion';
import { storeRows } from './storeRows';

const here = { latitude: 40, longitude: -74 };
const store = (id: string, latitude: number): StoreDetails => ({ id, name: id, latitude, longitude: -74 });
/**
 * Listed out of order, so that sorting by distance shows.
 */
const [far, near, own] = [store('far', 42), store('near', 40.1), store('own', 41)];

test.each([
  ['around the customer, the nearest first', { stores: [far, near], nearbyOf: here }, ['Nearby Stores', 'near', 'far']],
  ['in a town, in the order of the search', { stores: [far, near], nearbyOf: null }, ['Q&F Stores', 'far', 'near']],
  [
    'with their own, which stands apart',
    { stores: [far, own], nearbyOf: null, favoriteStore: own },
    ['My Q&F Store', 'own', 'Nearby Stores', 'far'],
  ],
  [
    'around them, with their own only once',
    { stores: [far, own, near], nearbyOf: here, favoriteStore: own },
    ['My Q&F Store', 'own', 'Nearby Stores', 'near', 'far'],
  ],
  [
    'with their own alone',
    { stores: [], nearbyOf: here, favoriteStore: own },
    ['My Q&F Store', 'own', 'No Stores Nearby', 'noStores'],
  ],
])('a customer sees stores %s', (_, found, expected) => {
  const rows = storeRows(found);
  // Turns each row into one word: a title's text, a store's id, or the kind.
  expect(rows.map((row) => (row.kind === 'title' ? row.text : row.kind === 'store' ? row.key : row.kind))).toEqual(
    expected,
  );
});

test('a map shows all stores in the part that the list leaves free', () => {
  const coveredShare = 0.4;
  const region = regionAround([here, { latitude: 42, longitude: -70 }], { ratio: 0.7, coveredShare });
  // The places span 2 by 4 degrees. Width decides: the region gets about 6.5 degrees of latitude,
  // of which 60 percent, about 3.9, stay visible, and 6 of longitude.
  expect(middleOf(region, coveredShare)).toEqual({ latitude: expect.closeTo(41), longitude: -72 });
  expect(region.latitudeDelta * (1 - coveredShare)).toBeGreaterThan(2);
  expect(region.longitudeDelta).toBeGreaterThan(4);
  // A single place spans nothing; the smallest span, 0.2 times 1.5, keeps the region from
  // shrinking to zero.
  expect(regionAround([here], { ratio: 0.7, coveredShare }).latitudeDelta).toBeGreaterThan(0);
});
