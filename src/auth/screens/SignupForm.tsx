/*
 * Holds the state of the sign-up and sends it off. `useForm` keeps the entries and their errors,
 * while the biometrics choice and the problem for the alert are separate state. Pressing the
 * button runs `signUp` inside `useBusy`, which passes everything to `submitSignup` and stores the
 * problem that comes back; `SignupAlert` then opens or stays closed accordingly. The button
 * remains disabled as long as `findMissingEntry` names something.
 */
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { secretQuestionsFetchAction } from '#/auth/account/secretQuestions';
import { SIGNUP_FORM } from '#/auth/account/signupRefusals';
import { uiLoginInProgressSelector } from '#/auth/selectors';
import { storeBackDoor } from '#/core/store/backDoor';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { CheckBox } from '#/ui/fields/CheckBox';
import { FormError } from '#/ui/fields/FormError';
import { useForm } from '#/ui/fields/useForm';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { BiometricsSwitch } from './BiometricsSwitch';
import { GuestButton } from './GuestButton';
import { SignInLegalText } from './SignInLegalText';
import { SignupAlert, type SignupProblem } from './SignupAlert';
import { SignupFields } from './SignupFields';
import { findMissingEntry, nothingEntered, signupRules } from './signupRules';
import { submitSignup } from './submitSignup';

/** Creates an account, which joins the rewards programme with it. */
export function SignupFormComponent({ isCheckingoutCart = false }: { isCheckingoutCart?: boolean }) {
  // No `onSubmit` is given, because the button calls `submitSignup` itself. With
  // `judgesSkippedFields`, leaving a field also judges the ones above it that were passed over.
  const form = useForm({
    id: SIGNUP_FORM,
    initial: nothingEntered,
    rules: signupRules,
    judgesSkippedFields: true,
  });
  // Kept apart from the form entries because it is a choice about this device's sign-in and is
  // handed to `submitSignup` as an argument of its own.
  const [shouldKeep, setShouldKeep] = useState(false);
  const [problem, setProblem] = useState<SignupProblem | null>(null);
  const { isBusy: isSubmitting, run } = useBusy();
  const isBusy = useSelector(uiLoginInProgressSelector);
  const toast = useToast();

  useEffect(() => {
    // Dispatched once on mount; `SignupFields` reads the questions from the store.
    storeBackDoor.dispatch(secretQuestionsFetchAction());
  }, []);

  const { entries } = form;
  // Worked out anew on each render, so the hint and the button follow every keystroke. Null means
  // that nothing is missing.
  const missingEntry = findMissingEntry(entries);
  // Either source keeps the spinner going: the login flag in the store, or this form's own
  // submission.
  const isWaiting = isBusy || isSubmitting;

  const signUp = async () => {
    Keyboard.dismiss();
    // The entries are those of the render in which the button was pressed, so typing during the
    // request does not alter what is sent. A null result leaves both alerts closed.
    setProblem(await submitSignup({ entries, shouldKeep, isCheckingoutCart, toast }));
  };

  // The hint and the form error share one place. The hint about a missing entry comes first; the
  // error appears only when nothing is missing, and is held back while waiting so that an old
  // refusal does not stand beside a new attempt.
  return (
    <>
      <SignupFields form={form} />
      <BiometricsSwitch
        isOn={shouldKeep}
        onChange={setShouldKeep}
        switchTestID="createAccountScreen_toggleBiometrics_button"
        textTestID="createAccountScreen_enableBiometricsText"
      />
      <View style={styles.divider} />
      <CheckBox
        {...form.field('isReceiveMarketingEmail')}
        testID="createAccountScreen_recieveMarketingEmails_checkbox"
        textTestID="createAccountScreen_recieveMarketingEmails_text"
      >
        I consent to receive marketing emails with reading recommendations, author events, and more.
      </CheckBox>
      <SignInLegalText createAccountPage />
      <View style={styles.buttons}>
        <Button
          accessibilityHint={missingEntry ?? undefined}
          accessibilityLabel={isWaiting ? 'Loading...' : 'Create Account'}
          accessibilityRole={isWaiting ? 'none' : 'button'}
          disabled={missingEntry !== null}
          center
          large
          onPress={() => run(signUp)}
          showSpinner={isWaiting}
          testID="createAccountScreen_createAccountButton"
          variant="contained"
        >
          Create Account
        </Button>
        {missingEntry ? (
          <Text style={styles.hint}>{missingEntry}</Text>
        ) : (
          <FormError>{isWaiting ? undefined : form.message}</FormError>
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
  buttons: { gap: 16, marginTop: 8 },
  hint: { ...theme.typography.caption, color: theme.palette.grey3, textAlign: 'center' },
});
