import { useState } from 'react';
import type { Awaiter } from '#/core/gateway/awaiter';
import { storeBackDoor } from '#/core/store/backDoor';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import { checkIsUserLoggedOutToBreakAction } from '#/navigation/globalModals';
import { CreateNewListModal } from './CreateNewListModal';
import { useWishListContext } from './WishListContext';
import { WishListPicker } from './WishListPicker';

/** The customer's lists as one product sees them, and the sheets in which they are chosen and made. */
export function useListsOf(ean: string) {
  const [containingIds, setContainingIds] = useState<string[]>([]);
  const [sheet, setSheet] = useState<'lists' | 'newList' | 'closed'>();
  const refresh = async () => setContainingIds(await useWishListContext.getState().checkWishlistsIfEanExists(ean));

  return {
    /** Whether one of the lists holds the product, as far as that has been asked. */
    isInList: containingIds.length > 0,
    refresh,
    /** The same, and asks for the lists themselves when they aren't there. */
    load(awaitedBy?: Awaiter) {
      const { wishList, getWishLists } = useWishListContext.getState();
      if (!wishList) getWishLists(awaitedBy);
      refresh();
    },
    choose: () => setSheet('lists'),
    /** They cost nothing until somebody opens them. */
    sheets: sheet && (
      <>
        <WishListPicker
          containingIds={containingIds}
          ean={ean}
          isOpen={sheet === 'lists'}
          onCreateList={() => setSheet('newList')}
          onDismiss={() => setSheet('closed')}
          refresh={refresh}
        />
        <CreateNewListModal isOpen={sheet === 'newList'} onDismiss={() => setSheet('lists')} />
      </>
    ),
  };
}

/** Only customers have lists. A guest is asked to sign in, and comes back to the product afterwards. */
export function isGuestAskedToSignIn() {
  const isGuest = storeBackDoor.dispatch(checkIsUserLoggedOutToBreakAction());
  if (isGuest) useGuestInfoContext.getState().setPreviousScreen('Add_To_Wishlist_Drawer');
  return isGuest;
}
