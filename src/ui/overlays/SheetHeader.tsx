import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '#/ui/buttons/Button';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type SheetHeaderProps = PropsWithChildren<{
  title: string;
  onReset: () => void;
  titleTestID?: string;
  resetTestID?: string;
}>;

/** The top of a sheet in which a list is narrowed down or sorted. Its children stand at the end, where sheets close. */
export const SheetHeader = ({ title, onReset, titleTestID, resetTestID, children }: SheetHeaderProps) => (
  <View style={styles.row}>
    <View style={styles.side}>
      <Button accessibilityLabel="reset" linkGreen onPress={onReset} size="small" testID={resetTestID}>
        Reset
      </Button>
    </View>
    <Text accessibilityRole="header" numberOfLines={1} style={styles.title} testID={titleTestID}>
      {title}
    </Text>
    <View style={[styles.side, styles.end]}>{children}</View>
  </View>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing(3), paddingBottom: spacing(2) },
  side: { width: 64 },
  // As near to the edge as the button that closes other sheets.
  end: { alignItems: 'flex-end', left: spacing(1) },
  title: { ...typography.heading3, flex: 1, color: palette.grey1, textAlign: 'center' },
});
