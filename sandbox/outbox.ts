import type { FastifyInstance } from 'fastify';
import { hearEngagement } from './customers/pushSettings';
import { remember } from './memory';

type Item = { kind: string; content: unknown; time: string };

const items = remember<Item[]>(() => []);

/** Keeps what would have left the building: a mail, a text message, a recorded event. */
export function putInOutbox(kind: string, content: unknown) {
  items.current.push({ kind, content, time: new Date().toISOString() });
}

/** Where the app's browser build sends what a phone would hand to its mail program or an outside vendor. */
export function addOutbox(app: FastifyInstance) {
  app.post<{ Params: { kind: string } }>('/outbox/:kind', ({ params, body }) => {
    putInOutbox(params.kind, body);
    if (params.kind === 'engagement') hearEngagement(body as object);
    return { ok: true };
  });
  app.get<{ Querystring: { kind?: string } }>('/outbox', ({ query }) =>
    items.current.filter(({ kind }) => !query.kind || kind === query.kind),
  );
}
