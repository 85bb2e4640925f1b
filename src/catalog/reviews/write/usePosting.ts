import type { BookModel } from '#/catalog/bookModel';
import { useProductReviews } from '#/catalog/reviews/productReviews';
import { addEventToBoth } from '#/core/analytics/addEvent';
import { LL_REVIEW_SUBMITTED } from '#/core/analytics/events';
import { problemOf } from '#/core/change';
import { useClosePage } from '#/navigation/useClosePage';
import { useToast } from '#/ui/toasts/ToastHost';
import { showActionToast, showErrorToast } from '#/ui/toasts/toasts';
import { type ReviewForm, reviewEventOf, submissionOf } from './reviewForm';

const MAY_BE_POSTED =
  'We got no answer, so your review may have been posted already. It may take up to a few days to appear.';

/** Posts reviews of a product. What the service has against one then stands under the form's fields. */
export function usePosting(product: BookModel) {
  const closePage = useClosePage();
  const toast = useToast();

  return async (form: ReviewForm, tagIds: string[]) => {
    addEventToBoth(LL_REVIEW_SUBMITTED, reviewEventOf(product, form));
    const outcome = await useProductReviews.getState().submitReview(submissionOf(product.ean, form, tagIds));
    if (outcome.kind === 'done') {
      showActionToast({
        toast,
        primary: 'Your review is being moderated and may take up to a few days to appear.',
        label: 'OKAY',
        onPress: () => toast?.hideAll(),
      });
      closePage();
      return;
    }
    // The refused field may be out of sight, or one that shows no message.
    const problem = outcome.kind === 'unknown' ? MAY_BE_POSTED : problemOf(outcome);
    if (problem) showErrorToast(problem, toast);
  };
}
