/*
 * Splits the cart's lines into delivery and pick-up and draws a titled list for each that isn't
 * empty. A line that was just removed stays among them and is drawn as an offer to undo. The
 * parent hands the same draw and keyOf functions to both lists, so the lists themselves know
 * nothing about removal.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CartItem } from '#/cart/line/CartItem';
import { cartListsOf, companionsOf, containsWarranty, getChildPdpFrom } from '#/cart/line/companions';
import { useItemsWithRemoved } from '#/cart/line/removedItem';
import { UndoItem } from '#/cart/line/UndoItem';
import type { CartItemData } from '#/cart/order/cartData';
import { FoldingRows } from '#/ui/lists/FoldingRows';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** Everything in the cart: what is sent home, then what is picked up. */
export function CartItems() {
  const { items: allItems, removedItem, offerUndo, undo } = useItemsWithRemoved();
  const { shippedItems, pickedUpItems } = cartListsOf(allItems);

  // Companions are looked up in the list the item is drawn in, not in the whole cart. The removed
  // item is recognised by identity, so a copy of it would be drawn as an ordinary line.
  const draw = (item: CartItemData, items: CartItemData[]) =>
    item === removedItem ? (
      <UndoItem item={item} onUndo={undo} />
    ) : (
      <CartItem {...companionsOf(item, items)} item={item} offerUndo={offerUndo} />
    );

  // A line and its undo offer get different keys, such as 'ci1' and 'ci1 removed', so React treats
  // them as two rows and keeps no state from one to the other.
  const keyOf = (item: CartItemData) => (item === removedItem ? `${item.id} removed` : item.id);
  const lines = { draw, keyOf };

  return (
    <>
      {shippedItems.length > 0 && (
        <ItemList {...lines} items={shippedItems} testID="cartScreen_Delivery_Header" title="Delivery" />
      )}
      {pickedUpItems.length > 0 && <ItemList {...lines} items={pickedUpItems} note="FREE" title="Pick up" />}
    </>
  );
}

type ItemListProps = {
  title: string;
  note?: string;
  items: CartItemData[];
  keyOf: (item: CartItemData) => string;
  draw: (item: CartItemData, items: CartItemData[]) => ReactNode;
  testID?: string;
};

/**
 * Dividers stand between lines, not after the last: three unrelated items get two. None is drawn
 * after an item that has a warranty or a child in this list, which keeps the two together.
 */
const ItemList = ({ title, note, items, keyOf, draw, testID }: ItemListProps) => (
  <View style={styles.list}>
    <View style={styles.heading}>
      <Text headingLevel={2} style={styles.title} testID={testID}>
        {title}
      </Text>
      {note && <Text style={styles.note}>{note}</Text>}
    </View>
    <FoldingRows>
      {items.map((item, position) => (
        <View key={keyOf(item)}>
          {draw(item, items)}
          {/* What belongs to a product isn't cut off from it. */}
          {position < items.length - 1 && !containsWarranty(item) && !getChildPdpFrom(item, items) && (
            <View style={styles.divider} />
          )}
        </View>
      ))}
    </FoldingRows>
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
