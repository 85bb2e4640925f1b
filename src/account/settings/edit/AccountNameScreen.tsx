/*
 * Changes the first and last name of the account. The fields start with the names on record, and a
 * name is judged only once it differs from the one there. Saving needs at least one difference and
 * no empty name.
 */
import { useCustomer } from '#/customer/customer';
import { FieldColumn } from '#/ui/fields/FieldColumn';
import { TextField } from '#/ui/fields/TextField';
import { EditScreen } from './EditScreen';
import { useAccountForm } from './useAccountForm';

const problemOf = (name: string) => {
  if (!name) return 'Field cannot be empty';
  // The first character must be a letter, and only letters and spaces may follow: 'Mary Ann'
  // passes, ' Ann' and 'Zoë' don't. A name in order gives false, which stands for no complaint.
  return !/^[A-Za-z][A-Za-z ]*$/.test(name) && 'Name should be alphabets A-Z';
};

export function AccountNameScreen() {
  const { firstName = '', lastName = '' } = useCustomer(({ atgProfile }) => atgProfile) ?? {};
  // The account may have names that can't be entered here, such as O'Neil. They stay as they are.
  const form = useAccountForm({
    id: 'AccountName',
    initial: { firstName, lastName },
    rules: {
      firstName: (names) => names.firstName !== firstName && problemOf(names.firstName),
      lastName: (names) => names.lastName !== lastName && problemOf(names.lastName),
    },
    // Both names are sent, even if only one was edited.
    changesOf: (names) => names,
    closesAtOnce: true,
  });
  const { entries } = form;
  const isEdited = entries.firstName !== firstName || entries.lastName !== lastName;
  return (
    <EditScreen canSave={isEdited && entries.firstName !== '' && entries.lastName !== ''} form={form} heading="Name">
      <FieldColumn>
        <TextField {...form.field('firstName')} autoComplete="given-name" autoCorrect={false} label="First Name" />
        <TextField {...form.field('lastName')} autoComplete="family-name" autoCorrect={false} label="Last Name" />
      </FieldColumn>
    </EditScreen>
  );
}
