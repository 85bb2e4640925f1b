/*
 * Lists, adds and removes the cards of the guest who calls, and hands out the key that the vault
 * asks for. A card has to be in the vault first, because its token is all that a caller can add it
 * by.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { admitGuests } from './guests';
import { cardInVault, ENVIRONMENT_KEY } from './vault';

type NewCard = { card?: { display_name?: string; token?: string } };

/** Keeps the customer's cards, of which it knows no more than the vault's token. */
export async function paymentService(service: FastifyInstance) {
  admitGuests(service, { message: 'Please sign in again.' });

  service.get('/config', () => ({ data: { spreedly_environment_key: ENVIRONMENT_KEY } }));
  service.get('/cards', ({ guest }) => ({ data: { cards: guest.cards } }));
  service.post<{ Body: NewCard }>('/cards', ({ body, guest }, reply) => {
    const { display_name = '', token = '' } = body.card ?? {};
    const card = cardInVault(token);
    if (!card) return reply.code(422).send({ message: 'The vault knows no such card.' });
    // The uuid is new each time, so one token added twice makes two cards that can be removed
    // separately.
    const saved = { uuid: randomUUID(), token, display_name, ...card };
    guest.cards.push(saved);
    return { data: saved };
  });
  service.delete<{ Params: { uuid: string } }>('/cards/:uuid', ({ params, guest }, reply) => {
    // An unknown uuid removes nothing and gets the same 204.
    guest.cards = guest.cards.filter(({ uuid }) => uuid !== params.uuid);
    return reply.code(204).send();
  });
}
