import type { RatingCount, ReviewRecord } from '#/catalog/reviews/client';
import type { Selection } from '#/catalog/reviews/filters/filterGroups';

/** The reviews that fit any of the choices, those of each group together; all of them without choices. */
export function filterReviews(reviews: ReviewRecord[], { ratings, readerTypes, spoilers }: Selection) {
  if (ratings.length + readerTypes.length + spoilers.length === 0) return reviews;
  const stars = ratings.map((label) => Number(label[0]));
  return [
    ...new Set([
      ...reviews.filter(({ Rating }) => stars.includes(Rating)),
      ...reviews.filter(({ ContextDataValues: about }) => readerTypes.includes(about?.ReaderType?.ValueLabel ?? '')),
      ...reviews.filter(({ ContextDataValues: about }) => spoilers.includes(about?.Spoilers_2?.Value ?? '')),
    ]),
  ];
}

type Order = (a: ReviewRecord, b: ReviewRecord) => number;

const timeOf = (date?: string) => Date.parse(date ?? '') || 0;
const newest =
  (date: 'SubmissionTime' | 'LastModeratedTime' | 'LastModificationTime'): Order =>
  (a, b) =>
    timeOf(b[date]) - timeOf(a[date]);
const newestFirst = newest('SubmissionTime');
const bestFirst: Order = (a, b) => b.Rating - a.Rating;
const mostHelpfulFirst: Order = (a, b) => (b.Helpfulness ?? 0) - (a.Helpfulness ?? 0);
const longestFirst: Order = (a, b) => (b.ReviewText?.length ?? 0) - (a.ReviewText?.length ?? 0);

/** Each order decides where the ones before it don't. */
const orders: Record<string, Order[]> = {
  'Most Relevant': [newestFirst, newest('LastModeratedTime'), newest('LastModificationTime')],
  'Most Helpful': [mostHelpfulFirst],
  'Highest to Lowest Rating': [bestFirst],
  'Lowest to Highest Rating': [(a, b) => bestFirst(b, a)],
  Featured: [mostHelpfulFirst, longestFirst],
  'Most Recent': [newestFirst],
};

export const SORT_LABELS = Object.keys(orders);

/** Without one of the labels the newest come first. */
export function sortReviews(reviews: ReviewRecord[], label: string) {
  const order = orders[label] ?? [newestFirst];
  return [...reviews].sort((a, b) => order.reduce((result, next) => result || next(a, b), 0));
}

/** The rows of the rating chart: how many gave so many stars, and their share. */
export function ratingShares(distribution: readonly RatingCount[] = []) {
  const total = distribution.reduce((sum, { Count }) => sum + Count, 0);
  return [5, 4, 3, 2, 1].map((stars) => {
    const count = distribution.find(({ RatingValue }) => RatingValue === stars)?.Count ?? 0;
    return { stars, count, share: `${count && (count / total) * 100}%` };
  });
}
