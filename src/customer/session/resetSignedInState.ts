import { forgetCustomer } from '#/core/customer';
import { resetSession } from '../customer';

/** Forgets what the running app holds of the signed-in customer. Never fails. */
export function resetSignedInState() {
  resetSession();
  forgetCustomer();
}
