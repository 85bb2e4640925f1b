/*
 * Invites customers who aren't signed in to create an account, and leads them to the signup
 * screen. Whether it shows depends only on the customer store.
 */
import { StyleSheet, View } from 'react-native';
import { useCustomer } from '#/customer/customer';
import { Routes } from '#/navigation/routes';
import { navigate } from '#/navigation/service';
import { Button } from '#/ui/buttons/Button';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/**
 * The sign-up modal is passed as a parameter of the onboarding route, not navigated to directly.
 */
const goSignup = () => navigate(Routes.ONBOARDING__LOGIN_SIGNUP, { routeName: Routes.MODAL__SIGNUP });

/** Offers an account to somebody who has just typed all that one would remember. */
export function GuestUpsell() {
  // Read through the hook, so the offer disappears as soon as the customer signs in.
  const isSignedIn = useCustomer(({ user }) => user.loggedIn);
  if (isSignedIn) return null;
  return (
    <View style={styles.column}>
      <Text style={styles.text}>
        Save time on your next purchase. Create a Quillfield account now and save your payment and shipping infromation.
      </Text>
      <Button center large linkGreen maxWidth onPress={goSignup} variant="outlined">
        Create a Q&F account
      </Button>
    </View>
  );
}

const { palette, typography } = theme;

const styles = StyleSheet.create({
  column: { gap: 16 },
  text: { ...typography.body2, lineHeight: 20, textAlign: 'center', color: palette.grey2 },
});
