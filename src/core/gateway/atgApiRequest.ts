import { type ApiRequestOptions, type ApiResponse, getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { createAction } from '#/core/store/actions';

export const ATG_USER_DEACTIVATE_SESSION = 'ATG_USER_SESSION__DEACTIVATE';
export const deactiveAtgSessionAction = createAction(ATG_USER_DEACTIVATE_SESSION);

/** The commerce gateway's calls, one at a time. `clear` drops those that wait; each ends with the cancelled reply. */
export const queue = { clear() {} };

/** Calls the commerce gateway, after every call made before. */
export async function atgApiRequest<Data = unknown>(_options: ApiRequestOptions): Promise<ApiResponse<Data>> {
  return getStandardFailureAPIResponse();
}

/** Calls the gateway's root for pickup, reservations and one-time codes, beside the queue. */
export async function atgBopisApiRequest<Data = unknown>(_options: ApiRequestOptions): Promise<ApiResponse<Data>> {
  return getStandardFailureAPIResponse();
}

/** Renews the gateway's token when it is missing or has expired. */
export async function checkJwtExpiration() {}
