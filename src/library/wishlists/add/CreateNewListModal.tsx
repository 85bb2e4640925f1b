import { StyleSheet, View } from 'react-native';
import { TextField } from '#/ui/fields/TextField';
import { useForm } from '#/ui/fields/useForm';
import { Alert } from '#/ui/overlays/Alert';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { CREATED_LIST_EXISTS, useWishListContext } from '../WishListContext';

type CreateNewListModalProps = {
  isOpen: boolean;
  /** Called after the list has been made, too. */
  onDismiss: () => void;
};

const noName = { newListName: '' };

/** Asks for the name of a new wish list. */
export function CreateNewListModal({ isOpen, onDismiss }: CreateNewListModalProps) {
  const form = useForm({ id: CREATED_LIST_EXISTS, initial: noName, onSubmit: create });

  async function create() {
    if (!form.entries.newListName) return;
    const name = form.values.newListName;
    if (await useWishListContext.getState().createList({ name })) close();
  }
  function close() {
    form.change(noName);
    onDismiss();
  }

  return (
    <Alert
      buttons={[
        {
          title: 'Create list',
          onPress: form.submit,
          disabled: !form.entries.newListName,
          showSpinner: form.isBusy,
          withoutDismiss: true,
        },
      ]}
      cancelText="Not now"
      customBody={
        <View style={styles.body}>
          <Text style={styles.text}>Add a title for your new list.</Text>
          <TextField {...form.field('newListName')} label="My List" testID="createNewList_addTitleTextField" />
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
