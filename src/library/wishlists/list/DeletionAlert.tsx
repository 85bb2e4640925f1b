/*
 * Asks for confirmation, deletes the list through the wish list store and reports the end to its
 * parent. Success leads to onDeleted, while a problem closes the question and is shown as a toast.
 * Both ways run through the opening, which connects the answer of the request to this question.
 */
import { problemOf } from '#/core/change';
import { useOpening } from '#/navigation/useOpening';
import { useBusy } from '#/ui/buttons/useBusy';
import { Alert } from '#/ui/overlays/Alert';
import { uppermostToasts } from '#/ui/overlays/sheetToasts';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { useWishListContext } from '../WishListContext';
import type { WishList } from '../wishListCalls';

type DeletionAlertProps = { list: WishList; isOpen: boolean; onDismiss: () => void; onDeleted: () => void };

/** Asks before a wish list goes for good. */
export function DeletionAlert({ list: { id, name }, isOpen, onDismiss, onDeleted }: DeletionAlertProps) {
  const { isBusy, run } = useBusy();
  const toast = useToast();
  const opening = useOpening({
    isOpen,
    onClose: onDeleted,
    // The question is dismissed before the toast is raised, and the list stays as it is.
    onProblem(problem) {
      onDismiss();
      showErrorToast(problem, uppermostToasts(toast));
    },
    subject: name,
  });

  async function deleteList() {
    const outcome = await useWishListContext.getState().deleteList({ id });
    const problem = problemOf(outcome);
    if (problem) opening.tell(problem);
    // Closing depends on the outcome being done, not on the mere lack of a problem, so nothing
    // else can make the parent leave the list's page.
    if (outcome.kind === 'done') opening.close();
  }

  return (
    <Alert
      bodyTextCentered
      buttons={[
        {
          title: 'Delete List',
          warning: true,
          onPress: () => run(deleteList),
          showSpinner: isBusy,
          withoutDismiss: true,
        },
      ]}
      cancelText="Not now"
      description="Are you sure you want to delete this list? Once deleted, a list cannot be retrieved."
      isOpen={isOpen}
      onDismiss={onDismiss}
      title={`Delete '${name}'?`}
    />
  );
}
