import { needed, readList } from '#/core/http/records';
import { fetchRecommendedProducts } from '#/home/recommendedProducts';
import type { ProductCover } from '#/product/records';

/** The covers of the products recommended with one; null when they can't be had. */
export async function getRecommendedForYouProducts(ean: string): Promise<ProductCover[] | null> {
  const { ok, data } = await fetchRecommendedProducts(ean);
  const recommended = ok && data?.response?.recommendedEans;
  return recommended
    ? readList(recommended, ({ eanId, imageUrl }) => ({ ean: needed(eanId), itemImageUrl: imageUrl }))
    : null;
}
