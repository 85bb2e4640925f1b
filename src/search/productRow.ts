import type { AvailabilityStatus } from '#/catalog/availability';
import type { Contributor } from '#/catalog/productRecord';

/** A product as the lists of search, browse pages and wish lists show it. Its EAN names the row. */
export type PdpListEntry = {
  ean: string;
  name: string;
  /** The one name that stands below the title. */
  contributor?: string;
  contributors?: Contributor[] | null;
  format?: string;
  imageUrl?: string;
  /** One of `SKU_TYPES`. */
  skuType?: string;
  /** What it costs, in dollars. */
  listPrice?: number;
  /** What it cost before. */
  originalPrice?: number;
  percentageSaveText?: string;
  /** 0 to 5. */
  rating?: number;
  reviewCount?: number;
  availabilityStatus?: AvailabilityStatus;
  outOfStock?: boolean;
  isDisabled?: boolean;
  isHideCustomerReview?: boolean;
  rewardMessage1?: string;
  rewardMessage2?: string;
  memberPromoMessage1?: string;
  rewardsEligible?: boolean;
  /** The customer has ticked it, on a screen where rows are chosen. */
  checked?: boolean;
};
