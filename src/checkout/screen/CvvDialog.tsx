import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { doesMatchAmericanExpressCard } from '#/payment/processor/cardTypes';
import { TextField } from '#/ui/fields/TextField';
import { Alert } from '#/ui/overlays/Alert';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { CVV_FIELD, CVV_FORM } from '../order/placeOrder';
import { useCheckoutVisit, useVisitState } from '../visit/checkoutVisit';

/** Asks for the security code of the card that the order is charged to. Only its own buttons close it. */
export function CvvDialog({ onConfirm }: { onConfirm: () => void }) {
  const visit = useCheckoutVisit();
  const isAsked = useVisitState(({ isCvvAsked }) => isCvvAsked);
  const cvv = useVisitState((state) => state.cvv);
  const cardType = useCartContext(({ cartData }) => cartData.selectedCard?.creditCardType);
  const cardNumber = useCartContext(({ cartData }) => cartData.selectedCard?.displayNumber);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another card has another code
  useEffect(() => visit.setState({ cvv: '' }), [visit, cardType, cardNumber]);

  return (
    <Alert
      buttons={[{ title: 'CONFIRM & CONTINUE', onPress: onConfirm, withoutDismiss: true }]}
      cancelText="Cancel"
      customBody={
        <View style={styles.body}>
          <Text style={styles.text}>For security purposes, please verify your CVV.</Text>
          <TextField
            autoCapitalize="none"
            autoComplete="cc-csc"
            autoCorrect={false}
            autoFocus
            formFieldId={CVV_FIELD}
            formId={CVV_FORM}
            keyboardType="number-pad"
            label="CVV*"
            maxLength={doesMatchAmericanExpressCard(cardType) ? 4 : 3}
            onChange={(text) => visit.setState({ cvv: text.replace(/\D/g, '') })}
            onSubmitEditing={onConfirm}
            testID="checkoutScreen_cvvField"
            value={cvv}
          />
        </View>
      }
      isOpen={isAsked}
      onCancelCallback={() => visit.setState({ cvv: '', isCvvAsked: false })}
      onDismiss={() => {}}
      title="Verify Credit Card Security Code"
    />
  );
}

const styles = StyleSheet.create({
  body: { gap: 16, paddingBottom: 8 },
  text: { ...theme.typography.body2, lineHeight: 20, color: theme.palette.grey2 },
});
