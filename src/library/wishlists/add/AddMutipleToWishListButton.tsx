/*
 * A button that copies a selection of products into another of the customer's lists. A press opens
 * the choice of lists, from which the customer picks one or goes on to make a new one; making or
 * dismissing a new list leads back to the choice. The addition goes through the wish list context,
 * and its outcome is told through useOpening, which knows whether the choice is still open.
 */
import { useState } from 'react';
import { problemOf } from '#/core/change';
import { useOpening } from '#/navigation/useOpening';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { useWishListContext } from '../WishListContext';
import { CreateNewListModal } from './CreateNewListModal';
import { ListChoice } from './ListChoice';
import { isGuestAskedToSignIn } from './useListsOf';

type AddMutipleToWishListButtonProps = {
  eans: readonly string[];
  /** The list that holds them already. */
  idFromEditList: string;
};

/** Puts several products into another list at once. */
export function AddMutipleToWishListButton({ eans, idFromEditList }: AddMutipleToWishListButtonProps) {
  // One value for both sheets, so they can't be open together. Undefined means that neither is.
  const [sheet, setSheet] = useState<'lists' | 'newList'>();
  const { run } = useBusy();
  const toast = useToast();
  const openLists = () => setSheet('lists');
  const close = () => setSheet(undefined);
  // Only the choice of lists counts as open. A customer who has moved on to the new list's sheet
  // therefore keeps it when an earlier addition ends.
  const opening = useOpening({
    isOpen: sheet === 'lists',
    onClose: close,
    // The sheet is closed first, and the problem is then told in a toast on the page.
    onProblem(problem) {
      close();
      showErrorToast(problem, toast);
    },
    subject: 'Your list',
  });

  // Sends all the products in one call. For two products that are done the message is "2 item(s)
  // added successfully"; an unknown outcome counts as a problem and never as a success. The lists
  // are loaded again whatever the outcome, since their counts and covers may have changed.
  async function add(id: string) {
    const { addToWishList, getWishLists } = useWishListContext.getState();
    const outcome = await addToWishList({ id, ean: eans });
    const problem = problemOf(outcome, `Failed to add ${eans.length} item(s)`);
    if (problem) opening.tell(problem);
    if (outcome.kind === 'done') opening.close(`${eans.length} item(s) added successfully`);
    getWishLists('nobody');
  }

  return (
    <>
      <Button
        disabled={eans.length === 0}
        flex
        linkGreen
        onPress={() => !isGuestAskedToSignIn() && openLists()}
        variant="outlined"
      >
        Add to list
      </Button>
      <ListChoice
        except={idFromEditList}
        isOpen={sheet === 'lists'}
        onChoose={({ id }) => run(() => add(id))}
        onCreateList={() => setSheet('newList')}
        onDismiss={close}
      />
      <CreateNewListModal isOpen={sheet === 'newList'} onDismiss={openLists} />
    </>
  );
}
