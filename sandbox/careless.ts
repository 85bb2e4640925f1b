import { createHash } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { remember } from './memory';

/** One field in so many is harmed. */
const FIELDS_PER_HARM = 25;

/** What no service forgets: whether it did as asked, and the session. */
const alwaysThere =
  /^(response|jResponse|success|status|code|payload|authorization|atgJWToken|atgUserId|jtId|profileId|nodeProfile|atgUserDetails|userInfo|account|membershipDetails)$/;

/** What has been done to replies, oldest first. */
const harmDone = remember<string[]>(() => []);

export function addHarmControl(host: FastifyInstance) {
  host.get('/__control/harm', () => harmDone.current);
}

/** A reply as a careless service sends it. The same seed does the same to the same field of the same call. */
export function harm(reply: unknown, seed: number, path: string): unknown {
  if (Array.isArray(reply)) return reply.map((entry, index) => harm(entry, seed, `${path}.${index}`));
  if (typeof reply !== 'object' || reply === null) return reply;
  return Object.fromEntries(
    Object.entries(reply).map(([name, value]) => {
      const field = `${path}.${name}`;
      const [chance = 0, kind = 0] = createHash('sha1').update(`${seed} ${field}`).digest();
      if (alwaysThere.test(name) || chance * FIELDS_PER_HARM >= 256) return [name, harm(value, seed, field)];
      const harmed = [undefined, null, retyped(value)][kind % 3];
      harmDone.current.push(`${field}: ${JSON.stringify(harmed)}`);
      return [name, harmed];
    }),
  );
}

/** A number as a text, and the other way round. What has no other type gets lost. */
function retyped(value: unknown) {
  if (typeof value === 'number' || typeof value === 'boolean') return String(value);
  if (typeof value === 'string' && value.trim() && Number.isFinite(Number(value))) return Number(value);
}
