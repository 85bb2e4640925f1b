import { Readable } from 'node:stream';
import { setTimeout as sleep } from 'node:timers/promises';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { remember } from './memory';

/** A misbehaviour asked for through the control address. */
export type Fault = {
  /** Hits every request whose path contains this. */
  path: string;
  /** Hits only requests whose body holds this text. */
  bodyHolds?: string;
  /** How many requests it hits; absent means all until the next reset. */
  times?: number;
  delayMs?: number;
  /** 0 loses the reply. Absent, the real reply comes, after the delay. */
  status?: number;
  headers?: Record<string, string>;
  body?: unknown;
  /** The service acts on the request before it misbehaves. */
  after?: boolean;
};

const faults = remember<Fault[]>(() => []);

export function addFaultControl(host: FastifyInstance) {
  host.post<{ Body: Fault }>('/__control/faults', ({ body }) => {
    faults.current.push(body);
    return { ok: true };
  });
}

export function misbehaveWhenTold(host: FastifyInstance) {
  const afterwards = new WeakMap<FastifyRequest, Fault>();

  host.addHook('preHandler', async (request, reply) => {
    const fault = takeFault(request);
    if (!fault) return;
    if (fault.after) {
      afterwards.set(request, fault);
      return;
    }
    await sleep(fault.delayMs);
    if (fault.status !== undefined) return reply.send(falseReply(fault, reply));
  });

  host.addHook('onSend', async (request, reply, realReply) => {
    const fault = afterwards.get(request);
    if (!fault) return realReply;
    await sleep(fault.delayMs);
    return fault.status === undefined ? realReply : falseReply(fault, reply);
  });
}

function takeFault({ url, body }: FastifyRequest) {
  const path = url.split('?')[0] ?? '';
  // Behind these stands no service that the app waits for.
  if (/^\/(__control|outbox)/.test(path)) return;
  const text = JSON.stringify(body);
  // The latest wins, so that everything can be slow and one call fail besides.
  const fault = faults.current.findLast(
    ({ times = 1, ...wanted }) => times > 0 && path.includes(wanted.path) && text.includes(wanted.bodyHolds ?? ''),
  );
  if (fault?.times !== undefined) fault.times -= 1;
  return fault;
}

function falseReply({ status = 200, headers = {}, body }: Fault, reply: FastifyReply) {
  if (status === 0) return Readable.from(beginningOfReply());
  reply.code(status).headers(headers);
  if (typeof body !== 'object') return body;
  reply.type('application/json');
  return JSON.stringify(body);
}

/** A browser sends a request again by itself when the connection ends without a word, but not when a reply breaks off. */
function* beginningOfReply() {
  yield ' ';
  throw new Error('The connection is lost');
}
