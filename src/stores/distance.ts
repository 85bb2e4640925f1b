import type { Position } from '#/platform/location';
import type { StoreDetails } from './storeDetails';

const EARTH_RADIUS = 6_371_000;
const METRES_PER_MILE = 1609.344;
/** Nobody drives further for a book. */
const FARTHEST_MILES = 100;
const NEAREST_STORES = 7;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Whole metres, as the crow flies. */
function metresBetween(a: Position, b: Position) {
  const north = Math.sin(radians(b.latitude - a.latitude) / 2) ** 2;
  const east = Math.sin(radians(b.longitude - a.longitude) / 2) ** 2;
  const arc = north + Math.cos(radians(a.latitude)) * Math.cos(radians(b.latitude)) * east;
  return Math.round(2 * EARTH_RADIUS * Math.asin(Math.sqrt(arc)));
}

export const milesBetween = (a: Position, b: Position) => metresBetween(a, b) / METRES_PER_MILE;

/** What stands somewhere: a store, or its café. */
type Located = { id: string | number; latitude?: number; longitude?: number };

/** Where a store stands. The pickup service finds some whose place isn't known. */
export const placeOf = ({ latitude, longitude }: Omit<Located, 'id'>): Position | null =>
  latitude && longitude ? { latitude, longitude } : null;

/** "4.7 miles away"; nothing for a store that is too far, or right here. */
export function distanceText(store: StoreDetails, from?: Position | null) {
  const place = placeOf(store);
  const miles = place && from ? milesBetween(from, place) : 0;
  const figure = miles.toFixed(1);
  return miles > 0 && Number(figure) <= FARTHEST_MILES ? `${figure} miles away` : '';
}

export const withoutStore = <Store extends Located>(stores: Store[], leftOut?: Located) =>
  stores.filter(({ id }) => id !== leftOut?.id);

/**
 * The nearest first; a store whose place isn't known has none in this order. Without a point they stay as they are, and
 * only then one is left out.
 */
export function orderStoresByDistance<Store extends Located>(
  stores: Store[],
  point?: Position | null,
  leftOut?: Located,
): Store[] {
  if (!point) return withoutStore(stores, leftOut);
  return stores
    .flatMap((store) => {
      const place = placeOf(store);
      return place ? [{ store, metres: metresBetween(point, place) }] : [];
    })
    .sort((a, b) => a.metres - b.metres)
    .map(({ store }) => store);
}

/** What a map shows around a point: the places of the nearest stores. */
export const getCoordinatesForStoresNearestToPoint = (stores: Located[], point: Position) =>
  orderStoresByDistance(stores, point)
    .slice(0, NEAREST_STORES)
    .flatMap((store) => placeOf(store) ?? []);

type VenueOrder = {
  /** One that is shown elsewhere. */
  leftOut?: Located;
  /** The place that the customer has searched for on the map: it counts more than where they are. */
  searchedPlace?: Position | null;
};

/** The same order for cafés. @public */
export const orderVenueByDistance = <Venue extends Located>(
  venues: Venue[],
  point?: Position | null,
  { leftOut, searchedPlace }: VenueOrder = {},
) => orderStoresByDistance(withoutStore(venues, leftOut), point && (searchedPlace ?? point));

/** @public */ export const getCoordinatesForCafesNearestToPoint = getCoordinatesForStoresNearestToPoint;
