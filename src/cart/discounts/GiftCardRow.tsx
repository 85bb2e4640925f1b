/*
 * Draws one gift card as a checkbox row, both for cards that pay and for cards that could. The
 * tick also switches the test ids, and a remaining balance adds a line below the card. The row
 * keeps no state: its tick follows the props, so a press moves it only once the parent passes a
 * new value.
 */
import { StyleSheet, View } from 'react-native';
import { GiftCardLine, spokenNameOfGiftCard } from '#/membership/giftCards/GiftCardLine';
import { RadioButton } from '#/ui/fields/RadioButton';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type GiftCardRowProps = {
  number: string;
  /** What the card pays, or could pay. */
  amount: string;
  /** What stays on a card that pays. */
  remaining?: string;
  /** The card pays for the order. */
  isTicked?: boolean;
  /**
   * Asks for the spinner on this row, while isDisabled locks the row during a change to any card
   * in the list.
   */
  isBusy: boolean;
  isDisabled: boolean;
  onPress: () => void;
};

/** A gift card to tick. Only its last digits show. */
export function GiftCardRow({ number, amount, remaining, isTicked = false, isBusy, ...row }: GiftCardRowProps) {
  // Prefix of the test ids. A ticked card ending in 0123 has the name id
  // 'cartScreen_appliedGiftCardText_0123', an unticked one just 'cartScreen_appliedGiftCardText'.
  const id = 'cartScreen_appliedGiftCard';
  return (
    <RadioButton
      accessibilityLabel={`${spokenNameOfGiftCard(number)}, ${amount}`}
      checkboxStyle
      disabled={row.isDisabled}
      onPress={row.onPress}
      selected={isTicked}
      showSpinner={isBusy}
      testID={isTicked ? 'cartScreen_giftCardRemoveCheckbox' : 'cartScreen_giftCardApplyCheckbox'}
    >
      <GiftCardLine
        amount={amount}
        number={number}
        testIDs={{
          icon: 'cartScreen_giftCardIcon',
          name: isTicked ? `${id}Text_${number.slice(-4)}` : `${id}Text`,
          amount: isTicked ? `${id}AmountText` : `${id}BalanceText`,
        }}
      />
      {remaining && (
        <View style={styles.line}>
          <Text style={styles.remaining} testID={`${id}RemainingAmountText`}>
            Remaining new balance
          </Text>
          <Text style={styles.remaining} testID={`${id}Amount`}>
            {remaining}
          </Text>
        </View>
      )}
    </RadioButton>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing(1) },
  remaining: { ...typography.caption, lineHeight: 18, color: palette.grey3 },
});
