/*
 * Lets the customer edit the text about themselves. The form is mounted only once the profile is
 * there, so it starts from the saved text, and saving goes through the shared preferences action.
 */
import { StyleSheet } from 'react-native';
import { EditScreen } from '#/account/settings/edit/EditScreen';
import { TextField } from '#/ui/fields/TextField';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { savePreferences } from '../preferences';
import { MyProfile } from './MyProfile';
import { useProfileForm } from './useProfileForm';

/**
 * Limits the field and feeds the counter, so the two agree. Both count UTF-16 units, so one emoji
 * may take two or more.
 */
const LONGEST = 256;

/** What the customer says about themselves to other readers. */
export const ProfileEditAboutScreen = () => <MyProfile>{(profile) => <AboutForm {...profile} />}</MyProfile>;

/**
 * Saving needs a text that isn't empty and has changed: with "Hi" saved, neither "" nor "Hi" can
 * be saved, but "Hi!" can.
 */
function AboutForm({ bio }: { bio: string }) {
  const form = useProfileForm({ id: 'PROFILE_ABOUT', initial: { description: bio }, save: savePreferences });
  const { description } = form.entries;
  return (
    <EditScreen
      body="Tell other readers about yourself."
      canSave={description !== '' && description !== bio}
      form={form}
      heading="About"
    >
      <TextField
        {...form.field('description')}
        accessibilityLabel="About"
        label="About"
        maxLength={LONGEST}
        multiline
        numberOfLines={4}
        placeholder="Your about secition"
        submitBehavior="newline"
      />
      <Text style={styles.count}>{`${form.values.description.length} / ${LONGEST}`}</Text>
    </EditScreen>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  count: { ...typography.caption, alignSelf: 'flex-end', color: palette.grey3 },
});
