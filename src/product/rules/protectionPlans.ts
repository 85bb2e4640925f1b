/*
 * Matches a product's plan numbers to its warranty details and puts the plans found in order of
 * term.
 */
import type { ProductRecord } from '#/catalog/productRecord';
import type { ProtectionPlan } from '#/product/records';

/** The plans offered with a product, the shortest first. */
export function protectionPlansOf({ protectionPlansEAN, warrantyDetails }: ProductRecord): ProtectionPlan[] {
  const offered = Object.values(warrantyDetails ?? {}).flat();
  // A number without a matching warranty yields an empty array, which flatMap drops.
  const plans = (protectionPlansEAN ?? []).flatMap(
    ({ repositoryId }) => offered.find(({ ean }) => ean === repositoryId) ?? [],
  );
  return [...new Set(plans)].sort((a, b) => a.planTerm - b.planTerm);
}
