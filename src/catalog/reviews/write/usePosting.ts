import { useNavigation } from '@react-navigation/native';
import type { BookModel } from '#/catalog/bookModel';
import { REVIEW_FORM } from '#/catalog/reviews/client';
import { useProductReviews } from '#/catalog/reviews/productReviews';
import { addEventToBoth } from '#/core/analytics/addEvent';
import { LL_REVIEW_SUBMITTED } from '#/core/analytics/events';
import { useFormContext } from '#/core/holders/forms';
import { TRY_AGAIN_LATER } from '#/core/validation/constant';
import { pop } from '#/navigation/service';
import { useToast } from '#/ui/toasts/ToastHost';
import { showActionToast, showErrorToast } from '#/ui/toasts/toasts';
import { type ReviewForm, reviewEventOf, submissionOf } from './reviewForm';

/** Posts reviews of a product. What the service has against one then stands under the form's fields. */
export function usePosting(product: BookModel) {
  const navigation = useNavigation();
  const toast = useToast();

  return async (form: ReviewForm, tagIds: string[]) => {
    addEventToBoth(LL_REVIEW_SUBMITTED, reviewEventOf(product, form));
    const earlierRefusals = refusals();
    if (await useProductReviews.getState().submitReview(submissionOf(product.ean, form, tagIds))) {
      showActionToast({
        toast,
        primary: 'Your review is being moderated and may take up to a few days to appear.',
        label: 'OKAY',
        onPress: () => toast?.hideAll(),
      });
      if (navigation.isFocused()) pop();
    } else {
      // The refused field may be out of sight, or one that shows no message.
      const refusal = refusals().find((entry) => !earlierRefusals.includes(entry));
      showErrorToast(refusal?.error || TRY_AGAIN_LATER, toast);
    }
  };
}

const refusals = () => useFormContext.getState().formErrors[REVIEW_FORM]?.errorMessage ?? [];
