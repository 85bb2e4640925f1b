import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useWishListContext } from '#/library/wishlists/WishListContext';
import type { PdpListEntry } from '#/search/productRow';
import { BookImage } from '#/ui/book/BookImage';
import { Button } from '#/ui/buttons/Button';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';

const TIME_TO_UNDO = 5000;

type UndoItemProps = { result: PdpListEntry; onUndo: (ean: string) => void; itemStyle?: StyleProp<ViewStyle> };

/** Stands for a while in the place of a product that the customer has taken out of a wish list. */
export function UndoItem({ result, onUndo, itemStyle }: UndoItemProps) {
  const { ean, name, imageUrl } = result;
  const [isExpired, setIsExpired] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => {
      setIsExpired(true);
      useWishListContext.getState().getWishLists();
    }, TIME_TO_UNDO);
    return () => clearTimeout(timer);
  }, []);

  if (isExpired) return null;
  return (
    <View style={[styles.row, itemStyle]}>
      <BookImage bookOrEan={ean} imageUrl={imageUrl} size="small" style={styles.faded} />
      <View style={styles.column}>
        <Text style={styles.text} testID={`pdpList_undoItem_nameText_${testIdOf(name)}`}>
          {name} removed from list
        </Text>
        <Button end linkGreen onPress={() => onUndo(ean)} testID={`pdpList_undoItem_undoButton_${ean}`}>
          Undo
        </Button>
      </View>
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(2), paddingVertical: spacing(2) },
  faded: { opacity: 0.7 },
  column: { flex: 1, gap: spacing(1) },
  text: { ...typography.body2, color: palette.grey3, opacity: 0.7 },
});
