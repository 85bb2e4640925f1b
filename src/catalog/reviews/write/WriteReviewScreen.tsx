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
import { useReturnKey } from '#/ui/fields/useReturnKey';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { OverallRating } from './OverallRating';
import { Question } from './Question';
import { ReviewedProduct } from './ReviewedProduct';
import { emptyReview, type ReviewForm } from './reviewForm';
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
  const [form, setForm] = useState(emptyReview);
  const [tagIds, setTagIds] = useState<string[]>([]);
  const [areTermsShown, setAreTermsShown] = useState(false);
  const { tags, readerTypes } = useOffer(product.ean);
  const { isPosting, post } = usePosting(product);
  const returnKey = useReturnKey<'title' | 'text' | 'name' | 'email'>();

  const change = (fields: Partial<ReviewForm>) => setForm((known) => ({ ...known, ...fields }));
  const toggleTag = (id: string) =>
    setTagIds((chosen) => (chosen.includes(id) ? chosen.filter((other) => other !== id) : [...chosen, id]));

  return (
    <ScreenContainer>
      <ScrollContainer contentContainerStyle={styles.form}>
        <ReviewedProduct product={product} publisher={publisher} />
        <OverallRating onChange={(Rating) => change({ Rating })} rating={form.Rating} />
        <TextField
          {...returnKey('title', 'text')}
          formFieldId="title"
          formId={REVIEW_FORM}
          label="Review Title"
          maxLength={50}
          onChange={(Title) => change({ Title })}
          value={form.Title}
        />
        <TextField
          {...returnKey('text', 'name')}
          formFieldId="reviewText"
          formId={REVIEW_FORM}
          label="Review"
          maxLength={6750}
          numberOfLines={5}
          onChange={(ReviewText) => change({ ReviewText })}
          value={form.ReviewText}
        />
        <Question title="Would you recommend this product to a friend?">
          <TitledSwitch
            accessibilityLabel={`${form.IsRecommended ? 'Yes' : 'No'}, Would you recommend this product to a friend, double tap to edit`}
            activeValue={form.IsRecommended}
            leftText="No"
            onValueChange={(IsRecommended) => change({ IsRecommended })}
            rightText="Yes"
            values={[false, true]}
          />
        </Question>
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
            accessibilityLabel={`${form.contextdatavalue_Spoilers_2}, Does your review contain spoilers, double tap to edit`}
            activeValue={form.contextdatavalue_Spoilers_2}
            leftText="No"
            onValueChange={(answer) => change({ contextdatavalue_Spoilers_2: answer })}
            rightText="Yes"
            values={['No', 'Yes']}
          />
        </Question>
        {readerTypes.length > 0 && (
          <Question title="What type of reader best describes you?">
            <Select
              data={readerTypes}
              label="Select one"
              onChange={(type) => change({ contextdatavalue_ReaderType: type })}
              value={form.contextdatavalue_ReaderType}
            />
          </Question>
        )}
        <View>
          <TextField
            {...returnKey('name', 'email')}
            autoCapitalize="none"
            autoCorrect={false}
            formFieldId="usernickname"
            formId={REVIEW_FORM}
            label="Username"
            maxLength={50}
            onChange={(usernickname) => change({ usernickname })}
            pronunciateError
            value={form.usernickname}
          />
          <Text style={styles.note}>This will be posted on {deployment.siteName}</Text>
        </View>
        <TextField
          {...returnKey('email')}
          autoCapitalize="none"
          autoCorrect={false}
          formFieldId="hostedauthentication_authenticationemail"
          formId={REVIEW_FORM}
          keyboardType="email-address"
          label="Email Address"
          maxLength={50}
          onChange={(useremail) => change({ useremail })}
          value={form.useremail}
        />
        <TermsAndConditions
          formFieldId="agreedtotermsandconditions"
          formId={REVIEW_FORM}
          isSelected={form.agreedtotermsandconditions}
          onPress={() => setAreTermsShown(true)}
          onSelect={() => change({ agreedtotermsandconditions: !form.agreedtotermsandconditions })}
          pronunciateError
        />
        <Button center large onPress={() => post(form, tagIds)} showSpinner={isPosting} variant="contained">
          Post Review
        </Button>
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
  return useProductReviews(({ submitReviewDetails }) => submitReviewDetails[ean]) ?? nothingOffered;
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  form: { gap: spacing(3) },
  tags: { flexDirection: 'row', flexWrap: 'wrap', margin: -spacing(0.5) },
  note: { ...typography.caption, color: palette.grey3, marginTop: spacing(0.5) },
});
