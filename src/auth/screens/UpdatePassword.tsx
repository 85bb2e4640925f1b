/*
 * Lets a signed-in customer replace the password, with a one-time code in between when one is due.
 * The button and the keyboard's submit key both enter through `askForCodeOrSave`, which either
 * submits the form at once or opens the code sheet; an accepted code submits the form from an
 * effect. The form then calls `save`, which sends the change, and only a success in the store
 * leads back to the account settings. `sendLink` is the way out for somebody who has forgotten the
 * current password.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NewPasswordField } from '#/auth/account/NewPasswordField';
import { PasswordField } from '#/auth/account/PasswordField';
import { resetPasswordFetchAction, resetPasswordResetAction } from '#/auth/account/passwordActions';
import { userNameOf } from '#/auth/account/passwordRules';
import { SentEmailResetPasswordModal } from '#/auth/account/SentEmailResetPasswordModal';
import { TwoFactorModal } from '#/auth/account/TwoFactorModal';
import { useApi } from '#/core/holders/api';
import { storeBackDoor } from '#/core/store/backDoor';
import { RequestStatus } from '#/core/store/requestStatus';
import { Constant } from '#/core/validation/constant';
import { editAtgAccountDetails, WrongCurPassErrorCode } from '#/customer/account/accountEdit';
import { checkTfaFlag, shouldAskForTfa } from '#/customer/session/twoStepCheck';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { FormError } from '#/ui/fields/FormError';
import { useForm } from '#/ui/fields/useForm';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showChangesSavedToast, showErrorToast } from '#/ui/toasts/toasts';
import { FormScreen } from './FormScreen';
import { newPasswordRules, nothingChosen, PASSWORD_ERROR, showPasswordError } from './newPassword';

type UpdatePasswordProps = { navigation: { isFocused(): boolean }; route: { params?: { email?: string } } };

/**
 * Declaration merging adds this route to the shared parameter map, so that callers of `navigate`
 * have to pass an email.
 */
declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PASSWORD__PASSWORD__ASSISTANT__FORM]: { email: string };
  }
}

/**
 * Spreads to three empty strings: `currentPassword`, `password` and `confirmPassword`. `save`
 * takes its parameter type from here.
 */
const nothingTyped = { currentPassword: '', ...nothingChosen };

/** Changes the password of a customer who is signed in and knows the old one. */
export function UpdatePassword({ navigation, route }: UpdatePasswordProps) {
  // Serves the rule that compares the new password with the user name, and is the address for the
  // reset link.
  const email = route.params?.email ?? '';
  // Null means no code is being asked for, `due` shows the sheet, and `accepted` removes it and
  // triggers the submit. It stays `accepted` afterwards; a later save that needs a code passes
  // through `due` again, so the effect sees a change and fires once more.
  const [oneTimeCode, setOneTimeCode] = useState<'due' | 'accepted' | null>(null);
  const [isEmailSent, setIsEmailSent] = useState(false);
  const { isBusy, run } = useBusy();
  const toast = useToast();

  const save = async (passwords: typeof nothingTyped) => {
    const error = await editAtgAccountDetails({ ...passwords, changePassword: true }, PASSWORD_ERROR);
    // There is no return here, because the status check on the next line ends this case too.
    if (error === WrongCurPassErrorCode) showPasswordError('currentPassword', WRONG_CURRENT_PASSWORD);
    // Read from the store after the await, since a value taken during render would date from
    // before the request.
    if (useApi.getState().apiState.editAccount.requestStatus !== RequestStatus.SUCCESS) return;

    storeBackDoor.dispatch(resetPasswordResetAction());
    showChangesSavedToast(toast);
    // The customer may have moved on during the request, and navigating then would pull them away
    // from another screen.
    if (navigation.isFocused()) navigate(Routes.ACCOUNT_SETTINGS);
  };
  const form = useForm({
    id: PASSWORD_ERROR,
    initial: nothingTyped,
    rules: {
      // A filled field yields false, which counts as no error. The old password is only required
      // here; whether it is right shows in the answer to `editAtgAccountDetails`.
      currentPassword: ({ currentPassword }) => !currentPassword && Constant.CurrentPasswordRequiredErrorMessage,
      ...newPasswordRules(email),
    },
    judgesSkippedFields: true,
    onSubmit: save,
  });

  const askForCodeOrSave = () =>
    run(async () => {
      // `shouldAskForTfa` is consulted only once the awaited flag is true. When a code is due,
      // this run ends with the sheet open and the effect below takes over.
      if ((await checkTfaFlag(false)) && shouldAskForTfa()) setOneTimeCode('due');
      else await form.submit();
    });

  // Once its sheet has gone, the form can lead to a wrong field.
  const goOn = useEffectEvent(form.submit);
  // `useEffectEvent` always calls the latest `form.submit` without making it a dependency. As a
  // dependency, a new function on a later render could submit the form again while the state is
  // still `accepted`.
  useEffect(() => {
    if (oneTimeCode === 'accepted') goOn();
  }, [oneTimeCode]);

  const sendLink = async () => {
    // The dialog opens before the request is answered. If a problem comes back, it is closed again
    // and a toast tells the reason; an empty result leaves it open.
    setIsEmailSent(true);
    const problem = await storeBackDoor.dispatch(resetPasswordFetchAction(email));
    if (!problem) return;
    setIsEmailSent(false);
    showErrorToast(problem, toast);
  };

  return (
    <>
      <FormScreen
        button="Save Changes"
        buttonTestID="passwordAssistantForm_saveButton"
        heading="Change Password"
        headingTestID="passwordAssistantForm_headerText"
        isBusy={isBusy || form.isBusy}
        onSubmit={askForCodeOrSave}
      >
        {form.fieldErrors.length > 0 && (
          <Text style={styles.banner} testID="passwordAssistantForm_errorText">
            Please correct the errors below to continue
          </Text>
        )}
        <PasswordField
          {...form.field('currentPassword')}
          onlyBackgroundInput
          placeholder="Current Password"
          testID="passwordAssistantForm_passwordTextInput"
        />
        <View>
          <NewPasswordField
            {...form.field('password')}
            onlyBackgroundInput
            placeholder="New Password"
            testID="passwordAssistantForm_passwordTextInput"
            userName={userNameOf(email)}
          />
          <Text style={styles.caption} testID="passwordAssistantForm_passwordDifferentThanOtherText">
            {Constant.PasswordDifferentThanOther}
          </Text>
        </View>
        <PasswordField
          {...form.field('confirmPassword')}
          isNew
          onlyBackgroundInput
          onSubmitEditing={askForCodeOrSave}
          placeholder="Confirm New Password"
          testID="passwordAssistantForm_passwordTextInput"
        />
        <FormError>{form.message}</FormError>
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
          // Dismissing the dialog leaves the form, whereas the failure path in `sendLink` only
          // clears the state and so keeps the customer here.
          setIsEmailSent(false);
          navigate(Routes.ACCOUNT_SETTINGS);
        }}
      />
      {oneTimeCode === 'due' && (
        <TwoFactorModal open toggle={() => setOneTimeCode(null)} validate={() => setOneTimeCode('accepted')} />
      )}
    </>
  );
}

const WRONG_CURRENT_PASSWORD = 'The supplied original password does not match the current password in the profile.';

const styles = StyleSheet.create({
  banner: { ...theme.typography.body2, color: theme.palette.supportingError },
  caption: { ...theme.typography.caption, marginTop: 8, lineHeight: 16, color: theme.palette.grey2 },
});
