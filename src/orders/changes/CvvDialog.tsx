import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { doesMatchAmericanExpressCard } from '#/payment/processor/cardTypes';
import { TextField } from '#/ui/fields/TextField';
import { Alert } from '#/ui/overlays/Alert';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';

type CvvDialogProps = { cardType?: string; onConfirm: (cvv: string) => void; onCancel: () => void };

/** Asks for the security code of a placed order's card. Only its own buttons close it. */
export function CvvDialog({ cardType, onConfirm, onCancel }: CvvDialogProps) {
  const [cvv, setCvv] = useState('');
  const confirm = () => {
    if (cvv) onConfirm(cvv);
  };
  return (
    <Alert
      buttons={[{ title: 'CONFIRM & CONTINUE', onPress: confirm, withoutDismiss: true }]}
      cancelText="Cancel"
      customBody={
        <View style={styles.body}>
          <Text style={styles.text}>For security purposes, please verify your CVV.</Text>
          <TextField
            autoCapitalize="none"
            autoComplete="cc-csc"
            autoCorrect={false}
            autoFocus
            keyboardType="number-pad"
            label="CVV*"
            maxLength={doesMatchAmericanExpressCard(cardType) ? 4 : 3}
            onChange={(text) => setCvv(text.replace(/\D/g, ''))}
            onSubmitEditing={confirm}
            testID="orderDetails_cvvField"
            value={cvv}
          />
        </View>
      }
      isOpen
      onCancelCallback={onCancel}
      onDismiss={() => {}}
      title="Verify Credit Card Security Code"
    />
  );
}

const styles = StyleSheet.create({
  body: { gap: 16, paddingBottom: 8 },
  text: { ...theme.typography.body2, lineHeight: 20, color: theme.palette.grey2 },
});
