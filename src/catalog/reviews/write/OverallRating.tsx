import { StyleSheet, View } from 'react-native';
import { REVIEW_FORM } from '#/catalog/reviews/client';
import { FormHelperText } from '#/ui/fields/FormHelperText';
import { useErrorClearing, useFieldError } from '#/ui/fields/fieldErrors';
import { RatingStars } from '#/ui/rating/RatingStars';

const FIELD_ID = 'rating';

/** The stars to give, and what the service says to a review without them. */
export function OverallRating({ rating, onChange }: { rating: number; onChange: (rating: number) => void }) {
  const error = useFieldError(REVIEW_FORM, FIELD_ID);
  useErrorClearing(REVIEW_FORM, FIELD_ID, rating);
  return (
    <View>
      <RatingStars onStarPress={onChange} ratingLevel={rating} size={46} title="Overall Rating" />
      {error ? (
        <FormHelperText error style={styles.error}>
          {error}
        </FormHelperText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ error: { alignSelf: 'center', marginTop: 4 } });
