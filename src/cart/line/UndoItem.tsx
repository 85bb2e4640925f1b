/*
 * Draws the row that replaces a removed item, with its picture, its title and a button to undo. A
 * press hands undo to run of useBusy, whose isBusy drives the spinner, and undo waits for the
 * caller's onUndo. Only a result of true is announced to screen readers; after false this
 * component says nothing itself.
 */
import { StyleSheet, View } from 'react-native';
import type { CartItemData } from '#/cart/order/cartData';
import { announce } from '#/platform/screenReader';
import { BookImage } from '#/ui/book/BookImage';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { titleOf } from './title';

type UndoItemProps = {
  item: CartItemData;
  /** Gives whether the item is back. */
  onUndo: () => Promise<boolean>;
};

/** Stands where an item stood that the customer has taken out, and brings it back. */
export function UndoItem({ item, onUndo }: UndoItemProps) {
  // The empty default serves the picture alone. The visible text goes through titleOf, which falls
  // back to the item number when there is no name.
  const { ean, displayName = '', bookDetails, skuType } = item;
  const { isBusy, run } = useBusy();
  const undo = async () => {
    if (await onUndo()) announce(`${titleOf(item)} is back in your cart`);
  };
  return (
    <View style={styles.row}>
      <BookImage
        bookOrEan={{ ean, name: displayName }}
        imageUrl={bookDetails?.cartPageImageUrl}
        maxHeight={56}
        maxWidth={40}
        skuType={skuType}
      />
      <Text numberOfLines={3} style={styles.text}>
        {titleOf(item)} removed from cart.
      </Text>
      <Button accessibilityLabel={`Undo, ${titleOf(item)}`} linkGreen onPress={() => run(undo)} showSpinner={isBusy}>
        Undo
      </Button>
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(2.5), paddingVertical: spacing(2) },
  text: { ...typography.body2, flex: 1, lineHeight: 20, color: palette.grey2 },
});
