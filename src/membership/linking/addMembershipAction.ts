import { useCartContext } from '#/cart/CartContext';
import { addMembership, DISCOUNTS_FORM } from '#/cart/calls/discountCalls';
import { addEvent } from '#/core/analytics/addEvent';
import { LL_MEMBERSHIP_DETAILS } from '#/core/analytics/events';
import { change, problemOf } from '#/core/change';
import { atForm } from '#/core/holders/forms';
import { outdate } from '#/core/load';
import { storeBackDoor } from '#/core/store/backDoor';
import { fetchAtgAccountDetails } from '#/customer/account/accountRefresh';
import { normalizeUserMembership } from '#/customer/account/atgProfile';
import { customerId, membershipPlace } from '#/customer/customer';
import { useMembershipContext } from '../MembershipContext';
import { loadMembershipType } from '../membershipType';
import { setUserMembership } from '../userMembership';

/** Where the customer links a membership. */
export type MembershipSource = 'Cart' | 'Checkout' | 'Membership Drawer' | 'Account' | 'Stores';

/** What the gateway calls the field isn't what the customer reads. */
const REWORDED: Record<string, string> = {
  'Program Type field cannot be left blank': 'Membership Type field cannot be left blank',
};

/** The gateway's code for a number that it doesn't know. */
const NO_SUCH_NUMBER = 'QF065';

/** Links a membership card to the account, and gives whether that worked. The discounts form learns why not, or `tell`. */
export async function addMembershipAction(
  membershipNumber: string,
  membershipType: string,
  source: MembershipSource,
  tell = atForm(DISCOUNTS_FORM),
) {
  const former = useMembershipContext.getState().membershipType;
  const outcome = await change(() => addMembership(membershipNumber, membershipType, customerId() ?? ''), {
    hasHappened: async () => {
      const type = await loadMembershipType();
      return type && type !== former;
    },
  });
  if (outcome.kind !== 'done') {
    const field = outcome.kind === 'refused' && outcome.code === NO_SUCH_NUMBER ? 'MembershipCode' : 'message';
    const problem = problemOf(outcome, 'Something went wrong');
    if (problem) tell(REWORDED[problem] ?? problem, field);
    return false;
  }
  const details = outcome.data?.response;
  if (details) storeBackDoor.dispatch(setUserMembership({ membership: normalizeUserMembership(details) }));
  addEvent(LL_MEMBERSHIP_DETAILS, { membershipType, membershipNumber, source });
  outdate(membershipPlace);
  await fetchAtgAccountDetails();
  // Members pay less.
  await useCartContext.getState().refreshCart({ isQuiet: true });
  return true;
}
