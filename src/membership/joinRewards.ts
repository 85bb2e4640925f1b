import { commercePost } from '#/core/gateway/commercePost';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { fetchAtgAccountDetails } from '#/customer/account/accountRefresh';
import { useMembershipContext } from './MembershipContext';
import { membershipTypeOf } from './membershipType';

/** The product that the rewards programme is sold as. It costs nothing. */
const JOIN_REWARD_EAN = '9780594080848';

/** Programmes by their codes at the gateway. */
const MEMBER_TERM_TYPE = { reward: '19', legacyReward: '17' };

const typeNow = () => membershipTypeOf(useMembershipContext.getState());

/** Makes the customer a member of the rewards programme. Whether they are one now; never fails. */
export async function joinRewards() {
  const { ok } = await commercePost('/memberships/memberInstantPurchase', {
    membershipEAN: JOIN_REWARD_EAN,
    memberTermType: typeNow() === 'legacy' ? MEMBER_TERM_TYPE.legacyReward : MEMBER_TERM_TYPE.reward,
  }).catch(getStandardFailureAPIResponse);
  // A reply may get lost, and who has joined elsewhere is refused: then the account tells.
  await fetchAtgAccountDetails();
  return ok || ['rewards', 'legacyRewards'].includes(typeNow());
}

/** Has the customer invited to the premium membership by e-mail. */
export const sendJoinPremiumEmail = (email: string, customerName: string) =>
  commercePost('/memberships/jpe', { email, customerName });
