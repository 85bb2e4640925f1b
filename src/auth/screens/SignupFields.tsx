/*
 * Lays out the entries of the sign-up form and binds each of them to the form object that the
 * caller owns. Nothing is stored here: `form.field(name)` supplies the props that connect an input
 * to its entry, and the security questions come from the redux store. The marketing consent
 * belongs to the same entries but is drawn by `SignupFormComponent`.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { NewPasswordField } from '#/auth/account/NewPasswordField';
import { PasswordField } from '#/auth/account/PasswordField';
import { secretQuestionsSelector } from '#/auth/selectors';
import { emailInput } from '#/ui/fields/emailInput';
import { FieldColumn } from '#/ui/fields/FieldColumn';
import { Select } from '#/ui/fields/Select';
import { TextField } from '#/ui/fields/TextField';
import type { Form } from '#/ui/fields/useForm';
import type { SignupEntries } from './signupRules';

/** What the customer types and chooses for an account, each with its error under it. */
export function SignupFields({ form }: { form: Form<SignupEntries> }) {
  // `SignupFormComponent` dispatches the fetch for these when it mounts, so the list may change
  // after the first render; the selector then renders the fields again.
  const questions = useSelector(secretQuestionsSelector);
  // Later props win over spread ones. That is why `textContentType` on the email field stands
  // after `emailInput`: placed before it, a value in the spread would replace it.
  // `NewPasswordField` gets the email as typed so far, so its `userName` follows each change.
  return (
    <FieldColumn>
      <View style={styles.names}>
        <TextField
          {...form.field('firstName')}
          accessibilityLabel="First Name"
          autoComplete="given-name"
          autoCorrect={false}
          label="First Name"
          style={styles.name}
          testID="signupForm_0"
        />
        <TextField
          {...form.field('lastName')}
          accessibilityLabel="Last Name"
          autoComplete="family-name"
          autoCorrect={false}
          label="Last Name"
          style={styles.name}
          testID="signupForm_1"
        />
      </View>
      <TextField
        {...form.field('email')}
        accessibilityLabel="Email"
        {...emailInput}
        label="Email"
        testID="signupForm_2"
        // Under this name an iPhone keeps the strong password that it offers below.
        textContentType="username"
      />
      <NewPasswordField
        {...form.field('password')}
        accessibilityLabel="Password"
        label="Password"
        showHideTestID="createAccountScreen_3_toggleVisibleButton"
        testID="signupForm_3"
        userName={form.entries.email}
      />
      <PasswordField
        {...form.field('confirmPassword')}
        accessibilityLabel="Confirm New Password"
        isNew
        label="Confirm New Password"
        showHideTestID="createAccountScreen_4_toggleVisibleButton"
        testID="signupForm_4"
      />
      <Select
        {...form.field('secretQuestion')}
        data={questions}
        label="Security Question"
        testID="createAccountScreen_securityQuestion_dropDown"
      />
      <TextField
        {...form.field('secretAnswer')}
        accessibilityLabel="Security Answer"
        autoComplete="off"
        autoCorrect={false}
        label="Security Answer"
        testID="signupForm_6"
      />
    </FieldColumn>
  );
}

/**
 * Both name fields have `flex: 1` and so share the row equally: 316 points less the gap of 16
 * leave 150 for each.
 */
const styles = StyleSheet.create({
  names: { flexDirection: 'row', gap: 16 },
  name: { flex: 1 },
});
