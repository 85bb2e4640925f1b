import { useCartContext } from '#/cart/CartContext';
import { changeOrder } from '#/cart/operations/changeOrder';
import { commercePost } from '#/core/gateway/commercePost';
import { customerId } from '#/customer/customer';

/** Changes what rewards pay of the order, and gives whether that worked. The caller tells when it didn't. */
async function change(endpoint: string, hasRewards: boolean, wishes = {}) {
  const { kind } = await changeOrder(useCartContext, {
    send: () => commercePost(endpoint, { profileId: customerId(), ...wishes }),
    isMade: ({ summaryLoad, cartOrderSummary }) =>
      summaryLoad.status === 'loaded' ? (cartOrderSummary?.rewardsApplied !== 0) === hasRewards : undefined,
    onOutcome: () => {},
  });
  return kind === 'done';
}

export const applyQFRewards = (balance: string, amount: string) =>
  change('cart-checkout/applyRewardCoupon', true, {
    availableReward: balance,
    rewardCouponCode: 'QFREWARD',
    rewardAmount: amount,
  });

export const removeQFRewards = () => change('cart-checkout/removeRewardCoupon', false);
