import { device } from '#/platform/device';
import type { Size } from '#/platform/map/mapView';

/** On a tablet the search field floats over the map, and so much lies under it. */
export const FLOATING_HEIGHT = device.isTablet ? 72 : 0;

/** Where the list can stand over the map. */
export const [LOWEST, MIDDLE, /** @public */ HIGHEST] = [0, 1, 2] as const;

/** So much of the list shows at first. */
const MIDDLE_HEIGHT = 235;
const ROOM_ABOVE = 24 + FLOATING_HEIGHT;
/** The map goes on behind the list's round corners. */
const CORNER = 16;

/** How the map and the list over it share the room. */
export function sharedRoom({ width, height }: Size) {
  const lowest = 0.1 * height;
  const heights = [lowest, Math.min(MIDDLE_HEIGHT, 0.5 * height), height - ROOM_ABOVE];
  const map = { width, height: height - lowest + CORNER };
  /** How much of the map lies under the list. */
  const coveredShare = (index: number) => ((heights[index] ?? 0) - lowest + CORNER) / map.height;
  return { heights, map, coveredShare };
}
