import type { FastifyInstance } from 'fastify';

/**
 * Replies name the sandbox's other hosts by "localhost". A phone reaches this machine under another name, so every
 * address in a text leaves with the name that the caller used.
 */
export function nameHostsAsCalled(host: FastifyInstance) {
  host.addHook('onSend', async ({ hostname }, _, payload) =>
    typeof payload === 'string' ? payload.replaceAll('//localhost:', `//${hostname}:`) : payload,
  );
}
