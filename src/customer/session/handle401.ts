/*
 * Tries to rescue a request that was refused with 401. A device with stored credentials signs in
 * again before the retry, while a guest's request is simply sent once more. Only a refusal on the
 * way gives up what is stored; after other failures the session stays, and the caller gets
 * undefined.
 */
import { isAxiosError } from 'axios';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { doesDeviceHaveCredentials, getCredentialsFromDevice } from './credentials';
import { eraseCustomer } from './nukeState';
import { SignInError, sendSignInRequest } from './signIn';
import { startAnew } from './startAnew';

type Retry<Result> = () => Promise<Result>;

/** Sends a request again that was refused with status 401. Gives nothing when that doesn't help. */
export const handle401Event = async <Result>(retry: Retry<Result>) =>
  (await doesDeviceHaveCredentials()) ? handle401EventForSignedInUser(retry) : handle401EventForGuestUser(retry);

export async function handle401EventForSignedInUser<Result>(retry: Retry<Result>) {
  try {
    await sendSignInRequest(await getCredentialsFromDevice());
    // Without the await, a rejected retry would leave this function before the catch could see it.
    return await retry();
  } catch (error) {
    if (isRefusal(error)) await startAnew();
  }
}

export async function handle401EventForGuestUser<Result>(retry: Retry<Result>) {
  try {
    return await retry();
  } catch (error) {
    if (!isRefusal(error)) return;
    await eraseCustomer();
    navigate(Routes.ONBOARDING__WELCOME);
  }
}

/** A lost connection, for one, says nothing about the session. */
const isRefusal = (error: unknown) =>
  error instanceof SignInError ? !error.isUnanswered : isAxiosError(error) && error.response?.status === 401;
