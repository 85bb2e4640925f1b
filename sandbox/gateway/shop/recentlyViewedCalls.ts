/*
 * Records what a shopper looks at and returns their history with pictures, both in one call. The
 * history is held in memory through remember(), so a reset empties it, and guests have one as
 * customers do.
 */
import type { FastifyInstance } from 'fastify';
import { pictureAddress } from '../../catalogue/addresses';
import { products } from '../../catalogue/products';
import { remember } from '../../memory';
import { done, refusal } from '../replies';

/** The EANs that each shopper has looked at, by the shopper's id, the latest first. */
const histories = remember(() => new Map<string, string[]>());

export function addRecentlyViewedCalls(gateway: FastifyInstance) {
  gateway.post<{ Body: { productId?: string } }>(
    '/ecom/product-details/getRecentlyViewedProducts',
    ({ body, shopper }) => {
      // "prd123" becomes "123", the form by which the catalogue is keyed.
      const ean = body.productId?.replace('prd', '') ?? '';
      const earlier = histories.current.get(shopper.id) ?? [];
      // Viewing B after A, B, C gives B, A, C, without a duplicate. An unknown product leaves the
      // history as it was, so the call can also serve just to read it.
      const viewed = products[ean] ? [ean, ...earlier.filter((other) => other !== ean)] : earlier;
      histories.current.set(shopper.id, viewed);
      if (viewed.length === 0) return refusal('QF354', 'No recently browsed items are found');
      return done({ browsedProducts: viewed.map((eanId) => ({ eanId, imageUrl: pictureAddress(eanId) })) });
    },
  );

  gateway.post('/ecom/product-details/clearRecentlyViewedHistory', ({ shopper }) => {
    histories.current.delete(shopper.id);
    return done();
  });
}
