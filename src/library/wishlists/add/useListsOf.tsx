import { useContext, useEffect, useState } from 'react';
import { problemOf } from '#/core/change';
import type { AwaitedBy } from '#/core/gateway/callQueue';
import { storeBackDoor } from '#/core/store/backDoor';
import { useCustomer } from '#/customer/customer';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import { checkIsUserLoggedOutToBreakAction } from '#/navigation/globalModals';
import { uppermostToasts } from '#/ui/overlays/sheetToasts';
import { IsInFront } from '#/ui/screens/isInFront';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { useWishListContext } from '../WishListContext';
import { CreateNewListModal } from './CreateNewListModal';
import { ListChoice } from './ListChoice';

const none: readonly string[] = [];

/** The customer's lists as one product sees them, and the sheets in which they are chosen and made. */
export function useListsOf(ean: string) {
  const customer = useCustomer(({ atgProfile }) => atgProfile?.atgUserId);
  const [known, setKnown] = useState({ customer, ids: none });
  const [sheet, setSheet] = useState<'lists' | 'newList' | 'closed'>();
  const toast = useToast();
  const idsIn = ({ customer: owner, ids }: typeof known) => (owner === customer ? ids : none);
  const containingIds = idsIn(known);

  const isInFront = useContext(IsInFront);
  const isChoosing = isInFront && (sheet === 'lists' || sheet === 'newList');
  useEffect(() => {
    if (!isChoosing) return;
    useWishListContext.setState({ isChoosing });
    return () => useWishListContext.setState({ isChoosing: false });
  }, [isChoosing]);

  async function refresh(awaitedBy?: AwaitedBy) {
    const ids = await useWishListContext.getState().checkWishlistsIfEanExists(ean, awaitedBy);
    if (ids) setKnown({ customer, ids });
  }

  /** Puts the product into a list, or takes it out again, and tells why that can't be done. */
  async function change(id: string, kind: 'add' | 'remove') {
    const { addToWishList, removeFromWishList, getWishLists } = useWishListContext.getState();
    const outcome = await (kind === 'add' ? addToWishList : removeFromWishList)({ id, ean });
    if (outcome.kind === 'done') {
      setKnown((latest) => {
        const others = idsIn(latest).filter((each) => each !== id);
        return { customer, ids: kind === 'add' ? [...others, id] : others };
      });
    } else refresh('page');
    const problem = problemOf(outcome);
    if (problem) showErrorToast(problem, uppermostToasts(toast));
    // Their covers and counts have changed.
    getWishLists('nobody');
    return outcome;
  }

  return {
    /** Whether one of the lists holds the product, as far as that has been asked. */
    isInList: containingIds.length > 0,
    refresh,
    add: (id: string) => change(id, 'add'),
    choose() {
      setSheet('lists');
      refresh('page');
    },
    /** They cost nothing until somebody opens them. */
    sheets: sheet && (
      <>
        <ListChoice
          createTestID={`addPdpToWishlist_modal_createListButton_${ean}`}
          isOpen={sheet === 'lists'}
          onChoose={({ id }) => change(id, containingIds.includes(id) ? 'remove' : 'add')}
          onCreateList={() => setSheet('newList')}
          onDismiss={() => setSheet('closed')}
          tickedIds={containingIds}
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
