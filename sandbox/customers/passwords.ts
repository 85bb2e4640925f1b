import { randomUUID } from 'node:crypto';
import { remember } from '../memory';
import { type NewPassword, passwordRefusal, type Refusal } from './checks';
import type { Customer } from './customer';

/** Who may choose a new password, by the key that the right security answer opened. */
const resets = remember(() => new Map<string, { customer: Customer; attempts: number }>());

const MOST_ATTEMPTS = 3;

export function allowReset(customer: Customer) {
  const key = randomUUID();
  resets.current.set(key, { customer, attempts: 0 });
  return key;
}

/** Gives somebody who forgot their password a new one, and opens the account if it was locked. */
export function resetPassword(key: string, form: NewPassword): Refusal | null {
  const reset = resets.current.get(key);
  if (!reset) return { code: 'QF896', message: 'This request has expired. Please start again.' };
  reset.attempts += 1;
  if (reset.attempts > MOST_ATTEMPTS) {
    return { code: 'QF1066', message: 'You have exceeded 3 reset password attempts.' };
  }
  const refusal = changePassword(reset.customer, form);
  if (!refusal) resets.current.delete(key);
  return refusal;
}

export function changePassword(customer: Customer, form: NewPassword): Refusal | null {
  const { password = '' } = form;
  const refusal = passwordRefusal(form, customer.email);
  if (refusal) return refusal;
  if ([customer.password, ...customer.formerPasswords].includes(password)) {
    return { code: 'QF895', message: 'Your password must be different than all your previous passwords.' };
  }
  customer.formerPasswords.push(customer.password);
  Object.assign(customer, { password, mustResetPassword: false, refusedSignIns: 0 });
  return null;
}
