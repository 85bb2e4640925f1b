/*
 * This sheet ticks one product into and out of the customer's wish lists. It keeps no record of
 * its own about which lists hold the product: the ticks come from containingIds, a press calls the
 * matching action on the wish list context, and the parent's refresh then brings new ids down as
 * props. One busy state covers both steps for the whole sheet. While there are no lists to show, a
 * small inner component offers a loading indicator or a retry in their place, and the button for a
 * new list stays usable.
 */
import { StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { BookImage } from '#/ui/book/BookImage';
import { Button } from '#/ui/buttons/Button';
import { Touchable } from '#/ui/buttons/Touchable';
import { useBusy } from '#/ui/buttons/useBusy';
import { Icon } from '#/ui/Icon';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetTitle } from '#/ui/overlays/SheetTitle';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { useWishListContext } from './WishListContext';
import type { WishList } from './wishListCalls';

/**
 * The parent owns both the open state and containingIds, so a tick can change only once refresh
 * has led the parent to pass new ids.
 */
type WishListPickerProps = {
  isOpen: boolean;
  onDismiss: () => void;
  ean: string;
  /** The lists that hold the product. */
  containingIds: string[];
  /** Finds that out anew. */
  refresh: () => Promise<void>;
  onCreateList: () => void;
};

/** Lets the customer put a product into some of their lists and take it out of others. */
export function WishListPicker(props: WishListPickerProps) {
  const { isOpen, onDismiss, ean, containingIds, refresh, onCreateList } = props;
  const wishList = useWishListContext((lists) => lists.wishList);
  // Shared by the rows, so a press on one disables the others too until toggle, with its refresh,
  // has ended. The next press then decides by ids that were asked for after the last change.
  const { isBusy, run } = useBusy();

  // The direction follows from the ids of the latest render: with containingIds ['a'], toggle('a')
  // takes the product out and toggle('b') puts it in.
  async function toggle(id: string) {
    const { addToWishList, removeFromWishList } = useWishListContext.getState();
    // Both actions take the same { id, ean }, which is what lets one expression choose between
    // them.
    await (containingIds.includes(id) ? removeFromWishList : addToWishList)({ id, ean });
    // The check marks tell what has become of it.
    await refresh();
  }

  return (
    <ModalControl fullContent header={<SheetTitle text="Add to List" />} isOpen={isOpen} onDismiss={onDismiss}>
      <View style={styles.lists}>
        <Button icon onPress={onCreateList} testID={`addPdpToWishlist_modal_createListButton_${ean}`}>
          <Icon color={theme.palette.primaryGreen} source={icons.newList} />
          <Text style={styles.createLabel}>Create list</Text>
        </Button>
        {!wishList && <MissingLists />}
        {[...(wishList?.values() ?? [])].map((list) => (
          <ListRow
            disabled={isBusy}
            holdsProduct={containingIds.includes(list.id)}
            key={list.id}
            list={list}
            onPress={() => run(() => toggle(list.id))}
          />
        ))}
      </View>
    </ModalControl>
  );
}

function MissingLists() {
  const hasFailed = useWishListContext((lists) => lists.hasFailed);
  const load = useWishListContext((lists) => lists.getWishLists);
  // Anything short of a failure counts as loading, so the indicator also covers the moment before
  // a load has begun.
  if (!hasFailed) return <LoadingIndicator isLoading style={styles.missing} />;
  return (
    <View style={styles.missing}>
      <LoadFailure isSection onRetry={load} title="Your lists couldn't be loaded." />
    </View>
  );
}

type ListRowProps = { list: WishList; holdsProduct: boolean; disabled: boolean; onPress: () => void };

function ListRow({ list, holdsProduct, disabled, onPress }: ListRowProps) {
  // An empty list has no first item. Its row then shows a grey block of a cover's size, so the
  // names stay aligned.
  const [first] = list.items;
  return (
    <Touchable
      accessibilityLabel={list.name}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: holdsProduct }}
      disabled={disabled}
      onPress={onPress}
      style={styles.row}
      testID={`addPdpToWishlist_modal_wihslistItem_${testIdOf(first?.ean ?? '')}`}
    >
      <View style={[styles.cover, !first && styles.noCover]}>
        {first && <BookImage bookOrEan={first.ean} imageUrl={first.itemImageUrl} size="small" />}
      </View>
      <Text style={styles.name}>{list.name}</Text>
      {holdsProduct && <Icon source={icons.checkboxCheckedCircle} />}
    </Touchable>
  );
}

/**
 * These must stand before the styles, which read them while the module loads. The components above
 * touch the styles only when they render.
 */
const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  lists: { alignItems: 'flex-start', gap: spacing(2), paddingVertical: spacing(2) },
  createLabel: {
    ...typography.button.regular,
    color: palette.linkGreen,
    marginLeft: spacing(1),
    textTransform: 'uppercase',
  },
  missing: { alignSelf: 'stretch' },
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: spacing(2), minHeight: 56 },
  cover: { width: 54 },
  noCover: { height: 77, borderRadius: 2, backgroundColor: palette.lightDisabledGrey },
  name: { ...typography.subTitle1, flex: 1, color: palette.grey1 },
});
