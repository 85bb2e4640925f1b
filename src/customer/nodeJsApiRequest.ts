import type { ApiRequestOptions } from '#/core/http/apiResponse';
import { axiosNodeJs } from '#/core/http/clients';
import { makeApiRequest } from '#/core/http/makeApiRequest';
import { useCustomer } from '#/customer/customer';
import { AtgUserIdSession, AtgUserSession, NodeJsSession } from '#/customer/storage/accessors';
import { AtgCookiesStore } from '#/customer/storage/cookieJar';

/** The same request with headers that say whose it is, as far as that is known. */
export async function getOptions(options: ApiRequestOptions): Promise<ApiRequestOptions> {
  const token = await NodeJsSession.get();
  const identity = {
    Authorization: token && `Bearer ${token}`,
    atgJWToken: await AtgUserSession.get(),
    atgUserId: (await AtgUserIdSession.get()) || useCustomer.getState().user.pId,
    appmetadata: await AtgCookiesStore.get(),
  };
  const known = Object.entries(identity).filter((header): header is [string, string] => Boolean(header[1]));
  return { ...options, headers: { ...options.headers, ...Object.fromEntries(known) } };
}

/** Calls the configuration and profile backend for the customer. */
export const nodeJsApiRequest = async <Data = unknown>(options: ApiRequestOptions) =>
  makeApiRequest<Data>(axiosNodeJs, await getOptions(options));

/** The members of the reading community who have a work in hand now. */
export const getCurrentlyReadingUsersFromWorkId = ({ workId }: { workId: string | number }) =>
  nodeJsApiRequest<{ yarnixUserIds?: string[] }>({
    method: 'GET',
    endpoint: '/v1/books/currentlyReading',
    params: { workId },
  });
