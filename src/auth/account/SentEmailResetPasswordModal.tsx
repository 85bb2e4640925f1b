/*
 * Tells the customer that the e-mail for a new password has been sent, naming the address. It
 * keeps no state: the owner opens it with `isOpen` and has to close it when `onDissmiss` is
 * called.
 */
import { StyleSheet, View } from 'react-native';
import { Alert } from '#/ui/overlays/Alert';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type SentEmailResetPasswordModalProps = {
  isOpen: boolean;
  /** Where the e-mail has gone. */
  email: string;
  /**
   * Called by the DONE button. The alert's own `onDismiss` gets an empty function and the cancel
   * button is hidden, so other ways of dismissing the alert don't reach the owner.
   */
  onDissmiss: () => void;
};

/** Sends the customer to their mailbox. Only its button closes it. */
export function SentEmailResetPasswordModal({ isOpen, email, onDissmiss }: SentEmailResetPasswordModalProps) {
  return (
    <Alert
      buttons={[{ title: 'DONE', onPress: onDissmiss }]}
      customBody={
        <View style={styles.body}>
          <Text style={styles.text} testID="passwordChangeForm_checkYourEmailModal_instructionsText">
            An email with instructions for resetting your password has been sent to {email}.
          </Text>
          <Text style={styles.text} testID="passwordChangeForm_checkYourEmailModal_descriptionText">
            If you don't receive this email, please check your junk email folder or contact Customer Service for
            assistance.
          </Text>
        </View>
      }
      isOpen={isOpen}
      onDismiss={() => {}}
      showCancel={false}
      title="Check Your Email!"
    />
  );
}

const styles = StyleSheet.create({
  body: { gap: 12 },
  text: { ...theme.typography.body2, lineHeight: 20, color: theme.palette.grey2, textAlign: 'center' },
});
