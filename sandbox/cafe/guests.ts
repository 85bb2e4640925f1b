import type { FastifyInstance } from 'fastify';
import type { Customer } from '../customers/customer';
import { customerById } from '../customers/customers';
import { remember } from '../memory';
import { shopperIdOf } from '../session/tokens';

export type CartLine = { id: string; itemId: string; count: number; addonIds: string[] };

export type CafeCard = {
  uuid: string;
  token: string;
  last_four: string;
  expiration_date: string;
  display_name: string;
  card_type: string;
};

/** What the café knows of a customer. */
export type Guest = {
  customer: Customer;
  firstName: string;
  lastName: string;
  /** The membership linked to the café's account: it takes a tenth off. */
  membershipNumber: string | null;
  /** Where they are checked in. The cart belongs to it. */
  venueId: string | null;
  lines: CartLine[];
  cards: CafeCard[];
};

declare module 'fastify' {
  interface FastifyRequest {
    /** Whose session at the café a call belongs to. Only these calls have one. */
    guest: Guest;
  }
}

const guests = remember(() => new Map<string, Guest>());

/** Whose session at the café it is; null when it has run out. */
export function guestByToken(token = ''): Guest | null {
  const customer = customerById(shopperIdOf(token) ?? '');
  if (!customer) return null;
  const guest = guests.current.get(customer.id) ?? newGuest(customer);
  guests.current.set(customer.id, guest);
  return guest;
}

/** Lets nobody in without a session at the café. */
export function admitGuests(service: FastifyInstance, refusal: object) {
  service.decorateRequest('guest');
  service.addHook('preHandler', async (request, reply) => {
    const guest = guestByToken(request.headers.authorization);
    if (!guest) return reply.code(401).send(refusal);
    request.guest = guest;
  });
}

const newGuest = (customer: Customer): Guest => ({
  customer,
  firstName: customer.firstName,
  lastName: customer.lastName,
  membershipNumber: null,
  venueId: null,
  lines: [],
  cards: [],
});
