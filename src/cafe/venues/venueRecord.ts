import { asNumber, needed, readList } from '#/core/http/records';
import type { Id } from '../wire';

/** A café of the chain. */
export type CafeVenue = {
  id: Id;
  name: string;
  description: string;
  latitude?: number;
  longitude?: number;
  distance?: number;
  address?: string;
  city?: string;
  state?: string;
  zip?: string;
  country?: string;
  coverPhoto: string;
  /** Empty for a café that has no menu yet. */
  menuId: string;
  phone?: string;
  /** The number of the store that the café belongs to. */
  storeId?: string;
};

/** A café as the ordering service tells of it. */
export type RawVenue = {
  id: Id;
  location_nickname?: string;
  name?: string;
  description?: string;
  latitude?: string;
  longitude?: string;
  distance?: number;
  address_line1?: string;
  address_city?: string;
  address_state?: string;
  address_zip?: string;
  address_country?: string;
  cover_photo?: { original_url?: string };
  urls?: { menu?: string };
  phone?: string;
  external_venue_id?: string;
};

export const venueNormalizer = (venue: RawVenue): CafeVenue => ({
  id: needed(venue.id),
  name: venue.location_nickname || venue.name || '(no name)',
  description: venue.description ?? '',
  latitude: asNumber(venue.latitude),
  longitude: asNumber(venue.longitude),
  // Without a place to measure from, the service says 0.
  distance: venue.distance || undefined,
  address: venue.address_line1,
  city: venue.address_city,
  state: venue.address_state,
  zip: venue.address_zip,
  country: venue.address_country,
  coverPhoto: venue.cover_photo?.original_url ?? '',
  menuId: String(venue.urls?.menu ?? '').replace('/users/v1/menus/', ''),
  phone: venue.phone,
  storeId: venue.external_venue_id === undefined ? undefined : String(venue.external_venue_id),
});

export const normalizeVenues = (reply: { venues?: RawVenue[] } | null) => readList(reply?.venues, venueNormalizer);
