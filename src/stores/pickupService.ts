import { atgBopisApiRequest } from '#/core/gateway/atgApiRequest';
import { commercePost } from '#/core/gateway/commercePost';
import { cancelApiRequest } from '#/core/http/cancellation';
import { axiosBopis, axiosBopisSearch } from '#/core/http/clients';
import { makeApiRequest } from '#/core/http/makeApiRequest';
import { needed, readList } from '#/core/http/records';
import { remember } from '#/core/remember';
import type { Position } from '#/platform/location';
import { storeName } from './plainText';
import type { StoreDetails } from './storeDetails';

const SEARCH_MAXIMUM_RADIUS = 100;
const ctx = { session_id: 0, client_ip: '0', customer_id: '0', platform: 'mobile' };

type Location = {
  store_num: number;
  store_name?: string | null;
  address2?: string;
  city?: string;
  state?: string;
  zip_code?: string;
  phone?: string | null;
  hours?: string | null;
  bopis_eligible?: boolean;
};

export type BopisStoreResult = StoreDetails & { isBopisEligible?: boolean };

/** Whether a store may hand a product out, and whether it has it: 1 for yes. */
type StoreStock = { eligible?: number; available?: number };

const lookups = remember(
  (_, storeNumber: string, ean: string) =>
    atgBopisApiRequest<{ item?: StoreStock }>({
      method: 'POST',
      endpoint: '/inventory/lookup/item',
      data: { store_num: storeNumber, item: { ean }, ctx },
    }),
  { goodForMinutes: 10, isGood: ({ ok, data }) => ok && data?.item !== undefined },
);

/** Asks at once, beside the gateway's queue. */
export const bopisInventoryLookupInStore = (storeNumber: string, ean: string) =>
  lookups.getAnew('customer', storeNumber, ean);

/** The same for who wants no more than the store's rules, which hold longer than its stock: the latest answer will do. */
export const latestInventoryLookup = (storeNumber: string, ean: string) => lookups.get('customer', storeNumber, ean);

/** Tells the commerce gateway where the customer picks up. */
export const populateStoreDetails = (storeId: string) => commercePost('my-account/populateStoreDetails', { storeId });

/** The stores around a point, nearest first; null when they can't be had. */
export const findStoresNear = ({ latitude, longitude }: Position) =>
  surroundings.get('customer', latitude.toFixed(DECIMALS), longitude.toFixed(DECIMALS));

/** Within a hundred yards they are the same. */
const DECIMALS = 3;

const surroundings = remember(
  async (_, latitude: string, longitude: string) => {
    const place = await makeApiRequest<{ geo_key?: string }>(axiosBopis, {
      method: 'POST',
      endpoint: '/bopis-api/v1/user/locate',
      data: { coordinates: [Number(latitude), Number(longitude)], max_radius: SEARCH_MAXIMUM_RADIUS, ctx },
    });
    return place.ok ? locateStores({ geo_key: place.data?.geo_key }) : null;
  },
  { goodForMinutes: 60, isGood: (stores) => stores !== null },
);

/** The stores in or at a city, a state, a postal code or of a name; null when they can't be had. */
export const findStoresByText = (text: string) => locateStores({ search_term: text });

async function locateStores(params: { geo_key?: string; search_term?: string }): Promise<BopisStoreResult[] | null> {
  const { ok, data } = await makeApiRequest<{ locations?: { location: Location }[] }>(axiosBopis, {
    method: 'POST',
    endpoint: '/bopis-api/v1/store/locate',
    data: { params, max_radius: SEARCH_MAXIMUM_RADIUS, ctx },
  });
  return ok ? readList(data?.locations, ({ location }) => storeAt(location)) : null;
}

const storeAt = (location: Location): BopisStoreResult => ({
  id: String(needed(location.store_num)),
  name: storeName(location.store_name),
  address: location.address2,
  city: location.city,
  state: location.state,
  zip: location.zip_code,
  phone: String(location.phone ?? ''),
  hours: location.hours ?? '',
  isBopisEligible: location.bopis_eligible,
});

/** The nearest store that hands out orders. */
export const fetchNearestStore = async (position: Position) =>
  (await findStoresNear(position))?.find(({ isBopisEligible }) => isBopisEligible === true);

/** The nearest store of all. */
export const fetchNearestStoreId = async (position: Position) => (await findStoresNear(position))?.[0]?.id;

/** A store or a place that the customer may mean, and what to search for then. */
export type StoreSuggestion = {
  term: string;
  bopisQuery: string;
  /** A store that is there. */
  storeId?: string;
};
export type StoreSearchSuggestions = { stores: StoreSuggestion[]; locations: StoreSuggestion[] };

type SuggestionsReply = {
  results?: {
    store?: { term: string; id: string | number }[] | null;
    location?: { term: string; id?: string | number; data?: { zip?: string } }[] | null;
  };
};

const SUGGESTIONS = 'storeSearchSuggestions';

/** What a text that is being typed may mean. Null when that can't be had, or a newer text has taken its place. */
export async function storeSearchSuggestions(term: string): Promise<StoreSearchSuggestions | null> {
  cancelApiRequest(SUGGESTIONS);
  const { ok, data } = await makeApiRequest<SuggestionsReply>(axiosBopisSearch, {
    method: 'GET',
    endpoint: '/store/search',
    params: { term, 'types[]': 'store,location', limit: 8 },
    requestKey: SUGGESTIONS,
  });
  if (!ok) return null;
  return {
    stores: readList(data?.results?.store, ({ term, id }) => ({ term: needed(term), bopisQuery: String(needed(id)) })),
    locations: readList(data?.results?.location, ({ term, id, data }) => ({
      term: needed(term),
      bopisQuery: String(needed(data?.zip)),
      ...(id !== undefined && { storeId: String(id) }),
    })),
  };
}
