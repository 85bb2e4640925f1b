import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BookModel } from '#/catalog/bookModel';
import { REVIEW_FORM } from '#/catalog/reviews/client';
import { Select } from '#/catalog/reviews/controls/Select';
import { TagLabel } from '#/catalog/reviews/controls/TagLabel';
import { TermsAndConditions } from '#/catalog/reviews/controls/TermsAndConditions';
import { useProductReviews } from '#/catalog/reviews/productReviews';
import { deployment } from '#/core/config/config';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { Button } from '#/ui/buttons/Button';
import { TextField } from '#/ui/fields/TextField';
import { TitledSwitch } from '#/ui/fields/TitledSwitch';
import { useForm } from '#/ui/fields/useForm';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { useInTime } from '#/ui/screens/useInTime';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { OverallRating } from './OverallRating';
import { Question } from './Question';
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
  const offer = useInTime(useOffer(product.ean));
  const { tags, readerTypes } = offer ?? nothingOffered;
  const post = usePosting(product);
  const form = useForm({
    id: REVIEW_FORM,
    initial: emptyReview,
    fieldIds: reviewFieldIds,
    onSubmit: (review) => post(review, tagIds),
  });
  const { IsRecommended, contextdatavalue_Spoilers_2: spoilers, contextdatavalue_ReaderType: readerType } = form.values;
  const terms = form.field('agreedtotermsandconditions');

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
          <>
            {tags.length > 0 && (
              <Question accessibilityLabel="Tag this book, Heading" title="Tag this Book">
                <View style={styles.tags}>
                  {tags.map(({ id, name }) => (
                    <TagLabel
                      isSelected={tagIds.includes(id)}
                      key={id}
                      onSelect={() => toggleTag(id)}
                      text={name}
                      withIcon
                    />
                  ))}
                </View>
              </Question>
            )}
            <Question title="Does your review contain spoilers?">
              <TitledSwitch
                accessibilityLabel={`${spoilers}, Does your review contain spoilers, double tap to edit`}
                activeValue={spoilers}
                leftText="No"
                onValueChange={form.field('contextdatavalue_Spoilers_2').onChange}
                rightText="Yes"
                values={['No', 'Yes']}
              />
            </Question>
            {readerTypes.length > 0 && (
              <Question title="What type of reader best describes you?">
                <Select
                  data={readerTypes}
                  label="Select one"
                  onChange={form.field('contextdatavalue_ReaderType').onChange}
                  value={readerType}
                />
              </Question>
            )}
            <View>
              <TextField
                {...form.field('usernickname')}
                autoCapitalize="none"
                autoComplete="off"
                autoCorrect={false}
                label="Username"
                maxLength={50}
              />
              <Text style={styles.note}>This will be posted on {deployment.siteName}</Text>
            </View>
            <TextField
              {...form.field('useremail')}
              autoCapitalize="none"
              autoComplete="email"
              autoCorrect={false}
              keyboardType="email-address"
              label="Email Address"
              maxLength={50}
            />
            <TermsAndConditions
              {...terms}
              isSelected={terms.value}
              onPress={() => setAreTermsShown(true)}
              onSelect={() => terms.onChange(!terms.value)}
            />
            <Button center large onPress={form.submit} showSpinner={form.isBusy} variant="contained">
              Post Review
            </Button>
          </>
        )}
      </ScrollContainer>
      <TermsSheet isOpen={areTermsShown} onClose={() => setAreTermsShown(false)} />
    </ScreenContainer>
  );
}

const nothingOffered = { tags: [], readerTypes: [] };

/** What the service lets reviewers of the product choose from: at first what it said the last time. */
function useOffer(ean: string) {
  useEffect(() => {
    useProductReviews.getState().submitReview({ ProductId: ean });
  }, [ean]);
  return useProductReviews(({ submitReviewDetails }) => submitReviewDetails[ean]);
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  form: { gap: spacing(3) },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(1) },
  note: { ...typography.caption, color: palette.grey3, marginTop: spacing(0.5) },
});
