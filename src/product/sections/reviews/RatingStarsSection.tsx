import { StyleSheet, View } from 'react-native';
import { StarRow } from '#/ui/rating/StarRow';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type RatingStarsSectionProps = {
  /** 0 to 5. */
  ratingLevel: number;
  size: number;
  /** Stands after the number. */
  title: string;
  testID?: string;
};

/** A rating as stars and as a number, on one line. A screen reader says it in one go. */
export const RatingStarsSection = ({ ratingLevel, size, title, testID }: RatingStarsSectionProps) => (
  <View
    accessibilityLabel={`rated ${ratingLevel.toFixed(1)} out of 5, ${title}`}
    accessible
    role="img"
    style={styles.row}
    testID={testID}
  >
    <StarRow rating={ratingLevel} size={size} />
    <Text style={styles.rating}>
      {Math.round(ratingLevel * 10) / 10}
      <Text style={styles.title}> | {title}</Text>
    </Text>
  </View>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  rating: { ...typography.body1, color: palette.grey1 },
  title: { color: palette.grey3 },
});
