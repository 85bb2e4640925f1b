import type { Load } from '#/core/load';
import { RequestStatus } from '#/core/store/requestStatus';
import type { RootState } from '#/core/store/rootState';
import { useCustomer } from '#/customer/customer';
import type { Cafe } from './useCafe';
import type { Id } from './wire';

// Views of the café's holder, for it and for code outside the screens: `useCafe(cafeCartSelector)`. A component takes
// `useShallow` around those that make a new list.

const none: never[] = [];

const find = <Entry extends { id: Id }>(lists: Record<Id, Load<Entry[]>>, wanted?: Id) =>
  Object.values(lists)
    .flatMap(({ data }) => data ?? none)
    .find(({ id }) => id === wanted);

// Where the customer is

export const venuesSelector = ({ venues }: Cafe) => venues;
export const venueFromIdSelector = ({ venues }: Cafe, { venueId }: { venueId: Id }) => venues[venueId];
export const checkedInVenueIdSelector = ({ checkedInVenue }: Cafe) => checkedInVenue ?? undefined;
export const checkedInVenueSelector = ({ venues, checkedInVenue }: Cafe) =>
  checkedInVenue === null ? undefined : venues[checkedInVenue];
export const menuIdFromCurrentVenueSelector = (cafe: Cafe) => checkedInVenueSelector(cafe)?.menuId || undefined;
export const cafeSearchVenuesSelector = ({ venueSearch }: Cafe) => venueSearch?.data ?? undefined;
export const cafeSearchVenueResultListSelector = (cafe: Cafe) =>
  cafeSearchVenuesSelector(cafe)?.ids.flatMap((venueId) => cafe.venues[venueId] ?? none) ?? none;
/** The café in the customer's own store, once it has been come across. */
export const favoriteCafeVenueSelector = ({ venues }: Cafe) => {
  const storeId = useCustomer.getState().atgProfile?.favoriteStoreId;
  return storeId ? Object.values(venues).find((venue) => venue.storeId === storeId) : undefined;
};

// What there is

export const currentCafeCategoriesSelector = (cafe: Cafe) =>
  cafe.categories[menuIdFromCurrentVenueSelector(cafe) ?? '']?.data ?? none;
export const cafeCategorySelector = ({ categories }: Cafe, { categoryId }: { categoryId: Id }) =>
  find(categories, categoryId);
export const cafeItemsFromCategoryIdSelector = ({ items }: Cafe, { categoryId }: { categoryId: Id }) =>
  items[categoryId]?.data ?? none;
export const cafeItemSelector = ({ items }: Cafe, { itemId }: { itemId: Id }) => find(items, itemId);
export const cafeItemOptionsSelector = ({ itemOptions }: Cafe, { addonGroupId }: { addonGroupId: Id }) =>
  itemOptions[addonGroupId]?.data ?? none;

// What the customer orders

export const cafeCartSelector = ({ cart }: Cafe) => cart?.data ?? undefined;
export const currentOrdersSelector = ({ currentOrders }: Cafe) => currentOrders?.data ?? none;
export const recentOrdersSelector = ({ recentOrders }: Cafe) => recentOrders?.data ?? none;

// How they pay

export const paymentCardListSelector = ({ paymentCards }: Cafe) => paymentCards?.data ?? none;
/** The phone remembers which card it is across restarts, but not the card: that has to be loaded first. */
export const getSelectedPaymentCardSelector = (cafe: Cafe, { widgets }: RootState) =>
  paymentCardListSelector(cafe).find(({ id }) => id === widgets.selectedPaymentCardId);
export const getSelectedSelectedPaymentUuidSelector = (cafe: Cafe, state: RootState) =>
  getSelectedPaymentCardSelector(cafe, state)?.id;

// How their requests stand

const statuses = { loading: RequestStatus.FETCHING, loaded: RequestStatus.SUCCESS, failed: RequestStatus.FAILED };
const requestStatusOf = (load?: Load<unknown>) => (load ? statuses[load.status] : null);

export const addToCartApiStatusSelector = ({ additions }: Cafe, { key }: { key: Id }) =>
  requestStatusOf(additions[key]);
export const submitOrderApiRequestStatusSelector = ({ submission }: Cafe) => requestStatusOf(submission);
export const addNewPaymentCardApiRequestStatusSelector = ({ newCard }: Cafe) => requestStatusOf(newCard);
export const cartOrderSummaryApiRequestStatusSelector = ({ cart }: Cafe) => requestStatusOf(cart);
export const fetchCurrentOrdersApiRequestStatusSelector = ({ currentOrders }: Cafe) => requestStatusOf(currentOrders);
export const fetchRecentOrdersApiRequestStatusSelector = ({ recentOrders }: Cafe) => requestStatusOf(recentOrders);
export const searchVenuesApiRequestStatusSelector = ({ venueSearch }: Cafe) => requestStatusOf(venueSearch);
