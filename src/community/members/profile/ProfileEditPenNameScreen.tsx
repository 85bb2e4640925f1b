/*
 * Lets the customer change their pen name. MyProfile hands over the community profile, whose name
 * fills the one field, and saving goes through savePreferences. Save is offered while the entry is
 * neither empty nor equal to the present name.
 */
import { EditScreen } from '#/account/settings/edit/EditScreen';
import { TextField } from '#/ui/fields/TextField';
import { savePreferences } from '../preferences';
import { MyProfile } from './MyProfile';
import { useProfileForm } from './useProfileForm';

/** The name under which other readers know the customer. */
export const ProfileEditPenNameScreen = () => <MyProfile>{(profile) => <PenNameForm {...profile} />}</MyProfile>;

function PenNameForm({ name, bio }: { name: string; bio: string }) {
  const form = useProfileForm({
    id: 'PROFILE_PEN_NAME',
    initial: { name },
    // The page edits just the name, yet the bio goes along unchanged, under the key description.
    save: (entries) => savePreferences({ ...entries, description: bio }),
  });
  return (
    <EditScreen
      body="Edit your pen name. This will be displayed on your profile and will appear with all of your app activity."
      canSave={form.entries.name !== '' && form.entries.name !== name}
      form={form}
      heading="Pen Name"
    >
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
