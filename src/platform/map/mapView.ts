import type { Position } from '#/platform/location';
import type { MapRegion } from './mapTypes';

export type Size = { width: number; height: number };
export type Point = { x: number; y: number };

/**
 * What a panel shows of a flat world, whose width is 1 and whose parallels lie the further apart the nearer they are to a
 * pole: its middle, and how many pixels the world would be wide.
 */
export type MapView = { middle: Point; scale: number };

const FARTHEST = 360;
const CLOSEST = 8_000_000;
/** The pull on this side of the world ends where there is nothing more to see. */
const EDGE = 0.12;

const within = (least: number, value: number, most: number) => Math.min(most, Math.max(least, value));
const middleOf = (a: Point, b: Point) => ({ x: (a.x + b.x) / 2, y: (a.y + b.y) / 2 });

/** Where a place lies in the flat world. */
export const worldPoint = ({ latitude, longitude }: Position): Point => ({
  x: longitude / 360 + 0.5,
  y: 0.5 - Math.log(Math.tan(Math.PI / 4 + (latitude * Math.PI) / 360)) / (2 * Math.PI),
});

const placeAt = ({ x, y }: Point): Position => ({
  latitude: (Math.atan(Math.exp((0.5 - y) * 2 * Math.PI)) * 360) / Math.PI - 90,
  longitude: (x - 0.5) * 360,
});

const viewAt = ({ x, y }: Point, scale: number): MapView => ({
  middle: { x: within(0, x, 1), y: within(EDGE, y, 1 - EDGE) },
  scale: within(FARTHEST, scale, CLOSEST),
});

/** The view in which a panel shows all of a region. */
export function viewOf(region: MapRegion, { width, height }: Size): MapView {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  const north = worldPoint({ latitude: latitude + latitudeDelta / 2, longitude });
  const south = worldPoint({ latitude: latitude - latitudeDelta / 2, longitude });
  return viewAt(middleOf(north, south), Math.min(height / (south.y - north.y), (width * 360) / longitudeDelta));
}

/** The region that a panel shows. */
export function regionOf({ middle, scale }: MapView, { width, height }: Size): MapRegion {
  const half = { x: width / 2 / scale, y: height / 2 / scale };
  const northWest = placeAt({ x: middle.x - half.x, y: middle.y - half.y });
  const southEast = placeAt({ x: middle.x + half.x, y: middle.y + half.y });
  return {
    latitude: (northWest.latitude + southEast.latitude) / 2,
    longitude: (northWest.longitude + southEast.longitude) / 2,
    latitudeDelta: northWest.latitude - southEast.latitude,
    longitudeDelta: southEast.longitude - northWest.longitude,
  };
}

/** Where a place stands in the panel, from its middle. */
export function pointOf(place: Position, { middle, scale }: MapView): Point {
  const { x, y } = worldPoint(place);
  return { x: (x - middle.x) * scale, y: (y - middle.y) * scale };
}

/** Whether a point lies in the panel, or not further beyond its edge than `reach`. */
export const isInSight = ({ x, y }: Point, { width, height }: Size, reach = 0) =>
  Math.abs(x) < width / 2 + reach && Math.abs(y) < height / 2 + reach;

/** The view after the map has been pulled by so many pixels. */
export const pulled = ({ middle, scale }: MapView, { x, y }: Point) =>
  viewAt({ x: middle.x - x / scale, y: middle.y - y / scale }, scale);

/** The view so many times closer. What stands at a point of the panel, counted from its middle, stays there. */
export function zoomed({ middle, scale }: MapView, factor: number, { x, y }: Point): MapView {
  const closer = within(FARTHEST, scale * factor, CLOSEST);
  const way = 1 / scale - 1 / closer;
  return viewAt({ x: middle.x + x * way, y: middle.y + y * way }, closer);
}

/** A view on the way from one to another. While the map only grows or shrinks around a point, that stays in its place. */
export function between(from: MapView, to: MapView, share: number): MapView {
  const scale = from.scale * (to.scale / from.scale) ** share;
  const isZoom = Math.abs(to.scale / from.scale - 1) > 0.001;
  const way = isZoom ? (1 / scale - 1 / from.scale) / (1 / to.scale - 1 / from.scale) : share;
  return {
    middle: {
      x: from.middle.x + (to.middle.x - from.middle.x) * way,
      y: from.middle.y + (to.middle.y - from.middle.y) * way,
    },
    scale,
  };
}
