import { addEvent } from '#/core/analytics/addEvent';
import { LL_GIFT_REDEEMED } from '#/core/analytics/events';
import { whileCustomerStays } from '#/core/customer';
import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { type AtgUserDetails, normalizeAtgUserDetails } from '#/customer/account/atgProfile';
import { useCustomer } from '#/customer/customer';

/** The gateway wants one, and doesn't look at it. */
const NO_BOT_TOKEN = 'app';

/** Keeps a gift card on the customer's account, and gives whether that worked. */
export async function addGiftCardToAccountAction(giftCardNumber: string, giftCardPin: string) {
  const { atgUserId: profileId, corvaneUserId: corvaneId } = useCustomer.getState().atgProfile ?? {};
  if (!profileId) return false;
  const call = commercePost<CommerceReply<unknown, { userDetails: AtgUserDetails }>>(
    '/gift-card/addGiftCardToProfile',
    {
      profileId,
      corvaneId,
      giftCardNumber,
      giftCardPin,
      recaptcha: NO_BOT_TOKEN,
    },
  );
  const { data } = await whileCustomerStays(call.catch(getStandardFailureAPIResponse), getStandardFailureAPIResponse);
  const { success = false, userDetails } = data?.response ?? {};
  if (!success || !userDetails) return success;
  useCustomer.setState({ atgProfile: normalizeAtgUserDetails(userDetails) });
  addEvent(LL_GIFT_REDEEMED, { giftCardNumber: giftCardNumber.slice(-4) });
  return true;
}
