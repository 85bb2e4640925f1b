import { StyleSheet, View } from 'react-native';
import { pluralizeCount } from '#/core/text/text';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Icon } from '#/ui/Icon';
import { useAnnouncement } from '#/ui/screens/useAnnouncement';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type SortLineProps = {
  /** Nothing is said about none. */
  count?: number;
  /** The order that the customer has chosen. */
  sortLabel: string;
  /** Without it the list has one order only. */
  onOpen?: () => void;
  testIDs: { button: string; icon?: string; count: string };
};

/** How many products a list has, in which order, and the way to another one. */
export function SortLine({ count, sortLabel, onOpen, testIDs }: SortLineProps) {
  const countText = count ? pluralizeCount(count, 'result', 'results') : '';
  const text = countText && sortLabel ? `${countText} sorted ${sortLabel}` : countText;
  useAnnouncement(text);
  return (
    <View style={[styles.line, !onOpen && styles.centered]}>
      {onOpen && (
        <Button accessibilityLabel="Sort by" icon onPress={onOpen} testID={testIDs.button}>
          <Icon source={icons.sortDefault} testID={testIDs.icon} />
        </Button>
      )}
      {text !== '' && (
        <Text accessibilityLabel={countText} accessibilityRole="header" style={styles.count} testID={testIDs.count}>
          {text}
        </Text>
      )}
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5), minHeight: 32 },
  centered: { justifyContent: 'center' },
  count: { ...typography.body2, flexShrink: 1, color: palette.grey2 },
});
