import type { AwaitedBy } from '#/core/gateway/callQueue';
import { commerceGet } from '#/core/gateway/commerceGet';
import { extractProductDetails } from './bookModel';
import type { ProductRecord } from './productRecord';
import { noteProducts } from './seenProducts';

export const GET_PRODUCT_DETAILS = '/product-details/getProductDetails';

/** Asks the gateway about products. Their order in the reply may be another, and one it doesn't know is missing. */
export async function getBooksDetails(eans: string[], awaitedBy?: AwaitedBy, signal?: AbortSignal) {
  const reply = await commerceGet<{ productDetails: ProductRecord[] }>(
    GET_PRODUCT_DETAILS,
    { eanList: eans.join() },
    { awaitedBy, signal },
  );
  if (reply.ok) noteProducts(eans, extractProductDetails(reply.data));
  return reply;
}
