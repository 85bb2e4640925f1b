import { StyleSheet, View } from 'react-native';
import { useAuthContext } from '#/auth/session/AuthContext';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showErrorToast, showSimpleToastMessage, ToastStyle } from '#/ui/toasts/toasts';
import { sendMemberVerificationEmail } from './rewardCalls';

/** Rewards are for those whose e-mail address is known to be theirs. */
export function EmailConfirmation() {
  const email = useAuthContext(({ atgProfile }) => atgProfile?.email);
  const { isBusy, run } = useBusy();
  const toast = useToast();

  async function send() {
    if (!(await sendMemberVerificationEmail())) {
      return showErrorToast('Error sending email. Please try again.', toast);
    }
    showSimpleToastMessage(`Your email confirmation was sent to ${email}`, toast, undefined, ToastStyle.Success);
  }

  return (
    <View style={styles.section} testID="checkoutScreen_confirmationSection">
      <Text style={styles.text} testID="checkoutScreen_confirmationEmailText">
        To redeem your Rewards, please confirm the email address associated with your Q&F account.
      </Text>
      <Button
        linkGreen
        onPress={() => run(send)}
        showSpinner={isBusy}
        size="small"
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
});
