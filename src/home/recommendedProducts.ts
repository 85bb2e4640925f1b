import { atgApiRequest } from '#/core/gateway/atgApiRequest';
import type { CommerceReply } from '#/core/gateway/commercePost';

type RecommendationsReply = CommerceReply<
  { recommendations: { ean: string }[] },
  { recommendedEans: { eanId: string; imageUrl: string }[] }
>;

/** What customers buy who buy this product. */
export const fetchRecommendedProducts = (ean: string) =>
  atgApiRequest<RecommendationsReply>({
    method: 'GET',
    endpoint: '/product-details/getRecommendedProducts',
    params: { ean, numberOfResults: 10, requestForRender: 'yes' },
  });
