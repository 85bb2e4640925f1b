import { fetchFavoriteCommunitiesAction } from '#/community/categories/favorites';
import { fetchMyProfileAction, fetchProfileAction } from '#/community/members/members';
import type { ActionFunction } from '#/core/store/actions';
import { storeBackDoor } from '#/core/store/backDoor';
import { refreshAccount, refreshMembership } from '#/customer/account/accountRefresh';
import { type CustomerState, useCustomer } from '#/customer/customer';
import { loadWishLists } from '#/library/wishlists/WishListContext';
import { useOrder } from '#/orders/OrderContext';
import { useSavedCards } from '#/payment/savedCards';

/** The account knows that there is a membership before anybody tells what kind it is. */
export const isMember = ({ atgProfile }: CustomerState) =>
  Boolean(atgProfile?.membership?.qfMembership || atgProfile?.membership?.employee);

/** Asks for everything on the account's first page, in the order in which it is read. */
export async function loadPage() {
  const customer = useCustomer.getState();
  if (isMember(customer) && !customer.membership.data) await refreshMembership('customer');
  useOrder.getState().getUserOrderHistory();
  loadWishLists();
  storeBackDoor.dispatch(fetchUserAction());
  // The payment methods then open at once.
  useSavedCards.getState().load('nobody');
}

/** Loads who the customer is, at the shop and in the reading community, or how the community knows another member. */
export const fetchUserAction =
  (uid?: string): ActionFunction<Promise<unknown>> =>
  (dispatch) =>
    Promise.all(
      uid
        ? [dispatch(fetchProfileAction(uid)), dispatch(fetchFavoriteCommunitiesAction(uid))]
        : [dispatch(fetchMyProfileAction()), refreshAccount('page')],
    );
