/** How far the check of the gift card form is. */
export enum CheckType {
  None,
  Checking,
  Failed,
  Checked,
}

/** How fast the placeholders of loading screens shimmer. */
export const skeletonContentSpeed = 1;

/** Which text of a product an overview shows. */
export const VIEW_OVERVIEW = 'Overview';
export const VIEW_EDITORIAL_REVIEWS = 'Editorial Reviews';
export type OverviewContentType = typeof VIEW_OVERVIEW | typeof VIEW_EDITORIAL_REVIEWS;
