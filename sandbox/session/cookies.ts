import type { FastifyRequest } from 'fastify';
import type { Customer } from '../customers/customer';

const SESSION_COOKIE = 'JSESSIONID';
const YEAR = 365 * 24 * 60 * 60 * 1000;

/** The Set-Cookie texts of a session. The app takes a jar with a first name in it for a customer's. */
export function sessionCookies(shopperId: string, customer: Customer | null) {
  const session = `${SESSION_COOKIE}=${shopperId}; Path=/`;
  if (!customer) return [session];
  // "Wed, 21-Oct-2026 07:28:00 GMT": the old style of many servers, which phones can't read as a date.
  const expires = `Expires=${new Date(Date.now() + YEAR).toUTCString().replace(/ (\w{3}) /, '-$1-')}`;
  const name = encodeURIComponent(customer.firstName);
  return [`DYN_USER_ID=${shopperId}; ${expires}; Path=/`, `USER_FIRST_NAME=${name}; ${expires}; Path=/`, session];
}

/** The id of the shopper whose session a Cookie text belongs to. */
export const shopperIdIn = (cookies: string): string | null =>
  cookies.match(new RegExp(`(?:^|; )${SESSION_COOKIE}=(\\d+)`))?.[1] ?? null;

/** A browser can't send Cookie, so the same text may come as AppMetadata. */
export const cookiesOf = ({ headers }: FastifyRequest) => String(headers.appmetadata || headers.cookie || '');
