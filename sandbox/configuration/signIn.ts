import { randomUUID } from 'node:crypto';
import type { FastifyInstance, FastifyReply } from 'fastify';
import type { Customer } from '../customers/customer';
import { customerByEmail } from '../customers/customers';
import { userRecord } from '../customers/records';
import { sessionCookies, shopperIdIn } from '../session/cookies';
import { handOver, shopperById } from '../session/shoppers';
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
    const { username, password, cookies } = openEnvelope<SignIn>(body);
    const customer = customerByEmail(username);
    const refusal = customer ? refusalOf(customer, password) : WRONG;
    if (!customer || refusal) return refuse(reply, refusal ?? WRONG);
    handOver(shopperIdIn(cookies ?? '') ?? '', customer);
    return welcome(customer);
  });

  backend.post('/v1/profiles/logout', ({ headers }) => {
    revokeToken(String(headers.atgjwtoken));
    return { response: { success: true } };
  });
}

/** Never a 403: the app takes that for an order to wipe itself. */
const refuse = (reply: FastifyReply, friendlyError: string) =>
  reply.code(401).send({ response: { success: false, friendlyError } });

function refusalOf(customer: Customer, password: string) {
  if (customer.refusedSignIns >= REFUSALS_BEFORE_LOCK) return LOCKED;
  if (customer.password !== password) {
    customer.refusedSignIns += 1;
    return customer.refusedSignIns >= REFUSALS_BEFORE_LOCK ? LOCKED : WRONG;
  }
  customer.refusedSignIns = 0;
  return customer.mustResetPassword ? EXPIRED : null;
}

function welcome(customer: Customer) {
  const shopper = shopperById(customer.id);
  return {
    authorization: randomUUID(),
    justResitered: false,
    atgJWToken: issueToken(customer.id),
    atgUserId: customer.id,
    // The app joins the entries without anything between them.
    atgLoginSessionCookies:
      shopper && sessionCookies(shopper).map((cookie, index) => (index > 0 ? `, ${cookie}` : cookie)),
    atgUserDetails: userRecord(customer),
    nodeProfile: { cafeEnabled: true },
    notifications: {},
    atgAccount: { marketingOptIn: customer.wantsMarketing ? '1' : '0' },
  };
}
