/*
 * Shows the welcome screen with one button that signs in with the kept credentials. A press first
 * has the phone recognise its owner, then submits the credentials, and each failure decides
 * whether the customer stays here or is sent to the password form. The support check and the
 * prompt belong to the biometrics context, whose state findOwner reads afresh.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { useBiometricsContext } from '#/auth/BiometricsContext';
import { uiLoginInProgressSelector } from '#/auth/selectors';
import { showAlert } from '#/platform/alerts';
import type { Recognition } from '#/platform/biometrics';
import { icons } from '#/ui/assets/icons';
import { Button } from '#/ui/buttons/Button';
import { Icon } from '#/ui/Icon';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { usePageToast } from '#/ui/toasts/usePageToast';
import { BiometricsScreen } from './BiometricsScreen';
import type { LoginParams } from './loginParams';
import { RewardsBanner } from './RewardsBanner';
import { SignInLegalText } from './SignInLegalText';
import { showLoginFailedToast, submitLogin } from './submitLogin';
import type { KeptCredentials } from './useKeptCredentials';

type BiometricLoginProps = { keptCredentials: KeptCredentials; params: LoginParams };

/** Signs in whom the phone recognises. */
export function BiometricLogin({ keptCredentials, params }: BiometricLoginProps) {
  const { kept, forgetKept, showWelcomeBack } = keptCredentials;
  const isBusy = useSelector(uiLoginInProgressSelector);
  const biometricType = useBiometricsContext((biometrics) => biometrics.biometricType);
  const toast = usePageToast();

  const signIn = async () => {
    const recognition = await findOwner();
    // In both cases another biometric try won't help now, so the password form takes over. After
    // 'refused' the screen stays, and the button can be pressed again.
    if (recognition === 'locked' || recognition === 'passwordWanted') showWelcomeBack(false);
    if (recognition !== 'recognised') return;
    const outcome = await submitLogin({
      credentials: kept,
      isBiometric: true,
      shouldGoToCheckout: params.isCheckingoutCart,
    });
    // Nothing is left to do here after a success; the toast and the steps below are for failures.
    if (outcome === 'signedIn') return;
    showLoginFailedToast(toast);
    // Only credentials known to be wrong are dropped, since they would fail each time. After any
    // other failure they are kept for another try.
    if (outcome === 'wrongCredentials') {
      forgetKept();
      showWelcomeBack(false);
    }
  };

  return (
    <>
      <ScrollContainer contentContainerStyle={styles.content} withAnchor>
        <RewardsBanner />
        <BiometricsScreen email={kept.username} firstName={kept.firstName} showLoginScreen={showWelcomeBack} />
        <SignInLegalText bioScreen />
      </ScrollContainer>
      <Button
        accessibilityLabel={isBusy ? 'Loading...' : undefined}
        accessibilityRole={isBusy ? 'none' : 'button'}
        icon
        isAnchor
        onPress={signIn}
        showSpinner={isBusy}
        testID="loginForm_password_biometricsLoginButton"
        variant="contained"
      >
        <Icon color={theme.palette.white} source={icons.faceID} />
        <Text style={styles.label}>Sign In With {biometricType}</Text>
      </Button>
    </>
  );
}

/** Has the phone look for its owner, and tells why it can't. */
async function findOwner(): Promise<Recognition> {
  // Awaited before the state is read, as the customer may have changed the phone's settings since
  // the last check. Reading first would give the old answer.
  await useBiometricsContext.getState().checkIfBiometricsSupported();
  const { biometricsSupported, biometricType, promptBioMetricsSignIn } = useBiometricsContext.getState();
  if (!biometricsSupported) {
    showAlert(`Please allow Quillfield App to use ${biometricType} through device settings.`);
    // Makes signIn stop without leaving the screen, so the customer can allow biometrics in the
    // settings and press again.
    return 'refused';
  }
  const recognition = await promptBioMetricsSignIn();
  // Only the lock is explained here. The other results go back without a word, and signIn decides
  // what follows.
  if (recognition === 'locked') {
    showAlert(`Your phone has locked ${biometricType} for now. Please sign in with your password.`);
  }
  return recognition;
}

const styles = StyleSheet.create({
  content: { gap: 24, paddingTop: 40 },
  label: {
    ...theme.typography.button.regular,
    lineHeight: 33,
    marginLeft: 12,
    color: theme.palette.white,
    textTransform: 'uppercase',
  },
});
