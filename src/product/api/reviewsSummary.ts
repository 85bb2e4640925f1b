/*
 * Flattens a reviews reply into the summary kept for one product, with `noReviews` as the empty
 * summary for callers that need one.
 */
import type { ReviewsReply } from '#/catalog/reviews/client';
import type { ReviewsSummary } from '#/product/records';

export const noReviews: ReviewsSummary = {
  ratings: 0,
  reviewsCount: 0,
  reviewsResults: [],
  reviewStatistics: [],
  recommend: 0,
  readerType: [],
};

/** What a reply of the reviews service says about one product; null when it doesn't speak of it. */
export function reviewsSummaryIn(reply: ReviewsReply | null, ean: string): ReviewsSummary | null {
  const product = reply?.Includes?.Products?.[ean];
  // Both parts are required: a product entry without `Results` gives null, as does a reply whose
  // `Includes` lacks the EAN.
  if (!reply?.Results || !product) return null;
  const { ReviewStatistics, TotalReviewCount } = product;
  return {
    ratings: ReviewStatistics.AverageOverallRating,
    reviewsCount: TotalReviewCount,
    reviewsResults: [...reply.Results],
    reviewStatistics: ReviewStatistics.RatingDistribution,
    recommend: ReviewStatistics.RecommendedCount,
    readerType: ReviewStatistics.ContextDataDistribution?.ReaderType?.Values?.map(({ ValueLabel }) => ValueLabel) ?? [],
  };
}
