/*
 * The sheet that offers the customer's lists, either to tick them for one product or just to pick
 * one. It changes no list itself: a row hands its list to onChoose and spins until the returned
 * promise settles. Lists come from the wish list context, so a reload that ends while the sheet is
 * open updates the rows in place. Lists that are already known stay visible during that reload;
 * only without any does a loading or failure notice take their place.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { icons } from '#/ui/assets/icons';
import { BookImage } from '#/ui/book/BookImage';
import { Button } from '#/ui/buttons/Button';
import { Touchable } from '#/ui/buttons/Touchable';
import { useBusy } from '#/ui/buttons/useBusy';
import { Icon } from '#/ui/Icon';
import { ModalControl } from '#/ui/overlays/ModalControl';
import { SheetTitle } from '#/ui/overlays/SheetTitle';
import { Spinner } from '#/ui/screens/Spinner';
import { UntilLoaded } from '#/ui/screens/UntilLoaded';
import { Text } from '#/ui/text/Text';
import { testIdOf } from '#/ui/text/testId';
import { theme } from '#/ui/theme/theme';
import { loadWishLists, useWishListContext, wishListsSelector } from '../WishListContext';
import type { WishList } from '../wishListCalls';

/**
 * Whether tickedIds is given decides the mode, not whether it has entries: an empty array still
 * makes the rows checkboxes, all of them without a tick.
 */
type ListChoiceProps = {
  isOpen: boolean;
  onDismiss: () => void;
  onCreateList: () => void;
  createTestID?: string;
  /** This list isn't offered. */
  except?: string;
  /** The lists with a tick. Without them there is nothing to tick, only to choose. */
  tickedIds?: readonly string[];
  /** The list's row spins until this has ended. */
  onChoose: (list: WishList) => Promise<unknown>;
};

/** The sheet with the customer's lists, and the way to a new one. */
export function ListChoice({ isOpen, onDismiss, onCreateList, createTestID, except, ...row }: ListChoiceProps) {
  const wishList = useWishListContext((holder) => holder.wishList);

  // Runs when the sheet opens, not when the lists change, or each load would start the next one.
  // The state is read at that moment, and a load is awaited by the customer only if there is
  // nothing to show yet.
  useEffect(() => {
    const { wishList, getWishLists } = useWishListContext.getState();
    // Another device may have changed them. What the customer presses next goes first.
    if (isOpen) getWishLists(wishList.data ? 'page' : 'customer');
  }, [isOpen]);

  return (
    <ModalControl fullContent header={<SheetTitle text="Add to List" />} isOpen={isOpen} onDismiss={onDismiss}>
      <View style={styles.lists}>
        <Button icon onPress={onCreateList} testID={createTestID}>
          <Icon color={theme.palette.primaryGreen} source={icons.newList} />
          <Text style={styles.createLabel}>Create list</Text>
        </Button>
        {!wishList.data && (
          <View style={styles.missing}>
            <UntilLoaded
              data={wishList.data}
              isSection
              onRetry={loadWishLists}
              title="Your lists couldn't be loaded."
            />
          </View>
        )}
        {wishListsSelector({ wishList }).map(
          (list) => list.id !== except && <ListRow key={list.id} list={list} {...row} />,
        )}
      </View>
    </ModalControl>
  );
}

/**
 * ListChoice passes these two on untouched through its rest props, so a new prop there reaches the
 * rows as well unless it is taken out first.
 */
type ListRowProps = Pick<ListChoiceProps, 'tickedIds' | 'onChoose'> & { list: WishList };

function ListRow({ list, tickedIds, onChoose }: ListRowProps) {
  // Each row has its own busy state, so several lists can be pressed one after another while
  // earlier changes are still under way. The caller's onChoose has to cope with such overlaps.
  const { isBusy, run } = useBusy();
  const [first] = list.items;
  // Undefined without tickedIds, so a row that is a plain button reports no checked state. With
  // ['a'], row a is true and row b is false.
  const isTicked = tickedIds?.includes(list.id);
  return (
    <Touchable
      accessibilityLabel={list.name}
      accessibilityRole={tickedIds ? 'checkbox' : 'button'}
      accessibilityState={{ checked: isTicked, busy: isBusy }}
      onPress={() => run(() => onChoose(list))}
      style={styles.row}
      testID={`addPdpToWishlist_modal_wihslistItem_${testIdOf(first?.ean ?? '')}`}
    >
      <View style={styles.cover}>
        <BookImage bookOrEan={first?.ean} imageUrl={first?.itemImageUrl} size="small" />
      </View>
      <Text style={styles.name}>{list.name}</Text>
      {isBusy ? <Spinner /> : isTicked && <Icon source={icons.checkboxCheckedCircle} />}
    </Touchable>
  );
}

/**
 * Needed by the styles while the module loads, and so placed ahead of them.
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
  name: { ...typography.subTitle1, flex: 1, lineHeight: 21, color: palette.grey1 },
});
