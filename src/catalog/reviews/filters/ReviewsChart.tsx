/*
 * Draws one row of a rating breakdown: the stars, a bar and the count, with the texts for the bar
 * coming ready-made from the caller.
 */
import { StyleSheet, View } from 'react-native';
import { ProgressBar } from '#/ui/ProgressBar';
import { RatingStars } from '#/ui/rating/RatingStars';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type ReviewsChartProps = {
  ratingLevel: number;
  /** Of the stars. */
  size: number;
  start: string;
  /** The rating's share of all reviews, such as "40%". */
  end: string;
  /**
   * Below 10 it is drawn with two trailing spaces, so 7 becomes "7  " while 12 stays as it is.
   * This evens out the column's width.
   */
  reviewsNumber: number;
};

/** How many reviewers gave so many stars. */
export function ReviewsChart({ ratingLevel, size, start, end, reviewsNumber }: ReviewsChartProps) {
  return (
    <View style={styles.row}>
      <RatingStars isLeft ratingLevel={ratingLevel} size={size} />
      <ProgressBar end={end} start={start} style={styles.bar} />
      <Text style={styles.count}>{reviewsNumber < 10 ? `${reviewsNumber}  ` : reviewsNumber}</Text>
    </View>
  );
}

/**
 * On a narrow screen the bar shrinks from its 215, while the count keeps its full width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.spacing(1) },
  bar: { width: 215, flexShrink: 1 },
  count: { ...theme.typography.caption, flexShrink: 0, color: theme.palette.grey2 },
});
