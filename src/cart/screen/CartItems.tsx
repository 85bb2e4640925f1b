import { StyleSheet, View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { useCartContext } from '#/cart/CartContext';
import { CartItem } from '#/cart/line/CartItem';
import { cartListsOf, containsWarranty, getChildPdpFrom } from '#/cart/line/companions';
import type { CartItemData } from '#/cart/order/cartData';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** Everything in the cart: what is sent home, then what is picked up. */
export function CartItems() {
  const { shippedItems, pickedUpItems } = cartListsOf(useCartContext(({ cartData }) => cartData.items));
  return (
    <>
      {shippedItems.length > 0 && (
        <ItemList items={shippedItems} testID="cartScreen_Delivery_Header" title="Delivery" />
      )}
      {pickedUpItems.length > 0 && <ItemList items={pickedUpItems} note="FREE" title="Pick up" />}
    </>
  );
}

type ItemListProps = { title: string; note?: string; items: CartItemData[]; testID?: string };

const ItemList = ({ title, note, items, testID }: ItemListProps) => (
  <View style={styles.list}>
    <View style={styles.heading}>
      <Text headingLevel={2} style={styles.title} testID={testID}>
        {title}
      </Text>
      {note && <Text style={styles.note}>{note}</Text>}
    </View>
    {items.map((item, position) => (
      <Animated.View key={item.id} layout={LinearTransition}>
        <CartItem item={item} items={items} />
        {/* What belongs to a product isn't cut off from it. */}
        {position < items.length - 1 && !containsWarranty(item) && !getChildPdpFrom(item, items) && (
          <View style={styles.divider} />
        )}
      </Animated.View>
    ))}
  </View>
);

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  list: { paddingTop: spacing(3) },
  heading: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  title: { ...typography.heading3, color: palette.grey1 },
  note: { ...typography.subTitle2, color: palette.linkGreen },
  divider: { height: 1, backgroundColor: palette.lightDisabledGrey },
});
