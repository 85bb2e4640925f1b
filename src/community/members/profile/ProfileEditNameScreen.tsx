import { StyleSheet } from 'react-native';
import { EditScreen } from '#/account/settings/edit/EditScreen';
import { editAtgAccountDetails } from '#/customer/account/accountEdit';
import { useCustomer } from '#/customer/customer';
import { FieldColumn } from '#/ui/fields/FieldColumn';
import { TextField } from '#/ui/fields/TextField';
import { useForm } from '#/ui/fields/useForm';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

const FORM = 'PROFILE_NAME';

/** The customer's real name, as the shop knows it. The page stays open. */
export function ProfileEditNameScreen() {
  const { firstName = '', lastName = '' } = useCustomer(({ atgProfile }) => atgProfile) ?? {};
  const form = useForm({
    id: FORM,
    initial: { firstName, lastName },
    rules: {
      firstName: (names) => !names.firstName && 'First Name field cannot be left blank.',
      lastName: (names) => !names.lastName && 'Last Name field cannot be left blank.',
    },
    onSubmit: (names) => editAtgAccountDetails(names, FORM),
  });
  const { entries } = form;
  const isEdited = entries.firstName + entries.lastName !== firstName + lastName;
  return (
    <EditScreen canSave={isEdited && form.isInOrder} form={form} heading="Name">
      <Text style={styles.text}>
        Edit your first and last name. This is only visible to you and is not displayed on your profile.
      </Text>
      <FieldColumn>
        <TextField {...form.field('firstName')} autoComplete="given-name" autoCorrect={false} label="First Name" />
        <TextField {...form.field('lastName')} autoComplete="family-name" autoCorrect={false} label="Last Name" />
      </FieldColumn>
    </EditScreen>
  );
}

const styles = StyleSheet.create({ text: { ...theme.typography.body1, color: theme.palette.grey2 } });
