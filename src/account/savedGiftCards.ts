/*
 * Adds a gift card to the signed-in customer's profile at the gateway, then brings the account
 * kept in the app up to date from the reply. Nothing is stored or reported unless the change is
 * judged done.
 */
import { addEvent } from '#/core/analytics/addEvent';
import { LL_GIFT_REDEEMED } from '#/core/analytics/events';
import { change } from '#/core/change';
import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';
import { judgeBySuccess } from '#/core/validation/validators';
import { keepAccount, refreshProfile } from '#/customer/account/accountRefresh';
import type { AtgUserDetails } from '#/customer/account/atgProfile';
import { useCustomer } from '#/customer/customer';

type AddedReply = CommerceReply<unknown, { userDetails: AtgUserDetails }>;

/** The gateway wants one, and doesn't look at it. */
const NO_BOT_TOKEN = 'app';

/** Keeps a gift card on the customer's account, and gives whether it is there. */
export async function addGiftCardToAccountAction(giftCardNumber: string, giftCardPin: string) {
  // Only the profile's id is required. Without a profile the empty object leaves both ids
  // undefined, and the next line gives false before any request is made.
  const { atgUserId: profileId, corvaneUserId: corvaneId } = useCustomer.getState().atgProfile ?? {};
  if (!profileId) return false;
  const card = { profileId, corvaneId, giftCardNumber, giftCardPin, recaptcha: NO_BOT_TOKEN };
  const outcome = await change(() => commercePost<AddedReply>('/gift-card/addGiftCardToProfile', card), {
    judge: judgeBySuccess,
    // Settles from the account itself whether the card arrived, by fetching the profile anew and
    // looking for the same number. If no profile comes back, the result is undefined rather than
    // false.
    hasHappened: async () =>
      (await refreshProfile('customer'))?.giftCards.some((saved) => saved.giftCardNumber === giftCardNumber),
  });
  if (outcome.kind !== 'done') return false;
  keepAccount(outcome.data?.response?.userDetails);
  // Analytics gets the last four characters alone: '12345678' is reported as '5678'.
  addEvent(LL_GIFT_REDEEMED, { giftCardNumber: giftCardNumber.slice(-4) });
  return true;
}
