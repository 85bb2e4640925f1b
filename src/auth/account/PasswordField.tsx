import { useState } from 'react';
import { icons } from '#/ui/assets/icons';
import { Touchable } from '#/ui/buttons/Touchable';
import { TextField, type TextFieldProps } from '#/ui/fields/TextField';
import { Icon } from '#/ui/Icon';
import { LONGEST_PASSWORD } from './passwordRules';

/** Has iPhones suggest passwords that the web store accepts. */
const PASSWORD_RULES = `minlength: 8; maxlength: ${LONGEST_PASSWORD}; required: upper; required: lower; required: digit;`;

export type PasswordFieldProps = TextFieldProps & {
  /** For a password that is being chosen. */
  isNew?: boolean;
  showHideTestID?: string;
};

/** A field for a password, with a button that shows what has been typed. */
export function PasswordField({ isNew = false, showHideTestID, ...fieldProps }: PasswordFieldProps) {
  const [isShown, setIsShown] = useState(false);
  const name = fieldProps.label?.toLowerCase() ?? 'password';
  return (
    <TextField
      autoCapitalize="none"
      autoComplete={isNew ? 'new-password' : 'current-password'}
      autoCorrect={false}
      maxLength={LONGEST_PASSWORD}
      passwordRules={isNew ? PASSWORD_RULES : undefined}
      secureTextEntry={!isShown}
      {...fieldProps}
      endAdornment={
        <Touchable
          accessibilityLabel={`${isShown ? 'hide' : 'show'} ${name}`}
          hitSlop={12}
          onPress={() => setIsShown(!isShown)}
          testID={showHideTestID}
        >
          <Icon source={isShown ? icons.eyeOff : icons.eyeOn} />
        </Touchable>
      }
    />
  );
}
