import { axiosStore } from '#/core/http/clients';
import { makeApiRequest } from '#/core/http/makeApiRequest';
import { asNumber, needed, readList } from '#/core/http/records';
import { storeName } from './plainText';
import type { StoreDetails } from './storeDetails';

/** A store as the store gateway sends it; null for an id that it doesn't know. */
type StoreRecord = {
  id: string | number;
  name?: string | null;
  address1?: string;
  city?: string;
  state?: string;
  zip?: string;
  phone?: string | null;
  /** Longitude, then latitude. */
  location?: [number, number] | null;
  hours?: string | null;
  cafeInd?: string;
  holidayHours?: string | null;
  events?: { edges?: { node?: { id?: string | number } }[] } | null;
};

type StoresReply = { data?: Record<string, StoreRecord | null> | null };

const STORE_FIELDS = `id name address1 city state zip phone location hours cafeInd holidayHours
  events(first: 1) { edges { node { id name description eventDate eventTime eans eventGenres { description } } } }`;

/**
 * Stores by their ids, without those that the gateway doesn't know; null when they can't be had. An id that isn't a
 * number names no store.
 */
export async function fetchStores(storeIds: string[]): Promise<Record<string, StoreDetails> | null> {
  // The ids become part of the query's text, so only digits may come here.
  const numbers = storeIds.filter((id) => /^\d+$/.test(id));
  if (numbers.length === 0) return {};
  const fragments = numbers.map((id) => `store${id}: store(id: ${id}) { ${STORE_FIELDS} }`);
  const { ok, data } = await makeApiRequest<StoresReply>(axiosStore, {
    method: 'POST',
    endpoint: '/store-event/graphql',
    data: { query: `query { ${fragments.join(' ')} }` },
  });
  // Beside its mistakes the gateway still tells of the stores that it found.
  return ok && data?.data ? normalizeStoresDetailsFromResponseData(data.data) : null;
}

export const fetchStoreDataById = (storeId: string) => fetchStores([storeId]);

/** One store; null when there is none with that id, or it can't be had. */
export const fetchStore = async (storeId: string) => (await fetchStoreDataById(storeId))?.[storeId] ?? null;

export const normalizeStoresDetailsFromResponseData = (
  records: NonNullable<StoresReply['data']>,
): Record<string, StoreDetails> =>
  Object.fromEntries(
    readList(Object.values(records), (record) => record && [String(needed(record.id)), normalizeStoreDetails(record)]),
  );

const normalizeStoreDetails = (record: StoreRecord): StoreDetails => ({
  id: String(record.id),
  name: storeName(record.name),
  address: record.address1,
  city: record.city,
  state: record.state,
  zip: record.zip,
  phone: String(record.phone ?? ''),
  latitude: asNumber(record.location?.[1]),
  longitude: asNumber(record.location?.[0]),
  hours: record.hours ?? '',
  hasCafe: record.cafeInd === 'true',
  upcomingStoreEventId: record.events?.edges?.[0]?.node?.id?.toString(),
  holidayHours: record.holidayHours,
});
