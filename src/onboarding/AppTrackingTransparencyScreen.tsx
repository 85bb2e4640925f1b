/*
 * Shows an explanation before the system's tracking prompt and then moves the customer on.
 * Continue first settles the tracking permission and the state of the analytics service. After
 * that the screen either closes itself or makes way for the sign-in page, depending on the
 * parameter with which it was opened.
 */
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { WebRoutes } from '#/core/links/webRoutes';
import { usePageStart } from '#/navigation/arrival';
import { Params, Routes } from '#/navigation/routes';
import { navigate, popToTop } from '#/navigation/service';
import { useClosePage } from '#/navigation/useClosePage';
import { useParams } from '#/navigation/useParams';
import { crashReporter } from '#/platform/crashReporter';
import { engagement } from '#/platform/engagement';
import { AppTrackingTransparency } from '#/platform/tracking';
import { AuthorizationStatus } from '#/platform/trackingStatus';
import { logInImages } from '#/ui/assets/logInImages';
import { Button } from '#/ui/buttons/Button';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { Text } from '#/ui/text/Text';
import { useResponsiveDimensions } from '#/ui/theme/metrics';
import { theme } from '#/ui/theme/theme';

declare module '#/navigation/routes' {
  interface RouteParams {
    /** Whoever wanted to sign in goes on there. */
    [Routes.ONBOARDING__APP_TRACKING_TRANSPARENCY]: { enterAsLogin?: boolean };
  }
}

/** Explains why the phone is about to ask for permission to track, then lets it ask. */
export function AppTrackingTransparencyScreen() {
  // Opened without parameters, this is undefined, and Continue then just closes the screen.
  const { enterAsLogin } = useParams(Routes.ONBOARDING__APP_TRACKING_TRANSPARENCY);
  const { width } = useResponsiveDimensions();
  // Bound to this screen's own route key, so it removes this page even if another lies above it by
  // then.
  const closePage = useClosePage();
  const start = usePageStart();
  useEffect(() => crashReporter.event('AppTrackingTransparency_VIEWED'), []);

  // Moving on waits for the customer's answer. If a tracking call rejects, the screen stays where
  // it is.
  const proceed = async () => {
    await askForTracking();
    if (!enterAsLogin) return closePage();
    // Whoever comes back from signing in finds the welcome screen, not this one.
    popToTop();
    // The page opens after a short delay, whereas the pop above takes effect at once, so sign-in
    // lands on the emptied stack.
    navigate(Routes.ONBOARDING__LOGIN_SIGNUP, { [Params.ONBOARDING_APP_TRACKING]: true });
  };

  return (
    <ScreenContainer vertical style={styles.screen}>
      <View style={[styles.column, { width: width - spacing(9) }]}>
        <Image source={logInImages.images.logo} resizeMode="contain" style={[styles.logo, { width: 0.74 * width }]} />
        <Text accessibilityRole="header" ref={start} style={styles.heading}>
          Our app uses cookies.
        </Text>
        <Text style={styles.body}>
          Some pages in the app may open our website, which uses cookies to provide you with the best experience.
        </Text>
        <Text style={styles.body}>By pressing continue, you will be asked to accept or reject cookies.</Text>
        <Button variant="contained" large center accessibilityHint="Press to continue" onPress={proceed}>
          Continue
        </Button>
        <Text style={styles.footnote}>
          Learn More about our{' '}
          <Text accessibilityRole="link" onPress={openCookiePolicy} style={styles.link}>
            Cookie Policy
          </Text>
        </Text>
        <Text style={styles.footnote}>You can change this option later in the Settings app.</Text>
      </View>
    </ScreenContainer>
  );
}

/** The analytics service stays paused until a customer who has answered comes by again. */
async function askForTracking() {
  // Read on each press, since the answer may have been given or changed since the last one.
  const status = await AppTrackingTransparency.authorizationStatus();
  const isDue = status === AuthorizationStatus.NotDetermined;
  // Uploads are paused before the prompt appears and are not resumed after it. A later pass with a
  // settled status calls this with false.
  engagement.pauseUpload(isDue);
  // Only an undetermined status prompts. Any other is turned into an opt-out: authorized gives
  // false, while denied or unavailable gives true.
  if (isDue) await AppTrackingTransparency.requestTrackingAuthorization();
  else engagement.optOut(status !== AuthorizationStatus.Authorized);
}

/**
 * Opens above this screen, which stays beneath with its question still unanswered.
 */
const openCookiePolicy = () => navigate(Routes.WEBVIEW__WITH_SESSION, { [Params.WEB_ROUTE]: WebRoutes.COOKIE_POLICY });

/**
 * The component may use these although they stand below it, because it runs only after the module
 * has loaded. The styles read them while loading, so this line must stay above them.
 */
const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center' },
  column: { alignItems: 'center', gap: spacing(2) },
  logo: { height: 40 },
  heading: { ...typography.heading2, color: palette.grey1, textAlign: 'center' },
  body: { ...typography.body1, lineHeight: 22, color: palette.grey2, textAlign: 'center' },
  footnote: { ...typography.caption, color: palette.grey2, textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
});
