import { Routes } from '#/navigation/routes';
import { reset } from '#/navigation/service';
import { eraseCustomer } from './nukeState';

/** For when the customer's session is refused for good: forgets them, and asks who is there. */
export async function startAnew() {
  openSignInAnew();
  await eraseCustomer();
}

/** Leads to the sign-in screen. No way leads back to what the former customer had open. */
export function openSignInAnew() {
  reset(0, [{ name: Routes.ONBOARDING, params: { screen: Routes.ONBOARDING__LOGIN_SIGNUP, initial: false } }]);
}
