import { forgetCustomer } from '#/core/customer';
import { resetSession } from './sessionState';

/** Forgets what the running app holds of the signed-in customer. Never fails. */
export function resetSignedInState() {
  resetSession();
  forgetCustomer();
}
