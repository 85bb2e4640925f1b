import { needed } from '#/core/http/records';
import type { Id } from '../wire';

/** A card that the café's payment service keeps. */
export type CafePaymentCard = {
  id: Id;
  /** The vault's name for it. */
  token?: string;
  lastFourDigits?: string;
  expiryDate?: string;
  nickname?: string;
  type?: string;
  /** It is there for one order only. */
  temp?: true;
};

export type RawCard = {
  uuid: Id;
  token?: string;
  last_four?: string;
  expiration_date?: string;
  display_name?: string;
  card_type?: string;
};

export const paymentCardNormalizer = (card: RawCard): CafePaymentCard => ({
  id: needed(card.uuid),
  token: card.token,
  lastFourDigits: card.last_four,
  expiryDate: card.expiration_date,
  nickname: card.display_name,
  type: card.card_type,
});
