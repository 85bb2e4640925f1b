/*
 * Draws an applied code as a pill that is one single button. A press hands onRemove to the busy
 * hook, and while that is busy the chip is disabled and a spinner stands in for the cross. The
 * chip never hides itself: it goes when the parent stops rendering it.
 */
import { StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { useBusy } from '#/ui/buttons/useBusy';
import { Icon } from '#/ui/Icon';
import { Spinner } from '#/ui/screens/Spinner';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type DiscountChipProps = {
  text: string;
  /**
   * The chip ignores the result, so a caller that wants to act on a refusal does so inside its own
   * function, as the coupon section does.
   */
  onRemove: () => Promise<unknown>;
  testID: string;
  textTestID: string;
  iconTestID: string;
};

/** A code that counts for the order. A press takes it back. */
export function DiscountChip({ text, onRemove, testID, textTestID, iconTestID }: DiscountChipProps) {
  const { isBusy, run } = useBusy();
  return (
    <Touchable
      accessibilityLabel={`Remove ${text}`}
      accessibilityState={{ busy: isBusy }}
      disabled={isBusy}
      onPress={() => run(onRemove)}
      style={styles.chip}
      testID={testID}
    >
      <Text numberOfLines={1} style={styles.text} testID={textTestID}>
        {text}
      </Text>
      <View style={styles.icon}>
        {isBusy ? (
          <Spinner accessibilityLabel="loading" size="small" />
        ) : (
          <Icon size={20} source={icons.icon_close} testID={iconTestID} />
        )}
      </View>
    </Touchable>
  );
}

const { palette, spacing, typography } = theme;

/**
 * The icon box is 24 wide whatever it holds, so the chip keeps its width when the spinner replaces
 * the icon.
 */
const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing(1),
    maxWidth: '100%',
    minHeight: spacing(5),
    paddingLeft: spacing(2),
    paddingRight: spacing(1),
    borderRadius: spacing(2.5),
    backgroundColor: palette.lightDisabledGrey,
  },
  text: { ...typography.subTitle2, flexShrink: 1, color: palette.grey1 },
  icon: { width: 24, alignItems: 'center' },
});
