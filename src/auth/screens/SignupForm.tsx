import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { secretQuestionsFetchAction } from '#/auth/account/secretQuestions';
import { SIGNUP_FORM } from '#/auth/account/signupRefusals';
import { uiLoginInProgressSelector } from '#/core/selectors/status';
import { storeBackDoor } from '#/core/store/backDoor';
import { Button } from '#/ui/buttons/Button';
import { FormError } from '#/ui/fields/FormError';
import { useErrorClearing, useFieldError } from '#/ui/fields/fieldErrors';
import { RadioButton } from '#/ui/fields/RadioButton';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { BiometricsSwitch } from './BiometricsSwitch';
import { GuestButton } from './GuestButton';
import { SignInLegalText } from './SignInLegalText';
import { SignupAlert, type SignupProblem } from './SignupAlert';
import { SignupFields } from './SignupFields';
import { findMissingEntry, nothingEntered } from './signupRules';
import { submitSignup } from './submitSignup';

/** Creates an account, which joins the rewards programme with it. */
export function SignupFormComponent({ isCheckingoutCart = false }: { isCheckingoutCart?: boolean }) {
  const [entries, setEntries] = useState(nothingEntered);
  const [isReceiveMarketingEmail, setIsReceiveMarketingEmail] = useState(false);
  const [shouldKeep, setShouldKeep] = useState(false);
  const [isSubmitting, setIsSubmitting] = useState(false);
  const [problem, setProblem] = useState<SignupProblem | null>(null);
  const refusal = useFieldError(SIGNUP_FORM, 'message');
  useErrorClearing(SIGNUP_FORM, 'message', Object.values(entries).join());
  const isBusy = useSelector(uiLoginInProgressSelector);
  const toast = useToast();

  useEffect(() => {
    storeBackDoor.dispatch(secretQuestionsFetchAction());
  }, []);

  const missingEntry = findMissingEntry(entries);
  const isWaiting = isBusy || isSubmitting;

  const signUp = async () => {
    Keyboard.dismiss();
    setIsSubmitting(true);
    const submission = { entries, isReceiveMarketingEmail, shouldKeep, isCheckingoutCart, toast };
    setProblem(await submitSignup(submission).finally(() => setIsSubmitting(false)));
  };

  return (
    <>
      <SignupFields entries={entries} setEntries={setEntries} />
      <BiometricsSwitch
        isOn={shouldKeep}
        onChange={setShouldKeep}
        switchTestID="createAccountScreen_toggleBiometrics_button"
        textTestID="createAccountScreen_enableBiometricsText"
      />
      <View style={styles.divider} />
      <RadioButton
        checkboxStyle
        onPress={() => setIsReceiveMarketingEmail(!isReceiveMarketingEmail)}
        selected={isReceiveMarketingEmail}
        testID="createAccountScreen_recieveMarketingEmails_checkbox"
      >
        <Text style={styles.consent} testID="createAccountScreen_recieveMarketingEmails_text">
          I consent to receive marketing emails with reading recommendations, author events, and more.
        </Text>
      </RadioButton>
      <SignInLegalText createAccountPage />
      <View style={styles.buttons}>
        <Button
          accessibilityHint={missingEntry ?? undefined}
          accessibilityLabel={isWaiting ? 'Loading...' : 'Create Account'}
          accessibilityRole={isWaiting ? 'none' : 'button'}
          disabled={missingEntry !== null}
          center
          large
          onPress={signUp}
          showSpinner={isWaiting}
          testID="createAccountScreen_createAccountButton"
          variant="contained"
        >
          Create Account
        </Button>
        {missingEntry ? (
          <Text style={styles.hint}>{missingEntry}</Text>
        ) : (
          <FormError>{isWaiting ? undefined : refusal}</FormError>
        )}
        <GuestButton disabled={isBusy} />
      </View>
      <SignupAlert
        entries={entries}
        isCheckingoutCart={isCheckingoutCart}
        onDismiss={() => setProblem(null)}
        problem={problem}
      />
    </>
  );
}

const styles = StyleSheet.create({
  divider: { height: 1, backgroundColor: theme.palette.disabledGrey },
  consent: { ...theme.typography.body2, lineHeight: 20 },
  buttons: { gap: 16, marginTop: 8 },
  hint: { ...theme.typography.caption, color: theme.palette.grey3, textAlign: 'center' },
});
