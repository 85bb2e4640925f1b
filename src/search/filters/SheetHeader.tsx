/*
 * Lays out a Reset button, a title and an empty box in one row. The title takes the width that the
 * two sides leave, and is cut off after one line.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '#/ui/buttons/Button';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type SheetHeaderProps = { title: string; titleTestID: string; onReset: () => void; resetTestID: string };

/** What stands at the top of the sheets that narrow and sort a list. */
export const SheetHeader = ({ title, titleTestID, onReset, resetTestID }: SheetHeaderProps) => (
  <View style={styles.row}>
    <View style={styles.side}>
      <Button linkGreen onPress={onReset} testID={resetTestID} textTransform>
        Reset
      </Button>
    </View>
    <Text accessibilityRole="header" numberOfLines={1} style={styles.title} testID={titleTestID}>
      {title}
    </Text>
    {/* The sheet's close button stands there. */}
    <View style={styles.side} />
  </View>
);

const { palette, spacing, typography } = theme;

/**
 * Both sides share one width, which keeps the title in the middle of the row: widening only the
 * button's side would push it to the right.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing(3), paddingBottom: spacing(2) },
  side: { width: 64 },
  title: { ...typography.heading3, flex: 1, color: palette.grey1, textAlign: 'center' },
});
