import type { Load } from '#/core/load';
import { RequestStatus } from '#/core/store/requestStatus';
import type { RootState } from '#/core/store/rootState';
import { useCustomer } from '#/customer/customer';
import type { CafeCategory, CafeItem } from './menu/menuRecords';
import type { Cafe } from './useCafe';
import type { VenueListing } from './venues/venueSearch';
import type { Id } from './wire';

// Views of the café's holder, for it and for code outside the screens: `useCafe(cafeCartSelector)`. A component takes
// `useShallow` around those that make a new list.

const none: never[] = [];
const nothing = {};
const noVenues: VenueListing = { ids: none, skip: 0, canLoadMore: false };

type Entry = { id: Id };
const byId = <Any extends Entry>(entries: Any[]): Record<Id, Any> =>
  Object.fromEntries(entries.map((entry) => [entry.id, entry]));
const idsOf = (entries: Entry[] = none): Id[] => (entries.length > 0 ? entries.map(({ id }) => id) : none);
const entriesOf = <Any extends Entry>(lists: Record<Id, Load<Any[]>>) =>
  Object.values(lists).flatMap(({ data }) => data ?? none);
const find = <Any extends Entry>(lists: Record<Id, Load<Any[]>>, wanted: Id) =>
  entriesOf(lists).find(({ id }) => id === wanted);

// Where the customer is

/** @public */ export const venuesSelector = ({ venues }: Cafe) => venues;
/** @public */ export const venueFromIdSelector = ({ venues }: Cafe, { venueId }: { venueId: Id }) => venues[venueId];
export const checkedInVenueIdSelector = ({ checkedInVenue }: Cafe) => checkedInVenue ?? undefined;
export const checkedInVenueSelector = ({ venues, checkedInVenue }: Cafe) =>
  checkedInVenue === null ? undefined : venues[checkedInVenue];
export const menuIdFromCurrentVenueSelector = (cafe: Cafe) => checkedInVenueSelector(cafe)?.menuId || undefined;
export const cafeSearchVenuesSelector = ({ venueSearch }: Cafe) => venueSearch?.data ?? noVenues;
export const cafeSearchVenueResultListSelector = (cafe: Cafe) =>
  cafeSearchVenuesSelector(cafe).ids.flatMap((venueId) => cafe.venues[venueId] ?? none);
/** The café in the customer's own store, once it has been come across. @public */
export const favoriteCafeVenueSelector = ({ venues }: Cafe) => {
  const storeId = useCustomer.getState().atgProfile?.favoriteStoreId;
  return storeId ? Object.values(venues).find((venue) => venue.storeId === storeId) : undefined;
};

// What there is

export const currentCafeCategoriesSelector = (cafe: Cafe) =>
  cafe.categories[menuIdFromCurrentVenueSelector(cafe) ?? '']?.data ?? none;
/** @public */ export const currentCafeCategoryIdsSelector = (cafe: Cafe) => idsOf(currentCafeCategoriesSelector(cafe));
export const cafeCategorySelector = ({ categories }: Cafe, { categoryId }: { categoryId: Id }) =>
  find(categories, categoryId);
/** @public */ export const categorySelector = (cafe: Cafe, which: { categoryId: Id }): Partial<CafeCategory> =>
  cafeCategorySelector(cafe, which) ?? nothing;
/** In the order of the ids; one that isn't known leaves a gap. @public */
export const categoriesFromIdsSelector = (cafe: Cafe, { categoryIds }: { categoryIds: Id[] }) =>
  categoryIds.map((categoryId) => cafeCategorySelector(cafe, { categoryId }));

export const cafeItemsFromCategoryIdSelector = ({ items }: Cafe, { categoryId }: { categoryId: Id }) =>
  items[categoryId]?.data ?? none;
/** @public */ export const cafeItemIdsFromCategoryIdSelector = (cafe: Cafe, which: { categoryId: Id }) =>
  idsOf(cafeItemsFromCategoryIdSelector(cafe, which));
export const cafeItemSelector = ({ items }: Cafe, { itemId }: { itemId: Id }): Partial<CafeItem> =>
  find(items, itemId) ?? nothing;
/** @public */ export const cafeItemsFromIdsSelector = ({ items }: Cafe, { itemIds }: { itemIds: Id[] }) =>
  itemIds.map((itemId) => find(items, itemId));

export const addonGroupIdsFromItemIdSelector = (cafe: Cafe, which: { itemId: Id }) =>
  idsOf(cafeItemSelector(cafe, which).addonGroups);
/** @public */ export const cafeItemOptionsSelector = ({ itemOptions }: Cafe) => byId(entriesOf(itemOptions));
/** The ids of the options by their group. @public */
export const itemOptionsListingsSelector = ({ itemOptions }: Cafe): Record<Id, Id[]> =>
  Object.fromEntries(Object.entries(itemOptions).map(([groupId, { data }]) => [groupId, idsOf(data ?? none)]));

// What the customer orders

export const cafeCartSelector = ({ cart }: Cafe) => cart?.data ?? undefined;
/** @public */ export const currentOrdersSelector = ({ currentOrders }: Cafe) => currentOrders?.data ?? none;
/** @public */ export const recentOrdersSelector = ({ recentOrders }: Cafe) => byId(recentOrders?.data ?? none);

// How they pay

/** @public */ export const paymentCardListSelector = ({ paymentCards }: Cafe) => byId(paymentCards?.data ?? none);
/** The phone remembers which card it is across restarts, but not the card: that has to be loaded first. */
export const getSelectedPaymentCardSelector = ({ paymentCards }: Cafe, { widgets }: RootState) =>
  paymentCards?.data?.find(({ id }) => id === widgets.selectedPaymentCardId);
export const getSelectedSelectedPaymentUuidSelector = (cafe: Cafe, state: RootState) =>
  getSelectedPaymentCardSelector(cafe, state)?.id;

// How their requests stand

const statuses = { loading: RequestStatus.FETCHING, loaded: RequestStatus.SUCCESS, failed: RequestStatus.FAILED };
const requestStatusOf = (load?: Load<unknown>) => (load ? statuses[load.status] : null);

/** Of what is being put into the cart, by its key. @public */
export const addToCartApiStatusesSelector = ({ additions }: Cafe) =>
  Object.fromEntries(Object.entries(additions).map(([key, load]) => [key, { requestStatus: requestStatusOf(load) }]));
/** @public */ export const submitOrderApiRequestStatusSelector = ({ submission }: Cafe) => requestStatusOf(submission);
/** @public */ export const addNewPaymentCardApiRequestStatusSelector = ({ newCard }: Cafe) => requestStatusOf(newCard);
/** @public */ export const cartOrderSummaryApiRequestStatusSelector = ({ cart }: Cafe) => requestStatusOf(cart);
/** @public */ export const fetchCurrentOrdersApiRequestStatusSelector = ({ currentOrders }: Cafe) =>
  requestStatusOf(currentOrders);
/** @public */ export const fetchRecentOrdersApiRequestStatusSelector = ({ recentOrders }: Cafe) =>
  requestStatusOf(recentOrders);
/** @public */ export const searchVenuesApiRequestStatusSelector = ({ venueSearch }: Cafe) =>
  requestStatusOf(venueSearch);
/** @public */ export const cafeSearchSuggestionsRequestStatusSelector = ({ suggestions }: Cafe) =>
  requestStatusOf(suggestions);
