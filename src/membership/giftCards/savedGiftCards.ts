import { addEvent } from '#/core/analytics/addEvent';
import { LL_GIFT_REDEEMED } from '#/core/analytics/events';
import { change, NOT_ARRIVED, type Outcome, problemOf } from '#/core/change';
import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';
import { useFormContext } from '#/core/holders/forms';
import type { ApiResponse } from '#/core/http/apiResponse';
import { Constant } from '#/core/validation/constant';
import { judgeBySuccess } from '#/core/validation/validators';
import { AccountEndpoints } from '#/customer/account/accountEndpoints';
import { keepAccount, refreshProfile } from '#/customer/account/accountRefresh';
import type { AtgGiftCard, AtgProfile, AtgUserDetails } from '#/customer/account/atgProfile';
import { customerId, useCustomer } from '#/customer/customer';

/** The form that adds a card to the account. Both of its fields show what is wrong with the card. */
export const GIFT_CARD_FORM = 'GiftCartForm';
export const GIFT_CARD_FIELD = 'GiftCardAddActionAccount';

/** The gateway wants one with each typed card, and doesn't look at it. */
export const NO_BOT_TOKEN = 'app';

/** The gateway's code for a number that it doesn't know, or a PIN that doesn't belong to it. */
const NO_SUCH_CARD = 'QF142';

type AccountReply = CommerceReply<unknown, { userDetails: AtgUserDetails }>;
type TypedCard = { profileId: string; corvaneId?: string; giftCardNumber: string; giftCardPin: string };

const profileAddGiftCard = (card: TypedCard) =>
  commercePost<AccountReply>(AccountEndpoints.ADD_GIFT_CARD, { ...card, recaptcha: NO_BOT_TOKEN });

const profileRemoveGiftCard = (profileId: string | undefined, id: string) =>
  commercePost<AccountReply>(AccountEndpoints.REMOVE_GIFT_CARD, { profileId, id });

/** Redeems a gift card for the customer's account, and gives whether it is there. The form learns why not. */
export async function addGiftCardToAccountAction(giftCardNumber: string, giftCardPin: string) {
  const isKept = await keepGiftCard(giftCardNumber, giftCardPin);
  if (isKept) addEvent(LL_GIFT_REDEEMED, { giftCardNumber: giftCardNumber.slice(-4) });
  return isKept;
}

/** The same for a card that has been redeemed already, for an order. */
export async function keepGiftCard(giftCardNumber: string, giftCardPin: string) {
  const { atgUserId: profileId, corvaneUserId: corvaneId } = useCustomer.getState().atgProfile ?? {};
  if (!profileId) return false;
  const outcome = await changeCards({
    name: `add ${giftCardNumber}`,
    send: () => profileAddGiftCard({ profileId, corvaneId, giftCardNumber, giftCardPin }),
    isMade: ({ giftCards }) => giftCards.some((saved) => saved.giftCardNumber === giftCardNumber),
  });
  if (outcome.kind === 'done') return true;
  const isUnknown = outcome.kind === 'refused' && outcome.code === NO_SUCH_CARD;
  const problem = isUnknown ? Constant.RedeemGiftCardError : problemOf(outcome);
  // Nobody shall look for a mistake in a number at which the gateway hasn't looked.
  const isJudged = outcome.kind === 'refused' && outcome.code !== NOT_ARRIVED;
  const place = isJudged ? GIFT_CARD_FIELD : 'message';
  if (problem) useFormContext.getState().setformErrorMessagesAction(GIFT_CARD_FORM, place, problem);
  return false;
}

/** Takes a gift card off the account; its value stays. Gives the reason when that fails. */
export async function removeGiftCardFromAccountAction({ atgGiftCardId, giftCardId }: AtgGiftCard) {
  const outcome = await changeCards({
    name: `remove ${giftCardId}`,
    send: () => profileRemoveGiftCard(atgGiftCardId || customerId(), giftCardId),
    isMade: ({ giftCards }) => giftCards.every((saved) => saved.giftCardId !== giftCardId),
  });
  return problemOf(outcome);
}

type CardsChange = {
  name: string;
  send: () => Promise<ApiResponse<AccountReply>>;
  /** Whether the account shows the change. */
  isMade: (profile: AtgProfile) => boolean;
};

/** Changes the cards of the account, which is up to date when this ends. */
async function changeCards({ name, send, isMade }: CardsChange): Promise<Outcome<AccountReply>> {
  const outcome = await change(send, {
    judge: judgeBySuccess,
    once: `gift card: ${name}`,
    async hasHappened() {
      const profile = await refreshProfile('customer');
      return profile ? isMade(profile) : undefined;
    },
  });
  if (outcome.kind !== 'done') return outcome;
  keepAccount(outcome.data?.response?.userDetails);
  const { atgProfile } = useCustomer.getState();
  if (atgProfile && !isMade(atgProfile)) await refreshProfile('customer');
  return outcome;
}
