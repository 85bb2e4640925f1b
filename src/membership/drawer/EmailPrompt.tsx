/*
 * Shows a request to confirm the e-mail address, with a button that has the mail sent again.
 * `useVerificationEmail` keeps the state of the sending, and the component only passes it on to
 * the button: a spinner while it is busy, and no further press once the mail is sent.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '#/ui/buttons/Button';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useVerificationEmail } from '../verificationEmail';

/** Asks a member to confirm their e-mail address. */
export function EmailPrompt() {
  const { isBusy, isSent, send } = useVerificationEmail();
  return (
    <View style={styles.column}>
      <Text style={styles.text} testID="membershipModal_confirmEmailMessage">
        Confirm your email address so you can redeem your rewards! An email will be sent requiring your validation.
      </Text>
      <Button
        center
        disabled={isSent}
        linkGreen
        onPress={send}
        showSpinner={isBusy}
        testID="membershipModal_resendEmailConfirmationButton"
      >
        Re-send confirmation email
      </Button>
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  column: { gap: spacing(1) },
  text: { ...typography.body2, lineHeight: 20, textAlign: 'center', color: palette.grey2 },
});
