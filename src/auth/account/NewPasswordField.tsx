import { View } from 'react-native';
import { useAnnouncement, useFieldError } from '#/ui/fields/fieldErrors';
import { PasswordField, type PasswordFieldProps } from './PasswordField';
import { criteriaWithout, findBrokenRules, uncheckedCriteria } from './passwordRules';
import { ValidationPassword } from './ValidationPassword';

type NewPasswordFieldProps = PasswordFieldProps & {
  value: string;
  /** What the password must not be. */
  userName: string;
  isListOpen: boolean;
  /** Until then the list only names the rules. */
  isChecked: boolean;
};

/** A field for a new password and, under it, how the password stands by the rules. */
export function NewPasswordField({ userName, isListOpen, isChecked, ...fieldProps }: NewPasswordFieldProps) {
  const error = useFieldError(fieldProps.formId, fieldProps.formFieldId);
  // The field shows its border only, and the list speaks to the eye.
  useAnnouncement((fieldProps.pronunciateError && error) || '', undefined);
  const criteria = isChecked ? criteriaWithout(findBrokenRules(fieldProps.value, userName)) : uncheckedCriteria;
  return (
    <View>
      <PasswordField isNew onlyShowErrorBorder {...fieldProps} />
      <ValidationPassword isPasswordFocus={isListOpen} {...criteria} />
    </View>
  );
}
