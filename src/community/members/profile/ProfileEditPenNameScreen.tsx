import { StyleSheet } from 'react-native';
import { EditScreen } from '#/account/settings/edit/EditScreen';
import { TextField } from '#/ui/fields/TextField';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { MyProfile } from './MyProfile';
import { usePreferencesForm } from './usePreferencesForm';

/** The name under which other readers know the customer. */
export const ProfileEditPenNameScreen = () => <MyProfile>{(profile) => <PenNameForm {...profile} />}</MyProfile>;

function PenNameForm({ name, bio }: { name: string; bio: string }) {
  const form = usePreferencesForm('PROFILE_PEN_NAME', { name }, { description: bio });
  return (
    <EditScreen canSave={form.entries.name !== '' && form.entries.name !== name} form={form} heading="Pen Name">
      <Text style={styles.text}>
        Edit your pen name. This will be displayed on your profile and will appear with all of your app activity.
      </Text>
      <TextField
        {...form.field('name')}
        autoCorrect={false}
        accessibilityLabel="Pen Name"
        autoFocus
        label="Pen Name"
        placeholder="You Pen Name"
      />
    </EditScreen>
  );
}

const styles = StyleSheet.create({ text: { ...theme.typography.body1, color: theme.palette.grey2 } });
