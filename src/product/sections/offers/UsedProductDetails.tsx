import type { DetailRow } from '#/product/rules/detailRows';

export type UsedProductDetailsProps = {
  /** What `getUsedProductDetails` gives. */
  detailsList: readonly DetailRow[];
  isUsedBook: boolean;
  available: boolean;
};

export function UsedProductDetails(_: UsedProductDetailsProps) {
  return null;
}
