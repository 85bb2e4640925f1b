import { inDays } from '../catalogue/dates';
import type { Customer, Membership } from './customer';

/** Cards that somebody got in a store; they aren't linked to an account yet. */
const UNLINKED_MEMBERSHIP = '850009876543';
const UNLINKED_EMPLOYEE = '200456';

export const premiumMembership = (number = '850001234567'): Membership => ({
  program: '16',
  programName: 'Premium Membership',
  number,
  expires: inDays(365),
  rewardDollars: 10,
  stamps: 7,
  isEmailVerified: true,
});

/** The programme of former years. It gives discounts, and stamps only to those who have asked for them. */
export const formerMembership = (collectsStamps: boolean): Membership => ({
  ...premiumMembership(collectsStamps ? '840007654321' : '840001112223'),
  program: collectsStamps ? '17' : '14',
  programName: 'Membership',
  ...(!collectsStamps && { rewardDollars: 0, stamps: 0 }),
});

/** The free programme. Its mail to confirm the address hasn't been answered yet. */
export const rewardsMembership = (): Membership => ({
  program: '19',
  programName: 'Rewards',
  number: `86${String(Date.now()).slice(-10)}`,
  expires: inDays(365),
  rewardDollars: 0,
  stamps: 0,
  isEmailVerified: false,
});

/** Whether there is such a membership card. */
export function linkMembership(customer: Customer, number: string) {
  if (number !== UNLINKED_MEMBERSHIP) return false;
  customer.membership = premiumMembership(number);
  return true;
}

/** Whether there is such a bookseller. */
export function linkEmployee(customer: Customer, number: string) {
  if (number !== UNLINKED_EMPLOYEE) return false;
  customer.employeeCard = number;
  return true;
}

/** The free programme takes everybody who isn't a member yet; former members collect stamps with the card they have. */
export function joinRewards(customer: Customer) {
  const { membership } = customer;
  if (membership && membership.program !== '14') return false;
  customer.membership = membership ? { ...membership, program: '17' } : rewardsMembership();
  return true;
}
