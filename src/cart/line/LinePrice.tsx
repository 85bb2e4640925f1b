/*
 * Draws the price of one piece as linePriceOf gives it, with the earlier price struck through when
 * there is one.
 */
import { StyleSheet, View } from 'react-native';
import type { CartItemData } from '#/cart/order/cartData';
import { currencyFormatted } from '#/core/text/currency';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { linePriceOf } from './price';

/** What one piece of an item costs; beside it, struck through, what it cost before. */
export function LinePrice({ item }: { item: CartItemData }) {
  const { current, former } = linePriceOf(item);
  // Only undefined means that there was no earlier price. With current 12.5 and former 15, the
  // test ids are cartScreen_itemSalePrice_12.50 and cartScreen_itemPrice_15.00. Without former,
  // the current price itself becomes cartScreen_itemPrice_12.50, so that id names the former price
  // only on a reduced item.
  const isReduced = former !== undefined;
  return (
    <View style={styles.row}>
      <Text
        accessibilityHint={isReduced ? `${current.toFixed(2)} dollars, current price` : undefined}
        style={styles.current}
        testID={`cartScreen_${isReduced ? 'itemSalePrice' : 'itemPrice'}_${current.toFixed(2)}`}
      >
        ${currencyFormatted(current)}
      </Text>
      {isReduced && (
        <Text
          accessibilityHint={`${former.toFixed(2)} dollars, old price`}
          style={styles.former}
          testID={`cartScreen_itemPrice_${former.toFixed(2)}`}
        >
          ${currencyFormatted(former)}
        </Text>
      )}
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', gap: spacing(1) },
  current: { ...typography.subTitle1, color: palette.grey1 },
  former: { ...typography.body2, color: palette.grey3, textDecorationLine: 'line-through' },
});
