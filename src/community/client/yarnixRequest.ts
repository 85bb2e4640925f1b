import { type ApiRequestOptions, type ApiResponse, getCancelledAPIResponse } from '#/core/http/apiResponse';

/** The reading community's backend is closed to this app: nothing is sent, and every call ends as cancelled. */
export const yarnixRequest = async <Data = unknown>(_options: ApiRequestOptions): Promise<ApiResponse<Data>> => ({
  ...getCancelledAPIResponse(),
  // Its callers know them as an empty list, here alone.
  headers: Object.assign<[], Record<string, string>>([], {}),
});

/** Its book search is closed as well. */
export const yarnixBookSearchInstance = yarnixRequest;
