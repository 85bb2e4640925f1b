/*
 * Draws the button that ends the payment step, while the caller decides when it is disabled, when
 * it spins and what a press does.
 */
import { View } from 'react-native';
import { Button } from '#/ui/buttons/Button';

type ContinueButtonProps = { disabled: boolean; onPress: () => void; showSpinner: boolean };

/** Completes the payment step. */
export const ContinueButton = (props: ContinueButtonProps) => (
  <View testID="checkoutScreen_paymentDetails_continueButtonSection">
    <Button center large testID="checkoutScreen_paymentDetails_continueButton" variant="contained" {...props}>
      Continue
    </Button>
  </View>
);
