import { type ApiRequestOptions, getCancelledAPIResponse } from '#/core/http/apiResponse';

/** The reading community's backend is closed to this app: nothing is sent, and every call ends as cancelled. */
export const yarnixRequest = async (_options: ApiRequestOptions) => getCancelledAPIResponse();
