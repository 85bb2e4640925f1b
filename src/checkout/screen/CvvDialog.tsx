/*
 * Shows the field for the security code as long as the visit says that one is asked for. What is
 * typed goes into the visit and not into local state, so `onConfirm` needs no argument: whoever
 * handles it can read the code there. The code is emptied when the cart's selected card changes.
 */
import { useEffect } from 'react';
import { useCartContext } from '#/cart/CartContext';
import { CvvAlert } from '#/payment/cards/CvvAlert';
import { useCheckoutVisit, useVisitState } from '../visit/checkoutVisit';

/** Asks for the security code of the card that the order is charged to. */
export function CvvDialog({ onConfirm }: { onConfirm: () => void }) {
  const visit = useCheckoutVisit();
  // Being asked is any value but undefined, so cancelling closes the dialog by setting
  // `cvvAskedFor` back to undefined, and drops the typed code with it.
  const isAsked = useVisitState(({ cvvAskedFor }) => cvvAskedFor !== undefined);
  const cvv = useVisitState((state) => state.cvv);
  const cardType = useCartContext(({ cartData }) => cartData.selectedCard?.creditCardType);
  const cardNumber = useCartContext(({ cartData }) => cartData.selectedCard?.displayNumber);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another card has another code
  useEffect(() => visit.setState({ cvv: '' }), [visit, cardType, cardNumber]);

  return (
    <CvvAlert
      cardType={cardType}
      isOpen={isAsked}
      onCancel={() => visit.setState({ cvv: '', cvvAskedFor: undefined })}
      onChange={(typed) => visit.setState({ cvv: typed })}
      onConfirm={onConfirm}
      testID="checkoutScreen_cvvField"
      value={cvv}
    />
  );
}
