import type { FastifyInstance } from 'fastify';
import { guestByToken } from './guests';
import { placeOrder } from './orders';
import { takeFromStock, tooMany } from './stock';
import { isDeclined } from './vault';
import { takesNoOrders, venueById } from './venues';

type Submission = { sessionToken?: string; paymentToken?: string; atgUid?: string };

/** The profile backend sends the cart to the kitchen, and the bill to the card. */
export function addOrderSubmission(backend: FastifyInstance) {
  backend.post<{ Body: Submission }>('/v1/cafe/order', ({ body }, reply) => {
    const refuse = (errorCode: string, message: unknown) => reply.code(422).send({ errorCode, message });
    const guest = guestByToken(body.sessionToken);
    if (!guest || body.atgUid !== guest.customer.id) return reply.code(401).send({ message: 'Please sign in again.' });

    const venue = venueById(guest.venueId ?? '');
    if (!venue || guest.lines.length === 0) return refuse('EMPTY_CART', 'There is nothing in your cart.');
    if (takesNoOrders(venue)) return refuse('RAVIDEDOD_ERROR', {});
    const missing = tooMany(guest.lines);
    if (missing.length > 0) {
      return refuse('RAVIDEDOD_ERROR', { errors: { items: missing.map((name) => `${name} is out of stock`) } });
    }
    const card = guest.cards.find(({ uuid }) => uuid === body.paymentToken);
    if (!card || isDeclined(card.token)) return refuse('CARD_DECLINED', 'Your card was declined.');

    takeFromStock(guest.lines);
    return { orderId: placeOrder(guest).id };
  });
}
