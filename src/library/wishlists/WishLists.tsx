/*
 * Rows that show wish lists by id, with grey outlines to stand in while the lists load. A row
 * takes only an id and looks its list up in the wish list context, so callers pass ids around and
 * never the lists themselves. Rows, outlines and the height calculation share the same measures,
 * which lets a screen reserve room before the lists arrive without a jump. There are outlines for
 * three rows at most, whatever count is asked for.
 */
import { StyleSheet, View } from 'react-native';
import { pluralizeCount } from '#/core/text/text';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { icons } from '#/ui/assets/icons';
import { BookImage } from '#/ui/book/BookImage';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Placeholder, PlaceholderBlock } from '#/ui/screens/Placeholder';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { useWishListContext } from './WishListContext';

/**
 * The order of listIds is the order on the screen. The ids serve as keys, so they must not repeat.
 */
export const WishLists = ({ listIds }: { listIds: readonly string[] }) => (
  <View style={styles.column}>
    {listIds.map((id) => (
      <WishListItem id={id} key={id} />
    ))}
  </View>
);

/** A wish list, which a press opens. One that is gone shows nothing. */
export function WishListItem({ id }: { id: string }) {
  // Data that hasn't been loaded and an id without an entry both give undefined here, and the row
  // then renders null. Within the column such a row leaves no gap behind.
  const list = useWishListContext(({ wishList }) => wishList.data?.get(id));
  if (!list) return null;
  const [first] = list.items;
  return (
    <Touchable
      onPress={() => navigate(Routes.WISHLIST__DETAILS, { wishlistId: id })}
      style={styles.row}
      testID={`accountScreen_wishlistItem_${id}`}
    >
      <BookImage bookOrEan={first?.ean} imageUrl={first?.itemImageUrl} />
      <View style={styles.words}>
        <Text style={styles.name} testID={`accountScreen_wishlistItemName_${testIdOf(list.name) || id}`}>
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

/** Holds the place of lists that are still on their way. */
export const WishListOutlines = ({ count }: { count: number }) => (
  <Placeholder style={styles.column}>
    {[0.5, 0.35, 0.6].slice(0, count).map((share) => (
      <View key={share} style={styles.row}>
        <PlaceholderBlock height={ROW_HEIGHT} width={54} />
        <View style={styles.words}>
          <PlaceholderBlock height={16} width={`${share * 100}%`} />
          <PlaceholderBlock height={14} width={56} />
        </View>
      </View>
    ))}
  </Placeholder>
);

/**
 * Has to come before ROW_GAP and the styles, which call spacing and read the palette as the module
 * loads.
 */
const { palette, spacing, typography } = theme;

/** As high as a cover. Only a very long name needs more. */
const ROW_HEIGHT = 77;
/**
 * Used by the column style as well as by heightOfLists, so that the two can't drift apart. There
 * is one gap fewer than there are rows: 3 lists take 3 × 77 = 231 plus two gaps.
 */
const ROW_GAP = spacing(2);
/** The room that so many lists take. */
export const heightOfLists = (lists: number) => lists * (ROW_HEIGHT + ROW_GAP) - ROW_GAP;

/**
 * The two text lines have fixed heights of 20 each, so with the small gap between them they stay
 * below the cover's 77, and the cover decides how high a row is.
 */
const styles = StyleSheet.create({
  column: { gap: ROW_GAP },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  words: { flex: 1, gap: spacing(0.5) },
  name: { ...typography.subTitle2, lineHeight: 20, color: palette.grey1 },
  count: { ...typography.body2, lineHeight: 20, color: palette.grey3 },
});
