import { config } from '#/core/config/config';
import type { Position } from '#/platform/location';
import { ravidedodApiRequest } from '../services';
import type { Id } from '../wire';
import { type CafeVenue, normalizeVenues, type RawVenue } from './venueRecord';

export const VENUE_COUNT_PER_SEARCH = 20;

/** One café; null when it can't be had. */
export async function getCafeVenue(venueId: Id): Promise<CafeVenue | null> {
  const { ok, data } = await ravidedodApiRequest<{ venue?: RawVenue }>({
    method: 'GET',
    endpoint: `/users/v1/venues/${encodeURIComponent(venueId)}`,
  });
  const [venue = null] = normalizeVenues({ venues: ok && data?.venue ? [data.venue] : [] });
  return venue;
}

/** What the ordering service searches by: words, or a place. */
export type VenueQuery = { query: string } | Position;

/** One page of a search, after those that have come already. */
export const getCafeSearchVenueResults = (wanted: VenueQuery, skip = 0) =>
  findVenues({
    ...('query' in wanted ? { search: wanted.query } : { latitude: wanted.latitude, longitude: wanted.longitude }),
    // As agreed with the service, for which the first two pages are both page 0.
    page: Math.max(0, skip / VENUE_COUNT_PER_SEARCH - 1),
    per_page: VENUE_COUNT_PER_SEARCH,
  });

/** The café of a store: at most one, as a rule. */
export const getCafeVenueByExternalId = (storeId: string) => findVenues({ external_venue_id: storeId });

/** The cafés of several stores, in the order of the stores. */
export async function getMultipleCafeResults(storeIds: string[]): Promise<CafeVenue[] | null> {
  if (storeIds.length === 0) return [];
  const venues = await findVenues({ external_venue_id: storeIds });
  const placeOf = ({ storeId = '' }: CafeVenue) => storeIds.indexOf(storeId);
  return venues && [...venues].sort((a, b) => placeOf(a) - placeOf(b));
}

/** Null when they can't be had. A list goes out as "name[]", once for each of its entries. */
async function findVenues(params: Record<string, unknown>): Promise<CafeVenue[] | null> {
  const { ok, data } = await ravidedodApiRequest<{ venues?: RawVenue[] }>({
    method: 'GET',
    endpoint: '/users/v1/venues',
    params: { merchant_id: config.api.ravidedod.merchantId, ...params },
  });
  return ok ? normalizeVenues(data) : null;
}
