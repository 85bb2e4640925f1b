import { change } from '#/core/change';
import { commercePost } from '#/core/gateway/commercePost';
import { outdate } from '#/core/load';
import { membershipPlace } from '#/customer/customer';
import { useMembershipContext } from './MembershipContext';
import { loadMembershipType } from './membershipType';

/** The product that the rewards programme is sold as. It costs nothing. */
const JOIN_REWARD_EAN = '9780594080848';

/** Programmes by their codes at the gateway. */
const MEMBER_TERM_TYPE = { reward: '19', legacyReward: '17' };

/** Makes the customer a member of the rewards programme. Whether they are one now; never fails. */
export async function joinRewards() {
  const isFormerMember = useMembershipContext.getState().membershipType === 'legacy';
  const outcome = await change(() =>
    commercePost('/memberships/memberInstantPurchase', {
      membershipEAN: JOIN_REWARD_EAN,
      memberTermType: isFormerMember ? MEMBER_TERM_TYPE.legacyReward : MEMBER_TERM_TYPE.reward,
    }),
  );
  if (outcome.kind === 'dropped') return false;
  if (outcome.kind !== 'refused') outdate(membershipPlace);
  // Who has joined elsewhere is refused, and is a member all the same.
  const type = await loadMembershipType();
  return outcome.kind === 'done' || type === 'rewards' || type === 'legacyRewards';
}

/** Has the customer invited to the premium membership by e-mail. @public */
export const sendJoinPremiumEmail = (email: string, customerName: string) =>
  commercePost('/memberships/jpe', { email, customerName });
