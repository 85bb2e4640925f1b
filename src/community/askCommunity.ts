import { type ApiRequestOptions, type ApiResponse, getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { yarnixRequest } from './yarnixRequest';

/** Reads something from the community. A call that raises, because there is no session for it, has failed like any other. */
export const askCommunity = <Data>(
  endpoint: string,
  params?: ApiRequestOptions['params'],
): Promise<ApiResponse<Data>> =>
  yarnixRequest<Data>({ method: 'GET', endpoint, params }).catch(getStandardFailureAPIResponse);
