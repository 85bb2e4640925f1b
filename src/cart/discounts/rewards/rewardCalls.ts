import { useCartContext } from '#/cart/CartContext';
import { settle } from '#/cart/cartError';
import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';
import type { ApiResponse } from '#/core/http/apiResponse';
import { customerId } from '#/customer/customer';

type Call = Promise<ApiResponse<CommerceReply>>;

const isDone = async (call: Call) => (await settle(call)).data?.response?.success === true;

/** Each changes the order, shows it anew whatever the answer is, and gives whether it worked. */
async function change(call: Call) {
  const isChanged = await isDone(call);
  await useCartContext.getState().refreshCart({ isQuiet: !isChanged });
  return isChanged;
}

export const applyQFRewards = (balance: string, amount: string) =>
  change(
    commercePost('cart-checkout/applyRewardCoupon', {
      profileId: customerId(),
      availableReward: balance,
      rewardCouponCode: 'QFREWARD',
      rewardAmount: amount,
    }),
  );

export const removeQFRewards = () =>
  change(commercePost('cart-checkout/removeRewardCoupon', { profileId: customerId() }));
