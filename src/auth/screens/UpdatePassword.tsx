import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { NewPasswordField } from '#/auth/account/NewPasswordField';
import { PasswordField } from '#/auth/account/PasswordField';
import { resetPasswordFetchAction, resetPasswordResetAction } from '#/auth/account/passwordActions';
import { WrongCurPassErrorCode } from '#/auth/account/passwordCodes';
import { userNameOf } from '#/auth/account/passwordRules';
import { SentEmailResetPasswordModal } from '#/auth/account/SentEmailResetPasswordModal';
import { TwoFactorModal } from '#/auth/account/TwoFactorModal';
import { editAtgAccountDetails } from '#/auth/session/accountEdit';
import { checkTfaFlag, shouldAskForTfa } from '#/auth/session/twoStepCheck';
import { useApi } from '#/core/holders/api';
import { storeBackDoor } from '#/core/store/backDoor';
import { RequestStatus } from '#/core/store/requestStatus';
import { Constant } from '#/core/validation/constant';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { Button } from '#/ui/buttons/Button';
import { FormError } from '#/ui/fields/FormError';
import { useErrorClearing, useFieldError } from '#/ui/fields/fieldErrors';
import { useReturnKey } from '#/ui/fields/useReturnKey';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showChangesSavedToast, showErrorToast } from '#/ui/toasts/toasts';
import { FormScreen } from './FormScreen';
import { clearPasswordErrors, PASSWORD_ERROR, type PasswordFieldId, showPasswordError } from './newPassword';
import { useUpdatePasswordForm } from './useUpdatePasswordForm';

type UpdatePasswordProps = { navigation: { isFocused(): boolean }; route: { params?: { email?: string } } };

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PASSWORD__PASSWORD__ASSISTANT__FORM]: { email: string };
  }
}

/** Changes the password of a customer who is signed in and knows the old one. */
export function UpdatePassword({ navigation, route }: UpdatePasswordProps) {
  const email = route.params?.email ?? '';
  const form = useUpdatePasswordForm(email);
  const [isBusy, setIsBusy] = useState(false);
  const [isCodeDue, setIsCodeDue] = useState(false);
  const [isEmailSent, setIsEmailSent] = useState(false);
  const refusal = useFieldError(PASSWORD_ERROR, 'message');
  const returnKey = useReturnKey<PasswordFieldId>();
  const toast = useToast();

  useEffect(() => clearPasswordErrors(), []);
  useErrorClearing(PASSWORD_ERROR, 'message', form.entries);

  const askForCodeOrSave = async () => {
    if (isBusy) return;
    Keyboard.dismiss();
    setIsBusy(true);
    const isCodeNeeded = (await checkTfaFlag(false)) && shouldAskForTfa();
    setIsBusy(false);
    if (isCodeNeeded) setIsCodeDue(true);
    else await save();
  };

  const save = async () => {
    if (!form.isInOrder()) return;
    setIsBusy(true);
    const error = await editAtgAccountDetails({ ...form.entries, changePassword: true }, PASSWORD_ERROR);
    setIsBusy(false);
    if (error === WrongCurPassErrorCode) showPasswordError('currentPassword', WRONG_CURRENT_PASSWORD);
    if (useApi.getState().apiState.editAccount.requestStatus !== RequestStatus.SUCCESS) return;

    storeBackDoor.dispatch(resetPasswordResetAction());
    showChangesSavedToast(toast);
    if (navigation.isFocused()) navigate(Routes.ACCOUNT_SETTINGS);
  };

  const sendLink = async () => {
    setIsEmailSent(true);
    const problem = await storeBackDoor.dispatch(resetPasswordFetchAction(email));
    if (!problem) return;
    setIsEmailSent(false);
    showErrorToast(problem, toast);
  };

  const propsOf = (field: PasswordFieldId, placeholder: string, next: PasswordFieldId | (() => void)) => ({
    formFieldId: field,
    formId: PASSWORD_ERROR,
    onBlur: () => form.endEditing(field),
    onChange: (text: string) => form.enter(field, text),
    onFocus: () => form.beginEditing(field),
    onlyBackgroundInput: true,
    pronunciateError: true,
    placeholder,
    testID: 'passwordAssistantForm_passwordTextInput',
    value: form.entries[field],
    ...returnKey(field, next),
  });

  return (
    <>
      <FormScreen
        button="Save Changes"
        buttonTestID="passwordAssistantForm_saveButton"
        heading="Change Password"
        headingTestID="passwordAssistantForm_headerText"
        isBusy={isBusy}
        onSubmit={askForCodeOrSave}
      >
        {form.hasErrors && (
          <Text style={styles.banner} testID="passwordAssistantForm_errorText">
            Please correct the errors below to continue
          </Text>
        )}
        <PasswordField {...propsOf('currentPassword', 'Current Password', 'password')} />
        <View>
          <NewPasswordField
            {...propsOf('password', 'New Password', 'confirmPassword')}
            isChecked={form.isChecked}
            isListOpen={form.isCriteriaListOpen}
            userName={userNameOf(email)}
          />
          <Text style={styles.caption} testID="passwordAssistantForm_passwordDifferentThanOtherText">
            {Constant.PasswordDifferentThanOther}
          </Text>
        </View>
        <PasswordField {...propsOf('confirmPassword', 'Confirm New Password', askForCodeOrSave)} isNew />
        <FormError>{refusal}</FormError>
        <Button
          accessibilityRole="button"
          center
          linkGreen
          onPress={sendLink}
          size="small"
          testID="passwordAssistantForm_forgotPasswordButton"
        >
          Forgot your password?
        </Button>
      </FormScreen>
      <SentEmailResetPasswordModal
        email={email}
        isOpen={isEmailSent}
        onDissmiss={() => {
          setIsEmailSent(false);
          navigate(Routes.ACCOUNT_SETTINGS);
        }}
      />
      {isCodeDue && (
        <TwoFactorModal
          open
          toggle={() => setIsCodeDue(false)}
          validate={() => {
            setIsCodeDue(false);
            save();
          }}
        />
      )}
    </>
  );
}

const WRONG_CURRENT_PASSWORD = 'The supplied original password does not match the current password in the profile.';

const styles = StyleSheet.create({
  banner: { ...theme.typography.body2, color: theme.palette.supportingError },
  caption: { ...theme.typography.caption, marginTop: 8, lineHeight: 16, color: theme.palette.grey2 },
});
