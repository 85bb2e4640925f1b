import { StyleSheet } from 'react-native';
import { useCustomer } from '#/customer/customer';
import { Routes } from '#/navigation/routes';
import { reset } from '#/navigation/service';
import { Button } from '#/ui/buttons/Button';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** Sends a customer who asked for a new password to their mailbox. */
export function PasswordResetMessageScreen() {
  const email = useCustomer(({ atgProfile }) => atgProfile?.email);
  return (
    <ScreenContainer bottom style={styles.content}>
      <Text accessibilityRole="header" style={theme.typography.heading2}>
        Check Your Email!
      </Text>
      <Text style={styles.text}>
        An email with instructions for resetting your password has been sent to {email ?? 'your email address'}.
      </Text>
      <Text style={styles.text}>
        If you don't receive this email, please check your junk email folder or contact Customer Service for assistance.
      </Text>
      <Button
        accessibilityRole="button"
        center
        large
        onPress={() => reset(0, [{ name: Routes.ACCOUNT_SETTINGS }])}
        variant="contained"
      >
        Done
      </Button>
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 16, paddingVertical: 40, paddingHorizontal: '2.5%' },
  text: { ...theme.typography.body1, lineHeight: 24, color: theme.palette.grey2, textAlign: 'center' },
});
