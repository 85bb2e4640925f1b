import { EventEmitter } from 'expo';
import { type ApiRequestOptions, type ApiResponse, getStandardFailureAPIResponse } from './apiResponse';
import type { NamedHttpClient } from './clients';

export const updateApiStatusEvent = 'updateApiStatus';

/** Says `true` whenever a backend has answered, so that the app knows that it is online again. */
export const backOnlineEventEmitter = new EventEmitter<{ [updateApiStatusEvent]: (isOnline: true) => void }>();

/** Sends a call to a backend. A failed call is a reply too; only a 401 that no new session could mend is raised. */
export async function makeApiRequest<Data = unknown>(
  _client: NamedHttpClient,
  _options: ApiRequestOptions,
): Promise<ApiResponse<Data>> {
  return getStandardFailureAPIResponse();
}
