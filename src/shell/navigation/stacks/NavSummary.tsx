import { StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { currencyFormatted } from '#/core/text/currency';
import { Text } from '#/ui/text/Text';
import { useTheme } from '#/ui/theme/ThemeProvider';

/** What the cart holds and costs, at the right of the cart's headers. */
export function NavSummary() {
  const { palette, typography } = useTheme();
  const itemCount = useCartContext(({ cartData }) =>
    cartData.items
      .filter(({ skuType, isSafeDeleted }) => skuType !== 'caRecyclingFee' && !isSafeDeleted)
      .reduce((sum, { quantity }) => sum + quantity, 0),
  );
  const total = useCartContext(({ cartOrderSummary }) => cartOrderSummary?.total);
  const countStyle = [typography.body2, styles.count, { color: palette.grey3 }];

  return (
    <View style={styles.row}>
      {itemCount === 0 ? (
        <Text testID="navSummary_noItemsText" style={countStyle}>
          No items
        </Text>
      ) : (
        <>
          <Text testID="navSummary_itemCountText" style={countStyle}>
            {itemCount} {itemCount === 1 ? 'item' : 'items'}
          </Text>
          <Text testID="navSummary_amountText" style={[typography.subTitle1, { color: palette.grey2 }]}>
            ${total === undefined ? 0 : currencyFormatted(total)}
          </Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  count: { marginRight: 8 },
});
