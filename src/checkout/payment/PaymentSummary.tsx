/*
 * Sums up in up to two rows how the order is paid: the card handed in by the caller, and the
 * number of gift cards found in the cart. The rows are independent, so an order paid partly by
 * gift card shows both.
 */
import { Image, StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import type { SelectedCartCard } from '#/cart/order/cartData';
import { paymentCardIconParser, paymentCardType } from '#/payment/processor/cardTypes';
import { icons } from '#/ui/assets/icons';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

const TEST_ID = 'checkoutScreen_paymentDetails';

/** What the order is paid by. */
export function PaymentSummary({ card }: { card?: SelectedCartCard }) {
  const giftCardCount = useCartContext(({ cartData }) => cartData.discounts.giftCards.length);
  // During editing PaymentDetails passes no card, so without gift cards nothing is drawn, not even
  // an empty column that would take up a gap.
  if (!card && giftCardCount === 0) return null;
  // The card number is printed as it stands, with no shortening here. One gift card reads "1 x"
  // with a singular, two read "2 x" with an "s".
  return (
    <View style={styles.column}>
      {card && (
        <View style={styles.row}>
          <Image
            source={paymentCardIconParser(card.creditCardType)}
            style={styles.card}
            testID={`${TEST_ID}_paymentCardIcon`}
          />
          <Text style={styles.text} testID={`${TEST_ID}_creditCardNumber`}>
            {`${paymentCardType(card.creditCardType)} *${card.creditCardNumber}`}
          </Text>
        </View>
      )}
      {giftCardCount > 0 && (
        <View style={styles.row}>
          <Image resizeMode="contain" source={icons.giftCard} style={styles.card} testID={`${TEST_ID}_giftCardIcon`} />
          <Text style={styles.text} testID={`${TEST_ID}_giftCardAppliedText`}>
            {`${giftCardCount} x Q&F Gift Card${giftCardCount === 1 ? '' : 's'}`}
          </Text>
        </View>
      )}
    </View>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  column: { gap: 8, marginLeft: 40 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  card: { width: 36, height: 24 },
  text: { ...typography.body1, color: palette.grey2 },
});
