/*
 * Draws the lower part of the review form, down to the button that posts it, and keeps no state of
 * its own. Answers live in the form and chosen tags in tagIds; a press is reported through a
 * field's onChange or a callback and returns as new props. Tags and reader types are asked for
 * only when the offer lists some, the other questions in any case.
 */
import { StyleSheet, View } from 'react-native';
import type { SubmitReviewDetails } from '#/catalog/reviews/client';
import { Select } from '#/catalog/reviews/controls/Select';
import { TagLabel } from '#/catalog/reviews/controls/TagLabel';
import { TermsAndConditions } from '#/catalog/reviews/controls/TermsAndConditions';
import { deployment } from '#/core/config/config';
import { Button } from '#/ui/buttons/Button';
import { emailInput } from '#/ui/fields/emailInput';
import { TextField } from '#/ui/fields/TextField';
import { TitledSwitch } from '#/ui/fields/TitledSwitch';
import type { Form } from '#/ui/fields/useForm';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { Question } from './Question';
import type { ReviewForm } from './reviewForm';

type RestOfFormProps = {
  /**
   * Has to be the form that the fields further up the screen use too, so that one submit carries
   * all answers.
   */
  form: Form<ReviewForm>;
  /**
   * Two empty lists are a valid offer: both optional questions drop out and the rest stays.
   */
  offer: SubmitReviewDetails;
  tagIds: string[];
  /**
   * Called for choosing and for unchoosing alike; the owner of tagIds works out which it is.
   */
  onToggleTag: (id: string) => void;
  onOpenTerms: () => void;
};

/** The form from the first question on that the service may ask, or leave out. */
export function RestOfForm({ form, offer, tagIds, onToggleTag, onOpenTerms }: RestOfFormProps) {
  const { tags, readerTypes } = offer;
  // The answer about spoilers is the word 'Yes' or 'No', not a boolean, so it serves as the
  // switch's value and as the start of its spoken label, as in "No, Does your review contain
  // spoilers".
  const { contextdatavalue_Spoilers_2: spoilers, contextdatavalue_ReaderType: readerType } = form.values;
  // This value is a boolean, and a press sends the opposite of what this render shows: false
  // becomes true.
  const terms = form.field('agreedtotermsandconditions');
  return (
    <>
      {tags.length > 0 && (
        <Question accessibilityLabel="Tag this book, Heading" title="Tag this Book">
          <View style={styles.tags}>
            {tags.map(({ id, name }) => (
              <TagLabel
                isSelected={tagIds.includes(id)}
                key={id}
                onSelect={() => onToggleTag(id)}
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
      <TextField {...form.field('useremail')} {...emailInput} label="Email Address" maxLength={50} />
      <TermsAndConditions
        {...terms}
        isSelected={terms.value}
        onPress={onOpenTerms}
        onSelect={() => terms.onChange(!terms.value)}
      />
      <Button center large onPress={form.submit} showSpinner={form.isBusy} variant="contained">
        Post Review
      </Button>
    </>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing(1) },
  note: { ...typography.caption, color: palette.grey3, marginTop: spacing(0.5) },
});
