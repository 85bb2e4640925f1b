/*
 * Shows the payment step in one of three shapes: a bare heading while it is pending, a form while
 * it is edited, and a summary with an edit button once it is done. The visit's progress decides
 * which, and the cart tells whether anything is left to pay. Signed-in customers choose among
 * saved cards, guests get a form of their own, and problems with the order's card are told below
 * either.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { useCustomer } from '#/customer/customer';
import { ProblemAlert } from '#/payment/cards/ProblemAlert';
import { FormError } from '#/ui/fields/FormError';
import { DoneHeading } from '../DoneHeading';
import { StepHeading } from '../StepHeading';
import { CheckoutStep, CheckoutStepState } from '../steps';
import { useVisitState } from '../visit/checkoutVisit';
import { determineStep } from '../visit/progress';
import { GuestPayment } from './GuestPayment';
import { PaymentSummary } from './PaymentSummary';
import { isBillingMissing, isCovered, isUnpaid } from './payment';
import { SavedCards } from './SavedCards';
import { useGuestCard } from './useGuestCard';
import { useOrderCard } from './useOrderCard';

const { PENDING, EDIT } = CheckoutStepState;
const TEST_ID = 'checkoutScreen_paymentDetails';

/** The step of checkout in which the customer says how they pay. */
export function PaymentDetails() {
  // A profile that is absent or has no id counts as a guest, which decides both the card shown and
  // the form offered.
  const isSignedIn = useCustomer(({ atgProfile }) => Boolean(atgProfile?.atgUserId));
  const state = useVisitState(({ progress }) => determineStep(progress, CheckoutStep.PAYMENT));
  const { open, settle } = useVisitState((visit) => visit);
  const isFree = useCartContext(isCovered);
  const customerCard = useCartContext(({ cartData }) => cartData.selectedCard);
  const guestCard = useGuestCard();
  // Held here and not in SavedCards, so that its problem can still be told after editing ends and
  // the list of cards is gone.
  const orderCard = useOrderCard();
  const card = isSignedIn ? customerCard : guestCard;
  const isEditing = state === EDIT;
  // A gift card that paid for everything may be taken back later.
  const lacksCard = useCartContext(isEditing ? isBillingMissing : isUnpaid);

  // Where there is nothing left to pay, there is nothing to ask, unless the customer is at it.
  useEffect(() => {
    // This holds for a pending step as well, since the effect is set up before the early return
    // below. During editing it must wait: a gift card that brings the rest to nothing would
    // otherwise close the step under the customer's hands.
    if (isFree && !isEditing) settle(CheckoutStep.PAYMENT);
  }, [isFree, isEditing, settle]);

  // Hooks have to run in the same order on each render, so this return must stay below all of
  // them.
  if (state === PENDING) {
    return (
      <StepHeading
        numberTestID={`${TEST_ID}_stepNumberText`}
        step={CheckoutStep.PAYMENT}
        title="Payment Details"
        titleTestID={`${TEST_ID}_paymentDetailsText`}
      />
    );
  }

  return (
    <View style={styles.column}>
      {isEditing ? (
        <StepHeading
          numberTestID={`${TEST_ID}_stepNumberCircleText`}
          step={CheckoutStep.PAYMENT}
          title="Payment Details"
          titleTestID={`${TEST_ID}_paymentDetailsHeaderText`}
        />
      ) : (
        <DoneHeading
          editLabel="edit payment details"
          editTestID={`${TEST_ID}_editButton`}
          iconTestID={`${TEST_ID}_completedStepCircle`}
          onEdit={() => open(CheckoutStep.PAYMENT)}
          title="Payment Details"
          titleTestID={`${TEST_ID}_paymentDetailsHeaderText`}
        />
      )}
      <FormError testID={`${TEST_ID}_updateBillingInfoText`}>
        {lacksCard ? 'Please update your Billing Information.' : undefined}
      </FormError>
      <PaymentSummary card={isEditing ? undefined : card} />
      {isEditing && (isSignedIn ? <SavedCards orderCard={orderCard} /> : <GuestPayment card={guestCard} />)}
      <ProblemAlert
        onDismiss={orderCard.dismissProblem}
        problem={orderCard.problem}
        title="Something went wrong with the order"
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 16 } });
