/*
 * Lets the customer name a new list, checks the name against their own lists while they type, and
 * creates it through useCollectionChanges. The dialog itself is ListNameAlert, which gets the
 * text, the button's state and the handlers from here. The caller hears of success through
 * onSuccess, once the new id is known.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useFormContext } from '#/core/holders/forms';
import type { RootState } from '#/core/store/rootState';
import { ListNameAlert } from '../ListNameAlert';
import { getAllCollectionsSelector } from './collectionSelectors';
import { useCollectionChanges } from './useCollectionChanges';

type CreateListModalProps = {
  isOpen: boolean;
  onDismiss: () => void;
  /** Gets the new list's id and the name as it was typed. */
  onSuccess?: (id: string, name: string) => void;
};

const FORM = 'created_list_exists';
const FIELD = 'newListName';

/** Asks for the name of a new list of books. */
export function CreateListModal({ isOpen, onDismiss, onSuccess }: CreateListModalProps) {
  const [name, setName] = useState('');
  const lists = useSelector((state: RootState) => getAllCollectionsSelector(state, { isLocal: true }));
  const { isBusy, create } = useCollectionChanges();
  // Compares without regard to case or outer spaces: " beach " is taken when there is a "Beach".
  const isTaken = (text: string) => lists.some((list) => list.name.toLowerCase() === text.trim().toLowerCase());

  // The message merely informs. What stops a second list of that name is the button's disabled
  // flag, which works out isTaken for itself.
  function change(text: string) {
    setName(text);
    if (isTaken(text))
      useFormContext
        .getState()
        .setformErrorMessagesAction(FORM, FIELD, "You've already created a list with this name.");
  }
  // The screen keeps this component mounted while it is closed, so the old text would still be
  // there at the next opening.
  function close() {
    setName('');
    onDismiss();
  }
  // The return key closes the dialog before this runs, and closing clears the name. The function
  // still holds the name of the render it was made in, so the typed text survives.
  async function onCreate() {
    const id = await create(name.trim());
    if (id) onSuccess?.(id, name);
  }
  return (
    <ListNameAlert
      button={{
        title: 'Create list',
        disabled: isBusy || isTaken(name) || name.trim() === '',
        showSpinner: isBusy,
        onPress: onCreate,
      }}
      field={{ formId: FORM, formFieldId: FIELD, label: 'My List', onChange: change, value: name }}
      isOpen={isOpen}
      onDismiss={close}
      text="Add a title for your new list."
      title="Create a new List"
    />
  );
}
