import {
  type AxiosError,
  AxiosHeaders,
  type AxiosInstance,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
  isAxiosError,
  isCancel,
} from 'axios';
import { config } from '#/core/config/config';
import { queue } from '#/core/gateway/callQueue';
import { logDanger, logInfo, logSuccess } from '#/core/log/console';
import { session } from '#/core/ports';
import { crashReporter } from '#/platform/crashReporter';
import { isTurnedAway } from './askAgain';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** The request as it was before the session came in and its body became text: a replay starts from here. */
    asCalled?: InternalAxiosRequestConfig;
    /** The gateway has refused it once, and the session has changed since. */
    isReplay?: boolean;
    hold?: SessionHold;
    mayLeave?(): boolean;
  }
}

/** Keeps the session from being changed while a request is under way in its name. */
export type SessionHold = ReturnType<typeof makeSessionHold>;

export function makeSessionHold(isChange: boolean) {
  let letGo = () => {};
  return {
    async take() {
      letGo = await session().holdSession(isChange);
    },
    letGo: () => letGo(),
  };
}

const REFUSALS_TO_RESET = 7;

/** How often the gateway has refused a session since it last accepted one. */
let refusalsInARow = 0;

type Renewal = 'renewed' | 'refused' | 'unanswered';
let runningRenewal: Promise<Renewal> | null = null;

let resets = 0;

/** After one, nothing is gained by another until the gateway has accepted somebody: whoever is there is asked already. */
let isReset = false;

/** How often the app had to give up its session: a call that sees the number grow must not navigate any more. */
export const countAppResets = () => resets;

/** Puts the customer's session on each request of a gateway client, and renews it when the gateway refuses one. */
export function addGatewaySession<Client extends AxiosInstance>(client: Client): Client {
  client.interceptors.request.use(interceptAtgGatewayRequest);
  client.interceptors.response.use(
    (reply) => {
      refusalsInARow = 0;
      isReset = false;
      return reply;
    },
    (error) => interceptAtgGatewayResponseRejected(client, error),
  );
  return client;
}

async function interceptAtgGatewayRequest(request: InternalAxiosRequestConfig) {
  logInfo(`[REQUEST] Updating request headers for request ${request.url}...`);
  return {
    ...request,
    ...withClientId(request),
    headers: AxiosHeaders.concat(request.headers, await sessionHeaders(request.url ?? '')),
    asCalled: request,
  };
}

const currentAuthorization = async () => `Bearer ${await session().atgUserSession.get()}`;

/** Whether the session has changed since the request went out: somebody signed in or out, or it was renewed. */
async function isOfFormerSession({ headers }: InternalAxiosRequestConfig) {
  return headers.get('Authorization') !== (await currentAuthorization());
}

/** Whether somebody else uses the app than when the request went out. A renewed session is still the same person's. */
export async function isOfFormerUser({ headers }: InternalAxiosRequestConfig) {
  const sent = headers.get('pId');
  return Boolean(sent) && sent !== (await session().atgPidSession.get());
}

async function sessionHeaders(address: string): Promise<Record<string, string>> {
  const common = { withCredentials: 'true', 'Cache-Control': 'no-cache' };
  if (address.includes('/createUser')) return common;

  const { atgPidSession, atgCookies, storedUserName } = session();
  const [authorization, pId, cookies, email] = await Promise.all([
    currentAuthorization(),
    atgPidSession.get(),
    atgCookies.get(),
    storedUserName(),
  ]);
  return {
    ...common,
    Authorization: authorization,
    pId: pId ?? '',
    // The same twice: the gateway also reads the cookies where a browser lets us put them.
    Cookie: cookies ?? '',
    AppMetadata: cookies ?? '',
    ...(email && { email }),
  };
}

/** The gateway knows the app by this id. A body whose `clientId` is null goes without. */
function withClientId({ method, url = '', params, data }: InternalAxiosRequestConfig) {
  const { clientId } = config.api.atgGateway;
  switch (method?.toUpperCase()) {
    case 'GET':
      return /[?&]clientId=/.test(url) ? {} : { params: { clientId, ...params } };
    case 'POST': {
      const { clientId: asked, ...body } = data ?? {};
      return { data: asked === null ? body : { ...body, clientId } };
    }
    default:
      return {};
  }
}

/** Renews a session that the gateway refuses, and sends the request again, once. */
async function interceptAtgGatewayResponseRejected(client: AxiosInstance, error: AxiosError): Promise<AxiosResponse> {
  const { config: request, response } = error;
  if (isCancel(error)) throw error;
  const address = request?.url ?? '';
  logDanger(`[REQUEST] Intercepted error: ${address}`);
  crashReporter.error(error, `API Failure: ${response?.status ?? 0} - ${address}`);
  if (!request?.asCalled) throw error;
  if (!isAuthorizationFailure(error)) {
    // Whatever the gateway has against the call, it has taken the session.
    if (response && !isTurnedAway(response)) refusalsInARow = 0;
    throw error;
  }
  // A new session hasn't helped, so this is about the call alone.
  if (request.isReplay) throw error;

  // A renewal would wait for the very request that needs it.
  request.hold?.letGo();
  await session().waitIfLoginInProgress();
  if (!(await isOfFormerSession(request))) await renewSession(error);
  await request.hold?.take();
  return client.request({ ...request.asCalled, isReplay: true });
}

function isAuthorizationFailure(error: unknown) {
  const { status = 0, data } = (isAxiosError(error) && error.response) || {};
  // A filter on the way has turned the call away, and knows nothing of sessions.
  if (isTurnedAway({ status, data })) return false;
  if (status === 401 || status === 403) return true;
  if (status !== 404) return false;
  return typeof data === 'string' ? data.includes('Invalid token') : data?.message === 'Invalid token';
}

/** Raises the refusal when the session can't be renewed. Calls that are refused together count as one. */
async function renewSession(refusal: AxiosError) {
  logInfo(`[REQUEST] Request failed due to authentication: ${refusal.config?.url} ${refusal.response?.status}`);
  runningRenewal ??= renewOrReset().finally(() => {
    runningRenewal = null;
  });
  if ((await runningRenewal) !== 'renewed') throw refusal;
}

/** Starts the app anew when the session can't be renewed, or when the gateway accepts none any more. */
async function renewOrReset(): Promise<Renewal> {
  refusalsInARow += 1;
  const outcome = refusalsInARow >= REFUSALS_TO_RESET ? 'refused' : await handleAuthentication();
  if (outcome === 'refused') resetApp();
  return outcome;
}

/** Signs in again, or renews the guest's session. Only a refusal says that the stored session is worth nothing. */
async function handleAuthentication(): Promise<Renewal> {
  const { doesDeviceHaveCredentials, getCredentialsFromDevice, loginAnewOrRestoreLogin, atgFetchGuestSession } =
    session();
  try {
    const renewal = (await doesDeviceHaveCredentials())
      ? await loginAnewOrRestoreLogin(await getCredentialsFromDevice())
      : await atgFetchGuestSession(false);
    const isRenewed = 'success' in renewal ? renewal.success : renewal.succes;
    if (!isRenewed) return renewal.isUnanswered ? 'unanswered' : 'refused';
    logSuccess('[REQUEST] Stopped authentication');
    return 'renewed';
  } catch (error) {
    logDanger(`[REQUEST] failed to authenticate: ${error}`);
    return 'unanswered';
  }
}

/** Whoever holds the phone has to say anew who they are. */
export function resetApp() {
  if (isReset) return;
  isReset = true;
  resets += 1;
  refusalsInARow = 0;
  queue.clear();
  session().startAnew();
}
