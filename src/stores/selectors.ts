import type { ApiContextValue } from '#/core/holders/api';
import type { StoresContextValue } from './StoresContext';
import type { StoreDetails } from './storeDetails';

// Views of the stores' holder, for it and for code outside the screens: `useStoresContext(favoriteStoreSelector)`. A component
// takes `useShallow` around those that make a new list or record.

type Stores = Readonly<StoresContextValue>;

export const favoriteStoreSelector = ({ favoriteStore }: Stores) => favoriteStore;
/** The store that somebody has chosen before they signed in. */
export const favoriteStoreIdAsGuestSelector = ({ chosenStoreId = '' }: Stores) => chosenStoreId;

/** The stores looked at, by id. @public */
export const storesSelector = ({ stores }: Stores): Record<string, StoreDetails> =>
  Object.fromEntries(Object.entries(stores).flatMap(([id, { data }]) => (data ? [[id, data]] : [])));
export const storeSelector = ({ stores }: Stores, { storeId }: { storeId: string }) =>
  stores[storeId]?.data ?? undefined;
/** In the order of the ids; a store that isn't known leaves a gap. @public */
export const filterStoresByIdsSelector = (stores: Stores, { storeIds = [] }: { storeIds?: string[] }) =>
  storeIds.map((storeId) => storeSelector(stores, { storeId }));

/** What is known of a store's events, in the gateway's order. @public */
export const eventsByStoreIdSelector = ({ storeEvents }: Stores, { storeId }: { storeId: string }) =>
  storeEvents[storeId]?.data?.entries ?? none;
export const eventsSelector = ({ storeEvents }: Stores) =>
  byId(Object.values(storeEvents).flatMap(({ data }) => data?.entries ?? []));
export const getEventByIdSelector = (stores: Stores, { eventId }: { eventId: string }) =>
  eventsSelector(stores)[eventId];
/** Where an event takes place. @public */
export const getStoreByEventIdSelector = (stores: Stores, { eventId }: { eventId: string }) =>
  storeSelector(stores, { storeId: getEventByIdSelector(stores, { eventId })?.storeId ?? '' });

/** The ids of the member's coupons, in the service's order. @public */
export const couponListingSelector = ({ memberCoupons }: Stores) =>
  (memberCoupons?.data?.entries ?? none).map(({ id }) => id);
export const couponsSelector = ({ memberCoupons }: Stores) => byId(memberCoupons?.data?.entries ?? none);
/** @public */ export const couponSelector = (stores: Stores, { id }: { id: string }) => couponsSelector(stores)[id];
/** In the order of the ids; one that isn't known is left out. @public */
export const filterCouponsByIdsSelector = (stores: Stores, { ids = none }: { ids?: string[] }) => {
  const coupons = couponsSelector(stores);
  return ids.flatMap((id) => coupons[id] ?? []);
};

const none: never[] = [];

const byId = <Entry extends { id: string }>(entries: Entry[]): { [id: string]: Entry } =>
  Object.fromEntries(entries.map((entry) => [entry.id, entry]));

// How their requests stand, as views of the api holder

type Api = Pick<ApiContextValue, 'apiState' | 'statusesById'>;

/** @public */ export const storeDetailsApiStatusSelector = ({ statusesById }: Api, { storeId }: { storeId: string }) =>
  statusesById.storeDetails?.[storeId]?.requestStatus ?? null;
/** @public */ export const storeEventsApiRequestStatusSelector = (
  { statusesById }: Api,
  { storeId }: { storeId: string },
) => statusesById.events?.[storeId]?.requestStatus ?? null;
/** @public */ export const couponsApiRequestStatusSelector = ({ apiState }: Api) => apiState.coupons.requestStatus;
