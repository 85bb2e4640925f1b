import { axiosStore } from '#/core/http/clients';
import { makeApiRequest } from '#/core/http/makeApiRequest';
import type { StoreDetails } from './storeDetails';

/** A store as the store gateway sends it. */
type StoreRecord = {
  id: string | number;
  name: string;
  address1?: string;
  city?: string;
  state?: string;
  zip?: string;
  phone?: string;
  /** Longitude, then latitude. */
  location?: [number, number];
  hours?: string;
  cafeInd?: string;
  holidayHours?: string | null;
  events?: { edges?: { node: { id: string } }[] };
};

type StoresReply = { data?: Record<string, StoreRecord | null>; errors?: object[] };

const STORE_FIELDS = `id name address1 city state zip phone location hours cafeInd holidayHours
  events(first: 1) { edges { node { id } } }`;

/** Asks for stores by their ids, each under a name of its own. An id that isn't a number names no store. */
export const storeGetStoresDetails = ({ storeIds }: { storeIds: string[] }) => {
  // The ids become part of the query's text, so only digits may come here.
  const fragments = storeIds
    .filter((id) => /^\d+$/.test(id))
    .map((id) => `store${id}: store(id: ${id}) { ${STORE_FIELDS} }`);
  return makeApiRequest<StoresReply>(axiosStore, {
    method: 'POST',
    endpoint: '/store-event/graphql',
    data: { query: `query { ${fragments.join(' ')} }` },
  });
};

export const storeGetStoreDetails = ({ storeId }: { storeId: string }) =>
  storeGetStoresDetails({ storeIds: [storeId] });

/** The stores of a reply by their ids. The gateway answers null for one that it doesn't know. */
export const normalizeStoresDetailsFromResponseData = (body: StoresReply | null): Record<string, StoreDetails> =>
  Object.fromEntries(
    Object.values(body?.data ?? {}).flatMap((record) =>
      record ? [[String(record.id), normalizeStoreDetails(record)]] : [],
    ),
  );

const normalizeStoreDetails = (record: StoreRecord): StoreDetails => ({
  id: String(record.id),
  name: record.name,
  address: record.address1,
  city: record.city,
  state: record.state,
  zip: record.zip,
  phone: record.phone,
  latitude: record.location?.[1],
  longitude: record.location?.[0],
  hours: record.hours,
  hasCafe: record.cafeInd === 'true',
  upcomingStoreEventId: record.events?.edges?.[0]?.node.id,
  holidayHours: record.holidayHours,
});

/** One store; null when there is none with that id, or it can't be had. */
export async function fetchStore(storeId: string): Promise<StoreDetails | null> {
  const { ok, data } = await storeGetStoreDetails({ storeId });
  return (ok && normalizeStoresDetailsFromResponseData(data)[storeId]) || null;
}
