/*
 * Holds all customers in one list. Lookups hand out the stored objects themselves, so changing a
 * found customer changes the account.
 */
import { remember } from '../memory';
import type { Customer } from './customer';
import { firstCustomers } from './firstCustomers';
import type { NewCustomer } from './newCustomer';

const withId = (customer: NewCustomer, index: number): Customer => ({ ...customer, id: String(1001 + index) });

const customers = remember(() => firstCustomers().map(withId));

export const customerById = (id: string): Customer | null => customers.current.find((one) => one.id === id) ?? null;

export const customerByEmail = (email: string): Customer | null =>
  customers.current.find((one) => one.email.toLowerCase() === email.trim().toLowerCase()) ?? null;

export function addCustomer(customer: NewCustomer) {
  // The length before the push is the new index: after the 12 first customers, the next id is
  // "1013".
  customers.current.push(withId(customer, customers.current.length));
}
