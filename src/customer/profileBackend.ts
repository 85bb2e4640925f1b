import { config, version } from '#/core/config/config';
import { addEncodedEnvironmentHeader, axiosNodeJs } from '#/core/http/clients';
import { makeApiRequest } from '#/core/http/makeApiRequest';
import { AtgUserIdSession, AtgUserSession } from '#/customer/storage/accessors';
import { AtgCookiesStore } from '#/customer/storage/cookieJar';
import { device } from '#/platform/device';

/** The headers that the configuration and profile backend expects when the session itself is at stake. */
export const profileBackendHeaders = (headers: Record<string, string> = {}) =>
  addEncodedEnvironmentHeader({
    'User-Agent': `zarer/${version} ${device.platform}/${device.platformVersion}`,
    'Api-Key': config.api.nodeJs.key,
    'Content-Type': 'application/json',
    Accept: 'application/json',
    ...headers,
  });

/** Ends the customer's session on the servers. */
export const nodeLogout = async () =>
  makeApiRequest(axiosNodeJs, {
    method: 'POST',
    endpoint: '/v1/profiles/logout',
    headers: profileBackendHeaders({
      atgUserId: (await AtgUserIdSession.get()) ?? '',
      atgJWToken: (await AtgUserSession.get()) ?? '',
      appmetadata: (await AtgCookiesStore.get()) ?? '',
    }),
  });

/** The id under which the engagement service knows a customer. */
export async function getLocalyticsUserHash(atgUserId: string) {
  const endpoint = `/h/${encodeURIComponent(atgUserId)}`;
  const reply = await makeApiRequest<{ hash?: string }>(axiosNodeJs, { method: 'GET', endpoint });
  return reply.data?.hash;
}
