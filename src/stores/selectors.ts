import type { ApiContextValue } from '#/core/holders/api';
import type { StoresContextValue } from './StoresContext';

// Views of the stores' holder, for it and for code outside the screens: `useStoresContext(favoriteStoreSelector)`.

type Stores = Readonly<StoresContextValue>;

export const favoriteStoreSelector = ({ favoriteStore }: Stores) => favoriteStore;
export const favoriteStoreIdAsGuestSelector = ({ favoriteStoreIdAsGuest = '' }: Stores) => favoriteStoreIdAsGuest;

/** The stores looked at, by id. */
export const storesSelector = ({ storeDetails }: Stores) => storeDetails;
export const storeSelector = ({ storeDetails }: Stores, { storeId }: { storeId: string }) => storeDetails[storeId];
/** In the order of the ids; a store that isn't known leaves a gap. */
export const filterStoresByIdsSelector = ({ storeDetails }: Stores, { storeIds = [] }: { storeIds?: string[] }) =>
  storeIds.map((id) => storeDetails[id]);

export const eventsSelector = ({ events }: Stores) => events;
export const getEventByIdSelector = ({ events }: Stores, { eventId }: { eventId: string }) => events[eventId];
/** Where an event takes place. */
export const getStoreByEventIdSelector = (stores: Stores, { eventId }: { eventId: string }) =>
  storeSelector(stores, { storeId: getEventByIdSelector(stores, { eventId })?.storeId ?? '' });

// What comes page by page. A component takes `useShallow` around those that make a new list.

const none: string[] = [];

/** The ids of the member's coupons, in the service's order. */
export const couponListingSelector = ({ couponIds }: Stores) => couponIds?.ids ?? none;
export const couponsSelector = ({ coupons }: Stores) => coupons;
export const couponSelector = ({ coupons }: Stores, { id }: { id: string }) => coupons[id];
/** In the order of the ids; one that isn't known is left out. */
export const filterCouponsByIdsSelector = ({ coupons }: Stores, { ids = none }: { ids?: string[] }) =>
  ids.flatMap((id) => coupons[id] ?? []);

/** What is known of a store's events, in the gateway's order. */
export const eventsByStoreIdSelector = ({ events, eventsIds }: Stores, { storeId }: { storeId: string }) =>
  (eventsIds[storeId]?.ids ?? none).flatMap((id) => events[id] ?? []);

// How their requests stand, as views of the api holder

type Api = Pick<ApiContextValue, 'apiState' | 'statusesById'>;

export const storeDetailsApiStatusSelector = ({ statusesById }: Api, { storeId }: { storeId: string }) =>
  statusesById.storeDetails?.[storeId]?.requestStatus ?? null;
export const storeEventsApiRequestStatusSelector = ({ statusesById }: Api, { storeId }: { storeId: string }) =>
  statusesById.events?.[storeId]?.requestStatus ?? null;
export const couponsApiRequestStatusSelector = ({ apiState }: Api) => apiState.coupons.requestStatus;
