import { Routes } from '#/navigation/routes';
import { welcomeAnew } from '#/navigation/service';
import { eraseCustomer } from './nukeState';

/** For when the customer's session is refused for good: forgets them, and asks who is there. */
export async function startAnew() {
  openSignInAnew();
  await eraseCustomer();
}

/** Leads to the sign-in screen. No way leads back to what the former customer had open. */
export const openSignInAnew = () => welcomeAnew({ name: Routes.ONBOARDING__LOGIN_SIGNUP });
