import { type Dispatch, type SetStateAction, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { NewPasswordField } from '#/auth/account/NewPasswordField';
import { PasswordField } from '#/auth/account/PasswordField';
import { findBrokenRules } from '#/auth/account/passwordRules';
import { SIGNUP_FORM } from '#/auth/account/signupRefusals';
import { useFormContext } from '#/core/holders/forms';
import { secretQuestionsSelector } from '#/core/selectors/status';
import { FieldColumn } from '#/ui/fields/FieldColumn';
import { Select } from '#/ui/fields/Select';
import { TextField, type TextFieldProps } from '#/ui/fields/TextField';
import { useReturnKey } from '#/ui/fields/useReturnKey';
import { findSignupErrors, type SignupEntries, type SignupField, signupFields } from './signupRules';

/** From the first time on, a password is compared with its confirmation as soon as it has been typed. */
const confirmation = { isDue: false };

type SignupFieldsProps = { entries: SignupEntries; setEntries: Dispatch<SetStateAction<SignupEntries>> };

/** The fields of the sign-up form, each with its error under it. */
export function SignupFields({ entries, setEntries }: SignupFieldsProps) {
  const questions = useSelector(secretQuestionsSelector);
  const returnKey = useReturnKey<SignupField>();
  const [isCriteriaListOpen, setIsCriteriaListOpen] = useState(false);
  const [isPasswordChecked, setIsPasswordChecked] = useState(false);

  const enter = (field: SignupField) => (text: string) => setEntries((others) => ({ ...others, [field]: text }));

  const enterPassword = (field: 'password' | 'confirmPassword') => (text: string) => {
    enter(field)(text);
    if (text === entries[field === 'password' ? 'confirmPassword' : 'password']) clearPasswordErrors();
    if (field === 'confirmPassword') return;
    setIsPasswordChecked(true);
    setIsCriteriaListOpen(true);
  };

  const endEditing = (field: SignupField) => () => {
    const position = signupFields.indexOf(field);
    if (position >= signupFields.indexOf('confirmPassword')) confirmation.isDue = true;
    for (const { formFieldId, error } of findSignupErrors(entries, field, confirmation.isDue)) {
      useFormContext.getState().setformErrorMessagesAction(SIGNUP_FORM, formFieldId, error);
    }
    if (position < signupFields.indexOf('password')) return;
    setIsPasswordChecked(true);
    const isSound = findBrokenRules(entries.password, entries.email).length === 0;
    setIsCriteriaListOpen(!isSound);
    if (isSound) enter(field)(entries[field].trim());
  };

  const propsOf = (field: SignupField, label: string, nextField?: SignupField): TextFieldProps => ({
    label,
    accessibilityLabel: label,
    autoCorrect: false,
    formFieldId: field,
    formId: SIGNUP_FORM,
    onBlur: endEditing(field),
    onChange: enter(field),
    pronunciateError: true,
    testID: `signupForm_${signupFields.indexOf(field)}`,
    value: entries[field],
    ...returnKey(field, nextField),
  });

  return (
    <FieldColumn>
      <View style={styles.names}>
        <TextField {...propsOf('firstName', 'First Name', 'lastName')} autoComplete="given-name" style={styles.name} />
        <TextField {...propsOf('lastName', 'Last Name', 'email')} autoComplete="family-name" style={styles.name} />
      </View>
      <TextField
        {...propsOf('email', 'Email', 'password')}
        autoCapitalize="none"
        autoComplete="email"
        keyboardType="email-address"
      />
      <NewPasswordField
        {...propsOf('password', 'Password', 'confirmPassword')}
        isChecked={isPasswordChecked}
        isListOpen={isCriteriaListOpen}
        onChange={enterPassword('password')}
        onFocus={() => setIsCriteriaListOpen(true)}
        showHideTestID="createAccountScreen_3_toggleVisibleButton"
        userName={entries.email}
        value={entries.password}
      />
      <PasswordField
        {...propsOf('confirmPassword', 'Confirm New Password')}
        isNew
        onChange={enterPassword('confirmPassword')}
        onFocus={() => {
          confirmation.isDue = true;
        }}
        returnKeyType="next"
        showHideTestID="createAccountScreen_4_toggleVisibleButton"
      />
      <Select
        data={questions}
        label="Security Question"
        onChange={enter('secretQuestion')}
        testID="createAccountScreen_securityQuestion_dropDown"
      />
      <TextField {...propsOf('secretAnswer', 'Security Answer')} autoComplete="off" />
    </FieldColumn>
  );
}

function clearPasswordErrors() {
  const { clearFormErrorMessagesAction } = useFormContext.getState();
  clearFormErrorMessagesAction(SIGNUP_FORM, 'password');
  clearFormErrorMessagesAction(SIGNUP_FORM, 'confirmPassword');
}

const styles = StyleSheet.create({
  names: { flexDirection: 'row', gap: 16 },
  name: { flex: 1 },
});
