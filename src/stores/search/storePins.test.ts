/*
 * Checks which picture each pin gets, and that a store without a latitude gets none.
 */
import { icons } from '#/ui/assets/icons';
import { storePins } from './storePins';

const store = (id: string, latitude?: number) => ({ id, name: id, latitude, longitude: -74 });
const [near, far, lost] = [store('near', 40), store('far', 41), store('lost')];
const { pinMap, pinMapFavorite, selectedPin } = icons;

test.each([
  ['the selected one stands out', { selectedId: 'far' }, { near: pinMap, far: selectedPin }],
  [
    "the customer's own stands once, and keeps its look",
    { favoriteStore: { ...far }, selectedId: 'far' },
    { near: pinMap, far: pinMapFavorite },
  ],
])('on the map %s', (_, shown, expected) => {
  // The favorite is a copy of the far store, so the two can be matched only by id.
  const pins = storePins({ stores: [near, far, lost], ...shown });
  expect(Object.fromEntries(pins.map(({ id, picture }) => [id, picture]))).toEqual(expected);
  // The object above would swallow a second pin with the same id, so the pins are counted too.
  expect(pins).toHaveLength(2);
});
