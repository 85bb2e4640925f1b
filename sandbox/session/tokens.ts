import { createHmac, randomUUID, timingSafeEqual } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { remember } from '../memory';

const SIGNING_KEY = 'sandbox-token-key';

type Claims = { sub: string; iat: number; exp: number; jti: string };

/** In seconds, for the tokens issued from now on. */
const lifetime = remember(() => 30 * 60);

/** Lets tests and curious people see a session run out. The app never calls it. */
export function addTokenControl(app: FastifyInstance) {
  app.post<{ Body: { lifetimeSeconds: number } }>('/__control/tokens', ({ body }) => {
    lifetime.current = body.lifetimeSeconds;
    return { ok: true };
  });
}

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');
const sign = (text: string) => createHmac('sha256', SIGNING_KEY).update(text).digest('base64url');

/** A JSON Web Token for one shopper. It outlives a restart of the sandbox, which keeps no list of tokens. */
export function issueToken(shopperId: string) {
  const now = Math.floor(Date.now() / 1000);
  const claims: Claims = { sub: shopperId, iat: now, exp: now + lifetime.current, jti: randomUUID() };
  const content = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(claims)}`;
  return `${content}.${sign(content)}`;
}

/** Tokens whose owners have signed out. */
const revoked = remember(() => new Set<string>());

export function revokeToken(token: string) {
  revoked.current.add(token);
}

/** Whose token it is; null when it isn't one of ours or no longer good. */
export function shopperIdOf(token: string): string | null {
  if (revoked.current.has(token)) return null;
  const [header, claims, signature = ''] = token.split('.');
  const expected = Buffer.from(sign(`${header}.${claims}`));
  const given = Buffer.from(signature);
  if (!claims || given.length !== expected.length || !timingSafeEqual(given, expected)) return null;
  const { sub, exp }: Claims = JSON.parse(Buffer.from(claims, 'base64url').toString());
  return exp * 1000 > Date.now() ? sub : null;
}
