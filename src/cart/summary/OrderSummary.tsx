/*
 * Shows the receipt of the order as rows of a label and an amount. The cart store gives the item
 * count, whether something is shipped and the last valid price; receiptOf turns these into lines,
 * and Row draws each one. While the price is open the amounts are dimmed but stay readable.
 */
import { StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { useIsPriceOpen } from '#/cart/order/openPrice';
import { pluralizeCount } from '#/core/text/text';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useKnownPrice } from './PriceFailure';
import { type ReceiptLine, receiptOf } from './receipt';

type OrderSummaryProps = {
  /** Shipping is only estimated there. */
  isCartPage?: boolean;
};

/** What the order costs, line by line. */
export function OrderSummary({ isCartPage = false }: OrderSummaryProps) {
  const itemCount = useCartContext(({ cartData }) => cartData.itemCount);
  // A boolean is enough here: it decides whether the receipt has a shipping line.
  const hasShippedItems = useCartContext(({ cartData }) => cartData.items.some(({ shipItem }) => shipItem));
  // After a failed price load there is no summary, so the lines that remain show a dash instead of
  // an old amount.
  const lines = receiptOf(useKnownPrice(), {
    hasShippedItems,
    isCartPage,
    itemsText: pluralizeCount(itemCount, 'item', 'items'),
  });
  const isOpen = useIsPriceOpen();

  return (
    <View accessible={false} style={styles.receipt}>
      {lines.map((line) => (
        <Row isOpen={isOpen} key={line.label} line={line} />
      ))}
    </View>
  );
}

type RowProps = {
  line: ReceiptLine;
  /** The amount may be about to change. */
  isOpen: boolean;
};

function Row({ line: { ids, label, amount, kind }, isOpen }: RowProps) {
  // The order of the ids counts: row, label, amount. "subtotal" becomes
  // "checkoutScreen_orderSummary_subtotal".
  const [rowId, labelId, amountId] = ids.map((id) => `checkoutScreen_orderSummary_${id}`);
  // A line of kind "total" takes totalText and one of kind "rewards" takes rewardsText, so a new
  // kind needs a style of that name. A line without a kind gets no emphasis.
  const emphasis = kind && styles[`${kind}Text`];
  return (
    <View accessible={false} style={[styles.row, kind === 'total' && styles.total]} testID={rowId}>
      <Text style={[styles.label, emphasis]} testID={labelId}>
        {label}
      </Text>
      <Text style={[styles.amount, emphasis, isOpen && styles.open]} testID={amountId}>
        {amount}
      </Text>
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  receipt: { gap: spacing(1) },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing(2) },
  label: { ...typography.body2, lineHeight: 20, flexShrink: 1, color: palette.grey2 },
  // Figures of one width, so that the columns stand below each other.
  amount: { ...typography.body2, lineHeight: 20, color: palette.grey1, fontVariant: ['tabular-nums'] },
  total: { marginTop: spacing(0.5), paddingTop: spacing(1.5), borderTopWidth: 1, borderColor: palette.disabledGrey },
  totalText: { ...typography.subTitle1, lineHeight: 22, color: palette.grey1 },
  rewardsText: { color: palette.darkGold },
  // As beside the button that places the order.
  open: { opacity: 0.5 },
});
