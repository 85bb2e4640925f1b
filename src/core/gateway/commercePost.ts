import type { ApiRequestOptions } from '#/core/http/apiResponse';
import type { ErrorEnvelope } from '#/core/validation/validateAPIResponse';
import { atgApiRequest } from './atgApiRequest';

/** A body of the commerce gateway: fields of its own at the top, and more inside `response`. */
export type CommerceReply<Top = unknown, Inner = unknown> = ErrorEnvelope &
  Partial<Top> & { response?: ErrorEnvelope['response'] & Partial<Inner> };

/** Almost every commerce call is a POST. Fields without a value are left out of the body. */
export const commercePost = <Body = CommerceReply>(
  endpoint: string,
  data?: object,
  options: Partial<ApiRequestOptions> = {},
) => atgApiRequest<Body>({ method: 'POST', endpoint, data, ...options });
