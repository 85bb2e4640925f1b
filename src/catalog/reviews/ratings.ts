import { getStatictics } from './client';

/** What customers think of a product. */
export type Rating = { rating: number; reviewCount: number };

/** The ratings of products by EAN. One is missing while nobody has rated it, all are when the service can't be reached. */
export async function fetchRatings(eans: string[]): Promise<ReadonlyMap<string, Rating>> {
  const { ok, data } = await getStatictics(eans);
  const results = (ok && data?.Results) || [];
  return new Map(
    results.map(({ ProductStatistics: { ProductId, ReviewStatistics } }) => [
      ProductId,
      { rating: ReviewStatistics.AverageOverallRating, reviewCount: ReviewStatistics.TotalReviewCount },
    ]),
  );
}
