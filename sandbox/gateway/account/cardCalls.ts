import type { FastifyInstance } from 'fastify';
import { makeDefault } from '../../customers/addresses';
import { type CardForm, cardRecord, changeCard, keepCard, readCard } from '../../customers/cards';
import { done, formRefusal } from '../replies';

export const BAD_CARD = formRefusal('QF701', 'Please check your payment card and its billing address.');
export const UNKNOWN_CARD = formRefusal('QF702', 'This payment card is no longer saved on your account.');

type CardName = { creditCardNickName?: string };

/** The payment cards kept on an account. */
export function addCardCalls(account: FastifyInstance) {
  account.post('/ecom/my-account/v1/getCreditCardList', ({ customer }) =>
    done({ creditCardList: customer.cards.map(cardRecord) }),
  );

  account.post<{ Body: CardForm }>('/ecom/my-account/addCreditCardOnProfile', ({ body, customer }) => {
    const card = readCard(body);
    if (!card) return BAD_CARD;
    keepCard(customer, card);
    return done();
  });

  account.post<{ Body: CardName }>('/ecom/my-account/setCreditCardAsDefault', ({ body, customer }) => {
    const card = customer.cards.find(({ nickname }) => nickname === body.creditCardNickName);
    if (!card) return UNKNOWN_CARD;
    makeDefault(customer.cards, card);
    return done();
  });

  account.post<{ Body: CardName }>('/ecom/my-account/deletePaymentFromProfile', ({ body, customer }) => {
    customer.cards = customer.cards.filter(({ nickname }) => nickname !== body.creditCardNickName);
    return done();
  });

  account.post<{ Body: CardForm & { creditCardID?: string } }>(
    '/ecom/my-account/updatePaymentFromProfile',
    ({ body, customer }) => {
      const card = customer.cards.find(({ id }) => id === body.creditCardID);
      if (!card) return UNKNOWN_CARD;
      return changeCard(card, body) ? done() : BAD_CARD;
    },
  );
}
