import type { BookModel } from '#/catalog/bookModel';
import { change, type Outcome } from '#/core/change';
import { createHolder } from '#/core/holders/createHolder';
import { useFormContext } from '#/core/holders/forms';
import type { ApiResponse } from '#/core/http/apiResponse';
import { asNumber, needed, readList } from '#/core/http/records';
import {
  getReviews,
  type RatingCount,
  REVIEW_FORM,
  type ReviewRecord,
  type ReviewsReply,
  reviewsIn,
  type SubmissionReply,
  type SubmitReviewDetails,
  submitReviewDetailsNormalizer,
  submitReviews,
} from './client';

/** A product's reviews. They come a hundred at most; `reviewsCount` counts all. */
export type ReviewsSummary = {
  /** The average, 0 to 5. */
  ratings: number;
  reviewsCount: number;
  reviewsResults: ReviewRecord[];
  reviewStatistics: RatingCount[];
  /** How many reviewers recommend the product. */
  recommend: number;
  readerType: string[];
};
export type ReviewsByEan = Record<string, ReviewsSummary>;

/** What the reviews service has said about products. A call that fails leaves what was there. */
type ProductReviews = {
  reviews: ReviewsByEan;
  /** What the form for a product's review offers, by EAN. */
  submitReviewDetails: Record<string, SubmitReviewDetails>;
  getReviewsData(ean: string): Promise<void>;
  /**
   * Posts a review, or with `ProductId` alone asks for the form to write it on. What the service has against a review
   * then stands under the fields.
   */
  submitReview(fields: Parameters<typeof submitReviews>[0]): Promise<Outcome>;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    productReviews: ProductReviews;
  }
}

export const { useHolder: useProductReviews } = createHolder('productReviews', (set) => ({
  reviews: {},
  submitReviewDetails: {},

  async getReviewsData(ean) {
    const { ok, data } = await getReviews(ean);
    const summary = ok && reviewsSummaryIn(data, ean);
    if (summary) set(({ reviews }) => ({ reviews: { ...reviews, [ean]: summary } }));
  },

  async submitReview(fields) {
    // Nobody can look whether a review has arrived: it shows days later.
    const outcome = await change(() => submitReviews(fields), { judge: judgeSubmission });
    const form = outcome.kind === 'done' && outcome.data?.Data?.Fields;
    if (form) {
      const offer = submitReviewDetailsNormalizer(form);
      set(({ submitReviewDetails }) => ({
        submitReviewDetails: { ...submitReviewDetails, [fields.ProductId]: offer },
      }));
    }
    for (const { Field, Message } of outcome.kind === 'refused' ? refusalsIn(outcome.data) : []) {
      useFormContext.getState().setformErrorMessagesAction(REVIEW_FORM, Field, Message);
    }
    return outcome;
  },
}));

const refusalsIn = (reply: SubmissionReply | null) => Object.values(reply?.FormErrors?.FieldErrors ?? {});

const judgeSubmission = ({ ok, data }: ApiResponse<SubmissionReply>) => ({
  success: ok && data?.HasErrors === false,
  errorMessage: refusalsIn(data)[0]?.Message,
});

export const reviewsSelector = ({ reviews }: ProductReviews) => reviews;

// The same as store operations
/** @public */ export const getReviewsAction = (ean: string) => () => useProductReviews.getState().getReviewsData(ean);
/** @public */ export const submitReviewAction = (fields: Parameters<typeof submitReviews>[0]) => async () =>
  (await useProductReviews.getState().submitReview(fields)).kind === 'done';

const noReviews: ReviewsSummary = {
  ratings: 0,
  reviewsCount: 0,
  reviewsResults: [],
  reviewStatistics: [],
  recommend: 0,
  readerType: [],
};

/** What a reply says about one product; null when it doesn't speak of it. A product without reviews has none to include. */
function reviewsSummaryIn(reply: ReviewsReply | null, ean: string): ReviewsSummary | null {
  if (!reply || (reply.Includes && Object.keys(reply.Includes).length === 0)) return noReviews;
  const product = reply.Includes?.Products?.[ean];
  if (!reply.Results || !product) return null;
  const { ReviewStatistics: statistics, TotalReviewCount } = product;
  const reviews = reviewsIn(reply);
  return {
    ratings: asNumber(statistics?.AverageOverallRating) ?? averageOf(reviews),
    reviewsCount: asNumber(TotalReviewCount) ?? reviews.length,
    reviewsResults: reviews,
    reviewStatistics: readList(statistics?.RatingDistribution, ({ RatingValue, Count }) => ({
      RatingValue: Number(needed(RatingValue)),
      Count: Number(needed(Count)),
    })),
    recommend: asNumber(statistics?.RecommendedCount) ?? 0,
    readerType: readList(statistics?.ContextDataDistribution?.ReaderType?.Values, ({ ValueLabel }) => ValueLabel),
  };
}

const averageOf = (reviews: ReviewRecord[]) =>
  reviews.reduce((sum, { Rating }) => sum + Rating, 0) / (reviews.length || 1);

/** A product's reviews. Until they are there, the stars that its record carries. */
export function useReviewsOf(product?: Pick<BookModel, 'ean' | 'averageRating' | 'reviewCount'>) {
  const reviews = useProductReviews((holder) => reviewsSelector(holder)[product?.ean ?? '']);
  if (reviews || product?.reviewCount === undefined) return reviews;
  return { ...noReviews, ratings: product.averageRating ?? 0, reviewsCount: product.reviewCount };
}
