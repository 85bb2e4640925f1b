/*
 * Changes the password of the account, or sends an e-mail for a forgotten one. The form judges the
 * three entries, asks for a one-time code if one is due, and closes the page only when the change
 * is done, so that a refusal can still be shown beside the fields. The forgotten password button
 * has a request and state of its own, and shares only the address and the busy state with the
 * form.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NewPasswordField } from '#/auth/account/NewPasswordField';
import { PasswordField } from '#/auth/account/PasswordField';
import { resetPasswordRequest } from '#/auth/account/passwordRequests';
import { userNameOf } from '#/auth/account/passwordRules';
import { SentEmailResetPasswordModal } from '#/auth/account/SentEmailResetPasswordModal';
import { newPasswordRules, nothingChosen, PASSWORD_ERROR } from '#/auth/screens/newPassword';
import { Constant } from '#/core/validation/constant';
import { WrongCurPassErrorCode } from '#/customer/account/accountEdit';
import { useCustomer } from '#/customer/customer';
import { pop } from '#/navigation/service';
import { Button } from '#/ui/buttons/Button';
import { FieldColumn } from '#/ui/fields/FieldColumn';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { CorrectionNotice } from './CorrectionNotice';
import { EditScreen } from './EditScreen';
import { useAccountForm } from './useAccountForm';

const TEST_ID = 'passwordAssistantForm';
/**
 * Shared by all three password fields, so it doesn't tell them apart.
 */
const FIELD_ID = `${TEST_ID}_passwordTextInput`;
/**
 * Stands below the current password when the gateway refuses with `WrongCurPassErrorCode`, in
 * place of the message that came with the refusal.
 */
const WRONG_CURRENT_PASSWORD = 'The supplied original password does not match the current password in the profile.';

/** Changes the password of a customer who knows the old one. */
export function EditPassword() {
  // The rules for the new password and `userNameOf` take a text, so a missing address becomes an
  // empty one.
  const email = useCustomer(({ atgProfile }) => atgProfile?.email) ?? '';
  const form = useAccountForm({
    id: PASSWORD_ERROR,
    initial: { currentPassword: '', ...nothingChosen },
    rules: {
      // Only an empty entry is caught here. Whether the old password is right is known by the
      // gateway alone, and comes back through `refusals`.
      currentPassword: ({ currentPassword }) => !currentPassword && Constant.CurrentPasswordRequiredErrorMessage,
      ...newPasswordRules(email),
    },
    judgesSkippedFields: true,
    changesOf: (passwords) => ({ ...passwords, changePassword: true }),
    needsCode: true,
    refusals: { [WrongCurPassErrorCode]: ['currentPassword', WRONG_CURRENT_PASSWORD] },
  });
  // `canSave` is left out and so is true: the button can be pressed with empty fields, and that
  // press is what brings up the messages and the notice.
  return (
    <EditScreen
      buttonTestID={`${TEST_ID}_saveButton`}
      form={form}
      heading="Change Password"
      headingTestID={`${TEST_ID}_headerText`}
    >
      <CorrectionNotice form={form} testID={`${TEST_ID}_errorText`} />
      <FieldColumn>
        <PasswordField {...form.field('currentPassword')} label="Current Password" testID={FIELD_ID} />
        <View>
          <NewPasswordField
            {...form.field('password')}
            label="New Password"
            testID={FIELD_ID}
            userName={userNameOf(email)}
          />
          <Text style={styles.caption} testID={`${TEST_ID}_passwordDifferentThanOtherText`}>
            {Constant.PasswordDifferentThanOther}
          </Text>
        </View>
        <PasswordField {...form.field('confirmPassword')} isNew label="Confirm New Password" testID={FIELD_ID} />
      </FieldColumn>
      <ForgottenPassword email={email} isSaving={form.isBusy} />
    </EditScreen>
  );
}

/** Sends a way to a new password to the customer's mailbox, unless one is just being saved. */
function ForgottenPassword({ email, isSaving }: { email: string; isSaving: boolean }) {
  const [isEmailSent, setIsEmailSent] = useState(false);
  const toast = useToast();

  const sendLink = async () => {
    // The modal opens before the request has been answered, so the customer needn't wait. If a
    // problem comes back, it is closed again and a toast tells the reason instead.
    setIsEmailSent(true);
    const problem = await resetPasswordRequest(email, { keepsBiometrics: true });
    if (!problem) return;
    setIsEmailSent(false);
    showErrorToast(problem, toast);
  };

  return (
    <>
      <Button
        center
        disabled={isSaving}
        linkGreen
        onPress={sendLink}
        size="small"
        testID={`${TEST_ID}_forgotPasswordButton`}
      >
        Forgot your password?
      </Button>
      <SentEmailResetPasswordModal
        email={email}
        isOpen={isEmailSent}
        onDissmiss={() => {
          // Closing the modal also leaves the password page. A failed request closes it through
          // the state alone, so the customer stays here and can try again.
          setIsEmailSent(false);
          pop();
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  caption: { ...theme.typography.caption, marginTop: 8, marginBottom: 16, lineHeight: 16, color: theme.palette.grey2 },
});
