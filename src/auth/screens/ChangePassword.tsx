import { StyleSheet, View } from 'react-native';
import { NewPasswordField } from '#/auth/account/NewPasswordField';
import { PasswordField } from '#/auth/account/PasswordField';
import { resetPasswordResetAction } from '#/auth/account/passwordActions';
import { ExceedResetPasswordErrorCode, PreviousPasswordErrorCode } from '#/auth/account/passwordCodes';
import { confirmPasswordRequest } from '#/auth/account/passwordRequests';
import { userNameOf } from '#/auth/account/passwordRules';
import { useFormContext } from '#/core/holders/forms';
import { storeBackDoor } from '#/core/store/backDoor';
import { Constant } from '#/core/validation/constant';
import { useCustomer } from '#/customer/customer';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import type { Routes } from '#/navigation/routes';
import { useClosePage } from '#/navigation/useClosePage';
import { phoneSystem } from '#/platform/os';
import { FormError } from '#/ui/fields/FormError';
import { useForm } from '#/ui/fields/useForm';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import {
  showExceededPasswordResetToast,
  showPasswordUpdatedToast,
  showPreviousPasswordToast,
  ToastStyle,
} from '#/ui/toasts/toasts';
import { FormScreen } from './FormScreen';
import { type ChosenPassword, newPasswordRules, nothingChosen, PASSWORD_ERROR } from './newPassword';
import { clearLoginErrors } from './submitLogin';

type ChangePasswordProps = { route: { params?: { email?: string } } };

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PASSWORD__PASSWORD__CHANGE]: { email: string; isLoggedIn?: boolean };
  }
}

/** Sets a new password for somebody who has answered their security question. */
export function ChangePassword({ route }: ChangePasswordProps) {
  const email = route.params?.email ?? '';
  const toast = useToast();
  const closePage = useClosePage();
  /** Back to the sign-in, past the password assistant. */
  const leave = () => closePage(2);

  const save = async (chosen: ChosenPassword) => {
    const { encodedUserId } = useGuestInfoContext.getState().guestEmail;
    const refusal = await confirmPasswordRequest({ ...chosen, encodedUserId }, undefined, email);
    if (!refusal) {
      useCustomer.setState({ passwordReset: true });
      clearLoginErrors();
      storeBackDoor.dispatch(resetPasswordResetAction());
      leave();
      showPasswordUpdatedToast(toast, phoneSystem === 'ios' ? 16 : 48);
    } else if (refusal === ExceedResetPasswordErrorCode) {
      leave();
      showExceededPasswordResetToast(toast, ToastStyle.Error);
    } else if (refusal === PreviousPasswordErrorCode) {
      showPreviousPasswordToast(toast, ToastStyle.Error);
    } else {
      useFormContext.getState().setformErrorMessagesAction(PASSWORD_ERROR, 'message', refusal);
    }
  };

  const form = useForm({
    id: PASSWORD_ERROR,
    initial: nothingChosen,
    rules: newPasswordRules(email),
    judgesSkippedFields: true,
    onSubmit: save,
  });

  return (
    <FormScreen
      button="Save Changes"
      buttonTestID="passwordChangeForm_submitButton"
      heading="Password Assistant"
      headingTestID="passwordChangeForm_headerText"
      isBusy={form.isBusy}
      onSubmit={form.submit}
    >
      <Text style={theme.typography.subTitle1} testID="passwordChangeForm_changePasswordText">
        Change Password
      </Text>
      <View>
        <NewPasswordField
          {...form.field('password')}
          isListOpen
          label="New Password"
          testID="passwordChangeForm_passwordTextInput"
          userName={userNameOf(email)}
        />
        <Text style={styles.caption} testID="passwordChangeForm_passwordError">
          {Constant.PasswordDifferentThanOther}
        </Text>
      </View>
      <PasswordField
        {...form.field('confirmPassword')}
        isNew
        label="Confirm New Password"
        onlyShowErrorBorder
        testID="passwordChangeForm_passwordTextInput"
      />
      <FormError testID="passwordChangeForm_errorText">{form.fieldErrors[0]?.error ?? form.message}</FormError>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  caption: { ...theme.typography.caption, lineHeight: 16, color: theme.palette.grey2 },
});
