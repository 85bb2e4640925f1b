/*
 * Applies reward dollars to the order and takes them back, both through one shared change to the
 * cart. A caller awaits the outcome and passes it to `rewardProblem` for the words to show.
 */
import { useCartContext } from '#/cart/CartContext';
import { changeOrder } from '#/cart/operations/changeOrder';
import { type Outcome, problemOf } from '#/core/change';
import { commercePost } from '#/core/gateway/commercePost';
import { AccountEndpoints } from '#/customer/account/accountEndpoints';
import { customerId } from '#/customer/customer';

/**
 * The profile's id is read when the request is sent, not when the change is set up.
 */
const applyMembershipRewards = (availableReward: string, rewardAmount: string) =>
  commercePost(AccountEndpoints.APPLY_REWARDS, {
    profileId: customerId(),
    availableReward,
    rewardCouponCode: 'QFREWARD',
    rewardAmount,
  });

const removeMembershipRewards = () => commercePost(AccountEndpoints.REMOVE_REWARDS, { profileId: customerId() });

/** Changes what rewards pay of the order. The caller tells when that fails. */
const change = (send: () => ReturnType<typeof removeMembershipRewards>, hasRewards: boolean) =>
  changeOrder(useCartContext, {
    send,
    // Without a loaded summary there is no answer yet. Once loaded, -5 confirms an application and
    // 0 confirms a removal; the size of the amount isn't compared.
    isMade: ({ summaryLoad, cartOrderSummary }) =>
      summaryLoad.status === 'loaded' ? (cartOrderSummary?.rewardsApplied !== 0) === hasRewards : undefined,
    // Left empty because callers handle the outcome themselves.
    onOutcome: () => {},
  });

/** What to tell when it wasn't done: `failure`, unless nobody knows. */
export const rewardProblem = (outcome: Outcome, failure: string) =>
  outcome.kind === 'refused' ? failure : problemOf(outcome);

export const applyQFRewards = (balance: string, amount: string) =>
  change(() => applyMembershipRewards(balance, amount), true);

export const removeQFRewards = () => change(removeMembershipRewards, false);
