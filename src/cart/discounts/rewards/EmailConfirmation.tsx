/*
 * Asks a member to confirm their e-mail address, and offers to send the validation message again.
 * The rewards panel puts it where the amount chooser would stand.
 */
import { StyleSheet, View } from 'react-native';
import { useVerificationEmail } from '#/membership/verificationEmail';
import { Button } from '#/ui/buttons/Button';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

/** Rewards are for those whose e-mail address is known to be theirs. */
export function EmailConfirmation() {
  // The hook owns the sending and its busy state. Pressing the button doesn't remove this request:
  // it stays until the membership store says that the member is verified, which the parent reads.
  const { isBusy, send } = useVerificationEmail();
  return (
    <View style={styles.section} testID="checkoutScreen_confirmationSection">
      <Text style={styles.text} testID="checkoutScreen_confirmationEmailText">
        To redeem your Rewards, please confirm the email address associated with your Q&F account.
      </Text>
      <Button
        linkGreen
        onPress={send}
        showSpinner={isBusy}
        size="small"
        style={styles.button}
        testID="checkoutScreen_sendValidationEmailButton"
      >
        Re-send Validation Email
      </Button>
    </View>
  );
}

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { gap: spacing(1) },
  text: { ...typography.body2, lineHeight: 20, color: palette.grey2 },
  // Here the label makes way for the spinner.
  button: { paddingRight: spacing(2) },
});
