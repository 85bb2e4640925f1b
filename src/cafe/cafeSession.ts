import { isAxiosError } from 'axios';
import { whileCustomerStays } from '#/core/customer';
import { getCancelledAPIResponse, toApiResponse } from '#/core/http/apiResponse';
import { getCredentialsFromDevice } from '#/customer/session/credentials';
import { waitIfLoginInProgress } from '#/customer/session/loginGate';
import { loginAnewOrRestoreLogin } from '#/customer/session/signIn';
import { RavidedodSession } from '#/customer/storage/accessors';
import type { CafeReply } from './wire';

type Send<Data> = (token: string | null) => CafeReply<Data> | Promise<CafeReply<Data>>;

/**
 * Sends a request in the customer's session at the café. When that has run out, the customer is signed in again, which brings
 * a new one, and the request goes out once more: a service that refuses a session hasn't looked at what it is asked.
 */
export function inCafeSession<Data>(send: Send<Data>) {
  let hasLeft = false;
  return whileCustomerStays<CafeReply<Data>>(
    sendOnceOrTwice(send, () => hasLeft),
    () => {
      hasLeft = true;
      return getCancelledAPIResponse();
    },
  );
}

async function sendOnceOrTwice<Data>(send: Send<Data>, hasCustomerLeft: () => boolean) {
  const token = await RavidedodSession.get();
  const reply = await answerTo(send, token);
  const newToken = token && reply.status === 401 && (await tokenAfter(token));
  // By now it may be the next customer's, in whose name nothing of this must happen.
  if (!newToken || hasCustomerLeft()) return reply;
  const secondReply = await answerTo(send, newToken);
  if (secondReply.status === 401 && !hasCustomerLeft()) await RavidedodSession.clear();
  return secondReply;
}

/** Some services' clients raise the refusal of a session, others answer with it. */
async function answerTo<Data>(send: Send<Data>, token: string | null): Promise<CafeReply<Data>> {
  try {
    return await send(token);
  } catch (error) {
    if (isAxiosError<Data>(error) && error.response?.status === 401) return toApiResponse(error.response);
    throw error;
  }
}

/** The session that has taken the place of a refused one; null when there is none to be had. */
async function tokenAfter(refused: string) {
  await waitIfLoginInProgress();
  // Another request may have noticed it first.
  const present = await RavidedodSession.get();
  if (present !== refused) return present;
  const credentials = await getCredentialsFromDevice();
  if (!credentials.username) return null;
  const { success } = await loginAnewOrRestoreLogin(credentials);
  const renewed = await RavidedodSession.get();
  if (renewed !== refused) return renewed;
  // A session that no sign-in brings back would cost one with every request.
  if (success) await RavidedodSession.clear();
  return null;
}
