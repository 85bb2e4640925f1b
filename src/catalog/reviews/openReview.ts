/*
 * Copies the fields of a review into the params of the page for a single one, and settles there
 * whether it has spoilers.
 */
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { containsSpoilers, type ReviewRecord } from './client';

export const openReview = (review: ReviewRecord, productName: string) =>
  navigate(Routes.PDP__READ_ITEM_REVIEW, {
    title: review.Title,
    rating: review.Rating,
    nickName: review.UserNickname,
    text: review.ReviewText,
    time: review.SubmissionTime,
    productName,
    hasSpoilers: containsSpoilers(review),
  });
