/*
 * Turns the reply about products recommended with an EAN into bare covers, going through
 * `remember` under the shared `lasting` policy.
 */
import type { AwaitedBy } from '#/core/gateway/callQueue';
import { needed, readList } from '#/core/http/records';
import { remember } from '#/core/remember';
import { fetchRecommendedProducts } from '#/home/recommendedProducts';
import type { ProductCover } from '#/product/records';
import { lasting } from './lasting';

/** The covers of the products recommended with one; null when they can't be had. */
export async function getRecommendedForYouProducts(
  ean: string,
  awaitedBy: AwaitedBy = 'nobody',
): Promise<ProductCover[] | null> {
  const { ok, data } = await recommended.get(awaitedBy, ean);
  const eans = ok && data?.response?.recommendedEans;
  // An empty list is truthy and is still read as a list; null stands for a failed reply or one
  // without `recommendedEans`.
  return eans ? readList(eans, ({ eanId, imageUrl }) => ({ ean: needed(eanId), itemImageUrl: imageUrl })) : null;
}

const recommended = remember((awaitedBy, ean: string) => fetchRecommendedProducts(ean, awaitedBy), lasting);
