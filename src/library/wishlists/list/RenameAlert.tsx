import { problemOf } from '#/core/change';
import { useFormContext } from '#/core/holders/forms';
import { NameAlert } from '../NameAlert';
import { LIST_NAME, useWishListContext } from '../WishListContext';
import type { WishList } from '../wishListCalls';

type RenameAlertProps = { list: WishList; isOpen: boolean; onDismiss: () => void };

const FORM = 'rename_list';

/** Gives a wish list another name. */
export function RenameAlert({ list: { id, name }, ...props }: RenameAlertProps) {
  async function rename(newName: string) {
    const outcome = await useWishListContext.getState().updateList({ id, name: newName });
    const problem = problemOf(outcome);
    if (problem) useFormContext.getState().setformErrorMessagesAction(FORM, LIST_NAME, problem);
    return outcome.kind === 'done';
  }
  return (
    <NameAlert
      {...props}
      button="Rename list"
      formId={FORM}
      label="List name"
      mayBeEmpty
      name={name}
      onSubmit={rename}
      text="Edit your list name"
      title="Rename List"
    />
  );
}
