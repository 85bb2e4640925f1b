/*
 * Draws the welcome screen in layers, with the carousel at the back and the logo, the two buttons
 * and the policy text over it. Sign In goes through a developer flag to the sign-in screen, or
 * first to the tracking question if that is due. Guest entry runs under a busy state that the
 * buttons share. On gaining focus, the screen sends a customer who already has a profile straight
 * into the app.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { Image, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { storeCredentialAndLoginAction } from '#/auth/account/postLogin';
import { developerFlags, getDeveloperFlagSetting } from '#/core/config/developerFlags';
import { handleDeveloperFlag } from '#/core/log/console';
import { storeBackDoor } from '#/core/store/backDoor';
import { useCustomer } from '#/customer/customer';
import { Routes } from '#/navigation/routes';
import { enterApp, navigate } from '#/navigation/service';
import { crashReporter } from '#/platform/crashReporter';
import { logInImages } from '#/ui/assets/logInImages';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';
import { openTrackingConsentIfDue } from '../trackingConsent';
import { DisplayVersionInformation } from './DisplayVersionInformation';
import { enterAsGuest } from './enterAsGuest';
import { LoginBackgroundCarousel } from './LoginBackgroundCarousel';
import { WelcomePolicyText } from './WelcomePolicyText';

/**
 * Width to height, about 11.6. A logo 360 wide becomes about 31 high; from about 512 wide the
 * limit of 44 holds.
 */
const LOGO_RATIO = 500 / 43;
const HIGHEST_LOGO = 44;

/** The first thing that a new customer sees: what the app is good for, and the two ways in. */
export function WelcomeScreen() {
  const { width } = useResponsiveDimensions();
  const insets = useSafeAreaInsets();
  // While the guest entry runs, Sign In loses its handler, so the two ways in cannot overlap.
  const { isBusy: isEntering, run } = useBusy();
  useWelcome();

  // Serves as the image's style as well, so its keys must be style names. Its top and height also
  // set where the carousel's text begins.
  const logo = {
    top: insets.top + spacing(3),
    width: width - spacing(8),
    height: Math.min((width - spacing(8)) / LOGO_RATIO, HIGHEST_LOGO),
  };

  // Later siblings lie on top: the version panel comes last so that it receives the long press
  // above the logo.
  return (
    <View style={styles.screen}>
      <StatusBar barStyle="dark-content" />
      <LoginBackgroundCarousel logoYPosition={logo.top + logo.height + spacing(2)} />
      <Image
        source={logInImages.images.logo}
        resizeMode="contain"
        accessibilityLabel="Quillfield"
        // What lies over it says the same.
        importantForAccessibility="no"
        style={[styles.logo, logo]}
      />
      <View style={[styles.bottom, { paddingBottom: Math.max(insets.bottom, spacing(2)) }]}>
        <Button
          variant="contained"
          large
          center
          accessibilityHint="Sign In"
          testID="welcome_Signin"
          onPress={isEntering ? undefined : redirectToLogin}
        >
          Sign In
        </Button>
        <Button
          center
          style={styles.guestButton}
          showSpinner={isEntering}
          accessibilityHint="enter as guest"
          testID="welcome_EnterAsGuest"
          onPress={() => run(enterAsGuest)}
        >
          enter as guest
        </Button>
        <WelcomePolicyText />
      </View>
      <DisplayVersionInformation />
    </View>
  );
}

/** Whoever is signed in already has no business here, whichever way they have come. */
function useWelcome() {
  useEffect(() => crashReporter.event('Welcome_VIEWED'), []);
  const isFocused = useIsFocused();
  // Reads the profile without subscribing, so the check happens when focus arrives and not when a
  // profile turns up later. Coming back to this screen checks again.
  useEffect(() => {
    if (isFocused && useCustomer.getState().atgProfile) enterApp();
  }, [isFocused]);
}

const redirectToLogin = () =>
  handleDeveloperFlag<unknown>({
    flag: developerFlags.quickLogin,
    whenEnabled: signInAsDeveloper,
    whenDisabled: openSignIn,
  });

async function openSignIn() {
  // If the question was opened, the sign-in screen must not be pushed over it. The flag goes along
  // as a navigation parameter.
  if (await openTrackingConsentIfDue({ enterAsLogin: true })) return;
  navigate(Routes.ONBOARDING__LOGIN_SIGNUP);
}

const signInAsDeveloper = () => {
  const setting = (name: string) => String(getDeveloperFlagSetting('quickLogin', name));
  return storeBackDoor.dispatch(storeCredentialAndLoginAction(setting('username'), setting('password'), false, false));
};

const { spacing } = theme;

/**
 * Clipping hides the carousel pages that stand beside the window, and the maximum width keeps the
 * buttons in a centred column on wide screens.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  logo: { position: 'absolute', alignSelf: 'center' },
  bottom: { position: 'absolute', bottom: 0, alignSelf: 'center', width: '100%', maxWidth: 528, padding: spacing(3) },
  guestButton: { paddingVertical: spacing(2), paddingHorizontal: spacing(5) },
});
