import type { Awaiter } from '#/core/gateway/awaiter';
import { commerceGet } from '#/core/gateway/commerceGet';
import type { ProductRecord } from './productRecord';

export const GET_PRODUCT_DETAILS = '/product-details/getProductDetails';

/** Asks the gateway about products. Their order in the reply may be another, and one it doesn't know is missing. */
export const getBooksDetails = (eans: string[], awaitedBy?: Awaiter, signal?: AbortSignal) =>
  commerceGet<{ productDetails: ProductRecord[] }>(
    GET_PRODUCT_DETAILS,
    { eanList: eans.join() },
    { awaitedBy, signal },
  );
