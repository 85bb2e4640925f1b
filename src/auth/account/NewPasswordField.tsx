import { useState } from 'react';
import { View } from 'react-native';
import { useFieldError } from '#/ui/fields/fieldErrors';
import { PasswordField, type PasswordFieldProps } from './PasswordField';
import { criteriaWithout, findBrokenRules, uncheckedCriteria } from './passwordRules';
import { ValidationPassword } from './ValidationPassword';

type NewPasswordFieldProps = PasswordFieldProps & {
  value: string;
  onChange: (text: string) => void;
  onBlur: () => void;
  /** What the password must not be. */
  userName: string;
  /** The list of rules is open from the start. Otherwise it opens for whoever chooses a password. */
  isListOpen?: boolean;
};

/** A field for a new password and, under it, how the password stands by the rules. */
export function NewPasswordField(props: NewPasswordFieldProps) {
  const { userName, isListOpen = false, onChange, onBlur, ...fieldProps } = props;
  const [isFocused, setIsFocused] = useState(false);
  /** Until then the list only names the rules. */
  const [isChecked, setIsChecked] = useState(false);
  const hasError = useFieldError(fieldProps.formId, fieldProps.formFieldId) !== undefined;
  const brokenRules = findBrokenRules(fieldProps.value.trim(), userName);
  return (
    <View>
      <PasswordField
        isNew
        onlyShowErrorBorder
        {...fieldProps}
        onBlur={() => {
          setIsFocused(false);
          setIsChecked(true);
          onBlur();
        }}
        onChange={(text) => {
          setIsChecked(true);
          onChange(text);
        }}
        onFocus={() => setIsFocused(true)}
      />
      <ValidationPassword
        isPasswordFocus={isListOpen || isFocused || (hasError && brokenRules.length > 0)}
        {...(isChecked || hasError ? criteriaWithout(brokenRules) : uncheckedCriteria)}
      />
    </View>
  );
}
