import { type BookModel, normalizeAtgBookDetailsToBookModelObject } from '#/catalog/bookModel';
import { getBooksDetails } from '#/catalog/productDetails';
import { fetchRatings } from '#/catalog/reviews/ratings';
import type { Waiting } from '#/core/http/apiResponse';
import type { PdpListEntry } from './productRow';

/** What is known about products beyond their rows, by EAN. */
export type RowDetails = ReadonlyMap<string, Partial<PdpListEntry>>;

/**
 * Asks for what a search or a browse page doesn't tell about its products, where that isn't known yet. The rows can be
 * shown meanwhile: the ratings and the products' own records are handed over as each comes. Two calls serve all rows, and
 * one that fails leaves the rows as they are.
 */
export async function completeRows(
  rows: readonly PdpListEntry[],
  add: (details: RowDetails) => void,
  waiting?: Waiting,
) {
  const eans = rows.filter(({ contributors }) => !contributors).map(({ ean }) => ean);
  if (eans.length === 0) return;
  await Promise.all([fetchRatings(eans).then(add), fetchRecords(eans, waiting).then(add)]);
}

/** The rows with what has become known about some of them. */
export const withDetails = (rows: readonly PdpListEntry[], details: RowDetails): PdpListEntry[] =>
  rows.map((row) => (details.has(row.ean) ? { ...row, ...details.get(row.ean) } : row));

async function fetchRecords(eans: string[], { awaitedBy = 'page', signal }: Waiting = {}): Promise<RowDetails> {
  // What the customer presses next goes first.
  const { ok, data } = await getBooksDetails(eans, awaitedBy, signal);
  if (!ok) return new Map();
  const books = normalizeAtgBookDetailsToBookModelObject(data);
  return new Map(eans.map((ean) => [ean, getBookUpdatedStatus(books[ean])]));
}

/** What a product's record tells its row. A product without one can't be bought. */
export const getBookUpdatedStatus = (book?: BookModel): Partial<PdpListEntry> => ({
  outOfStock: book?.availabilityStatus !== 'inStock' && book?.availabilityStatus !== 'preorder',
  availabilityStatus: book?.availabilityStatus,
  isHideCustomerReview: book?.isHideCustomerReview,
  rewardMessage1: book?.rewardMessage1,
  rewardMessage2: book?.rewardMessage2,
  memberPromoMessage1: book?.memberPromoMessage1,
  rewardsEligible: book?.rewardsEligible,
  contributors: book?.contributors,
});
