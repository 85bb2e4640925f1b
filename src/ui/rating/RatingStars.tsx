import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { phoneSystem } from '#/platform/os';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { StarRow } from './StarRow';

type RatingStarsProps = {
  /** 0 to 5. */
  ratingLevel: number;
  size: number;
  /** Called with the number of the pressed star. Without it the stars only show. */
  onStarPress?: (stars: number) => void;
  /** Stands below the stars. */
  title?: string;
  /** The title is a count of reviews and stands close to the stars. */
  hasReviewCount?: boolean;
  isLeft?: boolean;
  style?: StyleProp<ViewStyle>;
  importantForAccessibility?: ViewProps['importantForAccessibility'];
};

/** Five stars, filled up to a rating. */
export function RatingStars(props: RatingStarsProps) {
  const { ratingLevel, size, onStarPress, title, hasReviewCount, isLeft, importantForAccessibility } = props;
  const isReadOnly = !onStarPress;
  return (
    <View
      accessibilityLabel={isReadOnly ? `rated ${Math.round(ratingLevel * 10) / 10} out of 5` : undefined}
      accessibilityRole={isReadOnly ? 'image' : 'radiogroup'}
      // Nobody finds them on an iPhone otherwise. Elsewhere it would take them out of the button around them.
      accessible={isReadOnly && phoneSystem === 'ios'}
      importantForAccessibility={importantForAccessibility}
      style={[styles.column, isLeft && styles.left, props.style]}
      testID="pdpScreen_reviewsContainer_ratingStars"
    >
      <StarRow onStarPress={onStarPress} rating={ratingLevel} size={size} />
      {title ? <Text style={hasReviewCount ? styles.count : styles.title}>{title}</Text> : null}
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  left: { alignItems: 'flex-start' },
  title: { ...typography.caption, color: palette.grey3, marginTop: spacing(1) },
  count: { ...typography.body2, color: palette.grey3, marginTop: spacing(0.5) },
});
