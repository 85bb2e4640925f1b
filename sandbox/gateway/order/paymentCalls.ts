/*
 * Records which card pays for an order and whether its security code is still needed. Entering a
 * card in full marks it as confirmed, while choosing a saved one clears that mark until a later
 * call sets it or the purchase checks the code. `isCardConfirmed` on the order carries this state
 * between the calls.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { type CardForm, changeCard, keepCard, readCard } from '../../customers/cards';
import type { Order } from '../../orders/order';
import { placedOrderByAnyId } from '../../orders/placedOrders';
import { cardRefusal, UNKNOWN_CARD } from '../account/cardCalls';
import { done } from '../replies';

type PaidOrder = { isPostOrder?: boolean; orderId?: string };

/**
 * Falls back to the open order when the request is not about a placed one, or when the id given
 * finds none.
 */
const paidOrder = (open: Order, { isPostOrder, orderId = '' }: PaidOrder) =>
  (isPostOrder && placedOrderByAnyId(orderId)?.order) || open;

/** By which card an order is paid. */
export function addPaymentCalls(cart: FastifyInstance) {
  cart.post('/generatePaymentTransaction', () => done({ paymentTransactionId: randomUUID() }));

  cart.post<{ Body: CardForm & { email?: string } }>(
    '/v1/addBillingAddressAndCardDetails',
    ({ body, shopper: { order, customer } }) => {
      const card = readCard(body, customer?.cards);
      if ('code' in card) return cardRefusal(card);
      // Reached only with a readable card, so a refusal leaves the old one in place. The order
      // keeps its email address if none is sent.
      Object.assign(order, { card, isCardConfirmed: true, email: body.email ?? order.email });
      if (customer) keepCard(customer, card);
      return done();
    },
  );

  cart.post<{ Body: CardForm & { cardNickName?: string } }>(
    '/editPaymentInfo',
    ({ body, shopper: { order, customer } }) => {
      // A saved card with that nickname comes first; otherwise the order's own card is edited,
      // which is how a guest can correct theirs.
      const card = customer?.cards.find(({ nickname }) => nickname === body.cardNickName) ?? order.card;
      if (!card) return UNKNOWN_CARD;
      const wrong = changeCard(card, body);
      return wrong ? cardRefusal(wrong) : done();
    },
  );

  cart.post<{ Body: { cardNickName?: string } }>('/selectPayment', ({ body, shopper: { order, customer } }) => {
    const card = customer?.cards.find(({ nickname }) => nickname === body.cardNickName);
    if (!card) return UNKNOWN_CARD;
    // From here `/isCvvRequired` answers 'true' for this order.
    Object.assign(order, { card, isCardConfirmed: false });
    return done();
  });

  // The answer is a text.
  cart.post<{ Body: PaidOrder }>('/isCvvRequired', ({ body, shopper }) => {
    const order = paidOrder(shopper.order, body);
    // An order without a card needs no code, so the answer is 'false'.
    return { ...done(), cvvRequired: String(order.card !== null && !order.isCardConfirmed) };
  });

  cart.post<{ Body: PaidOrder }>('/ac', ({ body, shopper }) => {
    // Afterwards `/isCvvRequired` answers 'false' for the same order.
    paidOrder(shopper.order, body).isCardConfirmed = true;
    return done();
  });
}
