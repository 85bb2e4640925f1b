import type { FastifyInstance } from 'fastify';
import { ports } from '../ports';

type Card = { os: string; membershipType: string; membershipNumber: string; expirationDate: string };

/** Member cards for the phone's wallet: the pass itself for an iPhone, else the address where the wallet gets it. */
export function addWalletPasses(backend: FastifyInstance) {
  backend.post<{ Body: Card }>('/v1/profiles/membershipWalletPass', ({ body }, reply) => {
    const { os, ...card } = body;
    if (!card.membershipNumber) return reply.code(400).send({ message: 'A pass needs a membership number.' });
    if (os === 'android') return { url: `http://localhost:${ports.site}/wallet?card=${card.membershipNumber}` };
    // An iPhone takes only what the shop has signed. This it would refuse.
    return reply.type('application/json').send(JSON.stringify(Buffer.from(JSON.stringify(card)).toString('base64')));
  });
}
