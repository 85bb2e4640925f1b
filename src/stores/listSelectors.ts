import type { CouponList } from './couponList';
import type { EventLists } from './eventLists';

// Views of what comes page by page, for screens: `useStoresContext(couponListingSelector)`. Those that make a new list
// take `useShallow` around them.

type Coupons = Readonly<Pick<CouponList, 'coupons' | 'couponIds'>>;
type Events = Readonly<Pick<EventLists, 'events' | 'eventsIds'>>;

const none: string[] = [];

/** The ids of the member's coupons, in the service's order. */
export const couponListingSelector = ({ couponIds }: Coupons) => couponIds?.ids ?? none;
export const couponsSelector = ({ coupons }: Coupons) => coupons;
export const couponSelector = ({ coupons }: Coupons, { id }: { id: string }) => coupons[id];
/** In the order of the ids; one that isn't known is left out. */
export const filterCouponsByIdsSelector = ({ coupons }: Coupons, { ids = none }: { ids?: string[] }) =>
  ids.flatMap((id) => coupons[id] ?? []);

/** What is known of a store's events, in the gateway's order. */
export const eventsByStoreIdSelector = ({ events, eventsIds }: Events, { storeId }: { storeId: string }) =>
  (eventsIds[storeId]?.ids ?? none).flatMap((id) => events[id] ?? []);
