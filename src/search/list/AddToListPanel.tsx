import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useGuestInfoContext } from '#/auth/session/GuestInfoContext';
import { storeBackDoor } from '#/core/store/backDoor';
import { CreateNewListModal } from '#/library/wishlists/CreateNewListModal';
import { useWishListContext } from '#/library/wishlists/WishListContext';
import { WishListPicker } from '#/library/wishlists/WishListPicker';
import { checkIsUserLoggedOutToBreakAction } from '#/navigation/globalModals';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { Icon } from '#/ui/Icon';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** Lets the customer choose the lists that a product belongs to. */
export function AddToListPanel({ ean }: { ean: string }) {
  const [overlay, setOverlay] = useState<'lists' | 'newList'>();
  const [containingIds, setContainingIds] = useState<string[]>([]);

  const refresh = async () => setContainingIds(await useWishListContext.getState().checkWishlistsIfEanExists(ean));

  function open() {
    if (storeBackDoor.dispatch(checkIsUserLoggedOutToBreakAction())) {
      return useGuestInfoContext.getState().setPreviousScreen('Add_To_Wishlist_Drawer');
    }
    const { wishList, getWishLists } = useWishListContext.getState();
    if (!wishList) getWishLists();
    refresh();
    setOverlay('lists');
  }

  return (
    <>
      <Touchable onPress={open} style={styles.panel} testID={`pdpList_item_addToListButton_${ean}`}>
        <Icon color={theme.palette.white} source={icons.unfavorite} testID={`pdpList_item_favIcon_${ean}`} />
        <Text style={styles.label}>Add to list</Text>
      </Touchable>
      {/* The sheets cost nothing until somebody opens them. */}
      {overlay && (
        <>
          <WishListPicker
            containingIds={containingIds}
            ean={ean}
            isOpen={overlay === 'lists'}
            onCreateList={() => setOverlay('newList')}
            onDismiss={() => setOverlay(undefined)}
            refresh={refresh}
          />
          <CreateNewListModal isOpen={overlay === 'newList'} onDismiss={() => setOverlay('lists')} />
        </>
      )}
    </>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  panel: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(1),
    backgroundColor: palette.linkGreen,
  },
  label: { ...typography.button.small, color: palette.white, textAlign: 'center', textTransform: 'uppercase' },
});
