import { randomBytes } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { keys } from '../keys';
import { remember } from '../memory';
import { seal, unseal } from './sealing';

/** The pass phrase issued last to each device. */
const phrases = remember(() => new Map<string, string>());

/** Gives a device the pass phrase under which it may send its next sign-in. */
export function addHandshake(backend: FastifyInstance) {
  backend.post<{ Body: { payload: string } }>('/handshake', ({ body }) => {
    const { deviceID = '' } = unseal<{ deviceID?: string }>(body.payload, keys.handshake);
    const phrase = randomBytes(24).toString('base64');
    phrases.current.set(deviceID, phrase);
    return { payload: seal({ password: Buffer.from(phrase, 'utf8').toString('base64') }, keys.handshake) };
  });
}

export type Envelope = { payload: string; key: string };

/** Opens what a device sent under its pass phrase; fails when that isn't possible. */
export function openEnvelope<T>({ payload, key }: Envelope): T {
  const phrase = phrases.current.get(Buffer.from(key, 'base64').toString('utf8'));
  if (phrase === undefined) throw new Error('This device has made no handshake.');
  return unseal<T>(payload, phrase);
}
