/*
 * Applies one change from the settings screens to a customer, or returns the refusal. Passwords go
 * their own way through changePassword; for the rest, readChange works out both the refusal and
 * the new fields without touching the customer, and changeAccount writes them only if nothing was
 * refused. The kind of change is found by testing fields in a fixed order, so the first match
 * decides and the others are ignored.
 */
import {
  currentPasswordRefusal,
  emailRefusal,
  type Names,
  type NewEmail,
  type NewPassword,
  nameRefusal,
  phoneRefusal,
  type Refusal,
  secretAnswerRefusal,
} from './checks';
import type { Customer } from './customer';
import { changePassword } from './passwords';

/** The settings screens send one change at a time, with the fields that belong to it. */
export type AccountChange = Names &
  NewEmail &
  NewPassword & {
    changeEmail?: boolean;
    changeMobileNumber?: boolean;
    mobileNumber?: string;
    confirmMobileNumber?: string;
    changePassword?: boolean;
    currentPassword?: string;
    secretQuestionId?: string;
    secretAnswer?: string;
    explicitContentSetting?: 'true' | 'false';
  };

/** Carries out a change, or tells what is wrong with it. */
export function changeAccount(customer: Customer, change: AccountChange): Refusal | null {
  if (change.changePassword) {
    // A wrong current password ends it here: changePassword runs only when the first check gives
    // null.
    return currentPasswordRefusal(customer, change.currentPassword) ?? changePassword(customer, change);
  }
  const { refusal, changes } = readChange(customer, change);
  if (!refusal) Object.assign(customer, changes);
  return refusal;
}

function readChange(
  customer: Customer,
  change: AccountChange,
): { refusal: Refusal | null; changes: Partial<Customer> } {
  const { firstName, lastName, email, mobileNumber, secretQuestionId, secretAnswer } = change;
  if (change.changeEmail) return { refusal: emailRefusal(change), changes: { email } };
  if (change.changeMobileNumber) {
    const refusal = phoneRefusal(mobileNumber, change.confirmMobileNumber);
    // A stolen account must not pay with the cards of its owner.
    const cards = customer.phoneNumber ? [] : customer.cards;
    // Replacing a number empties the list of cards, while adding a first number keeps it. The
    // check above doesn't stop this from being worked out, but the caller drops it after a
    // refusal.
    return { refusal, changes: { phoneNumber: mobileNumber, cards } };
  }
  // Compared with undefined so that an empty answer is still checked as an answer and not taken
  // for a change of name.
  if (secretAnswer !== undefined) {
    return { refusal: secretAnswerRefusal(secretAnswer), changes: { secretQuestion: secretQuestionId, secretAnswer } };
  }
  if (change.explicitContentSetting) {
    return { refusal: null, changes: { allowsExplicitContent: change.explicitContentSetting === 'true' } };
  }
  return { refusal: nameRefusal(change), changes: { firstName, lastName } };
}
