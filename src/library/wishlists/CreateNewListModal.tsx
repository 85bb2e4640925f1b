/*
 * Asks in an alert for a name and has the wish list holder create a list with it. The name and the
 * spinner are local state. The button is disabled while the name is nothing but blanks, yet the
 * name is sent as typed, with any blanks around it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextField } from '#/ui/fields/TextField';
import { Alert } from '#/ui/overlays/Alert';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useWishListContext } from './WishListContext';
import { CREATED_LIST_EXISTS } from './wishListCalls';

type CreateNewListModalProps = {
  isOpen: boolean /** Called after the list has been made, too. */;
  onDismiss: () => void;
};

/** Asks for the name of a new wish list. */
export function CreateNewListModal({ isOpen, onDismiss }: CreateNewListModalProps) {
  const [name, setName] = useState('');
  const [isCreating, setIsCreating] = useState(false);

  function close() {
    // isOpen is merely passed on to the alert, so closing it doesn't reset this state; without
    // this line the old name would be there at the next opening.
    setName('');
    onDismiss();
  }

  async function create() {
    // Set before the await, so the button spins while the request runs.
    setIsCreating(true);
    // getState() takes the operation without subscribing to the holder. Unless the creation is
    // refused, the promise settles only after the lists have been loaded again, so the spinner
    // covers that, too.
    const isCreated = await useWishListContext.getState().createList({ name });
    setIsCreating(false);
    if (isCreated) close();
  }

  return (
    <Alert
      buttons={[
        {
          title: 'Create list',
          onPress: create,
          disabled: !name.trim(),
          showSpinner: isCreating,
          withoutDismiss: true,
        },
      ]}
      cancelText="Not now"
      customBody={
        <View style={styles.body}>
          <Text style={styles.text}>Add a title for your new list.</Text>
          <TextField
            formFieldId="newListName"
            formId={CREATED_LIST_EXISTS}
            label="My List"
            onChange={setName}
            testID="createNewList_addTitleTextField"
            value={name}
          />
        </View>
      }
      isOpen={isOpen}
      onDismiss={close}
      title="Create a new list"
    />
  );
}

const styles = StyleSheet.create({
  body: { gap: theme.spacing(2) },
  text: { ...theme.typography.body2, color: theme.palette.grey2, textAlign: 'center' },
});
