import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PasswordField } from '#/auth/account/PasswordField';
import { resetPasswordFetchAction, resetPasswordResetAction } from '#/auth/account/passwordActions';
import { WrongCurPassErrorCode } from '#/auth/account/passwordCodes';
import { criteriaWithout, findBrokenRules, uncheckedCriteria, userNameOf } from '#/auth/account/passwordRules';
import { SentEmailResetPasswordModal } from '#/auth/account/SentEmailResetPasswordModal';
import { TwoFactorModal } from '#/auth/account/TwoFactorModal';
import { ValidationPassword } from '#/auth/account/ValidationPassword';
import { editAtgAccountDetails } from '#/auth/session/accountEdit';
import { checkTfaFlag, shouldAskForTfa } from '#/auth/session/twoStepCheck';
import { useApi } from '#/core/holders/api';
import { storeBackDoor } from '#/core/store/backDoor';
import { RequestStatus } from '#/core/store/requestStatus';
import { Constant } from '#/core/validation/constant';
import { Routes } from '#/shell/navigation/routes';
import { navigate } from '#/shell/navigation/service';
import { Button } from '#/ui/buttons/Button';
import { FormHelperText } from '#/ui/fields/FormHelperText';
import { useFieldError } from '#/ui/fields/fieldErrors';
import type { TextFieldProps } from '#/ui/fields/TextField';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showChangesSavedToast, showSimpleToastMessage, ToastStyle } from '#/ui/toasts/toasts';
import {
  clearPasswordErrors,
  findConfirmationError,
  PASSWORD_ERROR,
  type PasswordFieldId,
  showPasswordError,
} from './newPassword';

const nothingTyped = { currentPassword: '', password: '', confirmPassword: '' };

type UpdatePasswordProps = { navigation: { isFocused(): boolean }; route: { params?: { email?: string } } };

