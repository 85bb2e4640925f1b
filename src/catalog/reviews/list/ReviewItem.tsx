/*
 * Shows one review as a single touchable block: stars, author, title and then either a note about
 * spoilers or an excerpt, never both. What a tap does is up to the parent.
 */
import { StyleSheet } from 'react-native';
import { containsSpoilers, type ReviewRecord } from '#/catalog/reviews/client';
import { ReviewAuthor } from '#/catalog/reviews/ReviewAuthor';
import { Touchable } from '#/ui/buttons/Touchable';
import { RatingStars } from '#/ui/rating/RatingStars';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/**
 * A text of 300 characters shows its first 238, with no sign of the cut; a shorter one stays
 * whole.
 */
const EXCERPT_LENGTH = 238;

/** A review in the list, with the beginning of its text. */
export function ReviewItem({ review, onPress }: { review: ReviewRecord; onPress: () => void }) {
  const { Rating, UserNickname, SubmissionTime, Title, ReviewText } = review;
  // Title and text may be missing or empty, hence the choices that end in null: with `&&` an empty
  // string would itself become a child, and React Native wants strings inside a Text.
  return (
    <Touchable onPress={onPress} style={styles.item}>
      <RatingStars isLeft ratingLevel={Rating} size={20} />
      <ReviewAuthor name={UserNickname} time={SubmissionTime} />
      {Title ? <Text style={styles.title}>{Title}</Text> : null}
      {containsSpoilers(review) && <Text style={[styles.text, styles.note]}>This review contains spoilers.</Text>}
      {ReviewText && !containsSpoilers(review) ? <Text style={styles.text}>{beginningOf(ReviewText)}</Text> : null}
    </Touchable>
  );
}

/** Counts an emoji as one character, so none is cut in half. */
const beginningOf = (text: string) => Array.from(text).slice(0, EXCERPT_LENGTH).join('');

const { palette, spacing, typography } = theme;

/**
 * `note` comes after `text` in the style array, so it replaces only the colour and keeps the font
 * and line height.
 */
const styles = StyleSheet.create({
  item: {
    gap: spacing(1),
    paddingVertical: spacing(2),
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: palette.grey5,
  },
  title: { ...typography.subTitle1, color: palette.grey1 },
  text: { ...typography.body2, color: palette.grey1, lineHeight: 21 },
  note: { color: palette.grey3 },
});
