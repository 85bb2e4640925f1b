import type { ApiRequestOptions } from '#/core/http/apiResponse';
import type { ErrorEnvelope } from '#/core/validation/validateAPIResponse';
import { atgApiRequest } from './atgApiRequest';

/** A body of the commerce gateway: fields of its own at the top, and more inside `response`. */
export type CommerceReply<Top = unknown, Inner = unknown> = ErrorEnvelope &
  Partial<Top> & { response?: ErrorEnvelope['response'] & Partial<Inner> };

/** A line of the open order. */
export type OrderLine = {
  id: string;
  /** The product's EAN; `productId` has "prd" in front of it. */
  catalogRefId: string;
  productId: string;
  quantity: number;
  /** The customer fetches it from a store. */
  bopisItem?: boolean;
  /** "giftWrapCommerceItem" for the paper around another line. */
  commerceitemclasstype?: string;
};

/** The open order as the gateway sends it; the cart turns it into the app's own. */
export type OrderReply = CommerceReply<{
  order: { id: string; commerceItemCount: number; commerceItems: OrderLine[]; shippingGroups: object[] };
  shippingPromotions: object;
}>;

/** Almost every commerce call is a POST. Fields without a value are left out of the body. */
export const commercePost = <Body = CommerceReply>(
  endpoint: string,
  data?: object,
  options: Partial<ApiRequestOptions> = {},
) => atgApiRequest<Body>({ method: 'POST', endpoint, data, ...options });
