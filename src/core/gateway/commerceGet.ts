import { type ApiRequestOptions, type ApiResponse, getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { atgApiRequest } from './atgApiRequest';
import type { CommerceReply } from './commercePost';

/**
 * Reads something from the commerce gateway. Never raises: a customer who can't be signed in again gets a failed reply,
 * like any other.
 */
export const commerceGet = <Inner, Top = unknown>(
  endpoint: string,
  params: Record<string, unknown>,
  options: Partial<ApiRequestOptions> = {},
): Promise<ApiResponse<CommerceReply<Top, Inner>>> =>
  atgApiRequest<CommerceReply<Top, Inner>>({ method: 'GET', endpoint, params, ...options }).catch(
    getStandardFailureAPIResponse,
  );
