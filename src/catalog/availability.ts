export type AvailabilityStatus = 'inStock' | 'outOfStock' | 'preorder' | 'backorder';

const byCode: Record<number, AvailabilityStatus> = {
  1000: 'inStock',
  1001: 'outOfStock',
  1002: 'preorder',
  1003: 'backorder',
};

/** What a code of the gateway says. A product with any other code, or none, can't be had. */
export const getAvailabilityStatus = (code?: number | null): AvailabilityStatus =>
  (typeof code === 'number' && byCode[code]) || 'outOfStock';

/** The same from the two flags of a search result. */
export function getAvailabilityStatusForBrowse(outOfStock?: boolean, preOrder?: boolean): AvailabilityStatus {
  if (outOfStock === false) return 'inStock';
  return preOrder === true ? 'preorder' : 'outOfStock';
}
