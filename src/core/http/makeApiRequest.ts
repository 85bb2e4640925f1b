import { type AxiosRequestConfig, type InternalAxiosRequestConfig, isAxiosError, isCancel } from 'axios';
import { EventEmitter } from 'expo';
import { getCustomer } from '#/core/holders/accessors';
import { logDanger } from '#/core/log/console';
import { Logger } from '#/core/log/logger';
import { navigation, session } from '#/core/ports';
import {
  type ApiRequestOptions,
  type ApiResponse,
  getCancelledAPIResponse,
  getStandardFailureAPIResponse,
  NeverSent,
  toApiResponse,
} from './apiResponse';
import { withSecondTry } from './askAgain';
import { limitOf, onlyReads } from './callKind';
import { deleteCancelTokenForRequestKey, setCancelTokenForRequestKey } from './cancellation';
import { type NamedHttpClient, noAuthAxiosAtgGateway } from './clients';
import { makeSessionHold, type SessionHold } from './gatewaySession';
import { ownCall } from './ownCall';
import { reportRequestError, traceRequest, traceResponse } from './requestDiagnostics';
import { clearNativeCookieManagerCookies, handleResponseCookies, isAboutSession } from './responseCookies';
import { summarizeData } from './summarizeData';

export const updateApiStatusEvent = 'updateApiStatus';

/** Says `true` whenever a backend has answered, so that the app knows that it is online again. */
export const backOnlineEventEmitter = new EventEmitter<{ [updateApiStatusEvent]: (isOnline: true) => void }>();

let requestCount = 0;

/**
 * The road of every call to a backend. A failed call is a reply too; only a 401 that a new session didn't mend is
 * raised, and a `NeverSent`. Never call it from within a sign-in: unless it needs no session, it waits until that has ended.
 */
export const makeApiRequest = <Data = unknown>(client: NamedHttpClient, options: ApiRequestOptions) =>
  ownCall(options, (call) =>
    withSecondTry(client.instanceName, options, call, () => sendInSession<Data>(client, options, call)),
  );

/** The same for the commerce gateway's queue, where a second try takes a turn of its own. */
export const sendApiRequest = <Data = unknown>(client: NamedHttpClient, options: ApiRequestOptions) =>
  ownCall(options, (call) => sendInSession<Data>(client, options, call));

async function sendInSession<Data>(
  client: NamedHttpClient,
  options: ApiRequestOptions,
  call: AbortController,
): Promise<ApiResponse<Data>> {
  const hold = makeSessionHold(!onlyReads(options));
  try {
    if (!options.needsNoSession) {
      await session().waitIfAppLaunchInProgress();
      if (isAboutSession({ baseURL: client.defaults.baseURL, url: options.endpoint })) await hold.take();
      else await session().waitIfLoginInProgress();
      if (!isCallAllowed(client)) return getStandardFailureAPIResponse();
    }
    if (call.signal.aborted) return getCancelledAPIResponse();
    return await sendRequest<Data>(client, options, hold, call);
  } finally {
    hold.letGo();
  }
}

async function sendRequest<Data>(
  client: NamedHttpClient,
  options: ApiRequestOptions,
  hold: SessionHold,
  call: AbortController,
): Promise<ApiResponse<Data>> {
  const log = Logger.getInstance();
  const number = requestCount++;
  const startTime = Date.now();
  const tookMs = () => Date.now() - startTime;
  const limitMs = limitOf(client.instanceName, options);
  const summary = summarizeRequest(client, options);
  log.info(`req #${number} ${summary} `);

  const { requestKey } = options;
  setCancelTokenForRequestKey(call, requestKey);
  try {
    const reply = await getRawApiResponse<Data>(client, options, { hold, signal: call.signal, timeout: limitMs });
    const response = toApiResponse(reply);
    log.info(`req #${number} @ ${tookMs()}ms is ${response.status}, response.data: ${summarizeData(response.data)}`);
    await learnFromReply(reply.config, response);
    if (!call.signal.aborted) await options.onReply?.(response);
    return response;
  } catch (error) {
    if (isCancel(error)) {
      log.info(`req ${number} @ ${tookMs()}ms is Cancelled - ${summary}`);
      return getCancelledAPIResponse();
    }
    if (error instanceof NeverSent) throw error;
    const reason = error instanceof Error ? error.message : error;
    log.warn(`req #${number} @ ${tookMs()}ms has Failed - ${summary} - ${reason}`);
    const reply = isAxiosError<Data>(error) ? error.response : undefined;
    if (reply?.status === 401) {
      logDanger('makeApiRequest caught 401 error - rethrowing for parent to handle');
      throw error;
    }
    // An Android phone doesn't say that the time has run out.
    return reply ? toApiResponse(reply) : { ...getStandardFailureAPIResponse(), isLate: tookMs() >= limitMs };
  } finally {
    // Who cancelled it has given the key to a newer call already.
    if (!call.signal.aborted) deleteCancelTokenForRequestKey(requestKey);
  }
}

/** Until the customer or a guest has a session, only the commerce gateway's main clients may be used. */
const isCallAllowed = ({ instanceName }: NamedHttpClient) =>
  getCustomer()?.isAuthenticated !== false || instanceName === noAuthAxiosAtgGateway.instanceName;

function summarizeRequest({ defaults }: NamedHttpClient, { method, endpoint, params }: ApiRequestOptions) {
  return `${method}: ${defaults.baseURL}${endpoint} ${params ? JSON.stringify(params) : ''}`;
}

async function getRawApiResponse<Data>(
  client: NamedHttpClient,
  options: ApiRequestOptions,
  control: Pick<AxiosRequestConfig, 'hold' | 'signal' | 'timeout'>,
) {
  const { method, endpoint, params, data, headers, mayLeave } = options;
  const ipAddress = navigation().getPublicIpAddress();
  traceRequest(client, options);
  clearNativeCookieManagerCookies();
  try {
    const reply = await client.request<Data>({
      method,
      url: endpoint,
      params,
      data: endpoint.includes('/login') ? await withFormerSession(data) : data,
      headers: { ...headers, ...(ipAddress && { 'zarer-true-client-ip': ipAddress }) },
      mayLeave,
      ...control,
    });
    traceResponse(reply);
    return reply;
  } catch (error) {
    if (!isCancel(error)) reportRequestError(error);
    throw error;
  }
}

/** A sign-in also names the session that it takes the place of. */
async function withFormerSession(data: object | undefined) {
  const [atgUserId, atgJWToken] = await Promise.all([session().atgUserIdSession.get(), session().atgUserSession.get()]);
  return atgUserId && atgJWToken ? { ...data, slr: { atgUserId, atgJWToken } } : data;
}

/** Keeps the cookies of a reply and says that the app is online. A fault in here never costs the reply itself. */
async function learnFromReply(request: InternalAxiosRequestConfig, { status, headers }: ApiResponse) {
  // What goes wrong in a listener ends there.
  if (status === 200 || status === 201) backOnlineEventEmitter.emit(updateApiStatusEvent, true);
  try {
    await handleResponseCookies(request, headers);
  } catch (error) {
    Logger.getInstance().warn(`The cookies of ${request.url} are lost: ${error}`);
  }
}
