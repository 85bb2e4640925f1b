import { type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { CONTENT_HORIZONTAL_PADDING, useResponsiveDimensions } from '#/ui/theme/metrics';
import { NewCardFields } from './NewCardFields';
import { type NewCardHost, useNewCard } from './useNewCard';

/** How the payment step sends the form. */
export type GuestCardHandle = {
  /** Whether the order is now paid by the card that stands in the form. */
  addNewCard(): Promise<boolean>;
};

type GuestAddCardFormProps = NewCardHost & {
  ref: Ref<GuestCardHandle>;
  /** Told whether everything has been filled in. */
  setCreditCardDetailsValid: (isValid: boolean) => void;
  /** Told while the card is being added. */
  setWorking?: (isWorking: boolean) => void;
};

/** The card of somebody who checks out without an account. The payment step has the button. */
export function GuestAddCardForm({ ref, setCreditCardDetailsValid, setWorking, ...host }: GuestAddCardFormProps) {
  const card = useNewCard(host);
  const { isInOrder } = card.form;
  const { width } = useResponsiveDimensions();

  useImperativeHandle(ref, () => ({
    addNewCard() {
      setWorking?.(true);
      // The form goes as soon as the order has its card.
      return card.add().finally(() => setWorking?.(false));
    },
  }));

  const tellValidity = useEffectEvent(setCreditCardDetailsValid);
  useEffect(() => tellValidity(isInOrder), [isInOrder]);

  return (
    <NewCardFields
      card={card}
      padding={CONTENT_HORIZONTAL_PADDING(width)}
      testID="checkoutScreen_paymentDetails_guest"
    />
  );
}
