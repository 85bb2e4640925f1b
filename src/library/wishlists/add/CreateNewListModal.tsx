import { NameAlert } from '../NameAlert';
import { useWishListContext } from '../WishListContext';

type CreateNewListModalProps = {
  isOpen: boolean;
  /** Called after the list has been made, too. */
  onDismiss: () => void;
};

/** Makes a new wish list under the name that the customer gives it. */
export const CreateNewListModal = (props: CreateNewListModalProps) => (
  <NameAlert
    {...props}
    button="Create list"
    cancelText="Not now"
    formId="created_list_exists"
    label="My List"
    onSubmit={(name) => useWishListContext.getState().createList({ name })}
    testID="createNewList_addTitleTextField"
    text="Add a title for your new list."
    title="Create a new list"
  />
);
