import { createHash } from 'node:crypto';
import { remember } from './memory';

/** The busiest evening of the year: every service is alive, and overloaded. */
export type Evening = {
  /** The same seed gives the same call the same luck, whatever else is asked meanwhile. */
  seed?: number;
  /** How long everything takes, beside the real evening. */
  scale?: number;
  /** The part of all calls that is refused, or whose reply gets lost. */
  trouble?: number;
};

const soFar = remember(() => ({ start: Date.now(), calls: new Map<string, number>() }));

/** From one to 25 seconds, 6.5 on average. */
const TYPICAL_MS = 5000;
const SPREAD = 5;
/** What comes from a store of copies is hardly slower than ever. */
const COPIES = /^\/[pm]images\/|\.(jpg|css|js|svg|ttf)$/;

/** What becomes of the next call to a path, in the words of a fault. */
export function luckOn({ seed = 1, scale = 1, trouble = 0.06 }: Evening, path: string) {
  const { start, calls } = soFar.current;
  const count = (calls.get(path) ?? 0) + 1;
  calls.set(path, count);
  const [pace, mishap, kind, moment, patience] = chances(`${seed} ${path} ${count}`);

  // Customers come in waves of two minutes.
  const wave = Math.sin((Date.now() - start) / 20_000);
  const ms = TYPICAL_MS * SPREAD ** (0.6 * (2 * pace - 1) + 0.4 * wave);
  const delayMs = ms * scale * (COPIES.test(path) ? 0.05 : 1);
  // Some calls wait before the service gets to them, others behind it, while the change is there already.
  const after = moment < 0.5;
  if (mishap >= trouble) return { delayMs, after };
  if (kind < 0.5) return { delayMs, after, status: 0 };
  const { status, body, type } = kind < 0.75 ? UNAVAILABLE : TOO_MANY;
  const advice: Record<string, string> = patience < 0.5 ? { 'Retry-After': String(Math.ceil(10 * patience)) } : {};
  return { delayMs, status, body, headers: { 'Content-Type': type, ...advice } };
}

/** The balancer speaks for a service that it can't reach, the gateway for itself. */
const UNAVAILABLE = {
  status: 503,
  type: 'text/html',
  body: '<html><body><h1>503 Service Unavailable</h1></body></html>',
};
const TOO_MANY = { status: 429, type: 'application/json', body: '{"message": "Too many requests."}' };

/** Five numbers from 0 to 1 that belong to a text. */
function chances(text: string) {
  const digest = createHash('sha1').update(text).digest();
  const at = (position: number) => digest.readUInt32BE(4 * position) / 2 ** 32;
  return [at(0), at(1), at(2), at(3), at(4)] as const;
}
