/*
 * Sets up the shared name dialog for renaming: it gets the present name, and a new one goes to the
 * store with nothing but the list's id.
 */
import { NameAlert } from '../NameAlert';
import { useWishListContext } from '../WishListContext';
import type { WishList } from '../wishListCalls';

type RenameAlertProps = { list: WishList; isOpen: boolean; onDismiss: () => void };

/** Gives a wish list another name. */
export const RenameAlert = ({ list: { id, name }, ...props }: RenameAlertProps) => (
  <NameAlert
    {...props}
    button="Rename list"
    formId="rename_list"
    label="List name"
    mayBeEmpty
    name={name}
    onSubmit={(newName) => useWishListContext.getState().updateList({ id, name: newName })}
    text="Edit your list name"
    title="Rename List"
  />
);
