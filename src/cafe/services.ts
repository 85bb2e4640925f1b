/*
 * Sends the café's requests through three axios clients, one for each service. Calls for ordering
 * and for cards run inside inCafeSession, which supplies the token; calls to the vault go without
 * it. For ordering, send and failure turn errors into replies, so callers look at ok instead of
 * catching.
 */
import { isAxiosError } from 'axios';
import { type ApiRequestOptions, toApiResponse } from '#/core/http/apiResponse';
import { limitOf } from '#/core/http/callKind';
import { axiosRavidEDod, axiosRavidEDodPayment, axiosSpreedly } from '#/core/http/clients';
import { makeApiRequest } from '#/core/http/makeApiRequest';
import { Logger } from '#/core/log/logger';
import { inCafeSession } from './cafeSession';
import type { CafeReply } from './wire';

/**
 * Replies made by failure share the status 500, so this message is what tells a missing session
 * from a failed request.
 */
export const NO_SESSION = 'No Ravidedod Authorization Token';

/** Calls the café ordering service for the customer. Never raises: what fails is a reply, too. */
export async function ravidedodApiRequest<Data>(options: ApiRequestOptions) {
  // Without a token nothing is sent, and the caller gets a failed reply.
  const reply = await inCafeSession((token) => (token ? send<Data>(options, token) : failure(NO_SESSION)));
  const { ok, status, message = '' } = reply;
  if (!ok) Logger.getInstance().warn(`Café ${options.method} ${options.endpoint} has failed: ${status} ${message}`);
  return reply;
}

async function send<Data>(options: ApiRequestOptions, token: string): Promise<CafeReply<Data>> {
  // The token is put in after the caller's headers below, so it wins over an Authorization header
  // among them.
  const { method, endpoint, params, data, headers } = options;
  try {
    return toApiResponse(
      await axiosRavidEDod.request<Data>({
        method,
        url: endpoint,
        params,
        data,
        headers: { ...headers, Authorization: token },
        timeout: limitOf(axiosRavidEDod.instanceName, options),
      }),
    );
  } catch (error) {
    // Anything that axios didn't raise has no response to read, so its text becomes the message.
    if (!isAxiosError<Data>(error)) return failure(String(error));
    // An answer such as 404 keeps its own status and data.
    if (error.response) return toApiResponse(error.response);
    // A request without a response means that it went out unanswered; with neither, it failed
    // before it was sent.
    return failure(error.request ? 'Server did not respond' : error.message);
  }
}

const failure = (message: string): CafeReply<never> => ({ ok: false, status: 500, data: {}, headers: {}, message });

/** Calls the service that keeps the customer's cards for the café. */
export const ravidedodPaymentApiRequest = <Data>(options: ApiRequestOptions) =>
  inCafeSession((token) => {
    // Unlike for ordering, a missing token is only logged. The request still goes out, without an
    // Authorization header.
    if (!token) {
      Logger.getInstance().info(
        'ravidedodSessionToken is not present (If the user is logged in, Q&F App should have it)',
      );
    }
    return makeApiRequest<Data>(axiosRavidEDodPayment, {
      ...options,
      headers: { ...options.headers, ...(token && { Authorization: token }) },
    });
  });

/** Calls the vault, which alone learns the numbers of cards. */
export const spreedlyApiRequest = <Data>(options: ApiRequestOptions) => makeApiRequest<Data>(axiosSpreedly, options);
