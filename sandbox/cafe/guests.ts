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

const guests = remember(() => new Map<string, Guest>());

/** Whose session at the café it is; null when it has run out. */
export function guestByToken(token = ''): Guest | null {
  const customer = customerById(shopperIdOf(token) ?? '');
  if (!customer) return null;
  const guest = guests.current.get(customer.id) ?? newGuest(customer);
  guests.current.set(customer.id, guest);
  return guest;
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
