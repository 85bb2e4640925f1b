import { chain } from '../stores/chain';
import type { Store } from '../stores/stores';

/** Cafés are known by ids of their own, which say nothing to anybody else. */
export const venueIdOf = ({ id }: Store) => `v${id}`;

export const venues = chain.filter(({ hasCafe, isNew }) => hasCafe && !isNew);
export const venueById = (id: string) => venues.find((store) => venueIdOf(store) === id);

/** Englewood lets nobody in today. */
export const isClosed = ({ id }: Store) => id === '2678';
/** White Plains does, but its kitchen has gone home. */
export const takesNoOrders = ({ id }: Store) => id === '2682';

export const venueRecord = (store: Store) => ({
  id: venueIdOf(store),
  location_nickname: store.name,
  name: 'Quillfield Café',
  description: `The café at ${store.name}`,
  latitude: String(store.latitude),
  longitude: String(store.longitude),
  distance: null,
  address_line1: store.address,
  address_city: store.city,
  address_state: store.state,
  address_zip: store.zip,
  address_country: 'US',
  phone: store.phone,
  cover_photo: null,
  urls: { menu: `/users/v1/menus/m${store.id}` },
  external_venue_id: store.id,
});
