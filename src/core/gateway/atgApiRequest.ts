import { isAxiosError } from 'axios';
import { getCartInfo } from '#/core/holders/accessors';
import { type ApiRequestOptions, type ApiResponse, toApiResponse } from '#/core/http/apiResponse';
import { withSecondTry } from '#/core/http/askAgain';
import { awaiterOf, isOfCatalogue } from '#/core/http/callKind';
import { firstOf } from '#/core/http/cancellation';
import {
  axiosAtgGateway,
  axiosBopisAtgGateway,
  type NamedHttpClient,
  noAuthAxiosAtgGateway,
  unversionedAxiosAtgGateway,
} from '#/core/http/clients';
import { countAppResets } from '#/core/http/gatewaySession';
import { sendApiRequest } from '#/core/http/makeApiRequest';
import { ownCall } from '#/core/http/ownCall';
import { navigation } from '#/core/ports';
import { createAction } from '#/core/store/actions';
import { storeBackDoor } from '#/core/store/backDoor';
import { queue } from './callQueue';
import { isGatewayReplyOk, isInvalidSession, logJudgement, logUnknownFailure, withEnvelope } from './gatewayReply';
import { checkJwtExpiration, countFailedSignIns } from './gatewayToken';

export const ATG_USER_DEACTIVATE_SESSION = 'ATG_USER_SESSION__DEACTIVATE';
export const deactiveAtgSessionAction = createAction(ATG_USER_DEACTIVATE_SESSION);

const GATEWAY = axiosAtgGateway.instanceName;

/**
 * Calls the commerce gateway, one call at a time, with a session that is renewed when needed. `ok` tells whether the
 * gateway did what it was asked. Who asked for a customer who has left meanwhile gets the cancelled reply. Raises "DID NOT
 * LOGIN" when the customer can't be signed in again.
 */
export function atgApiRequest<Data = unknown>(options: ApiRequestOptions): Promise<ApiResponse<Data>> {
  const { endpoint, awaitedBy = awaiterOf(endpoint) } = options;
  return ownCall(options, (call) =>
    withSecondTry(GATEWAY, options, call, () => {
      const failuresBefore = countFailedSignIns();
      const send = async (turn?: AbortSignal) => {
        const signal = turn ? firstOf(call.signal, turn) : call.signal;
        const reply = await callGateway<Data>(clientFor(options), { ...options, signal }, failuresBefore);
        const judged = { ...reply, ok: isGatewayReplyOk(reply, endpoint) };
        logJudgement(judged, endpoint);
        return judged;
      };
      return queue.add(awaitedBy, send, isOfCatalogue(options));
    }),
  );
}

/**
 * Makes several calls between which no other comes, say to look once more before something is settled. They are awaited by
 * 'turn', and nothing else that `work` waits for may call the gateway. Gives nothing for a customer who has left before.
 */
export const { inOneTurn } = queue;

/** Calls the gateway's root for pickup, reservations and one-time codes: at once, and `ok` is that of the HTTP status. */
export const atgBopisApiRequest = <Data = unknown>(options: ApiRequestOptions) =>
  ownCall(options, (call) =>
    withSecondTry(GATEWAY, options, call, () =>
      callGateway<Data>(axiosBopisAtgGateway, { ...options, signal: call.signal }),
    ),
  );

function clientFor({ useUnversionedEndpoint, useNoAuthEndpoint }: ApiRequestOptions) {
  if (useUnversionedEndpoint) return unversionedAxiosAtgGateway;
  return useNoAuthEndpoint ? noAuthAxiosAtgGateway : axiosAtgGateway;
}

async function callGateway<Data>(client: NamedHttpClient, options: ApiRequestOptions, failuresBefore?: number) {
  await checkJwtExpiration(failuresBefore);
  const resetsBefore = countAppResets();
  const reply = withEnvelope(await send<Data>(client, options), options.endpoint);
  logUnknownFailure(reply);
  // After a reset the customer is on the way to the sign-in screen already.
  if (isInvalidSession(reply) && countAppResets() === resetsBefore) giveUpSession();
  return reply;
}

/** Callers get a refusal of the session as a reply, like any other. */
async function send<Data>(client: NamedHttpClient, options: ApiRequestOptions): Promise<ApiResponse<Data>> {
  try {
    return await sendApiRequest<Data>(client, options);
  } catch (error) {
    if (!isAxiosError<Data>(error) || !error.response) throw error;
    return toApiResponse(error.response);
  }
}

/** The order in checkout went with the session. */
function giveUpSession() {
  storeBackDoor.dispatch(deactiveAtgSessionAction());
  if (navigation().leaveCheckout()) getCartInfo()?.clearCartData();
}
