/*
 * Offers sign-in, which opens another screen, or entry as a guest, which prepares a session and
 * then goes to the home area.
 */
import { StyleSheet } from 'react-native';
import { atgFetchGuestSession } from '#/auth/session/guestSession';
import { FirstTimeGuest } from '#/auth/storage/accessors';
import { HOME_AREA, Routes } from '#/shell/navigation/routes';
import { navigate, reset } from '#/shell/navigation/service';
import { Button } from '#/ui/buttons/Button';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';

/** The two ways into the app. */
export function WelcomeScreen() {
  return (
    <ScreenContainer vertical style={styles.content}>
      <Button variant="contained" maxWidth testID="welcome_Signin" onPress={redirectToLogin}>
        Sign In
      </Button>
      <Button maxWidth testID="welcome_EnterAsGuest" onPress={handleEnterApp}>
        enter as guest
      </Button>
    </ScreenContainer>
  );
}

const redirectToLogin = () => navigate(Routes.ONBOARDING__LOGIN_SIGNUP);

/**
 * The order matters: the home area opens only once the guest session has been fetched and the flag
 * stored. If either call rejects, the steps after it don't run and the customer stays here.
 */
async function handleEnterApp() {
  await atgFetchGuestSession();
  await FirstTimeGuest.set('false');
  reset(0, [{ name: HOME_AREA }]);
}

const styles = StyleSheet.create({ content: { justifyContent: 'flex-end', padding: 32, gap: 16 } });
