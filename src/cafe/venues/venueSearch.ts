import { type PagedList, withNextPage } from '#/core/pagedList';
import { useCustomer } from '#/customer/customer';
import { type StoreSearchSuggestions, storeSearchSuggestions } from '#/stores/pickupService';
import { findStores } from '#/stores/search/storeSearch';
import { fetchStores } from '#/stores/storeGateway';
import { loadCafe, rememberVenues, useCafe } from '../useCafe';
import type { Id } from '../wire';
import {
  getCafeSearchVenueResults,
  getCafeVenue,
  getCafeVenueByExternalId,
  getMultipleCafeResults,
  VENUE_COUNT_PER_SEARCH,
  type VenueQuery,
} from './venueCalls';
import type { CafeVenue } from './venueRecord';

/** What a search has found so far, in its order. */
export type VenueListing = PagedList<Id>;

/** Where the ordering service tries things out. The store finder doesn't know it. */
const TEST_STORE = '9902';

/** Finds cafés. Each search takes the place of the one before, however late that one answers. */
const search = (ask: () => Promise<CafeVenue[] | null>, former?: VenueListing) =>
  loadCafe(
    'venueSearch',
    async () => {
      const venues = await ask();
      if (!venues) return null;
      rememberVenues(venues);
      return withVenues(venues, former);
    },
    'cafeStoreSearch',
  );

/** A listing with its next page. */
export const withVenues = (venues: CafeVenue[], former?: VenueListing) =>
  withNextPage(
    former,
    venues.map(({ id }) => id),
    { fullPage: VENUE_COUNT_PER_SEARCH },
  );

/** Lists cafés that were found in another way. */
export function listVenues(venues: CafeVenue[]) {
  rememberVenues(venues);
  useCafe.setState({ venueSearch: { data: withVenues(venues), status: 'loaded' } });
}

/** Cafés as those have them who know this form. */
export type CafeVenueResults = { venueIds: Id[]; venues: Record<Id, CafeVenue> };

export const setCafeSearchCafeVenueResults = ({ venueIds, venues }: CafeVenueResults) =>
  listVenues(venueIds.flatMap((id) => venues[id] ?? []));

export const fetchCafeSearchVenueResultsAction = (wanted: VenueQuery) =>
  search(() => getCafeSearchVenueResults(wanted));

/** The next page of the same search. */
export async function fetchCafeSearchVenueMoreResultsAction(wanted: VenueQuery) {
  const { data: former, status } = useCafe.getState().venueSearch ?? {};
  if (!former?.canLoadMore || status === 'loading') return;
  await search(() => getCafeSearchVenueResults(wanted, former.skip), former);
}

/** The cafés of the stores in or at a city, a state, a postal code or of a name. */
export async function searchCafeWithQueryAction(text: string) {
  if (!text) return;
  if (text === TEST_STORE) return void (await searchSingleCafeAction(text));
  await search(async () => {
    const stores = await findStores(text);
    return stores && getMultipleCafeResults(stores.map(({ id }) => id));
  });
}

/** The café of one store. */
export const searchSingleCafeAction = (storeId: string) => search(() => getCafeVenueByExternalId(storeId));

/** Looks for the café in the customer's own store. @public */
export async function fetchFavoriteCafeStoreAction() {
  const storeId = useCustomer.getState().atgProfile?.favoriteStoreId;
  const [venue] = (storeId && (await getCafeVenueByExternalId(storeId))) || [];
  if (venue) rememberVenues([venue]);
}

/** Brings one café up to date. */
export const fetchCafeVenueAction = (venueId: Id) =>
  loadCafe('venue', async () => {
    const venue = await getCafeVenue(venueId);
    if (venue) rememberVenues([venue]);
    return venue;
  });

/** What a text that is being typed may mean, where there is a café. Null when that can't be had, or a newer text came. */
export async function storeSearchSuggestionsCafeAction(text: string) {
  const { status, data } = await loadCafe('suggestions', () => suggestCafes(text));
  return (status === 'loaded' && data) || null;
}

async function suggestCafes(text: string): Promise<StoreSearchSuggestions | null> {
  const suggested = await storeSearchSuggestions(text);
  if (!suggested) return null;
  const storeIds = suggested.stores.map(({ bopisQuery }) => bopisQuery);
  const locationIds = suggested.locations.flatMap(({ storeId }) => storeId ?? []);
  const details = await fetchStores([...new Set([...storeIds, ...locationIds])]);
  if (!details) return null;
  const withCafe = Object.values(details).filter(({ hasCafe }) => hasCafe);
  return {
    stores: withCafe.filter(({ id }) => storeIds.includes(id)).map(({ id, name }) => ({ term: name, bopisQuery: id })),
    locations: withCafe
      .filter(({ id }) => locationIds.includes(id))
      .map(({ city, state, zip = '' }) => ({ term: `${city}, ${state}`, bopisQuery: zip })),
  };
}
