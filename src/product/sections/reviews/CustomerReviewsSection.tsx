import type { BookModel } from '#/catalog/bookModel';
import type { BookData, ReviewsByEan } from '#/product/records';

export type CustomerReviewsSectionProps = { book: BookModel; reviews?: ReviewsByEan; productDetails?: BookData };

export function CustomerReviewsSection(_: CustomerReviewsSectionProps) {
  return null;
}
