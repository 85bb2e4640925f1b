export type Store = {
  id: string;
  name: string;
  address: string;
  city: string;
  state: string;
  zip: string;
  phone: string;
  latitude: number;
  longitude: number;
  hours: string;
  holidayHours: string;
  hasCafe: boolean;
  /** Whether orders can be picked up there. */
  handsOutOrders: boolean;
};

const usually: Pick<Store, 'hours' | 'holidayHours' | 'hasCafe' | 'handsOutOrders'> = {
  hours: 'Mon-Sat 9AM-9PM, Sun 10AM-7PM',
  holidayHours: 'Jan 1 10AM-6PM|Jan 18 9AM-8PM|Feb 15 9AM-8PM|Apr 4 Closed',
  hasCafe: true,
  handsOutOrders: true,
};

export const stores: Store[] = [
  {
    ...usually,
    id: '2675',
    name: 'Union Square',
    address: '33 East 17th Street',
    city: 'New York',
    state: 'NY',
    zip: '10003',
    phone: '212-555-0110',
    latitude: 40.737,
    longitude: -73.9897,
    hours: 'Mon-Sat 9AM-10PM, Sun 10AM-9PM',
  },
  {
    ...usually,
    id: '2278',
    name: 'Upper West Side',
    address: '2289 Broadway',
    city: 'New York',
    state: 'NY',
    zip: '10024',
    phone: '212-555-0127',
    latitude: 40.7865,
    longitude: -73.9779,
  },
  {
    ...usually,
    id: '2912',
    name: 'Cobble Hill',
    address: '106 Court Street',
    city: 'Brooklyn',
    state: 'NY',
    zip: '11201',
    phone: '718-555-0163',
    latitude: 40.6907,
    longitude: -73.9924,
  },
  {
    ...usually,
    id: '2044',
    name: 'Hoboken Terminal',
    address: '1 Hudson Place',
    city: 'Hoboken',
    state: 'NJ',
    zip: '07030',
    phone: '201-555-0141',
    latitude: 40.7352,
    longitude: -74.0301,
    hours: 'Mon-Fri 7AM-8PM, Sat 9AM-6PM',
    hasCafe: false,
    handsOutOrders: false,
  },
  {
    ...usually,
    id: '2517',
    name: 'Church Street',
    address: '71 Church Street',
    city: 'Burlington',
    state: 'VT',
    zip: '05401',
    phone: '802-555-0190',
    latitude: 44.4782,
    longitude: -73.2128,
  },
  {
    ...usually,
    id: '2380',
    name: 'Beacon Hill',
    address: '94 Charles Street',
    city: 'Boston',
    state: 'MA',
    zip: '02114',
    phone: '617-555-0175',
    latitude: 42.3591,
    longitude: -71.0707,
  },
  {
    ...usually,
    id: '2166',
    name: 'Lincoln Park',
    address: '1441 West Webster Avenue',
    city: 'Chicago',
    state: 'IL',
    zip: '60614',
    phone: '773-555-0148',
    latitude: 41.9215,
    longitude: -87.6653,
  },
  {
    ...usually,
    id: '2733',
    name: 'Linden Hills',
    address: '2720 West 43rd Street',
    city: 'Minneapolis',
    state: 'MN',
    zip: '55410',
    phone: '612-555-0132',
    latitude: 44.9246,
    longitude: -93.3132,
  },
  {
    ...usually,
    id: '2801',
    name: 'Hawthorne',
    address: '3723 SE Hawthorne Boulevard',
    city: 'Portland',
    state: 'OR',
    zip: '97214',
    phone: '503-555-0116',
    latitude: 45.5119,
    longitude: -122.6262,
  },
  {
    ...usually,
    id: '2490',
    name: 'North Beach',
    address: '550 Columbus Avenue',
    city: 'San Francisco',
    state: 'CA',
    zip: '94133',
    phone: '415-555-0154',
    latitude: 37.8005,
    longitude: -122.4102,
    hasCafe: false,
  },
];

export const storeById = (id: string) => stores.find((store) => store.id === id);

type Point = { latitude: number; longitude: number };

const EARTH_RADIUS_MILES = 3959;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Miles as the crow flies; over the distances between stores the earth may be flat. */
function distance(a: Point, b: Point) {
  const east = radians(b.longitude - a.longitude) * Math.cos(radians((a.latitude + b.latitude) / 2));
  return EARTH_RADIUS_MILES * Math.hypot(east, radians(b.latitude - a.latitude));
}

/** All of them, however far: whoever tries the app out may sit anywhere. */
export const storesNear = (point: Point) => stores.toSorted((a, b) => distance(a, point) - distance(b, point));

/** Stores in or at what the text names; a postal code also brings the neighbors. */
export function storesFor(text: string) {
  const wanted = text.trim().toLowerCase();
  const atPostalCode = stores.find(({ zip }) => zip === wanted);
  if (atPostalCode) return storesNear(atPostalCode);
  return stores.filter(({ id, name, address, city, state }) =>
    [id, name, address, city, state, `${city}, ${state}`].some((part) => part.toLowerCase().startsWith(wanted)),
  );
}
