import { icons } from '#/ui/assets/icons';
import { storePins } from './storePins';

const store = (id: string, latitude?: number) => ({ id, name: id, latitude, longitude: -74 });
const [near, neighbor, far, lost] = [store('near', 40), store('neighbor', 40.01), store('far', 41), store('lost')];
const region = { latitude: 40, longitude: -74, latitudeDelta: 4, longitudeDelta: 3 };
const close = { ...region, latitudeDelta: 0.1, longitudeDelta: 0.08 };
const { pinMap, pinMapSmall, pinMapFavorite, selectedPin } = icons;

test.each([
  ['the later of two without room is a dot', {}, { near: pinMap, neighbor: pinMapSmall, far: pinMap }],
  ['both are pins from close by', { region: close }, { near: pinMap, neighbor: pinMap, far: pinMap }],
  [
    'the selected one takes the room',
    { selectedId: 'neighbor' },
    { neighbor: selectedPin, near: pinMapSmall, far: pinMap },
  ],
  [
    "the customer's own stands once, and keeps its look",
    { favoriteStore: { ...far }, selectedId: 'far' },
    { far: pinMapFavorite, near: pinMap, neighbor: pinMapSmall },
  ],
])('on the map %s', (_, shown, expected) => {
  const pins = storePins({ stores: [near, neighbor, far, lost], region, size: { width: 390, height: 500 }, ...shown });
  expect(Object.fromEntries(pins.map(({ id, picture }) => [id, picture]))).toEqual(expected);
  expect(pins).toHaveLength(3);
});
