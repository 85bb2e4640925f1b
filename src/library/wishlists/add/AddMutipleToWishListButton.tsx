import { useState } from 'react';
import { problemOf } from '#/core/change';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast, showSuccessToast } from '#/ui/toasts/toasts';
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
  const [sheet, setSheet] = useState<{ shows: 'lists' | 'newList' }>();
  const { run } = useBusy();
  const toast = useToast();
  const openLists = () => setSheet({ shows: 'lists' });

  async function add(id: string) {
    const { addToWishList, getWishLists } = useWishListContext.getState();
    const outcome = await addToWishList({ id, ean: eans });
    // What the customer has opened meanwhile stays.
    setSheet((latest) => (latest === sheet ? undefined : latest));
    const problem = problemOf(outcome, `Failed to add ${eans.length} item(s)`);
    if (problem) showErrorToast(problem, toast);
    else showSuccessToast(`${eans.length} item(s) added successfully`, toast);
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
        isOpen={sheet?.shows === 'lists'}
        onChoose={({ id }) => run(() => add(id))}
        onCreateList={() => setSheet({ shows: 'newList' })}
        onDismiss={() => setSheet(undefined)}
      />
      <CreateNewListModal isOpen={sheet?.shows === 'newList'} onDismiss={openLists} />
    </>
  );
}
