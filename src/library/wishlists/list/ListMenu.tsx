/*
 * Offers what can be done with one list and holds which question is open. Renaming and deleting
 * first ask in an alert, changing the visibility goes straight to the store, and editing and
 * sharing leave the sheet. The rows come from the visit that the list's page also uses, so the
 * menu knows which products have just been removed there.
 */
import { useState } from 'react';
import { useStore } from 'zustand';
import { problemOf } from '#/core/change';
import { Params, Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { useClosePage } from '#/navigation/useClosePage';
import { icons } from '#/ui/assets/icons';
import { IconLabelButton } from '#/ui/buttons/IconLabelButton';
import { useBusy } from '#/ui/buttons/useBusy';
import { useLeaveSheets } from '#/ui/overlays/sheetsAround';
import { uppermostToasts } from '#/ui/overlays/sheetToasts';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { useWishListContext } from '../WishListContext';
import type { WishList } from '../wishListCalls';
import { DeletionAlert } from './DeletionAlert';
import type { ListVisit } from './listVisit';
import { RenameAlert } from './RenameAlert';
import { shareList } from './shareList';

/** The entries of a wish list's menu, and the questions that they lead to. */
export function ListMenu({ list, visit }: { list: WishList; visit: ListVisit }) {
  const { id, isPublic } = list;
  const { rows, removals } = useStore(visit);
  // Products marked as removed can still be among the rows, but must not be offered for editing.
  // With rows 1, 2 and 3 and a removal of 2, the edit page gets 1 and 3; with none left, the entry
  // is disabled.
  const books = rows.filter(({ ean }) => !removals.has(ean));
  // One state for both questions means that they can't be open at the same time.
  const [question, setQuestion] = useState<'rename' | 'delete'>();
  const closeQuestion = () => setQuestion(undefined);
  const { isBusy, run } = useBusy();
  const leaveSheets = useLeaveSheets();
  const closePage = useClosePage();
  const toast = useToast();

  function edit() {
    leaveSheets();
    navigate(Routes.WISHLIST__EDIT_MY_LISTS, { [Params.WISHLIST_DETAILS]: list, [Params.WISHLIST_BOOKS]: books });
  }
  async function togglePrivate() {
    // Only the visibility is sent, so the name stays out of this change.
    const outcome = await useWishListContext.getState().updateList({ id, isPublic: !isPublic });
    const problem = problemOf(outcome);
    if (problem) showErrorToast(problem, uppermostToasts(toast));
  }
  function leaveList() {
    closeQuestion();
    // The page's closing is handed to leaveSheets instead of being called here, because the menu
    // lies in a sheet above that page.
    leaveSheets(closePage);
  }

  return (
    <>
      <IconLabelButton disabled={books.length === 0} icon={icons.editPencil} label="Edit List" onPress={edit} />
      <IconLabelButton icon={icons.rename} label="Rename List" onPress={() => setQuestion('rename')} />
      <IconLabelButton
        icon={isPublic ? icons.privateIco : icons.publicIco}
        label={isPublic ? 'Make List Private' : 'Make List Public'}
        onPress={() => run(togglePrivate)}
        showSpinner={isBusy}
      />
      {isPublic && (
        <IconLabelButton icon={icons.share} label="Share" onPress={() => leaveSheets(() => shareList(id))} />
      )}
      {!list.default && (
        <IconLabelButton icon={icons.delete} label="Delete List" onPress={() => setQuestion('delete')} warning />
      )}
      <RenameAlert isOpen={question === 'rename'} list={list} onDismiss={closeQuestion} />
      <DeletionAlert isOpen={question === 'delete'} list={list} onDeleted={leaveList} onDismiss={closeQuestion} />
    </>
  );
}
