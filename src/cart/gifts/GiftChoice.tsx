/*
 * Draws one gift choice as a radio button in checkbox style, with its price and an optional note.
 * The tick belongs to the parent: a press only calls onPress, and isTicked shows the outcome on
 * the next render.
 */
import { StyleSheet } from 'react-native';
import { RadioButton } from '#/ui/fields/RadioButton';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type GiftChoiceProps = {
  /**
   * Goes into the visible text and the test ids alike: 'Wrap' reads "Gift Wrap" and gives
   * giftOption_giftWrapCheckbox and giftOption_giftWrapText.
   */
  name: 'Receipt' | 'Message' | 'Wrap';
  /** Absent for what can't be had with the item. */
  price?: string;
  note?: string;
  isTicked: boolean;
  isDisabled: boolean;
  onPress: () => void;
};

/** One of the things that make an item a gift. */
export function GiftChoice({ name, price, note, isTicked, isDisabled, onPress }: GiftChoiceProps) {
  const id = `giftOption_gift${name}`;
  return (
    <RadioButton checkboxStyle disabled={isDisabled} onPress={onPress} selected={isTicked} testID={`${id}Checkbox`}>
      <Text style={[styles.name, !price && styles.unavailable]} testID={`${id}Text`}>
        Gift {name} - {price ?? 'Not available for this item'}
      </Text>
      {note && (
        <Text style={styles.note} testID={`${id}Note`}>
          {note}
        </Text>
      )}
    </RadioButton>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  name: { ...typography.body1, lineHeight: 24, color: palette.grey1 },
  unavailable: { color: palette.grey4 },
  note: { ...typography.body2, lineHeight: 20, color: palette.grey3 },
});
