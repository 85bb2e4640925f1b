/*
 * Draws a horizontal strip of review cards, or nothing when no review has text to show. The slider
 * picks the reviews and sets the card width; a card draws one review and, when pressed, hands it
 * with the product's name to `openReview`. No state is held here, so the strip follows from the
 * props and the screen width.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { containsSpoilers, type ReviewRecord } from '#/catalog/reviews/client';
import { openReview } from '#/catalog/reviews/openReview';
import { beyondEdges } from '#/platform/overflow';
import { Touchable } from '#/ui/buttons/Touchable';
import { sideways } from '#/ui/lists/sideways';
import { RatingStars } from '#/ui/rating/RatingStars';
import { Text } from '#/ui/text/Text';
import { TimeAgo } from '#/ui/text/TimeAgo';
import { useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';

/** On a tablet several cards stand side by side. */
const WIDEST_CARD = 400;

type ReviewsSectionSliderProps = { reviews: readonly ReviewRecord[]; productName: string };

/** The first reviews, as far as they say something, side by side. */
export function ReviewsSectionSlider({ reviews, productName }: ReviewsSectionSliderProps) {
  // The hook stands above the early return because React needs the same hooks on every render.
  // Cards take four fifths of the width: 360 gives 288, while 600 would give 480 and is held at
  // 400.
  const { width } = useResponsiveDimensions();
  // Cuts first and filters after, so textless reviews among the first ten are not replaced by
  // later ones: with three of them, seven cards show.
  const shown = reviews.slice(0, 10).filter(({ ReviewText }) => ReviewText);
  if (shown.length === 0) return null;
  return (
    <ScrollView
      {...sideways}
      contentContainerStyle={styles.strip}
      style={beyondEdges}
      testID="pdpScreen_customerReviewsSection_reviewsSectionSlider"
    >
      {shown.map((review) => (
        <View key={review.Id} style={{ width: Math.min(width * 0.8, WIDEST_CARD) }}>
          <ReviewCard productName={productName} review={review} />
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The spoiler notice replaces the text on the card alone; `openReview` still gets the whole
 * record.
 */
function ReviewCard({ review, productName }: { review: ReviewRecord; productName: string }) {
  const { Rating: rating, Title: title, ReviewText: text, UserNickname: nickName, SubmissionTime: time } = review;
  return (
    <Touchable onPress={() => openReview(review, productName)} style={styles.card}>
      <View style={styles.top}>
        <RatingStars isLeft ratingLevel={rating} size={14} />
        <Text numberOfLines={1} style={styles.name}>
          {nickName}
        </Text>
        <TimeAgo style={styles.time} time={time} />
      </View>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Text numberOfLines={5} style={styles.text}>
        {containsSpoilers(review) ? 'This review contains spoilers.' : text}
      </Text>
    </Touchable>
  );
}

const { palette, spacing, typography } = theme;

/**
 * The fixed height keeps the cards of a strip equal. Five text lines of 18 take 90 of the 157, so
 * line count, line height and card height have to change together.
 */
const styles = StyleSheet.create({
  strip: { gap: spacing(1.5) },
  card: {
    height: 157,
    padding: spacing(1.5),
    gap: spacing(0.5),
    borderWidth: 1,
    borderRadius: 4,
    borderColor: palette.grey5,
  },
  top: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  name: { ...typography.caption, flex: 1, color: palette.grey2 },
  time: { ...typography.caption, color: palette.grey3 },
  title: { ...typography.subTitle2, color: palette.grey1 },
  text: { ...typography.body2, lineHeight: 18, color: palette.grey2 },
});
