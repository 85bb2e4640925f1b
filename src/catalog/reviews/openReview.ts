import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { containsSpoilers, type ReviewRecord } from './client';

/** What the screen with one review shows. */
export type ReadItemReviewParams = {
  title?: string | null;
  rating: number;
  nickName?: string | null;
  text?: string | null;
  time: string;
  /** Stands in the header. */
  productName?: string;
  /** The text stays hidden until the customer asks for it. */
  hasSpoilers?: boolean;
};

export const openReview = (review: ReviewRecord, productName: string) =>
  navigate(Routes.PDP__READ_ITEM_REVIEW, {
    title: review.Title,
    rating: review.Rating,
    nickName: review.UserNickname,
    text: review.ReviewText,
    time: review.SubmissionTime,
    productName,
    hasSpoilers: containsSpoilers(review),
  } satisfies ReadItemReviewParams);
