/*
 * Draws the name of a list above a line that says whether it is public or private. A missing or
 * empty name leaves out the header text, while the line below stays. Without word on its
 * visibility, a list is shown as private, with the lock.
 */
import { StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';

/** The name of a wish list, and who can see it. */
export function ListHeading({ name, isPublic = false }: { name?: string; isPublic?: boolean }) {
  const { width } = useResponsiveDimensions();
  return (
    <View style={[styles.block, { paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) }]}>
      {name ? (
        <Text accessibilityRole="header" style={styles.name}>
          {name}
        </Text>
      ) : null}
      <View style={styles.line}>
        {!isPublic && <Icon color={palette.grey3} size={16} source={icons.lockClosed} />}
        <Text style={styles.privacy}>{isPublic ? 'Public List' : 'Private List'}</Text>
      </View>
    </View>
  );
}

const { palette, spacing, typography } = theme;

/**
 * The line is at least 20 high, so the lock of 16 fits into it and a public list keeps the same
 * room without one.
 */
const styles = StyleSheet.create({
  block: { gap: spacing(0.5), paddingTop: spacing(2), paddingBottom: spacing(1) },
  name: { ...typography.heading2, color: palette.grey1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5), minHeight: 20 },
  privacy: { ...typography.body2, color: palette.grey3 },
});
