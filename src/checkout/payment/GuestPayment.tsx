import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { EnterDiscounts } from '#/cart/discounts/EnterDiscounts';
import { areChangesMade } from '#/cart/operations/changeOrder';
import type { SelectedCartCard } from '#/cart/order/cartData';
import { guestDelay } from '#/core/randomDelay';
import { AddCardModal } from '#/payment/cards/AddCardModal';
import { CreditCardBox } from '#/payment/cards/CreditCardBox';
import { tileCardOf } from '#/payment/cards/cardOfOrder';
import { EmailOptIn } from '#/payment/cards/EmailOptIn';
import { GuestAddCardForm, type GuestCardHandle } from '#/payment/cards/GuestAddCardForm';
import { useBusy } from '#/ui/buttons/useBusy';
import { CheckoutStep } from '../steps';
import { useCheckoutVisit, useVisitState } from '../visit/checkoutVisit';
import { ContinueButton } from './ContinueButton';
import { isCovered } from './payment';
import { useHasPickup } from './useHasPickup';

/** How somebody without an account pays, and where they hear of their order. */
export function GuestPayment({ card: present }: { card?: SelectedCartCard }) {
  const visit = useCheckoutVisit();
  const { address, isOptedIn, goOnFrom } = useVisitState((state) => state);
  const isFree = useCartContext(isCovered);
  const hasPickup = useHasPickup();
  const form = useRef<GuestCardHandle>(null);
  const [hasEmail, setHasEmail] = useState(false);
  const [isCardComplete, setIsCardComplete] = useState(false);
  const [isReplacing, setIsReplacing] = useState(false);
  const { isBusy, run } = useBusy();
  /** The form holds another card than the order: the guest may have typed on while the last one was being added. */
  const [holdsOther, setHoldsOther] = useState(false);
  const card = holdsOther ? undefined : present;
  const needsCard = !card && !isFree;
  // Guests have no usual card.
  const cardHost = { hasBopisItem: hasPickup, selectedShippingAddress: address, updateCardDefault: () => {} };

  async function save() {
    if (needsCard) {
      // As long as nobody knows, the form stays.
      setHoldsOther(true);
      const isAdded = await form.current?.addNewCard();
      setHoldsOther(!isAdded);
      if (!isAdded) return false;
    }
    // Another card may still be on its way to the order.
    await areChangesMade();
    await Promise.all([useCartContext.getState().refreshCartWithNewPrice(), guestDelay()]);
    return true;
  }
  const goOn = () => run(() => goOnFrom(CheckoutStep.PAYMENT, save));

  return (
    <View style={styles.column}>
      {card && (
        <>
          <CreditCardBox
            card={tileCardOf(card)}
            editAction={() => setIsReplacing(true)}
            fullWidth
            guestMode
            index={0}
            selectAction={() => {}}
            selectedIndex={0}
            totalCreditCards={1}
          />
          <AddCardModal
            {...cardHost}
            addModal={isReplacing}
            nameOnCard={card.nameOnCard}
            toggleAddModal={() => setIsReplacing(!isReplacing)}
          />
        </>
      )}
      {!card && (
        // A gift card that pays for everything may be taken back: what was typed is still there then.
        <View style={isFree && styles.away}>
          <GuestAddCardForm {...cardHost} ref={form} setCreditCardDetailsValid={setIsCardComplete} />
        </View>
      )}
      <EmailOptIn
        isOptedIn={isOptedIn}
        onToggle={() => visit.setState({ isOptedIn: !isOptedIn })}
        setCanContinue={setHasEmail}
      />
      <EnterDiscounts giftCardVisible isFromCheckout otherDiscountsVisible />
      <ContinueButton disabled={!hasEmail || (needsCard && !isCardComplete)} onPress={goOn} showSpinner={isBusy} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 20 }, away: { display: 'none' } });
