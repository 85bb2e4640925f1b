import { whileCustomerStays } from '#/core/customer';
import {
  type ApiRequestOptions,
  type ApiResponse,
  getCancelledAPIResponse,
  getStandardFailureAPIResponse,
} from '#/core/http/apiResponse';
import { yarnixRequest } from './yarnixRequest';

/**
 * Reads something from the community. A call that raises, because there is no session for it, has failed like any other.
 * Nothing that was asked for one customer reaches the next.
 */
export const askCommunity = <Data>(endpoint: string, params?: ApiRequestOptions['params']) =>
  whileCustomerStays<ApiResponse<Data>>(
    yarnixRequest<Data>({ method: 'GET', endpoint, params }).catch(getStandardFailureAPIResponse),
    getCancelledAPIResponse,
  );
