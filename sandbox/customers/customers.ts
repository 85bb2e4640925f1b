import { remember } from '../memory';
import type { Customer } from './customer';
import { firstCustomers } from './firstCustomers';

const customers = remember(firstCustomers);

export const customerById = (id: string): Customer | null => customers.current.find((one) => one.id === id) ?? null;

export const customerByEmail = (email: string): Customer | null =>
  customers.current.find((one) => one.email.toLowerCase() === email.trim().toLowerCase()) ?? null;

export function addCustomer(customer: Omit<Customer, 'id'>): Customer {
  const added = { ...customer, id: String(1001 + customers.current.length) };
  customers.current.push(added);
  return added;
}
