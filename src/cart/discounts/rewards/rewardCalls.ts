import { useCartContext } from '#/cart/CartContext';
import { changeOrder } from '#/cart/operations/changeOrder';
import { type Outcome, problemOf } from '#/core/change';
import { commercePost } from '#/core/gateway/commercePost';
import { customerId } from '#/customer/customer';

/** Changes what rewards pay of the order. The caller tells when that fails. */
const change = (endpoint: string, hasRewards: boolean, wishes = {}) =>
  changeOrder(useCartContext, {
    send: () => commercePost(endpoint, { profileId: customerId(), ...wishes }),
    isMade: ({ summaryLoad, cartOrderSummary }) =>
      summaryLoad.status === 'loaded' ? (cartOrderSummary?.rewardsApplied !== 0) === hasRewards : undefined,
    onOutcome: () => {},
  });

/** What to tell when it wasn't done: `failure`, unless nobody knows. */
export const rewardProblem = (outcome: Outcome, failure: string) =>
  outcome.kind === 'refused' ? failure : problemOf(outcome);

export const applyQFRewards = (balance: string, amount: string) =>
  change('cart-checkout/applyRewardCoupon', true, {
    availableReward: balance,
    rewardCouponCode: 'QFREWARD',
    rewardAmount: amount,
  });

export const removeQFRewards = () => change('cart-checkout/removeRewardCoupon', false);
