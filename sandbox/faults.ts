import { Readable } from 'node:stream';
import { setTimeout as sleep } from 'node:timers/promises';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { addHarmControl, harm } from './careless';
import { type Evening, luckOn } from './evening';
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
  /** By this seed, the real reply lacks some of its fields, or has null or another type in their place. */
  careless?: number;
  /** Services are overloaded: each call has its own delay, and some are refused or lost. */
  evening?: Evening;
};

const faults = remember<Fault[]>(() => []);

export function addFaultControl(host: FastifyInstance) {
  host.post<{ Body: Fault }>('/__control/faults', ({ body }) => {
    faults.current.push(body);
    return { ok: true };
  });
  addHarmControl(host);
}

export function misbehaveWhenTold(host: FastifyInstance) {
  const afterwards = new WeakMap<FastifyRequest, Fault>();

  host.addHook('preHandler', async (request, reply) => {
    const fault = takeFault(request);
    if (!fault) return;
    if (fault.after || fault.careless !== undefined) {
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
    if (fault.careless !== undefined) return carelessReply(realReply, fault.careless, pathOf(request));
    return fault.status === undefined ? realReply : falseReply(fault, reply);
  });
}

const pathOf = ({ url }: FastifyRequest) => url.split('?')[0] ?? '';

function takeFault(request: FastifyRequest) {
  const path = pathOf(request);
  // Behind these stands no service that the app waits for.
  if (/^\/(__control|outbox)/.test(path)) return;
  const text = JSON.stringify(request.body);
  // The latest wins, so that everything can be slow and one call fail besides.
  const fault = faults.current.findLast(
    ({ times = 1, ...wanted }) => times > 0 && path.includes(wanted.path) && text.includes(wanted.bodyHolds ?? ''),
  );
  if (fault?.times !== undefined) fault.times -= 1;
  return fault?.evening ? { ...fault, ...luckOn(fault.evening, path) } : fault;
}

function falseReply({ status = 200, headers = {}, body }: Fault, reply: FastifyReply) {
  if (status === 0) return Readable.from(beginningOfReply());
  reply.code(status).headers(headers);
  if (typeof body !== 'object') return body;
  reply.type('application/json');
  return JSON.stringify(body);
}

/** Texts that are no record stay as they are. */
function carelessReply(realReply: unknown, seed: number, path: string) {
  if (typeof realReply !== 'string' || !/^\s*[[{]/.test(realReply)) return realReply;
  return JSON.stringify(harm(JSON.parse(realReply), seed, path));
}

/** A browser sends a request again by itself when the connection ends without a word, but not when a reply breaks off. */
function* beginningOfReply() {
  yield ' ';
  throw new Error('The connection is lost');
}
