import type { RelatedCategory } from '#/product/records';

export type RelatedSubjectsProps = { relatedCategories: readonly RelatedCategory[] };

export function RelatedSubjects(_: RelatedSubjectsProps) {
  return null;
}
