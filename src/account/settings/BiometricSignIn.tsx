/*
 * Offers a switch that keeps the customer's sign-in for use with biometrics, or removes it.
 * Turning it on only opens a question for the password. The form hands that to a check against the
 * credentials already on the device, followed by the phone's own prompt, and only when both
 * succeed is the sign-in saved and the switch on. A failure at any step comes back as a text and
 * is told at the password field. Support and the name of the method come from the shared
 * biometrics context.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PasswordField } from '#/auth/account/PasswordField';
import { passwordCheck } from '#/auth/account/passwordRules';
import { useBiometricsContext } from '#/auth/BiometricsContext';
import { atForm } from '#/core/holders/forms';
import { Constant } from '#/core/validation/constant';
import { useCustomer } from '#/customer/customer';
import { clearBiometricCredentialsFromDevice, getCredentialsFromDevice } from '#/customer/session/credentials';
import { useOpening } from '#/navigation/useOpening';
import { Switch } from '#/ui/fields/Switch';
import { useForm } from '#/ui/fields/useForm';
import { Alert } from '#/ui/overlays/Alert';
import { TitledSectionRow } from '#/ui/sections/TitledSectionRow';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

const FORM = 'EnableBiometrics';

/** Lets the customer sign in by face or finger from now on, once they have given their password. */
export function BiometricSignIn() {
  const { biometricsSupported, biometricType } = useBiometricsContext((biometrics) => biometrics);
  const [isKept, setIsKept] = useState(false);
  const [isAsking, setIsAsking] = useState(false);
  const form = useForm({
    id: FORM,
    initial: { password: '' },
    rules: {
      // An empty field gives false, so this rule complains only of a password that was typed and
      // breaks the password rules.
      password: ({ password }) => password !== '' && !passwordCheck(password) && Constant.PasswordMustBetweenCharacters,
    },
    onSubmit: enable,
  });

  const opening = useOpening({
    isOpen: isAsking,
    onClose: () => setIsAsking(false),
    onProblem: atForm(FORM),
    subject: `Enable ${biometricType}`,
  });

  // Runs once when the row appears. The sign-in counts as kept only when both the name and the
  // password are there, as an empty string stands for a missing one.
  useEffect(() => {
    const { checkIfBiometricsSupported, getCredentialsFromLocalStorage } = useBiometricsContext.getState();
    checkIfBiometricsSupported();
    getCredentialsFromLocalStorage().then(({ username, password }) => setIsKept(username !== '' && password !== ''));
  }, []);

  async function enable({ password }: { password: string }) {
    const problem = await keepForBiometrics(password);
    // Leaving here keeps the switch off and the typed password in its field, so the customer can
    // correct it.
    if (problem) return opening.tell(problem, 'password');
    setIsKept(true);
    // Cleared once it has served, so that the question is blank if it is opened again.
    form.change({ password: '' });
    opening.close();
  }

  // The direction comes from what is shown, not from the value the switch passes. Turning off
  // needs no password, and the sign-in is removed from the device straight away.
  function toggle() {
    if (!isOn) return setIsAsking(true);
    clearBiometricCredentialsFromDevice();
    setIsKept(false);
  }

  // Both are needed: a sign-in that was kept earlier shows as off while the phone doesn't support
  // biometrics. The functions above may use this constant because they run only after the render
  // has set it.
  const isOn = biometricsSupported && isKept;
  const enableText = `Enable ${biometricType}`;
  return (
    <>
      <TitledSectionRow
        details={`Use ${biometricType} to sign in`}
        icon={
          <Switch
            accessibilityLabel={biometricType}
            onValueChange={toggle}
            testID="accountSettingsScreen_biometricsToggle"
            value={isOn}
          />
        }
        title={biometricType}
      />
      <Alert
        buttons={[{ title: enableText, onPress: form.submit, showSpinner: form.isBusy, withoutDismiss: true }]}
        customBody={
          <View style={styles.body}>
            <Text style={styles.text}>Please enter your password to enable {biometricType}</Text>
            <PasswordField
              {...form.field('password')}
              accessibilityLabel="Password, edix box"
              disabled={form.isBusy}
              label="Password"
            />
          </View>
        }
        isOpen={isAsking}
        onDismiss={() => setIsAsking(false)}
        title={enableText}
      />
    </>
  );
}

/** Keeps the sign-in for the phone's owner. Gives the reason when that fails. */
async function keepForBiometrics(password: string) {
  const { checkIfBiometricsSupported, promptBioMetricsEnable, saveCredentialsToLocalStorage } =
    useBiometricsContext.getState();
  // The customer may come from the phone's settings.
  await checkIfBiometricsSupported();
  // Taken anew, since the state read above dates from before the check and could still say that
  // biometrics are off.
  const { biometricsSupported, biometricType } = useBiometricsContext.getState();
  if (!biometricsSupported) return `Please enable ${biometricType} in device settings to continue.`;

  const { email, firstName } = useCustomer.getState().atgProfile ?? {};
  // The password is compared with the one stored on the device, without asking the gateway. If
  // that or the email is missing there is nothing to compare or save, hence the general message.
  const stored = await getCredentialsFromDevice();
  if (!email || !stored.password) return 'Something went wrong, please try again.';
  if (stored.password !== password) return 'Password is incorrect, please try again.';
  // The phone asks last, so nobody has to show face or finger for a password that would be turned
  // down anyway.
  if (!(await promptBioMetricsEnable())) return `${biometricType} authorization failed. Please try again.`;
  await saveCredentialsToLocalStorage(email, password, firstName);
}

/**
 * The line height follows the spread so that it wins over one set by the typography.
 */
const styles = StyleSheet.create({
  body: { gap: theme.spacing(2) },
  text: { ...theme.typography.body2, lineHeight: 20, color: theme.palette.grey2, textAlign: 'center' },
});
