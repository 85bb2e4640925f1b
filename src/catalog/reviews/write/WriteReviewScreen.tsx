/*
 * Lets a customer write and post a review of the product named by the route. The upper fields can
 * be filled in at once, while a loading indicator holds the place of the rest, the post button
 * included, until it is settled what the service offers. The form keeps the answers and tagIds the
 * chosen tags; the two meet on submit, when both go to the function from usePosting.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { BookModel } from '#/catalog/bookModel';
import { REVIEW_FORM } from '#/catalog/reviews/client';
import { useProductReviews } from '#/catalog/reviews/productReviews';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { TextField } from '#/ui/fields/TextField';
import { TitledSwitch } from '#/ui/fields/TitledSwitch';
import { useForm } from '#/ui/fields/useForm';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { LONG_PATIENCE_MS, useInTime } from '#/ui/screens/useInTime';
import { theme } from '#/ui/theme/theme';
import { OverallRating } from './OverallRating';
import { Question } from './Question';
import { RestOfForm } from './RestOfForm';
import { ReviewedProduct } from './ReviewedProduct';
import { emptyReview, reviewFieldIds } from './reviewForm';
import { TermsSheet } from './TermsSheet';
import { usePosting } from './usePosting';

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PDP__WRITE_REVIEW]: { product: BookModel; publisher?: string; productName?: string };
  }
}

/** The form on which a customer reviews a product. Only the reviews service checks what they write. */
export function WriteReviewScreen() {
  const { product, publisher } = useParams(Routes.PDP__WRITE_REVIEW);
  const [tagIds, setTagIds] = useState<string[]>([]);
  const [areTermsShown, setAreTermsShown] = useState(false);
  // Only undefined means that the answer is still awaited and shows the loading indicator. A null
  // goes on as nothingOffered, so the customer can finish the form without the optional questions.
  const offer = useInTime(useOffer(product.ean), LONG_PATIENCE_MS);
  const post = usePosting(product);
  const form = useForm({
    id: REVIEW_FORM,
    initial: emptyReview,
    fieldIds: reviewFieldIds,
    // Tags are no field of the form and join the review only here.
    onSubmit: (review) => post(review, tagIds),
  });
  const { IsRecommended } = form.values;

  // Works on the list as it stands when the update runs, so quick presses don't undo each other.
  // From ['a', 'b'], toggling 'a' leaves ['b'], and toggling it again gives ['b', 'a']; no id is
  // added twice.
  const toggleTag = (id: string) =>
    setTagIds((chosen) => (chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id]));

  return (
    <ScreenContainer>
      <ScrollContainer contentContainerStyle={styles.form}>
        <ReviewedProduct product={product} publisher={publisher} />
        <OverallRating {...form.field('Rating')} />
        <TextField {...form.field('Title')} label="Review Title" maxLength={50} />
        <TextField {...form.field('ReviewText')} label="Review" maxLength={6750} numberOfLines={5} />
        <Question title="Would you recommend this product to a friend?">
          <TitledSwitch
            accessibilityLabel={`${IsRecommended ? 'Yes' : 'No'}, Would you recommend this product to a friend, double tap to edit`}
            activeValue={IsRecommended}
            leftText="No"
            onValueChange={form.field('IsRecommended').onChange}
            rightText="Yes"
            values={[false, true]}
          />
        </Question>
        {offer === undefined ? (
          <LoadingIndicator isLoading />
        ) : (
          <RestOfForm
            form={form}
            offer={offer ?? nothingOffered}
            onOpenTerms={() => setAreTermsShown(true)}
            onToggleTag={toggleTag}
            tagIds={tagIds}
          />
        )}
      </ScrollContainer>
      <TermsSheet isOpen={areTermsShown} onClose={() => setAreTermsShown(false)} />
    </ScreenContainer>
  );
}

const nothingOffered = { tags: [], readerTypes: [] };

/** What the service lets reviewers of the product choose from: at first what it said the last time. */
function useOffer(ean: string) {
  const [isMissing, setIsMissing] = useState(false);
  useEffect(() => {
    // The call that posts a review also asks what may be chosen: here it carries the product's
    // number alone, without the Action that submissionOf adds.
    const asking = useProductReviews.getState().submitReview({ ProductId: ean });
    asking.then(({ kind }) => setIsMissing(kind !== 'done'));
  }, [ean]);
  // What the store holds for the product wins, even if asking anew has failed. With nothing
  // stored, a failure gives null and a request still under way gives undefined.
  return useProductReviews(({ submitReviewDetails }) => submitReviewDetails[ean]) ?? (isMissing ? null : undefined);
}

const styles = StyleSheet.create({ form: { gap: theme.spacing(3) } });
