/*
 * Signs customers in and out. A login arrives sealed under the pass phrase from the device's last
 * handshake, so that call has to come first. recognise then yields either the customer or an
 * object with friendlyError, and the handler tells them apart by that field. Only after success is
 * the earlier visitor's session handed over and the welcome with its new tokens put together.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import type { Customer } from '../customers/customer';
import { customerByEmail } from '../customers/customers';
import { userRecord } from '../customers/records';
import { sessionCookies, shopperIdIn } from '../session/cookies';
import { handOver } from '../session/shoppers';
import { issueToken, revokeToken } from '../session/tokens';
import { type Envelope, openEnvelope } from './handshake';

// The app compares the first two word for word.
const WRONG = 'Your email and password combination does not match our records. Please try again.';
const LOCKED =
  'Your account has been locked due to several unsuccessful login attempts. Please reset your password below.';
const EXPIRED = 'Your password has expired. Please reset your password below.';

const REFUSALS_BEFORE_LOCK = 5;

type SignIn = { username: string; password: string; cookies: string | null };

export function addSignIn(backend: FastifyInstance) {
  backend.post<{ Body: Envelope }>('/v3/profiles/login', ({ body }, reply) => {
    // Throws when the device has no pass phrase or the payload doesn't open. The backend's error
    // handler makes that a 400, apart from the 401 for a refused customer.
    const { username, password, cookies } = openEnvelope<SignIn>(body);
    const customer = recognise(username, password);
    // Never a 403: the app takes that for an order to wipe itself.
    if ('friendlyError' in customer) return reply.code(401).send({ response: { success: false, ...customer } });
    const areCartsJoined = handOver(shopperIdIn(cookies ?? '') ?? '', customer);
    return welcome(customer, areCartsJoined ? 'Items from an earlier visit are in your cart, too.' : '');
  });

  backend.post('/v1/profiles/logout', ({ headers }) => {
    revokeToken(String(headers.atgjwtoken));
    return { response: { success: true } };
  });
}

/** Who it is, or why they may not come in. */
function recognise(email: string, password: string): Customer | { friendlyError: string } {
  const customer = customerByEmail(email);
  if (!customer) return { friendlyError: WRONG };
  const isRight = customer.password === password;
  if (!isRight) customer.refusedSignIns += 1;
  // The lock is tested after counting but before the reset. With four refusals behind it, a wrong
  // password makes five and is already answered with LOCKED; from then on the right password is
  // refused as well, because the line that sets the count to 0 is no longer reached.
  if (customer.refusedSignIns >= REFUSALS_BEFORE_LOCK) return { friendlyError: LOCKED };
  if (!isRight) return { friendlyError: WRONG };
  customer.refusedSignIns = 0;
  // An expired password is reported only to somebody who has typed it correctly, and the count of
  // refusals is cleared even then.
  return customer.mustResetPassword ? { friendlyError: EXPIRED } : customer;
}

const welcome = (customer: Customer, warningMessage: string) => ({
  authorization: randomUUID(),
  justResitered: false,
  atgJWToken: issueToken(customer.id),
  atgUserId: customer.id,
  cafeSessionToken: issueToken(customer.id),
  // The app joins the entries without anything between them.
  atgLoginSessionCookies: sessionCookies(customer.id, customer).map((cookie, index) =>
    index > 0 ? `, ${cookie}` : cookie,
  ),
  atgUserDetails: { ...userRecord(customer), warningMessage },
  nodeProfile: { cafeEnabled: true },
  notifications: {},
  atgAccount: { marketingOptIn: customer.wantsMarketing ? '1' : '0' },
});
