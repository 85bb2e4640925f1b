import { readList } from '#/core/http/records';
import { accountEmailSelector } from '#/customer/selectors';
import { ravidedodPaymentApiRequest, spreedlyApiRequest } from '../services';
import type { Id } from '../wire';
import { type CafePaymentCard, paymentCardNormalizer, type RawCard } from './cardRecord';

/** A card as the customer types it. It goes to the vault and nowhere else. */
export type TypedCard = {
  nickname: string;
  /** As it stands on the card. */
  name: string;
  cardNumber: string;
  cardCvc: string;
  month: string;
  year: string;
  address1: string;
  address2: string;
  postalCode: string;
  state: string;
  country: string;
};

/** The vault keeps the cards of many businesses, each under a key of its own. */
export async function getSpreedlyEnvironmentKey() {
  const { data } = await ravidedodPaymentApiRequest<{ data?: { spreedly_environment_key?: string } }>({
    method: 'GET',
    endpoint: '/config',
  });
  return data?.data?.spreedly_environment_key;
}

type VaultReply = {
  transaction?: { payment_method?: { token?: string } };
  errors?: { attribute?: string; message?: string }[];
};

/** Has the vault keep a card, of which everybody else only learns a token. */
export const tokenizePaymentCard = (environmentKey: string, card: TypedCard) =>
  spreedlyApiRequest<VaultReply>({
    method: 'POST',
    endpoint: '/v1/payment_methods.json',
    params: { environment_key: environmentKey },
    data: {
      payment_method: {
        credit_card: {
          email: accountEmailSelector(),
          full_name: card.name,
          number: card.cardNumber,
          verification_value: card.cardCvc,
          month: card.month,
          year: card.year,
          shipping_address1: card.address1,
          shipping_address2: card.address2,
          shipping_state: card.state,
          shipping_zip: card.postalCode,
          shipping_country: card.country,
        },
      },
    },
  });

/** Null when they can't be had. */
export async function getPaymentCards(): Promise<CafePaymentCard[] | null> {
  const { ok, data } = await ravidedodPaymentApiRequest<{ data?: { cards?: RawCard[] } }>({
    method: 'GET',
    endpoint: '/cards',
  });
  return ok ? readList(data?.data?.cards, paymentCardNormalizer) : null;
}

export const addPaymentCard = (nickname: string, token: string) =>
  ravidedodPaymentApiRequest<{ data?: RawCard }>({
    method: 'POST',
    endpoint: '/cards',
    data: { card: { display_name: nickname, token } },
  });

export const ravidedodDeletePaymentCard = (cardId: Id) =>
  ravidedodPaymentApiRequest({ method: 'DELETE', endpoint: `/cards/${encodeURIComponent(cardId)}` });
