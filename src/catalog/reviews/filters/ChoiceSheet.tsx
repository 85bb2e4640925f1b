import type { PropsWithChildren } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { ReviewSheet } from '#/catalog/reviews/ReviewSheet';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Icon } from '#/ui/Icon';
import { SheetScrollView } from '#/ui/overlays/sheetDrag';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type ChoiceSheetProps = PropsWithChildren<{
  isOpen: boolean;
  title: string;
  height: DimensionValue;
  isGrowing?: boolean;
  onReset: () => void;
  onClose: () => void;
}>;

/** A sheet to choose in. What is chosen counts when it closes. */
export function ChoiceSheet({ children, onReset, ...sheet }: ChoiceSheetProps) {
  return (
    <ReviewSheet {...sheet}>
      <View style={styles.header}>
        <View style={styles.side}>
          <Button accessibilityLabel="reset" linkGreen onPress={onReset} size="small">
            Reset
          </Button>
        </View>
        <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {sheet.title}
        </Text>
        <View style={[styles.side, styles.end]}>
          <Button accessibilityLabel="close" icon onPress={sheet.onClose}>
            <Icon size={32} source={icons.icon_close} />
          </Button>
        </View>
      </View>
      <SheetScrollView contentContainerStyle={styles.body}>{children}</SheetScrollView>
    </ReviewSheet>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: spacing(2), paddingBottom: spacing(1) },
  side: { width: 64 },
  end: { alignItems: 'flex-end' },
  title: { ...typography.subTitle1, flex: 1, color: palette.grey1, textAlign: 'center' },
  body: { paddingHorizontal: spacing(1.5), paddingBottom: spacing(2) },
});
