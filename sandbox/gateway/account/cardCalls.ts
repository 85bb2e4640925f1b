/*
 * Manages the saved payment cards of the signed-in customer. Choosing the default and deleting go
 * by nickname, while an update goes by the card's id. Deleting also reaches into the shopper's
 * current order, which may be set to pay with that card. The rules for a card's fields lie in the
 * card helpers, whose refusals become replies here.
 */
import type { FastifyInstance } from 'fastify';
import { makeDefault } from '../../customers/addresses';
import { type CardForm, cardRecord, changeCard, keepCard, readCard } from '../../customers/cards';
import type { Refusal } from '../../customers/checks';
import { done, formRefusal, refusal } from '../replies';

/** What the gateway has against a card. */
export const cardRefusal = ({ code, message }: Refusal) => formRefusal(code, message);
export const UNKNOWN_CARD = formRefusal('QF702', 'This payment card is no longer saved on your account.');

type CardName = { creditCardNickName?: string };

/** The payment cards kept on an account. */
export function addCardCalls(account: FastifyInstance) {
  account.post('/ecom/my-account/v1/getCreditCardList', ({ customer }) =>
    done({ creditCardList: customer.cards.map(cardRecord) }),
  );

  account.post<{ Body: CardForm }>('/ecom/my-account/addCreditCardOnProfile', ({ body, customer }) => {
    // The result is either a card or a refusal, told apart by the field "code", so a card must not
    // get a field of that name.
    const card = readCard(body, customer.cards);
    // The account's form has a text for the whole of it, not for each field.
    if ('code' in card) return refusal(card.code, card.message);
    keepCard(customer, card);
    return done();
  });

  account.post<{ Body: CardName }>('/ecom/my-account/setCreditCardAsDefault', ({ body, customer }) => {
    const card = customer.cards.find(({ nickname }) => nickname === body.creditCardNickName);
    if (!card) return UNKNOWN_CARD;
    makeDefault(customer.cards, card);
    return done();
  });

  account.post<{ Body: CardName }>(
    '/ecom/my-account/deletePaymentFromProfile',
    ({ body, customer, shopper: { order } }) => {
      customer.cards = customer.cards.filter(({ nickname }) => nickname !== body.creditCardNickName);
      // Filtering the account's cards leaves the order as it is, so a deleted card would stay
      // chosen there. The confirmation belongs to that card and goes with it.
      if (order.card?.nickname === body.creditCardNickName)
        Object.assign(order, { card: null, isCardConfirmed: false });
      return done();
    },
  );

  account.post<{ Body: CardForm & { creditCardID?: string } }>(
    '/ecom/my-account/updatePaymentFromProfile',
    ({ body, customer }) => {
      const card = customer.cards.find(({ id }) => id === body.creditCardID);
      if (!card) return UNKNOWN_CARD;
      // A result here is the reason why the change was refused; no result means success.
      const wrong = changeCard(card, body);
      return wrong ? refusal(wrong.code, wrong.message) : done();
    },
  );
}