/** Changes the password of a customer who is signed in and knows the old one. */
export function UpdatePassword({ navigation, route }: UpdatePasswordProps) {
  const email = route.params?.email ?? '';
  const [entries, setEntries] = useState(nothingTyped);
  const [isChecked, setIsChecked] = useState(false);
  const [isCriteriaListOpen, setIsCriteriaListOpen] = useState(false);
  const [isConfirmationDue, setIsConfirmationDue] = useState(false);
  const [wrongFields, setWrongFields] = useState<Partial<Record<PasswordFieldId, boolean>>>({});
  const [isBusy, setIsBusy] = useState(false);
  const [isCodeDue, setIsCodeDue] = useState(false);
  const [isEmailSent, setIsEmailSent] = useState(false);
  const refusal = useFieldError(PASSWORD_ERROR, 'message');
  const toast = useToast();

  useEffect(() => clearPasswordErrors(), []);

  const { currentPassword, password, confirmPassword } = entries;
  const brokenRules = findBrokenRules(password, userNameOf(email));

  /** Shows the error, if there is one, and gives whether the field is in order. */
  const judge = (field: PasswordFieldId, error?: string | null) => {
    const isWrong = typeof error === 'string';
    if (isWrong) showPasswordError(field, error);
    setWrongFields((others) => ({ ...others, [field]: isWrong }));
    return !isWrong;
  };

  const checkCurrentPassword = () =>
    judge('currentPassword', currentPassword ? null : Constant.CurrentPasswordRequiredErrorMessage);

  const checkPassword = () => {
    setIsChecked(true);
    setIsCriteriaListOpen(brokenRules.length > 0);
    // The red border has to do until the customer has been in the field.
    judge('confirmPassword', isConfirmationDue && findConfirmationError(password, confirmPassword) ? '' : null);
    return judge('password', brokenRules.at(-1)?.message);
  };

  const checkConfirmation = () => {
    setIsConfirmationDue(true);
    return judge('confirmPassword', findConfirmationError(password, confirmPassword));
  };

  const save = async () => {
    clearPasswordErrors();
    const areSound = [checkCurrentPassword(), checkPassword(), checkConfirmation()];
    if (areSound.includes(false)) return;

    setIsBusy(true);
    const error = await editAtgAccountDetails({ ...entries, changePassword: true }, PASSWORD_ERROR);
    setIsBusy(false);
    if (error === WrongCurPassErrorCode) showPasswordError('currentPassword', WRONG_CURRENT_PASSWORD);
    if (useApi.getState().apiState.editAccount.requestStatus !== RequestStatus.SUCCESS) return;

    storeBackDoor.dispatch(resetPasswordResetAction());
    showChangesSavedToast(toast);
    if (navigation.isFocused()) navigate(Routes.ACCOUNT_SETTINGS);
  };

  const askForCodeOrSave = async () => {
    setIsBusy(true);
    const isCodeNeeded = (await checkTfaFlag(false)) && shouldAskForTfa();
    setIsBusy(false);
    if (isCodeNeeded) setIsCodeDue(true);
    else await save();
  };

  const sendLink = async () => {
    setIsEmailSent(true);
    const problem = await storeBackDoor.dispatch(resetPasswordFetchAction(email));
    if (!problem) return;
    setIsEmailSent(false);
    showSimpleToastMessage(problem, toast, undefined, ToastStyle.Error);
  };

  const propsOf = (field: PasswordFieldId, placeholder: string): TextFieldProps => ({
    formFieldId: field,
    formId: PASSWORD_ERROR,
    onChange: (text) => setEntries((others) => ({ ...others, [field]: text })),
    onlyBackgroundInput: true,
    placeholder,
    testID: 'passwordAssistantForm_passwordTextInput',
    value: entries[field],
  });

  return (
    <ScreenContainer bottom>
      <ScrollContainer contentContainerStyle={styles.content} withAnchor>
        <Text accessibilityRole="header" style={theme.typography.heading2} testID="passwordAssistantForm_headerText">
          Change Password
        </Text>
        {Object.values(wrongFields).includes(true) && (
          <Text style={styles.banner} testID="passwordAssistantForm_errorText">
            Please correct the errors below to continue
          </Text>
        )}
        <PasswordField {...propsOf('currentPassword', 'Current Password')} onBlur={checkCurrentPassword} />
        <View>
          <PasswordField
            {...propsOf('password', 'New Password')}
            isNew
            onBlur={() => {
              checkCurrentPassword();
              checkPassword();
            }}
            onChange={(text) => {
              setEntries((others) => ({ ...others, password: text }));
              setIsChecked(true);
              setIsCriteriaListOpen(true);
            }}
            onFocus={() => setIsCriteriaListOpen(true)}
            onlyShowErrorBorder
          />
          <ValidationPassword
            isPasswordFocus={isCriteriaListOpen}
            {...(isChecked ? criteriaWithout(brokenRules) : uncheckedCriteria)}
          />
          <Text style={styles.caption} testID="passwordAssistantForm_passwordDifferentThanOtherText">
            {Constant.PasswordDifferentThanOther}
          </Text>
        </View>
        <PasswordField
          {...propsOf('confirmPassword', 'Confirm New Password')}
          isNew
          onBlur={() => {
            checkCurrentPassword();
            checkPassword();
            checkConfirmation();
          }}
          onFocus={() => setIsConfirmationDue(true)}
        />
        {refusal ? <FormHelperText error>{refusal}</FormHelperText> : null}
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
      </ScrollContainer>
      <Button
        accessibilityRole="button"
        isAnchor
        onPress={askForCodeOrSave}
        showSpinner={isBusy}
        testID="passwordAssistantForm_saveButton"
        variant="contained"
      >
        Save Changes
      </Button>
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
    </ScreenContainer>
  );
}

const WRONG_CURRENT_PASSWORD = 'The supplied original password does not match the current password in the profile.';

const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 24 },
  banner: { ...theme.typography.body2, color: theme.palette.supportingError },
  caption: { ...theme.typography.caption, marginTop: 8, lineHeight: 16, color: theme.palette.grey2 },
});
