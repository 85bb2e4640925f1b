/*
 * Lets the customer change their first and last name together. The form is mounted once the
 * customer holder has a profile, because the stored names become its starting values. Saving hands
 * both names to changeAccount, and problemOf turns the outcome into the text, or the undefined,
 * that useProfileForm expects from save.
 */
import { EditScreen } from '#/account/settings/edit/EditScreen';
import { problemOf } from '#/core/change';
import { changeAccount } from '#/customer/account/accountEdit';
import type { AtgProfile } from '#/customer/account/atgProfile';
import { useCustomer } from '#/customer/customer';
import { FieldColumn } from '#/ui/fields/FieldColumn';
import { TextField } from '#/ui/fields/TextField';
import { useProfileForm } from './useProfileForm';

/** The customer's real name, as the shop knows it. The page stays open. */
export function ProfileEditNameScreen() {
  const profile = useCustomer(({ atgProfile }) => atgProfile);
  return profile ? <NameForm {...profile} /> : null;
}

/**
 * A name the account lacks becomes an empty string, so the fields and the comparison with the
 * entries work on strings.
 */
function NameForm({ firstName = '', lastName = '' }: Pick<AtgProfile, 'firstName' | 'lastName'>) {
  const form = useProfileForm({
    id: 'PROFILE_NAME',
    initial: { firstName, lastName },
    rules: {
      // An empty entry is falsy and yields the sentence; 'Ada' yields false, which is no message.
      firstName: (names) => !names.firstName && 'First Name field cannot be left blank.',
      lastName: (names) => !names.lastName && 'Last Name field cannot be left blank.',
    },
    save: async (names) => problemOf(await changeAccount(names)),
  });
  const { entries } = form;
  const isEdited = entries.firstName + entries.lastName !== firstName + lastName;
  return (
    <EditScreen
      body="Edit your first and last name. This is only visible to you and is not displayed on your profile."
      canSave={isEdited && form.isInOrder}
      form={form}
      heading="Name"
    >
      <FieldColumn>
        <TextField {...form.field('firstName')} autoComplete="given-name" autoCorrect={false} label="First Name" />
        <TextField {...form.field('lastName')} autoComplete="family-name" autoCorrect={false} label="Last Name" />
      </FieldColumn>
    </EditScreen>
  );
}
