import type { FastifyInstance } from 'fastify';

/** Tells a caller its own public address. */
export function addAddressEcho(app: FastifyInstance) {
  app.get('/address-echo', ({ ip }) => ({ ip }));
}
