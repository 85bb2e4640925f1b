import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { NewPasswordField } from '#/auth/account/NewPasswordField';
import { PasswordField } from '#/auth/account/PasswordField';
import { resetPasswordResetAction } from '#/auth/account/passwordActions';
import { ExceedResetPasswordErrorCode, PreviousPasswordErrorCode } from '#/auth/account/passwordCodes';
import { userNameOf } from '#/auth/account/passwordRules';
import { useAuthContext } from '#/auth/session/AuthContext';
import { useGuestInfoContext } from '#/auth/session/GuestInfoContext';
import { confirmPasswordRequest } from '#/auth/session/passwordRequests';
import { useFormContext } from '#/core/holders/forms';
import { storeBackDoor } from '#/core/store/backDoor';
import { Constant } from '#/core/validation/constant';
import type { Routes } from '#/navigation/routes';
import { popN } from '#/navigation/service';
import { phoneSystem } from '#/platform/os';
import { FormError } from '#/ui/fields/FormError';
import { useErrorClearing } from '#/ui/fields/fieldErrors';
import { useReturnKey } from '#/ui/fields/useReturnKey';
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
import {
  clearPasswordErrors,
  findConfirmationError,
  findPasswordError,
  PASSWORD_ERROR,
  type PasswordFieldId,
  showPasswordError,
} from './newPassword';
import { clearLoginErrors } from './submitLogin';

/** From the first time on, a password is compared with its confirmation as soon as it has been typed. */
const confirmation = { isDue: false };

type ChangePasswordProps = { navigation: { isFocused(): boolean }; route: { params?: { email?: string } } };

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PASSWORD__PASSWORD__CHANGE]: { email: string; isLoggedIn?: boolean };
  }
}

/** Sets a new password for somebody who has answered their security question. */
export function ChangePassword({ navigation, route }: ChangePasswordProps) {
  const email = route.params?.email ?? '';
  const [password, setPassword] = useState('');
  const [confirmPassword, setConfirmPassword] = useState('');
  const [isChecked, setIsChecked] = useState(false);
  const [isBusy, setIsBusy] = useState(false);
  const error = useFormContext(({ formErrors }) => formErrors[PASSWORD_ERROR]?.errorMessage[0]?.error);
  const returnKey = useReturnKey<PasswordFieldId>();
  const toast = useToast();

  useEffect(() => clearPasswordErrors(), []);
  useErrorClearing(PASSWORD_ERROR, 'message', password + confirmPassword);

  const checkConfirmation = () => {
    confirmation.isDue = true;
    const wrong = findConfirmationError(password, confirmPassword);
    if (wrong) showPasswordError('confirmPassword', wrong);
    else clearPasswordErrors('confirmPassword');
    return !wrong;
  };

  const checkPassword = () => {
    setIsChecked(true);
    const wrong = findPasswordError(password, email);
    if (wrong) showPasswordError('password', wrong);
    else if (confirmation.isDue) checkConfirmation();
    return !wrong;
  };

  const save = async () => {
    if (isBusy) return;
    Keyboard.dismiss();
    clearPasswordErrors('message');
    const isSound = checkPassword();
    if (!checkConfirmation() || !isSound) return;

    setIsBusy(true);
    const { encodedUserId } = useGuestInfoContext.getState().guestEmail;
    const refusal = await confirmPasswordRequest({ password, confirmPassword, encodedUserId });
    setIsBusy(false);

    if (!refusal) {
      useAuthContext.getState().setPasswordReset(true);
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
      showPasswordError('message', refusal);
    }
  };

  /** Back to the sign-in, past the password assistant, unless the customer has left already. */
  const leave = () => {
    if (navigation.isFocused()) popN(2);
  };

  return (
    <FormScreen
      button="Save Changes"
      buttonTestID="passwordChangeForm_submitButton"
      heading="Password Assistant"
      headingTestID="passwordChangeForm_headerText"
      isBusy={isBusy}
      onSubmit={save}
    >
      <Text style={theme.typography.subTitle1} testID="passwordChangeForm_changePasswordText">
        Change Password
      </Text>
      <View>
        <NewPasswordField
          {...returnKey('password', 'confirmPassword')}
          formFieldId="password"
          formId={PASSWORD_ERROR}
          isChecked={isChecked}
          isListOpen
          label="New Password"
          onBlur={checkPassword}
          onChange={(text) => {
            setPassword(text);
            setIsChecked(true);
          }}
          testID="passwordChangeForm_passwordTextInput"
          userName={userNameOf(email)}
          value={password}
        />
        <Text style={styles.caption} testID="passwordChangeForm_passwordError">
          {Constant.PasswordDifferentThanOther}
        </Text>
      </View>
      <PasswordField
        {...returnKey('confirmPassword', save)}
        formFieldId="confirmPassword"
        formId={PASSWORD_ERROR}
        isNew
        label="Confirm New Password"
        onBlur={() => {
          checkPassword();
          checkConfirmation();
        }}
        onChange={setConfirmPassword}
        onFocus={() => {
          confirmation.isDue = true;
        }}
        onlyShowErrorBorder
        testID="passwordChangeForm_passwordTextInput"
        value={confirmPassword}
      />
      <FormError testID="passwordChangeForm_errorText">{error}</FormError>
    </FormScreen>
  );
}

const styles = StyleSheet.create({
  caption: { ...theme.typography.caption, lineHeight: 16, color: theme.palette.grey2 },
});
