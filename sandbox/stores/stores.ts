import { chain } from './chain';

export type Store = {
  id: string;
  name: string;
  address: string;
  city: string;
  state: string;
  zip: string;
  phone: string | null;
  latitude: number;
  longitude: number;
  hours: string;
  holidayHours: string | null;
  hasCafe: boolean;
  /** Whether the pickup service names it as a place where orders can be picked up. */
  handsOutOrders: boolean;
  /** The commerce gateway thinks otherwise, and refuses it as pickup store. */
  refusesOrders?: boolean;
  /** The same answer for every article; 'unknown' when nobody answers. */
  stock?: Stock | 'unknown';
  /** The pickup service knows it already, and the gateway that tells about stores doesn't. */
  isNew?: boolean;
};

/** Whether a store may hand an article out, and whether it has one: 1 or 0. */
export type Stock = { eligible: number; available: number };

export const storeById = (id: string) => chain.find((store) => store.id === id);

type Point = { latitude: number; longitude: number };

const EARTH_RADIUS_MILES = 3959;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Miles as the crow flies; over the distances between stores the earth may be flat. */
function distance(a: Point, b: Point) {
  const east = radians(b.longitude - a.longitude) * Math.cos(radians((a.latitude + b.latitude) / 2));
  return EARTH_RADIUS_MILES * Math.hypot(east, radians(b.latitude - a.latitude));
}

/** All of them, however far: whoever tries the app out may sit anywhere. */
export const storesNear = (point: Point) => chain.toSorted((a, b) => distance(a, point) - distance(b, point));

const NEIGHBORHOOD_MILES = 100;

/** Stores in or at what the text names; a postal code also brings the neighbors. */
export function storesFor(text: string) {
  const wanted = text.trim().toLowerCase();
  const atPostalCode = chain.find(({ zip }) => zip === wanted);
  if (atPostalCode)
    return storesNear(atPostalCode).filter((store) => distance(store, atPostalCode) < NEIGHBORHOOD_MILES);
  const [first, ...others] = chain.filter(({ id, name, address, city, state }) =>
    [id, name, address, city, state, `${city}, ${state}`].some((part) => part.toLowerCase().startsWith(wanted)),
  );
  return first ? [first, ...storesNear(first).filter((store) => others.includes(store))] : [];
}
