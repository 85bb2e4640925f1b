/*
 * Checks the arithmetic of the flat world by going there and back: from a region to a view and
 * again to a region, and from a place to its point before and after a pull or a zoom. Results are
 * compared with some tolerance, because logarithms and powers round.
 */
import { between, pointOf, pulled, regionOf, viewOf, zoomed } from './mapView';

const size = { width: 390, height: 500 };
const manhattan = { latitude: 40.78, longitude: -73.97 };
const region = { latitude: 40.75, longitude: -74, latitudeDelta: 0.5, longitudeDelta: 0.1 };
const view = viewOf(region, size);

test('a panel shows all of a region in its own shape', () => {
  const shown = regionOf(view, size);
  expect(shown).toMatchObject({ latitude: expect.closeTo(40.75), longitude: expect.closeTo(-74) });
  expect(shown.latitudeDelta).toBeCloseTo(0.5, 3);
  // The height decides the scale, about 272,700, as the width alone would allow 1,404,000. So 390
  // pixels show some 0.51 degrees instead of 0.1.
  expect(shown.longitudeDelta).toBeGreaterThan(0.4);
});

test('what lies under the fingers stays there, however the map is pulled and zoomed', () => {
  const { x, y } = pointOf(manhattan, view);
  const isAt = (point: { x: number; y: number }) => ({ x: expect.closeTo(point.x, 3), y: expect.closeTo(point.y, 3) });
  expect(pointOf(manhattan, pulled(view, { x: 30, y: -40 }))).toEqual(isAt({ x: x + 30, y: y - 40 }));

  // Eight times closer is still below the closest scale allowed, so the factor is kept in full.
  const closer = zoomed(view, 8, { x, y });
  expect(closer.scale).toBeCloseTo(8 * view.scale);
  for (const share of [0.3, 0.7, 1]) expect(pointOf(manhattan, between(view, closer, share))).toEqual(isAt({ x, y }));
  // Nobody loses the world, or the ground under their feet.
  expect(zoomed(view, 0, { x, y }).scale).toBeGreaterThan(0);
  expect(zoomed(view, 1e9, { x, y }).scale).toBeLessThan(1e8);
});
