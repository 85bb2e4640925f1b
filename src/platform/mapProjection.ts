import type { Position } from './location';
import type { MapRegion } from './mapTypes';

export type Size = { width: number; height: number };

const narrowing = (latitude: number) => Math.cos((latitude * Math.PI) / 180);

/** The region that a panel of this size shows when it has to show all of another one. */
export function fitRegion({ latitude, longitude, ...deltas }: MapRegion, { width, height }: Size): MapRegion {
  const ratio = height / width;
  const latitudeDelta = Math.max(deltas.latitudeDelta, deltas.longitudeDelta * narrowing(latitude) * ratio);
  return { latitude, longitude, latitudeDelta, longitudeDelta: latitudeDelta / ratio / narrowing(latitude) };
}

/** Where a place stands in the panel, from its upper left corner. */
export const pointOf = (place: Position, region: MapRegion, { width, height }: Size) => ({
  x: width * (0.5 + (place.longitude - region.longitude) / region.longitudeDelta),
  y: height * (0.5 - (place.latitude - region.latitude) / region.latitudeDelta),
});

export const zoomed = (region: MapRegion, factor: number): MapRegion => ({
  ...region,
  latitudeDelta: region.latitudeDelta * factor,
  longitudeDelta: region.longitudeDelta * factor,
});

/** The region after the map has been pulled by so many pixels. */
export const pulled = (region: MapRegion, { x, y }: { x: number; y: number }, { width, height }: Size): MapRegion => ({
  ...region,
  latitude: region.latitude + (y / height) * region.latitudeDelta,
  longitude: region.longitude - (x / width) * region.longitudeDelta,
});

const STEPS = [0.01, 0.02, 0.05, 0.1, 0.2, 0.5, 1, 2, 5, 10, 20, 45];
const MOST_LINES = 6;

/** The round degrees between two edges, at most a handful. */
export function gridLines(middle: number, delta: number) {
  const step = STEPS.find((each) => delta / each <= MOST_LINES) ?? 90;
  const first = Math.ceil((middle - delta / 2) / step);
  const last = Math.floor((middle + delta / 2) / step);
  return Array.from({ length: Math.max(0, last - first + 1) }, (_, index) => (first + index) * step);
}
