import { asNumber, needed, readList } from '#/core/http/records';
import { getStatictics } from './client';

/** What customers think of a product. */
export type Rating = { rating: number; reviewCount: number };

/** The ratings of products by EAN. One is missing while nobody has rated it, all are when the service can't be reached. */
export async function fetchRatings(eans: string[]): Promise<ReadonlyMap<string, Rating>> {
  const { ok, data } = await getStatictics(eans);
  return new Map(
    readList(ok ? data?.Results : [], ({ ProductStatistics: { ProductId, ReviewStatistics } }) => [
      needed(ProductId),
      {
        rating: needed(asNumber(ReviewStatistics.AverageOverallRating)),
        reviewCount: asNumber(ReviewStatistics.TotalReviewCount) ?? 0,
      },
    ]),
  );
}
