import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { type CardForm, changeCard, keepCard, readCard } from '../../customers/cards';
import { done, formRefusal } from '../replies';

const INCOMPLETE = formRefusal('QF701', 'Please check your payment card and its billing address.');
const UNKNOWN_CARD = formRefusal('QF702', 'This payment card is no longer saved on your account.');

/** By which card an order is paid. */
export function addPaymentCalls(cart: FastifyInstance) {
  cart.post('/generatePaymentTransaction', () => done({ paymentTransactionId: randomUUID() }));

  cart.post<{ Body: CardForm }>('/v1/addBillingAddressAndCardDetails', ({ body, shopper: { order, customer } }) => {
    const card = readCard(body);
    if (!card) return INCOMPLETE;
    Object.assign(order, { card, isCardConfirmed: true });
    if (customer) keepCard(customer, card);
    return done();
  });

  cart.post<{ Body: CardForm & { cardNickName?: string } }>(
    '/editPaymentInfo',
    ({ body, shopper: { order, customer } }) => {
      const card = customer?.cards.find(({ nickname }) => nickname === body.cardNickName) ?? order.card;
      if (!card) return UNKNOWN_CARD;
      return changeCard(card, body) ? done() : INCOMPLETE;
    },
  );

  cart.post<{ Body: { cardNickName?: string } }>('/selectPayment', ({ body, shopper: { order, customer } }) => {
    const card = customer?.cards.find(({ nickname }) => nickname === body.cardNickName);
    if (!card) return UNKNOWN_CARD;
    Object.assign(order, { card, isCardConfirmed: false });
    return done();
  });

  // The answer is a text.
  cart.post('/isCvvRequired', ({ shopper: { order } }) => ({
    ...done(),
    cvvRequired: String(order.card !== null && !order.isCardConfirmed),
  }));

  cart.post('/ac', ({ shopper: { order } }) => {
    order.isCardConfirmed = true;
    return done();
  });
}
