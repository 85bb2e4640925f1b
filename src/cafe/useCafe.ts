import type { RequestName } from '#/core/holders/api';
import { createHolder } from '#/core/holders/createHolder';
import { type Load, loadInto, notLoaded } from '#/core/load';
import type { StoreSearchSuggestions } from '#/stores/pickupService';
import type { CafeCart } from './cart/cartRecord';
import type { CafeCategory, CafeItem, CafeItemOption } from './menu/menuRecords';
import type { CafeCurrentOrder, CafeRecentOrder } from './orders/orderRecords';
import type { CafePaymentCard } from './payment/cardRecord';
import type { CafeVenue } from './venues/venueRecord';
import type { VenueListing } from './venues/venueSearch';
import type { Id } from './wire';

type Single = {
  /** What the latest search for cafés has found. */
  venueSearch: VenueListing;
  /** What the text may mean that is being typed to find a café. */
  suggestions: StoreSearchSuggestions;
  /** The café that was looked at last. */
  venue: CafeVenue;
  /** What the next order will hold. It belongs to the café where the customer is checked in. */
  cart: CafeCart;
  /** The order that is being placed, or was placed last. */
  submission: Id;
  currentOrders: CafeCurrentOrder[];
  recentOrders: CafeRecentOrder[];
  paymentCards: CafePaymentCard[];
  /** The card that is being saved, or was saved last. */
  newCard: Id;
};

type Several = {
  /** By the id of the menu. */
  categories: CafeCategory[];
  /** By the id of the category. */
  items: CafeItem[];
  /** By the id of the group of options. */
  itemOptions: CafeItemOption[];
  /** What is being put into the cart, by its key. */
  additions: true;
};

type Loads = { [Name in keyof Single]?: Load<Single[Name]> };
type LoadsById = { [Name in keyof Several]: Record<Id, Load<Several[Name]>> };

/** All that the app knows of the cafés, and of the customer there. What is absent has never been asked for. */
export type Cafe = Loads &
  LoadsById & {
    /** The cafés that the customer has come across. */
    venues: Record<Id, CafeVenue>;
    checkedInVenue: Id | null;
  };

declare module '#/core/holders/createHolder' {
  interface Holders {
    cafe: Cafe;
  }
}

export const { useHolder: useCafe } = createHolder(
  'cafe',
  (): Cafe => ({
    categories: {},
    items: {},
    itemOptions: {},
    additions: {},
    venues: {},
    checkedInVenue: null,
  }),
);

// A name that isn't known yet leads into one of these only.
const loads = (): Loads => useCafe.getState();
const loadsById = (): LoadsById => useCafe.getState();

/** Loads one of these for all who show it. */
export const loadCafe = <Name extends keyof Single>(
  name: Name,
  ask: () => Promise<Single[Name] | null>,
  request?: RequestName,
) =>
  loadInto<Single[Name]>(
    {
      read: () => loads()[name] ?? notLoaded,
      show: (load) => useCafe.setState({ [name]: load }),
    },
    ask,
    request,
  );

export const loadOneOf = <Name extends keyof Several>(name: Name, id: Id, ask: () => Promise<Several[Name] | null>) =>
  loadInto<Several[Name]>(
    {
      read: () => loadsById()[name][id] ?? notLoaded,
      show: (load) => useCafe.setState((cafe) => ({ [name]: { ...cafe[name], [id]: load } })),
    },
    ask,
  );

export const isUnderWay = (load?: Load<unknown>) => load?.status === 'loading';

export const rememberVenues = (seen: CafeVenue[]) =>
  useCafe.setState(({ venues }) => ({
    venues: { ...venues, ...Object.fromEntries(seen.map((one) => [one.id, one])) },
  }));
