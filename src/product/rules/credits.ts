import type { Contributor } from '#/catalog/productRecord';
import { productTypes } from '#/catalog/vocabulary';
import type { Credits } from '#/product/records';

/** People who did the same for a product. */
export type ContributorSection = { title: string; data?: Contributor[] };

/** Who made a film or an album. Other products name their people elsewhere. */
export function contributorsHelper(credits: Credits | null, skuType?: string): ContributorSection[] {
  const { production, performance = [] } = credits ?? {};
  if (skuType === productTypes.MOVIE) {
    return [
      { title: 'Director', data: production },
      { title: 'Cast', data: performance },
    ];
  }
  if (skuType !== productTypes.MUSIC) return [];
  return [
    { title: 'Performance Credits', data: performance },
    ...(production ? [{ title: 'Technical Credits', data: production }] : []),
  ];
}
