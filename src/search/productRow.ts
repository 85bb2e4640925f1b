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

/** The rows so far with those of a further page. One that is listed already isn't listed again. */
export function joinedRows(rows: readonly PdpListEntry[], more: readonly PdpListEntry[]): PdpListEntry[] {
  const listed = new Set(rows.map(({ ean }) => ean));
  return [...rows, ...more.filter(({ ean }) => !listed.has(ean))];
}

/** A page may hold only what can't be shown, or what is listed already. So many of them in a row are a fault. */
const MOST_BARREN_PAGES = 5;

/**
 * Adds pages until one brings a new row, for without one a page is none to the customer. `addPage` says whether it is the
 * last to be asked for. False when none of them had a row.
 */
export async function addPagesUntilRow(addPage: () => Promise<boolean>) {
  for (let pages = 0; pages < MOST_BARREN_PAGES; pages++) if (await addPage()) return true;
  return false;
}
