/*
 * Ties a row of stars to one number field of a form: a pressed star goes out through onChange, the
 * value comes back as the level shown, and the field's message stands underneath while there is
 * one.
 */
import { StyleSheet, View } from 'react-native';
import { FormHelperText } from '#/ui/fields/FormHelperText';
import { useFieldError } from '#/ui/fields/fieldErrors';
import type { FieldProps } from '#/ui/fields/formTypes';
import { useFocusTarget } from '#/ui/fields/useFocusTarget';
import { RatingStars } from '#/ui/rating/RatingStars';

/** The stars to give, and what the service says to a review without them. */
export function OverallRating({ formId, formFieldId, value, onChange, inputRef }: FieldProps<number>) {
  const error = useFieldError(formId, formFieldId);
  // The stars have no text input to give inputRef to, so the View around them is the target
  // instead.
  const stars = useFocusTarget(inputRef);
  return (
    <View ref={stars} style={styles.field} tabIndex={-1}>
      <RatingStars onStarPress={onChange} ratingLevel={value} size={46} title="Overall Rating" />
      {error ? (
        <FormHelperText error style={styles.error}>
          {error}
        </FormHelperText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { outlineWidth: 0 },
  error: { alignSelf: 'center', marginTop: 4 },
});
