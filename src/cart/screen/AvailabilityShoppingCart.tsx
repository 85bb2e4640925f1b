/*
 * Shows a notice with a title and bulleted lines when the cart's data carries a stock heading or
 * the cart has a warning, and announces the same text. It changes nothing and draws nothing when
 * there is neither.
 */
import { StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { useAnnouncement } from '#/ui/screens/useAnnouncement';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** Tells what has happened to the items since they were put into the cart. */
export function AvailabilityShoppingCart() {
  const heading = useCartContext(({ cartData }) => cartData.cartStockAvailableHeaderErrorMsg);
  const messages = useCartContext(({ cartData }) => cartData.cartItemStockAvailableErrorMsgs);
  const warning = useCartContext(({ cartWarningMessage }) => cartWarningMessage);
  // Messages alone don't bring up the notice; it takes a heading or a warning.
  const isShown = Boolean(heading || warning);
  const title = heading || 'The availability of one or more items in your cart has changed.';
  // With a heading the lines are the messages. Without one the general title is used and the
  // warning comes last: messages ['A'] and warning 'B' give 'A', 'B'.
  const lines = heading ? (messages ?? []) : [...(messages ?? []), warning];
  // Must stay above the early return, since hooks have to run in the same order on each render.
  useAnnouncement(isShown ? [title, ...lines].join('\n') : '');
  if (!isShown) return null;

  return (
    <View style={styles.notice}>
      <Text style={styles.heading}>{title}</Text>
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
