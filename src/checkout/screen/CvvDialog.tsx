import { useEffect } from 'react';
import { useCartContext } from '#/cart/CartContext';
import { CvvTextField } from '#/payment/cards/CvvTextField';
import { Alert } from '#/ui/overlays/Alert';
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
        <CvvTextField
          cardType={cardType}
          formFieldId={CVV_FIELD}
          formId={CVV_FORM}
          onChange={(typed) => visit.setState({ cvv: typed })}
          onSubmit={onConfirm}
          testID="checkoutScreen_cvvField"
          value={cvv}
        />
      }
      isOpen={isAsked}
      onCancelCallback={() => visit.setState({ cvv: '', isCvvAsked: false })}
      onDismiss={() => {}}
      title="Verify Credit Card Security Code"
    />
  );
}
