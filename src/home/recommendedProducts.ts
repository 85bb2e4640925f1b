/*
 * Requests ten recommendations for one product or several: String joins an array with commas, so
 * ['1', '2'] goes out as '1,2' in a single call.
 */
import type { AwaitedBy } from '#/core/gateway/callQueue';
import { commerceGet } from '#/core/gateway/commerceGet';

type Recommended = { recommendedEans: { eanId: string; imageUrl: string }[] };
type RecommendedBooks = { recommendations: { ean: string }[] };

/** What customers buy who buy this product, or these. */
export const fetchRecommendedProducts = (ean: string | readonly string[], awaitedBy?: AwaitedBy) =>
  commerceGet<Recommended, RecommendedBooks>(
    '/product-details/getRecommendedProducts',
    { ean: String(ean), numberOfResults: 10, requestForRender: 'yes' },
    { awaitedBy },
  );
