import { setTimeout as sleep } from 'node:timers/promises';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';

/** A misbehaviour asked for through the control address. */
type Fault = {
  /** Hits every request whose path contains this. */
  path: string;
  /** How often it hits; absent means until the next reset. */
  times?: number;
  delayMs?: number;
  /** 0 drops the connection. Absent, the real reply comes, after the delay. */
  status?: number;
  headers?: Record<string, string>;
  body?: unknown;
};

export type SeenRequest = {
  method: string;
  path: string;
  query: unknown;
  headers: Record<string, unknown>;
  body: unknown;
  time: string;
};

const faults: Fault[] = [];
const seen: SeenRequest[] = [];

export function resetTraffic() {
  faults.length = 0;
  seen.length = 0;
}

const pathOf = (request: FastifyRequest) => request.url.split('?')[0] ?? '';

/** Answers browsers' preflights, remembers every request, and misbehaves when told to. */
export function watchTraffic(app: FastifyInstance) {
  app.addHook('onRequest', async (request, reply) => {
    reply.header('Access-Control-Allow-Origin', '*');
    reply.header('Access-Control-Expose-Headers', 'AppMetadata');
    if (request.method !== 'OPTIONS') return;
    reply.header('Access-Control-Allow-Methods', 'GET, POST, PUT, PATCH, DELETE');
    // Each by its name: a star would leave out Authorization.
    reply.header('Access-Control-Allow-Headers', request.headers['access-control-request-headers'] ?? '');
    reply.header('Access-Control-Max-Age', '600');
    return reply.code(204).send();
  });

  app.addHook('preHandler', async (request, reply) => {
    if (pathOf(request).startsWith('/__control')) return;
    const { method, query, headers, body } = request;
    seen.push({ method, path: pathOf(request), query, headers, body, time: new Date().toISOString() });
    return misbehave(request, reply);
  });
}

async function misbehave(request: FastifyRequest, reply: FastifyReply) {
  // The latest wins, so that everything can be slow and one call fail besides.
  const fault = faults.findLast(({ path, times = 1 }) => times > 0 && pathOf(request).includes(path));
  if (!fault) return;
  if (fault.times !== undefined) fault.times -= 1;
  if (fault.delayMs) await sleep(fault.delayMs);
  if (fault.status === undefined) return;
  if (fault.status === 0) {
    request.raw.socket.destroy();
    return reply.hijack();
  }
  return reply
    .code(fault.status)
    .headers(fault.headers ?? {})
    .send(fault.body);
}

/** For tests, and for people who want to see the app under stress. The app never calls it. */
export function addControl(app: FastifyInstance, resetState: () => void) {
  app.post('/__control/reset', () => {
    resetTraffic();
    resetState();
    return { ok: true };
  });
  app.post<{ Body: Fault }>('/__control/faults', ({ body }) => {
    faults.push({ ...body });
    return { ok: true };
  });
  app.get<{ Querystring: { path?: string } }>('/__control/requests', ({ query }) =>
    seen.filter(({ path }) => path.includes(query.path ?? '')),
  );
}
