/*
 * Runs the menu of a collection and the two dialogs that it leads to, for renaming and deleting. A
 * single state names the one that is open; dismissing a dialog leads back to the menu, while a
 * confirmed action closes everything and then goes to update or remove. Rows that change the
 * collection are disabled while isBusy is set, whereas the editing row only switches the caller's
 * mode.
 */
import { useState } from 'react';
import { goBack } from '#/navigation/service';
import { icons } from '#/ui/assets/icons';
import { IconLabelButton } from '#/ui/buttons/IconLabelButton';
import { Alert } from '#/ui/overlays/Alert';
import { EditRow, ListMenu, PrivacyRow } from '../bookList/ListMenu';
import { ListNameAlert } from '../ListNameAlert';
import type { Collection } from './collection';
import { useCollectionChanges } from './useCollectionChanges';

type CollectionListCtaProps = {
  collection: Collection;
  isEditing: boolean;
  onToggleEditing: () => void;
};

/** The menu of one of the customer's lists. */
export function CollectionListCta({ collection, isEditing, onToggleEditing }: CollectionListCtaProps) {
  const { id, name, public: isPublic } = collection;
  const [state, setState] = useState<'Closed' | 'CtaModal' | 'EditName' | 'DeleteList'>('Closed');
  // A draft for the dialog; a name left as it was isn't sent.
  const [newName, setNewName] = useState(name);
  const { isBusy, update, remove } = useCollectionChanges();

  const close = () => setState('Closed');
  // The return key in ListNameAlert calls onDismiss and then the button: this sets 'CtaModal',
  // andClose sets 'Closed' right after, and the last one holds.
  const backToMenu = () => setState('CtaModal');
  const andClose = (act: () => void) => () => {
    close();
    act();
  };

  return (
    <>
      <ListMenu isOpen={state === 'CtaModal'} onClose={close} onOpen={backToMenu}>
        <EditRow isOn={isEditing} onPress={andClose(onToggleEditing)} />
        <IconLabelButton
          disabled={isBusy}
          icon={icons.tag}
          label="Rename List"
          onPress={() => {
            // Starts afresh from the present name, as an earlier draft may have been given up, or
            // the list renamed since the first render.
            setNewName(name);
            setState('EditName');
          }}
        />
        <PrivacyRow disabled={isBusy} isOn={isPublic} onPress={andClose(() => update(id, { public: !isPublic }))} />
        <IconLabelButton
          disabled={isBusy}
          icon={icons.delete}
          label="Delete List"
          onPress={() => setState('DeleteList')}
          warning
        />
      </ListMenu>
      <ListNameAlert
        button={{
          title: 'Rename list',
          disabled: isBusy,
          onPress: andClose(() => newName !== name && update(id, { name: newName })),
        }}
        field={{ label: 'List name', onChange: setNewName, value: newName }}
        isOpen={state === 'EditName'}
        onDismiss={backToMenu}
        text="Edit your book list name."
        title="Rename List"
      />
      <Alert
        buttons={[
          {
            title: 'Delete List',
            disabled: isBusy,
            warning: true,
            onPress: andClose(() => {
              // Leaves the list's screen before the list is removed.
              goBack();
              remove(id);
            }),
          },
        ]}
        description="Are you sure you want to delete this list? Once deleted, a list cannot be retrieved."
        isOpen={state === 'DeleteList'}
        onDismiss={backToMenu}
        title={`Delete List '${name}'`}
      />
    </>
  );
}
