import { useFormContext } from '#/core/holders/forms';
import { Routes } from '#/navigation/routes';
import { welcomeAnew } from '#/navigation/service';
import { SERVER_LOGIN } from './loginForms';
import { eraseCustomer } from './nukeState';

/**
 * For when the customer is refused for good: leads them away, forgets them, and asks who is there. Only why that was stays: the
 * sign-in form tells it.
 */
export async function startAnew(leave = openSignInAnew) {
  const reason = useFormContext.getState().formErrors[SERVER_LOGIN]?.errorMessage[0]?.error;
  leave();
  const erasing = eraseCustomer();
  if (reason) {
    const { setformErrorMessagesAction } = useFormContext.getState();
    setformErrorMessagesAction(SERVER_LOGIN, 'loginError', `You have been signed out. ${reason}`);
  }
  await erasing;
}

/** Leads to the sign-in screen. No way leads back to what the former customer had open. */
export const openSignInAnew = () => welcomeAnew({ name: Routes.ONBOARDING__LOGIN_SIGNUP });
