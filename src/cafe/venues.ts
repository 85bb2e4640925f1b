/** A café of the chain. */
export type CafeVenue = {
  id: string | number;
  name: string;
  description?: string;
  /**
   * NaN when the service sends no latitude, and likewise for the longitude, although the type says
   * number.
   */
  latitude: number;
  longitude: number;
  /**
   * Absent when the service sends none, and also when it sends 0.
   */
  distance?: number;
  address?: string;
  city?: string;
  state?: string;
  zip?: string;
  country?: string;
  coverPhoto?: string;
  /**
   * What is left of the menu's path without its beginning: '/users/v1/menus/12' gives '12'.
   * Without a path it is undefined.
   */
  menuId?: string;
  phone?: string;
  /** The number of the store that the café belongs to. */
  storeId?: string;
  /**
   * venueNormalizer sets this to true without consulting the record.
   */
  isCafeAvailable: boolean;
};

/** A café as the ordering service tells of it. */
export type RawVenue = {
  id: string | number;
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

/**
 * The nickname goes before the name, and an empty one counts as missing. The last resort is a
 * fixed text, so a name is never empty.
 */
export const venueNormalizer = (venue: RawVenue): CafeVenue => ({
  id: venue.id,
  name: venue.location_nickname || venue.name || '(no name)',
  description: venue.description,
  latitude: Number.parseFloat(venue.latitude ?? ''),
  longitude: Number.parseFloat(venue.longitude ?? ''),
  ...(venue.distance && { distance: venue.distance }),
  address: venue.address_line1,
  city: venue.address_city,
  state: venue.address_state,
  zip: venue.address_zip,
  country: venue.address_country,
  coverPhoto: venue.cover_photo?.original_url,
  menuId: venue.urls?.menu?.replace('/users/v1/menus/', ''),
  phone: venue.phone,
  storeId: venue.external_venue_id,
  isCafeAvailable: true,
});
