import { type BookModel, normalizeAtgBookDetailsToBookModelArray } from '#/catalog/bookModel';
import { getBooksDetails } from '#/catalog/productDetails';
import { fetchRatings } from '#/catalog/reviews/ratings';
import type { PdpListEntry } from './productRow';

/**
 * Adds to the rows of a search or a browse page what only the products' own records and the reviews service know. Two
 * calls serve all rows. Where one fails, the rows stay as they are.
 */
export async function completedRows(rows: PdpListEntry[]): Promise<PdpListEntry[]> {
  if (rows.length === 0) return rows;
  const eans = rows.map(({ ean }) => ean);
  const [details, ratings] = await Promise.all([getBooksDetails(eans), fetchRatings(eans)]);
  const ratedRows = rows.map((row) => ({ ...row, ...ratings.get(row.ean) }));
  return details.ok
    ? getBookUpdatedStatus(ratedRows, normalizeAtgBookDetailsToBookModelArray(details.data))
    : ratedRows;
}

/** The rows with what the products' records say. One without a record can't be bought. */
export function getBookUpdatedStatus(rows: PdpListEntry[], books: BookModel[]): PdpListEntry[] {
  const byEan = new Map(books.map((book) => [book.ean, book]));
  return rows.map((row) => {
    const book = byEan.get(row.ean);
    return {
      ...row,
      outOfStock: book?.availabilityStatus !== 'inStock' && book?.availabilityStatus !== 'preorder',
      availabilityStatus: book?.availabilityStatus,
      isHideCustomerReview: book?.isHideCustomerReview,
      rewardMessage1: book?.rewardMessage1,
      rewardMessage2: book?.rewardMessage2,
      memberPromoMessage1: book?.memberPromoMessage1,
      rewardsEligible: book?.rewardsEligible,
      contributors: book?.contributors,
    };
  });
}
