/*
 * Checks what a customer types into the account forms, and answers with the first refusal that
 * applies, or null if there is none. The order of the tests matters, since a form with several
 * mistakes gets one code at a time. A missing entry is refused like a wrong one. Nothing here
 * changes a customer, and only the check of a new email address searches the stored ones.
 */
import type { Customer } from './customer';
import { customerByEmail } from './customers';

/** Why an entry isn't accepted, in the gateway's own codes: the app chooses the field by them. */
export type Refusal = { code: string; message: string };

const refusal = (code: string, message: string): Refusal => ({ code, message });

export type Names = { firstName?: string; lastName?: string };

/**
 * Spaces, apostrophes and accented letters aren't listed, so "Anne Marie" and "O'Brien" pass.
 * Hyphens and full stops are, so "Smith-Jones" is refused.
 */
const STRANGE_IN_NAMES = /[\d!@#$%^&*()+=\-_[\];,./{}|":<>?]/;

export function nameRefusal({ firstName = '', lastName = '' }: Names): Refusal | null {
  // The app rewords the second of each, which it knows by its exact text.
  if (firstName.trim() === '') return refusal('QF683', 'First Name is required.');
  if (STRANGE_IN_NAMES.test(firstName)) {
    return refusal('QF684', 'First Name is not in a valid format this page requires, please update.');
  }
  if (lastName.trim() === '') return refusal('QF685', 'Last Name is required.');
  if (STRANGE_IN_NAMES.test(lastName)) {
    return refusal('QF686', 'Last Name is not in a valid format this page requires, please update.');
  }
  return null;
}

export type NewEmail = { email?: string; confirmEmail?: string };

export function emailRefusal({ email = '', confirmEmail }: NewEmail): Refusal | null {
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) return refusal('QF519', 'Please enter a valid email address.');
  if (email !== confirmEmail) return refusal('QF150', 'The email addresses do not match.');
  if (customerByEmail(email)) return refusal('QF717', 'An account with this email address already exists.');
  return null;
}

export type NewPassword = { password?: string; confirmPassword?: string };

export function passwordRefusal({ password = '', confirmPassword }: NewPassword, email: string): Refusal | null {
  // Both ends are allowed: 8 and 15 characters pass, 7 and 16 don't. A missing password counts as
  // empty and is refused here.
  if (password.length < 8 || password.length > 15) {
    return refusal('QF658', 'Your password must be between 8-15 characters.');
  }
  if (!/[A-Z]/.test(password)) return refusal('QF659', 'Your password must contain at least one capital letter.');
  if (!/\d/.test(password)) return refusal('QF660', 'Your password must contain at least one number.');
  if (password !== confirmPassword) return refusal('QF661', 'Passwords do not match.');
  if ([email, email.split('@')[0]].includes(password)) {
    return refusal('QF712', 'Your password cannot be your username.');
  }
  return null;
}

export function secretAnswerRefusal(answer = ''): Refusal | null {
  if (answer.trim() === '') return refusal('QF713', 'Please answer your security question.');
  if (answer.length < 4 || answer.length > 15) {
    return refusal('QF714', 'Please enter a security answer between 4 to 15 characters.');
  }
  return null;
}

export function phoneRefusal(number = '', confirmation?: string): Refusal | null {
  // Digits only: "2125550142" passes, "212-555-0142" doesn't. A missing confirmation can't slip
  // through below, since the number is known to hold ten digits by then.
  if (!/^\d{10}$/.test(number)) return refusal('QF670', 'Please enter a phone number of 10 digits.');
  return number === confirmation ? null : refusal('QF671', 'The phone numbers do not match.');
}

export function currentPasswordRefusal({ password }: Customer, given?: string): Refusal | null {
  const message = 'The supplied original password does not match the current password in the profile.';
  return given === password ? null : refusal('QF662', message);
}
