/*
 * Draws wish lists from their ids, below each other or sharing one line. The parent passes ids
 * alone, and each item finds its list in the store, so a list that disappears there leaves the
 * page without the parent's help. An item shows the first book's cover, the name, the count and,
 * for a private list, a lock.
 */
import { StyleSheet, View } from 'react-native';
import { pluralizeCount } from '#/core/text/text';
import { useWishListContext } from '#/library/wishlists/WishListContext';
import { Routes } from '#/navigation/routes';
import { push } from '#/navigation/service';
import { icons } from '#/ui/assets/icons';
import { BookImage } from '#/ui/book/BookImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';

/** As high as a cover. A long name needs more, unless lists stand side by side. */
export const ROW_HEIGHT = 77;

/**
 * The ids serve as React keys and must not repeat. Their order is the order on the page.
 */
type WishListsProps = {
  listIds: readonly string[];
  /** They share one line instead of standing below each other. */
  isSideBySide?: boolean;
};

export const WishLists = ({ listIds, isSideBySide = false }: WishListsProps) => (
  <View style={isSideBySide ? styles.line : styles.column}>
    {listIds.map((id) => (
      <WishListItem id={id} isSideBySide={isSideBySide} key={id} />
    ))}
  </View>
);

/** A wish list, which a press opens. One that is gone shows nothing. */
export function WishListItem({ id, isSideBySide = false }: { id: string; isSideBySide?: boolean }) {
  // Undefined both when no lists are loaded and when this id isn't among them; either way the item
  // draws nothing.
  const list = useWishListContext(({ wishList }) => wishList.data?.get(id));
  if (!list) return null;
  // Undefined for an empty list, hence the `?.` at the cover. The row is still drawn, with its
  // name and count.
  const [first] = list.items;
  return (
    <Touchable
      onPress={() => push(Routes.WISHLIST__DETAILS, { wishlistId: id })}
      style={[styles.row, isSideBySide && styles.share]}
      testID={`accountScreen_wishlistItem_${id}`}
    >
      <BookImage bookOrEan={first?.ean} imageUrl={first?.itemImageUrl} />
      <View style={styles.words}>
        <Text
          numberOfLines={isSideBySide ? 2 : undefined}
          style={styles.name}
          testID={`accountScreen_wishlistItemName_${testIdOf(list.name) || id}`}
        >
          {list.name}
        </Text>
        <Text style={styles.count} testID={`accountScreen_wishlistItemCountText_${list.numOfItems}`}>
          {pluralizeCount(list.numOfItems, 'item', 'items')}
        </Text>
      </View>
      {!list.isPublic && (
        <View accessibilityLabel="Private" role="img">
          <Icon size={16} source={icons.lockClosed} testID="accountScreen_wishlistItemCountText_lockIcon" />
        </View>
      )}
    </Touchable>
  );
}

const { palette, spacing, typography } = theme;

/**
 * In `share` a basis of 0 with equal growth gives lists on one line the same width, whatever their
 * names: two of them get half each, less the gap. In `words`, `flex: 1` takes the room left by the
 * cover and moves the lock to the row's end.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: spacing(2) },
  column: { gap: spacing(2) },
  share: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  words: { flex: 1, gap: spacing(0.5) },
  name: { ...typography.subTitle2, lineHeight: 20, color: palette.grey1 },
  count: { ...typography.body2, lineHeight: 20, color: palette.grey3 },
});
