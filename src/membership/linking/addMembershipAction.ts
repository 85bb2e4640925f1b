import { setUserMembership } from '#/account/userMembership';
import { useCartContext } from '#/cart/CartContext';
import { addMembership, DISCOUNTS_FORM } from '#/cart/calls/discountCalls';
import { isDropped, isUnanswered, refusalText, settle } from '#/cart/cartError';
import { addEvent } from '#/core/analytics/addEvent';
import { LL_MEMBERSHIP_DETAILS } from '#/core/analytics/events';
import { useFormContext } from '#/core/holders/forms';
import { storeBackDoor } from '#/core/store/backDoor';
import { validateClaimMembership } from '#/core/validation/validators';
import { fetchAtgAccountDetails } from '#/customer/account/accountRefresh';
import { normalizeUserMembership } from '#/customer/account/atgProfile';
import { customerId } from '#/customer/customer';
import { useMembershipContext } from '../MembershipContext';
import { membershipTypeOf } from '../membershipType';

/** Where the customer links a membership. */
export type MembershipSource = 'Cart' | 'Checkout' | 'Membership Drawer' | 'Account' | 'Stores';

/** What the gateway calls the field isn't what the customer reads. */
const REWORDED: Record<string, string> = {
  'Program Type field cannot be left blank': 'Membership Type field cannot be left blank',
};

const typeNow = () => membershipTypeOf(useMembershipContext.getState());

/** When the answer is lost, the account tells whether it has the card. */
async function hasChanged() {
  const former = typeNow();
  await fetchAtgAccountDetails();
  return typeNow() !== former;
}

/** Links a membership card to the account, and gives whether that worked. The discounts form learns why not. */
export async function addMembershipAction(membershipNumber: string, membershipType: string, source: MembershipSource) {
  const profileId = customerId() ?? '';
  const reply = await settle(addMembership(membershipNumber, membershipType, profileId));
  if (isDropped(reply)) return false;
  const judged = validateClaimMembership(reply);
  if (!judged.success && !(isUnanswered(reply) && (await hasChanged()))) {
    const text = refusalText(reply, judged);
    const [field, error] = judged.membershipError
      ? ['MembershipCode', judged.membershipError]
      : ['message', REWORDED[text] ?? text];
    useFormContext.getState().setformErrorMessagesAction(DISCOUNTS_FORM, field, error);
    return false;
  }
  const details = reply.data?.response;
  if (details) storeBackDoor.dispatch(setUserMembership({ membership: normalizeUserMembership(details) }));
  addEvent(LL_MEMBERSHIP_DETAILS, { membershipType, membershipNumber, source });
  await fetchAtgAccountDetails();
  // Members pay less.
  await useCartContext.getState().refreshCart({ isQuiet: true });
  return true;
}
