import { config, version } from '#/core/config/config';
import type { ApiRequestOptions } from '#/core/http/apiResponse';
import { addEncodedEnvironmentHeader, axiosNodeJs } from '#/core/http/clients';
import { makeApiRequest } from '#/core/http/makeApiRequest';
import { ownCall } from '#/core/http/ownCall';
import { AtgUserIdSession, AtgUserSession, NodeJsSession } from '#/customer/storage/accessors';
import { AtgCookiesStore } from '#/customer/storage/cookieJar';
import { device } from '#/platform/device';
import { useCustomer } from './customer';
import { waitIfAppLaunchInProgress } from './session/launchGate';
import { waitIfLoginInProgress } from './session/loginGate';

/** Calls the configuration and profile backend for the customer. */
export const nodeJsApiRequest = <Data = unknown>(options: ApiRequestOptions) =>
  ownCall(options, async ({ signal }) => {
    // Until then the phone holds the token of the former session.
    if (!options.needsNoSession) {
      await waitIfAppLaunchInProgress();
      await waitIfLoginInProgress();
    }
    return makeApiRequest<Data>(axiosNodeJs, await getOptions({ ...options, signal }));
  });

/** The same request with headers that say whose it is. */
export const getOptions = async (options: ApiRequestOptions): Promise<ApiRequestOptions> => ({
  ...options,
  headers: { ...options.headers, ...(await identityHeaders()) },
});

/** Who is asking, as far as that is known. */
export async function identityHeaders(): Promise<Record<string, string>> {
  const token = await NodeJsSession.get();
  const identity = {
    Authorization: token && `Bearer ${token}`,
    atgJWToken: await AtgUserSession.get(),
    atgUserId: (await AtgUserIdSession.get()) || useCustomer.getState().user.pId,
    appmetadata: await AtgCookiesStore.get(),
  };
  return Object.fromEntries(Object.entries(identity).flatMap(([name, value]) => (value ? [[name, value]] : [])));
}

/** The headers that the backend expects when the session itself is at stake. */
export const profileBackendHeaders = (headers: Record<string, string> = {}) =>
  addEncodedEnvironmentHeader({
    'User-Agent': `zarer/${version} ${device.platform}/${device.platformVersion}`,
    'Api-Key': config.api.nodeJs.key,
    'Content-Type': 'application/json',
    Accept: 'application/json',
    ...headers,
  });

/** Ends the customer's session on the servers. */
export const nodeLogout = () =>
  nodeJsApiRequest({
    method: 'POST',
    endpoint: '/v1/profiles/logout',
    headers: profileBackendHeaders(),
    needsNoSession: true,
  });

/** The id under which the engagement service knows a customer. */
export async function getLocalyticsUserHash(atgUserId: string) {
  const endpoint = `/h/${encodeURIComponent(atgUserId)}`;
  const reply = await makeApiRequest<{ hash?: string }>(axiosNodeJs, { method: 'GET', endpoint });
  return reply.data?.hash;
}
