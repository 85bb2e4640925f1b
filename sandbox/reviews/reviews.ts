import { products } from '../catalogue/products';
import type { Review } from './review';
import { novels } from './texts/novels';
import { otherBooks } from './texts/otherBooks';
import { otherGoods } from './texts/otherGoods';
import { sherlockHolmes } from './texts/sherlockHolmes';

/** What customers wrote, by the id of the work. */
const reviewsByWork: Record<string, Review[]> = { ...sherlockHolmes, ...novels, ...otherBooks, ...otherGoods };

const newestFirst = (a: Review, b: Review) => b.on.localeCompare(a.on);

/** All formats and editions of a title share its reviews. */
export const reviewsOf = (ean: string): Review[] =>
  (reviewsByWork[products[ean]?.work.id ?? ''] ?? []).toSorted(newestFirst);

/** 0 when nobody has said anything. */
export function averageRating(reviews: Review[]) {
  const stars = reviews.reduce((sum, review) => sum + review.stars, 0);
  return Number((stars / Math.max(reviews.length, 1)).toFixed(4));
}
