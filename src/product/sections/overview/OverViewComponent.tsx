import type { OverviewContentType } from '#/product/constants';

export type OverViewComponentProps = {
  overviewText: string;
  /** Shown in place of the overview. */
  booksellerContent?: string;
  contentType: OverviewContentType;
  productName?: string;
};

export function OverViewComponent(_: OverViewComponentProps) {
  return null;
}
