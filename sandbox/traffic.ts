/*
 * Two hooks and two control routes work around the list `seen`. The first hook sets the
 * cross-origin headers and ends a preflight there, so that it reaches neither the second hook nor
 * a route. The second adds the request to the list, which a control route then reads through a
 * filter on the path.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { remember } from './memory';

export type SeenRequest = {
  method: string;
  path: string;
  query: unknown;
  headers: Record<string, unknown>;
  body: unknown;
  time: string;
};

const seen = remember<SeenRequest[]>(() => []);

const pathOf = (request: FastifyRequest) => request.url.split('?')[0] ?? '';

/** Answers browsers' preflights, and remembers every request. */
export function watchTraffic(app: FastifyInstance) {
  app.addHook('onRequest', async (request, reply) => {
    reply.header('Access-Control-Allow-Origin', '*');
    reply.header('Access-Control-Expose-Headers', 'AppMetadata, Retry-After');
    if (request.method !== 'OPTIONS') return;
    reply.header('Access-Control-Allow-Methods', 'GET, POST, PUT, PATCH, DELETE');
    // Each by its name: a star would leave out Authorization.
    reply.header('Access-Control-Allow-Headers', request.headers['access-control-request-headers'] ?? '');
    reply.header('Access-Control-Max-Age', '600');
    return reply.code(204).send();
  });

  // Fastify has parsed the body by now; in `onRequest` it would still be missing.
  app.addHook('preHandler', async (request) => {
    // Reading the list must not lengthen it.
    if (pathOf(request).startsWith('/__control')) return;
    const { method, query, headers, body } = request;
    seen.current.push({ method, path: pathOf(request), query, headers, body, time: new Date().toISOString() });
  });
}

export function addControl(app: FastifyInstance, resetState: () => void) {
  app.post('/__control/reset', () => {
    resetState();
    return { ok: true };
  });
  // The text may stand anywhere in the path: `?path=login` finds `/node/v3/profiles/login`.
  // Without it, everything is returned.
  app.get<{ Querystring: { path?: string } }>('/__control/requests', ({ query }) =>
    seen.current.filter(({ path }) => path.includes(query.path ?? '')),
  );
}
