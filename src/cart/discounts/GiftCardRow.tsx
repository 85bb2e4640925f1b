import { StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { RadioButton } from '#/ui/fields/RadioButton';
import { Icon } from '#/ui/Icon';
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
  isBusy: boolean;
  isDisabled: boolean;
  onPress: () => void;
};

/** A gift card to tick. Only its last digits show. */
export function GiftCardRow({ number, amount, remaining, isTicked = false, isBusy, ...row }: GiftCardRowProps) {
  const digits = number.slice(-4);
  const id = 'cartScreen_appliedGiftCard';
  return (
    <RadioButton
      accessibilityLabel={`Q&F Gift Card ending in ${digits}, ${amount}`}
      checkboxStyle
      disabled={row.isDisabled}
      onPress={row.onPress}
      selected={isTicked}
      showSpinner={isBusy}
      testID={isTicked ? 'cartScreen_giftCardRemoveCheckbox' : 'cartScreen_giftCardApplyCheckbox'}
    >
      <View style={styles.line}>
        <View style={styles.card}>
          <Icon source={icons.giftCard} testID="cartScreen_giftCardIcon" />
          <Text style={styles.text} testID={isTicked ? `${id}Text_${digits}` : `${id}Text`}>
            Q&F Gift Card *{digits}
          </Text>
        </View>
        <Text style={styles.text} testID={isTicked ? `${id}AmountText` : `${id}BalanceText`}>
          {amount}
        </Text>
      </View>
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
  card: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: spacing(1) },
  text: { ...typography.body2, lineHeight: 24, color: palette.grey1 },
  remaining: { ...typography.caption, lineHeight: 18, color: palette.grey3 },
});
