import { randomUUID } from 'node:crypto';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { type Guest, guestByToken } from './guests';
import { cardInVault, ENVIRONMENT_KEY } from './vault';

type NewCard = { card?: { display_name?: string; token?: string } };

/** Keeps the customer's cards, of which it knows no more than the vault's token. */
export async function paymentService(service: FastifyInstance) {
  const guestOf = ({ headers }: FastifyRequest) => guestByToken(headers.authorization) as Guest;

  service.addHook('preHandler', async ({ headers }, reply) => {
    if (!guestByToken(headers.authorization)) return reply.code(401).send({ message: 'Please sign in again.' });
  });

  service.get('/config', () => ({ data: { spreedly_environment_key: ENVIRONMENT_KEY } }));
  service.get('/cards', (request) => ({ data: { cards: guestOf(request).cards } }));
  service.post<{ Body: NewCard }>('/cards', (request, reply) => {
    const { display_name = '', token = '' } = request.body.card ?? {};
    const card = cardInVault(token);
    if (!card) return reply.code(422).send({ message: 'The vault knows no such card.' });
    const saved = { uuid: randomUUID(), token, display_name, ...card };
    guestOf(request).cards.push(saved);
    return { data: saved };
  });
  service.delete<{ Params: { uuid: string } }>('/cards/:uuid', (request, reply) => {
    const guest = guestOf(request);
    guest.cards = guest.cards.filter(({ uuid }) => uuid !== request.params.uuid);
    return reply.code(204).send();
  });
}
