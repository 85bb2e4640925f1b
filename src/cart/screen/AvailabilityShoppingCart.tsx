import { StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** Tells what has happened to the items since they were put into the cart. */
export function AvailabilityShoppingCart() {
  const heading = useCartContext(({ cartData }) => cartData.cartStockAvailableHeaderErrorMsg);
  const messages = useCartContext(({ cartData }) => cartData.cartItemStockAvailableErrorMsgs);
  const warning = useCartContext(({ cartWarningMessage }) => cartWarningMessage);
  if (!heading && !warning) return null;

  const lines = heading ? (messages ?? []) : [...(messages ?? []), warning];
  return (
    <View accessibilityLiveRegion="polite" style={styles.notice}>
      <Text style={styles.heading}>{heading || 'The availability of one or more items in your cart has changed.'}</Text>
      {lines.map((line) => (
        <Text key={line} style={styles.line}>
          • {line}
        </Text>
      ))}
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  notice: { gap: spacing(0.5), paddingTop: spacing(2) },
  heading: { ...typography.subTitle2, lineHeight: 20, color: palette.supportingError },
  line: { ...typography.body2, lineHeight: 20, color: palette.supportingError },
});
