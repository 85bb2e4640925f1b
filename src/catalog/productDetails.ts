import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import type { CommerceReply } from '#/core/gateway/commercePost';
import type { ProductRecord } from './productRecord';

export const GET_PRODUCT_DETAILS = '/product-details/getProductDetails';

type ProductDetailsReply = CommerceReply<unknown, { productDetails: ProductRecord[] }>;

/** Asks the gateway about products. Their order in the reply may be another, and one it doesn't know is missing. */
export const getBooksDetails = (eans: string[]) =>
  atgApiRequest<ProductDetailsReply>({
    method: 'GET',
    endpoint: GET_PRODUCT_DETAILS,
    params: { eanList: eans.join() },
  });
