import { StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** How many items the cart holds, on the right half of its icon; nothing for an empty cart. */
export function CartItemCount() {
  const itemCount = useCartContext(({ cartData }) => cartData.itemCount);
  if (itemCount === 0) return null;
  return (
    <View pointerEvents="none" style={styles.tab}>
      <View style={styles.pill}>
        <Text style={styles.count}>{itemCount}</Text>
      </View>
    </View>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  tab: { position: 'absolute', top: 4, left: 0, right: 0, alignItems: 'flex-start' },
  pill: {
    // An eighth of a phone's width, and the middle of the tab on tablets and with a fifth tab as well.
    marginLeft: '50%',
    minWidth: 16,
    minHeight: 16,
    borderRadius: 9,
    paddingHorizontal: 4,
    overflow: 'hidden',
    justifyContent: 'center',
    backgroundColor: palette.supportWarning,
  },
  count: { ...typography.caption, color: palette.grey1, textAlign: 'center' },
});
