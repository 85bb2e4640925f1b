import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';

const ROWS = [0.8, 0.65, 0.9, 0.7, 0.8];

/** Holds the place of a list of products while it loads, and of what stands above them. */
export function ProductOutlines({ children }: PropsWithChildren) {
  const { width } = useResponsiveDimensions();
  return (
    // The shapes pulse, and what lies below them must not shine through.
    <View style={styles.page}>
      <Placeholder
        style={[styles.shapes, !children && styles.alone, { paddingHorizontal: CONTENT_HORIZONTAL_PADDING(width) }]}
      >
        {children}
        {ROWS.map((share, position) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they never change
          <View key={position} style={styles.row}>
            <PlaceholderBlock height={132} width={84} />
            <View style={styles.texts}>
              <PlaceholderBlock height={18} width={`${share * 100}%`} />
              <PlaceholderBlock height={14} width="50%" />
              <PlaceholderBlock height={14} width={78} />
              <PlaceholderBlock height={16} width="40%" />
              <PlaceholderBlock height={32} width={128} />
            </View>
          </View>
        ))}
      </Placeholder>
    </View>
  );
}

const { palette, spacing } = theme;

const styles = StyleSheet.create({
  page: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: palette.white },
  shapes: { gap: spacing(2) },
  alone: { paddingTop: spacing(2) },
  row: { flexDirection: 'row', gap: spacing(2), paddingVertical: spacing(1) },
  texts: { flex: 1, gap: spacing(1.25) },
});
