import type { FastifyInstance } from 'fastify';
import { cookiesOf, sessionCookies, shopperIdIn } from '../session/cookies';
import { newGuestId, type Shopper, shopperById } from '../session/shoppers';
import { issueToken, shopperIdOf } from '../session/tokens';
import { done } from './replies';

declare module 'fastify' {
  interface FastifyRequest {
    /** Who calls. Only calls that need a session have one. */
    shopper: Shopper;
  }
}

/** Opens a guest's session. A guest who brings the cookie of an earlier one stays the same guest. */
export function addGuestSession(gateway: FastifyInstance) {
  gateway.post('/ecom/generateToken', (request) => {
    const known = shopperById(shopperIdIn(cookiesOf(request)) ?? '');
    const profileId = known && !known.customer ? known.id : newGuestId();
    return done({ jResponse: { jtId: issueToken(profileId), profileId } });
  });
}

/** Refuses calls without a good token, tells the others' handlers who calls, and renews the caller's cookies. */
export function requireSession(gateway: FastifyInstance) {
  gateway.decorateRequest('shopper');
  gateway.addHook('preHandler', async (request, reply) => {
    const id = shopperIdOf(request.headers.authorization?.replace(/^Bearer /, '') ?? '');
    const shopper = id === null ? null : shopperById(id);
    if (!shopper) return reply.code(401).send({ message: 'Invalid token' });
    request.shopper = shopper;
    if (shopperIdIn(cookiesOf(request)) !== shopper.id) {
      const cookies = sessionCookies(shopper.id, shopper.customer).join(', ');
      reply.headers({ 'Set-Cookie': cookies, AppMetadata: cookies });
    }
  });
}
