import { StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type GiftCardLineProps = {
  number: string;
  /** What is on the card, or what it pays. */
  amount: string;
  /** The amount is what the customer wants to know. */
  isAmountBold?: boolean;
  testIDs?: { icon: string; name: string; amount: string };
};

/** Only the last digits of a card may be seen. */
export const nameOfGiftCard = (number: string) => `Q&F Gift Card *${number.slice(-4)}`;

/** The same for a screen reader. */
export const spokenNameOfGiftCard = (number: string) => `Q&F Gift Card ending in ${number.slice(-4)}`;

/** A gift card in one line. */
export const GiftCardLine = ({ number, amount, isAmountBold = false, testIDs }: GiftCardLineProps) => (
  <View style={styles.line}>
    <View style={styles.card}>
      <Icon source={icons.giftCard} testID={testIDs?.icon} />
      <Text style={styles.text} testID={testIDs?.name}>
        {nameOfGiftCard(number)}
      </Text>
    </View>
    <Text style={[styles.text, isAmountBold && styles.bold]} testID={testIDs?.amount}>
      {amount}
    </Text>
  </View>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing(1) },
  card: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: spacing(1) },
  text: { ...typography.body2, lineHeight: 24, color: palette.grey1 },
  bold: { fontFamily: typography.subTitle2.fontFamily },
});
