/*
 * Recovers from a refused request. With credentials on the device it signs in again and then
 * retries; without them it just retries. If that fails, the customer is forgotten and sent to a
 * start screen, and the caller gets undefined.
 */
import { getForms } from '#/core/holders/accessors';
import { Routes } from '#/shell/navigation/routes';
import { navigate } from '#/shell/navigation/service';
import { doesDeviceHaveCredentials, getCredentialsFromDevice } from './credentials';
import { LOGIN_FORM, SERVER_LOGIN } from './loginForms';
import { forgetCustomer } from './nukeState';
import { SignInError, sendSignInRequest } from './signIn';

type Retry<Result> = () => Promise<Result>;

/** Sends a request again that was refused with status 401. Gives nothing when the user has to start anew. */
export const handle401Event = async <Result>(retry: Retry<Result>) =>
  (await doesDeviceHaveCredentials()) ? handle401EventForSignedInUser(retry) : handle401EventForGuestUser(retry);

export async function handle401EventForSignedInUser<Result>(retry: Retry<Result>) {
  try {
    await sendSignInRequest(await getCredentialsFromDevice());
    // Awaited here so that a failing retry also lands in the catch below.
    return await retry();
  } catch (error) {
    // No answer says nothing about the credentials, so the customer stays and no screen changes.
    if (error instanceof SignInError && error.isUnanswered) return;
    await forgetCustomer();
    getForms()?.clearFormErrorMessagesAction(SERVER_LOGIN);
    getForms()?.clearFormErrorMessagesAction(LOGIN_FORM);
    navigate(Routes.ONBOARDING__LOGIN_SIGNUP);
  }
}

export async function handle401EventForGuestUser<Result>(retry: Retry<Result>) {
  try {
    return await retry();
  } catch {
    await forgetCustomer();
    navigate(Routes.ONBOARDING__WELCOME);
  }
}
