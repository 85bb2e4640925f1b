import { type BookModel, normalizeAtgBookDetailsToBookModelArray } from '#/catalog/bookModel';
import { getBooksDetails } from '#/catalog/productDetails';
import { getStatictics, type StatisticsReply } from '#/catalog/reviews/client';
import type { ApiResponse } from '#/core/http/apiResponse';
import type { PdpListEntry } from './productRow';

/**
 * Adds to the rows of a search or a browse page what only the products' own records and the reviews service know. Two
 * calls serve all rows. Where one fails, the rows stay as they are.
 */
export async function completedRows(rows: PdpListEntry[]): Promise<PdpListEntry[]> {
  if (rows.length === 0) return rows;
  const eans = rows.map(({ ean }) => ean);
  const [details, statistics] = await Promise.all([getBooksDetails(eans), getStatictics(eans)]);
  const ratings = ratingsIn(statistics);
  const ratedRows = rows.map((row) => ({ ...row, ...ratings.get(row.ean) }));
  return details.ok
    ? getBookUpdatedStatus(ratedRows, normalizeAtgBookDetailsToBookModelArray(details.data))
    : ratedRows;
}

/** What customers think of products, by EAN. */
export const ratingsIn = ({ ok, data }: ApiResponse<StatisticsReply>) =>
  new Map(
    (ok ? (data?.Results ?? []) : []).map(({ ProductStatistics: { ProductId, ReviewStatistics } }) => [
      ProductId,
      { rating: ReviewStatistics.AverageOverallRating, reviewCount: ReviewStatistics.TotalReviewCount },
    ]),
  );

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
