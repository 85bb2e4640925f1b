import { useState } from 'react';
import { StyleSheet } from 'react-native';
import {
  forgotPasswordRequest,
  PASSWORD_ASSISTANT,
  resetPasswordRequest,
  vaidateSecuritAnswer,
} from '#/auth/account/passwordRequests';
import { SentEmailResetPasswordModal } from '#/auth/account/SentEmailResetPasswordModal';
import { useGuestInfoContext } from '#/customer/GuestInfoContext';
import { Routes } from '#/navigation/routes';
import { navigate, pop } from '#/navigation/service';
import { useForm } from '#/ui/fields/useForm';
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
  /** The account is known, and its owner chooses how to go on. */
  const [isKnown, setIsKnown] = useState(false);
  const [way, setWay] = useState<ResetWay | null>(null);
  const [isEmailSent, setIsEmailSent] = useState(false);
  const toast = useToast();

  const sendLink = async (email: string) => {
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

  const checkAnswer = async (email: string, answer: string) => {
    const { securityQuestion } = useGuestInfoContext.getState().guestEmail;
    const isRight = await vaidateSecuritAnswer(email, securityQuestion, answer);
    if (isRight && navigation.isFocused()) {
      navigate(Routes.PASSWORD__PASSWORD__CHANGE, { email, isLoggedIn });
    }
  };

  const form = useForm({
    id: PASSWORD_ASSISTANT,
    initial: { email: username, answer: '' },
    fieldIds: { email: 'emailField', answer: 'securityAnswerField' },
    rules: {
      email: ({ email }) => !email && 'Valid Email Address is required',
      answer: ({ answer }) => isKnown && way !== 'link' && !answer && 'Security answer cannot be empty',
    },
    async onSubmit({ email, answer }) {
      if (!isKnown) setIsKnown(await forgotPasswordRequest(email));
      else await (way === 'link' ? sendLink(email) : checkAnswer(email, answer));
    },
  });

  const goOn = () => {
    // Whoever has chosen neither way sees what is asked for.
    if (isKnown && !way) setWay('question');
    form.submit();
  };

  return (
    <>
      <FormScreen
        button="continue"
        buttonTestID="passwordAssitant_continueButton"
        heading="Password Assistant"
        headingTestID="passwordAssitant_headerText"
        isBusy={form.isBusy}
        onSubmit={goOn}
      >
        {accountLockMessage && (
          <Text style={styles.lockMessage} testID="passwordAssitant_lockedOutText">
            {accountLockMessage}
          </Text>
        )}
        {isKnown ? (
          <ResetWays answer={form.field('answer')} onChoose={setWay} way={way} />
        ) : (
          <>
            <Text style={styles.text} testID="passwordAssitant_helperText">
              To reset your password, enter the email address associated with your account.
            </Text>
            <AssistantField
              {...form.field('email')}
              accessibilityLabel="Your email address"
              autoComplete="email"
              errorTestID="passwordAssitant_forgotPasswordErrorText"
              keyboardType="email-address"
              label="Email Address"
              testID="passwordAssitant_emailTextField"
            />
          </>
        )}
      </FormScreen>
      <SentEmailResetPasswordModal email={form.entries.email} isOpen={isEmailSent} onDissmiss={leave} />
    </>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  lockMessage: { ...typography.body2, lineHeight: 20, color: palette.supportingError },
  text: { ...typography.body1, lineHeight: 24, color: palette.grey2 },
});
