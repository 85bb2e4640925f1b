import type { FastifyInstance } from 'fastify';
import { type CardForm, cardRecord, changeCard, keepCard, readCard } from '../../customers/cards';
import { done, formRefusal, refusal } from '../replies';

const INCOMPLETE = formRefusal('QF701', 'Please check your payment card and its billing address.');
const UNKNOWN_CARD = refusal('QF702', 'This payment card is no longer saved on your account.');

type CardName = { creditCardNickName?: string };

/** The payment cards kept on an account. */
export function addCardCalls(account: FastifyInstance) {
  account.post('/ecom/my-account/v1/getCreditCardList', ({ customer }) =>
    done({ creditCardList: customer.cards.map(cardRecord) }),
  );

  account.post<{ Body: CardForm }>('/ecom/my-account/addCreditCardOnProfile', ({ body, customer }) => {
    const card = readCard(body);
    if (!card) return INCOMPLETE;
    keepCard(customer, card);
    return done();
  });

  account.post<{ Body: CardName }>('/ecom/my-account/setCreditCardAsDefault', ({ body, customer }) => {
    const isChosen = (nickname: string) => nickname === body.creditCardNickName;
    if (!customer.cards.some(({ nickname }) => isChosen(nickname))) return UNKNOWN_CARD;
    customer.cards = customer.cards.map((card) => ({ ...card, isDefault: isChosen(card.nickname) }));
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
      return changeCard(card, body) ? done() : INCOMPLETE;
    },
  );
}
