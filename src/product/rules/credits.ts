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

/** Whether somebody wrote the product, of whose contributors the shop tells the life of one only. */
export function isAuthorOf(contributors: readonly Contributor[], name: string) {
  const author = contributors.find(({ role }) => role?.toLowerCase() === 'author') ?? contributors[0];
  return !author || author.name === name;
}
