import type { BookModel } from '#/catalog/bookModel';
import type { ReviewsSummary } from '#/catalog/reviews/productReviews';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import type { BookData } from '#/product/records';

/** Opens the list of a product's reviews, with the first of them at hand. */
export const openReviews = (product: BookModel, reviews: ReviewsSummary, productDetails?: BookData) =>
  navigate(Routes.PDP__READ_LIST_REVIEWS, { product, reviews: { [product.ean]: reviews }, productDetails });
