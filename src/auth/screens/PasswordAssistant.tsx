import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SentEmailResetPasswordModal } from '#/auth/account/SentEmailResetPasswordModal';
import { useGuestInfoContext } from '#/auth/session/GuestInfoContext';
import {
  forgotPasswordRequest,
  PASSWORD_ASSISTANT,
  resetPasswordRequest,
  vaidateSecuritAnswer,
} from '#/auth/session/passwordRequests';
import { useFormContext } from '#/core/holders/forms';
import { Routes } from '#/navigation/routes';
import { pop, push } from '#/navigation/service';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast } from '#/ui/toasts/toasts';
import { AssistantField } from './AssistantField';
import { FormScreen } from './FormScreen';
import { type ResetWay, ResetWays } from './ResetWays';

type AssistantParams = {
  /** The e-mail address to begin with. */
  username?: string;
  /** Why the customer has to come here. */
  accountLockMessage?: string;
  isLoggedIn?: boolean;
};

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.PASSWORD__ASSISTANT]: AssistantParams;
  }
}

type AssistantProps = { navigation: { isFocused(): boolean }; route: { params?: AssistantParams } };

/** Helps somebody back in who has forgotten the password: by an e-mail, or by the security question. */
export function PasswordAssistantScreen({ navigation, route }: AssistantProps) {
  const { username = '', accountLockMessage, isLoggedIn } = route.params ?? {};
  const [email, setEmail] = useState(username);
  /** The account is known, and its owner chooses how to go on. */
  const [isKnown, setIsKnown] = useState(false);
  const [way, setWay] = useState<ResetWay | null>(null);
  const [answer, setAnswer] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const [isEmailSent, setIsEmailSent] = useState(false);
  const toast = useToast();

  useEffect(() => useFormContext.getState().clearFormErrorMessagesAction(PASSWORD_ASSISTANT), []);

  const checkEmail = async () => {
    if (email) setIsKnown(await forgotPasswordRequest(email));
    else showError('emailField', 'Valid Email Address is required');
  };

  const sendLink = async () => {
    setIsEmailSent(true);
    const refusal = await resetPasswordRequest(email);
    if (!refusal) return;
    setIsEmailSent(false);
    showErrorToast(refusal, toast);
  };

  const leave = () => {
    setIsEmailSent(false);
    pop();
  };

  const checkAnswer = async () => {
    // Whoever has chosen neither way sees what is asked for.
    setWay('question');
    if (!answer) return showError('securityAnswerField', 'Security answer cannot be empty');
    const { securityQuestion } = useGuestInfoContext.getState().guestEmail;
    const isRight = await vaidateSecuritAnswer(email, securityQuestion, answer);
    if (isRight && navigation.isFocused()) {
      push(Routes.PASSWORD__PASSWORD__CHANGE, { email, isLoggedIn });
    }
  };

  const goOn = async () => {
    if (isBusy) return;
    if (isKnown && way === 'link') return sendLink();
    setIsBusy(true);
    await (isKnown ? checkAnswer() : checkEmail());
    setIsBusy(false);
  };

  return (
    <>
      <FormScreen
        button="continue"
        buttonTestID="passwordAssitant_continueButton"
        heading="Password Assistant"
        headingTestID="passwordAssitant_headerText"
        isBusy={isBusy}
        onSubmit={goOn}
      >
        {accountLockMessage && (
          <Text style={styles.lockMessage} testID="passwordAssitant_lockedOutText">
            {accountLockMessage}
          </Text>
        )}
        {isKnown ? (
          <ResetWays answer={answer} onChoose={setWay} onSubmit={goOn} setAnswer={setAnswer} way={way} />
        ) : (
          <>
            <Text style={styles.text} testID="passwordAssitant_helperText">
              To reset your password, enter the email address associated with your account.
            </Text>
            <AssistantField
              accessibilityLabel="Your email address"
              autoComplete="email"
              errorTestID="passwordAssitant_forgotPasswordErrorText"
              formFieldId="emailField"
              keyboardType="email-address"
              label="Email Address"
              onChange={setEmail}
              onSubmitEditing={goOn}
              testID="passwordAssitant_emailTextField"
              value={email}
            />
          </>
        )}
      </FormScreen>
      <SentEmailResetPasswordModal email={email} isOpen={isEmailSent} onDissmiss={leave} />
    </>
  );
}

const showError = (field: string, error: string) =>
  useFormContext.getState().setformErrorMessagesAction(PASSWORD_ASSISTANT, field, error);

const { palette, typography } = theme;

const styles = StyleSheet.create({
  lockMessage: { ...typography.body2, lineHeight: 20, color: palette.supportingError },
  text: { ...typography.body1, lineHeight: 24, color: palette.grey2 },
});
