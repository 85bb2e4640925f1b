import type { MoreInThisSeriesItem } from '#/product/records';

export type MoreInThisSeriesProps = { data: readonly MoreInThisSeriesItem[]; seeAllLinkUrl: string };

export function MoreInThisSeries(_: MoreInThisSeriesProps) {
  return null;
}
