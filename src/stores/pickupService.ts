import { atgBopisApiRequest } from '#/core/gateway/atgApiRequest';
import { commercePost } from '#/core/gateway/commercePost';
import { axiosBopis } from '#/core/http/clients';
import { makeApiRequest } from '#/core/http/makeApiRequest';
import type { Position } from '#/platform/location';
import type { StoreDetails } from './storeDetails';

const SEARCH_MAXIMUM_RADIUS = 100;
const ctx = { session_id: 0, client_ip: '0', customer_id: '0', platform: 'mobile' };

type Location = {
  store_num: number;
  store_name: string;
  address2?: string;
  city?: string;
  state?: string;
  zip_code?: string;
  phone?: string;
  hours?: string;
  bopis_eligible?: boolean;
};

export type BopisStoreResult = StoreDetails & { isBopisEligible?: boolean };

/** Whether a store may hand a product out, and whether it has it: 1 for yes. */
export type StoreStock = { eligible?: number; available?: number };

/** Asks at once, beside the gateway's queue. */
export const bopisInventoryLookupInStore = (storeNumber: string, ean: string) =>
  atgBopisApiRequest<{ item?: StoreStock }>({
    method: 'POST',
    endpoint: '/inventory/lookup/item',
    data: { store_num: storeNumber, item: { ean }, ctx },
  });

/** Tells the commerce gateway where the customer picks up. */
export const populateStoreDetails = (storeId: string) => commercePost('my-account/populateStoreDetails', { storeId });

/** The stores around a point, nearest first. Throws when they can't be had: no stores means that there are none. */
export async function findStoresNear({ latitude, longitude }: Position): Promise<BopisStoreResult[]> {
  const place = await makeApiRequest<{ geo_key?: string }>(axiosBopis, {
    method: 'POST',
    endpoint: '/bopis-api/v1/user/locate',
    data: { coordinates: [latitude, longitude], max_radius: SEARCH_MAXIMUM_RADIUS, ctx },
  });
  if (!place.ok) throw new Error(`Nobody tells where the stores are: ${place.status}`);
  return locateStores({ geo_key: place.data?.geo_key });
}

/** The stores in or at a city, a state, a postal code or of a name. Throws as well. */
export const findStoresByText = (text: string) => locateStores({ search_term: text });

async function locateStores(params: { geo_key?: string; search_term?: string }): Promise<BopisStoreResult[]> {
  const { ok, status, data } = await makeApiRequest<{ locations?: { location: Location }[] }>(axiosBopis, {
    method: 'POST',
    endpoint: '/bopis-api/v1/store/locate',
    data: { params, max_radius: SEARCH_MAXIMUM_RADIUS, ctx },
  });
  if (!ok) throw new Error(`The stores can't be had: ${status}`);
  return (data?.locations ?? []).map(({ location }) => storeAt(location));
}

const storeAt = (location: Location): BopisStoreResult => ({
  id: String(location.store_num),
  name: location.store_name,
  address: location.address2,
  city: location.city,
  state: location.state,
  zip: location.zip_code,
  phone: location.phone,
  hours: location.hours,
  isBopisEligible: location.bopis_eligible,
});
