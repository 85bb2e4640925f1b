import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { imageAssets } from '#/ui/assets/imageAssets';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

export type EmptyListPlaceholderProps = { title?: string; description?: string; style?: StyleProp<ViewStyle> };

/** Stands where a list has nothing to show. */
export function EmptyListPlaceholder({
  title = 'This list is waiting for great reads.',
  description = 'Tap the Add to List below to start adding.',
  style,
}: EmptyListPlaceholderProps) {
  return (
    <View style={styles.fill}>
      <View style={[styles.fill, styles.column, style]}>
        <Image source={imageAssets.bookStack} style={styles.picture} testID="emptyCart_image" />
        <Text style={styles.title} testID="emptyCart_subheader">
          {title}
        </Text>
        <Text style={styles.description} testID="emptyCart_description">
          {description}
        </Text>
      </View>
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  column: { alignItems: 'center' },
  picture: { width: 160, height: 160 },
  title: { ...typography.subTitle1, color: palette.grey1, marginVertical: spacing(1), textAlign: 'center' },
  description: { ...typography.body2, color: palette.grey2, marginBottom: spacing(3), textAlign: 'center' },
});
