import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';
import { answerOf } from '#/core/load';
import { judgeBySuccess } from '#/core/validation/validators';
import { AccountEndpoints } from '#/customer/account/accountEndpoints';
import { useCustomer } from '#/customer/customer';
import type { TypedGiftCard } from './GiftCardField';
import { NO_BOT_TOKEN } from './savedGiftCards';

/** What is left on a card, as the gateway writes it. */
export type GiftCardBalance = { giftCardNumber: string; remainingBalance: string | number };

type BalanceReply = CommerceReply<unknown, { giftCardInfo: GiftCardBalance }>;

type Answer =
  | { balance: GiftCardBalance }
  /** The card is unknown, or the PIN isn't its own. */
  | { refusal: string }
  | 'none';

/** Asks for what is left on a gift card. Guests may ask, too. */
export async function checkGiftCardBalance({ number, pin }: TypedGiftCard): Promise<Answer> {
  const { atgUserId: profileId, corvaneUserId: corvaneId } = useCustomer.getState().atgProfile ?? {};
  const card = { giftCardNumber: number, giftCardPin: pin, recaptcha: NO_BOT_TOKEN };
  const reply = await answerOf(() =>
    commercePost<BalanceReply>(AccountEndpoints.CHECK_GIFT_CARD_BALANCE, { profileId, corvaneId, ...card }),
  );
  if (!reply) return 'none';
  const { success, errorMessage } = judgeBySuccess(reply);
  const balance = reply.data?.response?.giftCardInfo;
  if (success && balance) return { balance };
  return errorMessage && !errorMessage.includes(TIMED_OUT) ? { refusal: errorMessage } : 'none';
}

/** The gateway refuses the card when it gets no answer itself, and gives this for the reason. */
const TIMED_OUT = 'Read timed out';
