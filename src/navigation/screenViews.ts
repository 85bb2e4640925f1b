/*
 * Turns the leaving of a screen into an analytics event. The navigation service calls it on a
 * change of route with the route that was left, its parameters and the time spent there. A table
 * keyed by route decides which screens count and which extra fields their events carry, and the
 * result goes to the store as an action.
 */
import { addEventAction } from '#/core/analytics/addEvent';
import { storeBackDoor } from '#/core/store/backDoor';
import { Routes } from './routes';

type ScreenView = { event: string; source?: string; hasMembershipType?: boolean };

/** The analytics event of each screen that is counted, sent when the customer leaves it. */
const screenViews: Record<string, ScreenView> = {
  [Routes.HOME__MAIN]: { event: 'Home Viewed' },
  [Routes.MY_QF__SEARCH_STORE]: { event: 'Stores Viewed' },
  [Routes.CART__MAIN]: { event: 'Cart Viewed' },
  [Routes.SEARCH__MAIN]: { event: 'Search Viewed', source: 'Home' },
  [Routes.CAFE__MAIN]: { event: 'Cafe Viewed', hasMembershipType: true },
  [Routes.PROFILE__MAIN]: { event: 'Profile Viewed' },
  [Routes.WISHLIST__MY_LISTS]: { event: 'WishList Viewed', source: 'Account' },
  [Routes.PROFILE__MY_PROFILE]: { event: 'My Account Viewed' },
  [Routes.ACCOUNT_SETTINGS]: { event: 'Account Setting Viewed' },
  [Routes.ACCOUNT_PAYMENT_METHODS]: { event: 'Payment Methods Viewed' },
  [Routes.PROFILE__ADDRESS_BOOK]: { event: 'Address Book Viewed' },
  [Routes.ACCOUNT__GIFT_CARDS]: { event: 'Gift Cards Viewed' },
  [Routes.ACCOUNT__MEMBERSHIP]: { event: 'Membership & Rewards Viewed' },
  [Routes.PDP__READ_LIST_REVIEWS]: { event: 'Review Page Viewed' },
  [Routes.HOME__CATEGORIES]: { event: 'Browse Menu Viewed' },
};

/** Reports that the customer leaves a screen that they have had before them for so long. */
export function reportScreenView(route: string, params: { membershipType?: string } | undefined, ms: number) {
  // Routes outside the table end here, as does the empty route name that the service holds before
  // the first screen.
  const view = screenViews[route];
  if (!view) return;
  const { event, source, hasMembershipType } = view;
  // Both must hold: the table allows the field and the screen was opened with a value.
  const membershipType = hasMembershipType && params?.membershipType;
  // Seconds are rounded down, so 1999 ms counts as 1. Spreading an undefined source or membership
  // type adds no key at all.
  storeBackDoor.dispatch(
    addEventAction(event, {
      timeSpentInSeconds: Math.floor(ms / 1000),
      ...(source && { source }),
      ...(membershipType && { membershipType }),
    }),
  );
}
