/*
 * Sums up the cart in a line of text, from the cart's own lines for the count and from the price
 * hooks for the amount. The two come from different sources, so the count can stand alone while no
 * total is known.
 */
import { StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { useIsPriceOpen } from '#/cart/order/openPrice';
import { useIsCartKnown } from '#/cart/screen/useCartLoading';
import { useKnownPrice } from '#/cart/summary/PriceFailure';
import { currencyFormatted } from '#/core/text/currency';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** What the cart holds and costs, at the right of the cart's headers. */
export function NavSummary() {
  // Adds up quantities, not lines, and leaves out recycling fees and lines marked as deleted. A
  // book with quantity 2, a fee with 1 and a deleted line with 3 give 2.
  const itemCount = useCartContext(({ cartData }) =>
    cartData.items
      .filter(({ skuType, isSafeDeleted }) => skuType !== 'caRecyclingFee' && !isSafeDeleted)
      .reduce((sum, { quantity }) => sum + quantity, 0),
  );
  const isKnown = useIsCartKnown();
  const total = useKnownPrice()?.total;
  const isPriceOpen = useIsPriceOpen();
  // Stands after all the hooks, which must run in the same order at each render. Without it a cart
  // not yet known could read as "No items".
  if (!isKnown) return null;

  return (
    <View style={styles.row}>
      {itemCount === 0 ? (
        <Text testID="navSummary_noItemsText" style={styles.count}>
          No items
        </Text>
      ) : (
        <>
          <Text testID="navSummary_itemCountText" style={styles.count}>
            {itemCount} {itemCount === 1 ? 'item' : 'items'}
          </Text>
          {total !== undefined && (
            <Text testID="navSummary_amountText" style={[styles.amount, isPriceOpen && styles.open]}>
              ${currencyFormatted(total)}
            </Text>
          )}
        </>
      )}
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  count: { ...typography.body2, color: palette.grey3 },
  amount: { ...typography.subTitle1, color: palette.grey2 },
  // As beside the button that places the order.
  open: { opacity: 0.5 },
});
