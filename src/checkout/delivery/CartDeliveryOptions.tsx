/*
 * Draws the delivery step of checkout in one of three forms: only a heading while the step is
 * still to come, a form while it is open, and a summary with a way to edit once it is complete.
 * Progress comes from the visit, the options from the shop context, and the state of the speeds
 * from a hook of its own. Continue passes the saving of the pickup wishes to the visit, which
 * takes the customer on from this step. While something loads, the content is dimmed, can't be
 * touched and lies under a spinner.
 */
import { StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { canContinue, stepTitleOf } from '#/cart/delivery/parcels';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { LoadFailure } from '#/ui/screens/LoadFailure';
import { LoadingIndicator } from '#/ui/screens/LoadingIndicator';
import { testIdOf } from '#/ui/text/testId';
import { DoneHeading } from '../DoneHeading';
import { useShopContext } from '../ShopContext';
import { StepHeading } from '../StepHeading';
import { CheckoutStep, CheckoutStepState, numberOf } from '../steps';
import { useCheckoutVisit, useVisitState } from '../visit/checkoutVisit';
import { determineStep } from '../visit/progress';
import { ChangeDeliveryOptionList } from './ChangeDeliveryOptionList';
import { DeliveryOptionList } from './DeliveryOptionList';
import { loadSpeeds, useSpeedsInSight } from './speeds';
import { useDeliverySpeeds } from './useDeliverySpeeds';
import { usePickupWishes } from './usePickupWishes';

const { DELIVERY_OPTIONS } = CheckoutStep;
const { PENDING, COMPLETE } = CheckoutStepState;
/**
 * Prefix of the test ids below; the number and title carry different ids in the pending form than
 * in the open one.
 */
const TEST_ID = 'checkoutScreen_deliveryOptions';

/** The step of checkout in which the customer decides how fast everything travels, and who picks it up. */
export function CartDeliveryOptions() {
  const cart = useCartContext(({ cartData }) => cartData);
  const { data, status } = useShopContext(({ cartDeliveryOptions }) => cartDeliveryOptions);
  // Turns null into undefined, as the lists below take an optional prop that does not allow null.
  const options = data ?? undefined;
  const state = useVisitState(({ progress }) => determineStep(progress, DELIVERY_OPTIONS));
  const { open, goOnFrom } = useVisitState((visit) => visit);
  // The value 'coming' dims only a completed step. The notice for 'notLoaded' appears in the open
  // and the completed form, the one for 'notSet' in the completed form alone.
  const speeds = useSpeedsInSight();
  // Called for its effect, with no result used. Like the other hooks it stands above the early
  // return, so it also runs while the step is pending and the order of hooks stays the same when
  // the state changes.
  useDeliverySpeeds();
  const pickup = usePickupWishes();
  const { isBusy, run } = useBusy();
  // One title serves all three forms; it is also spoken in the edit label and built into some of
  // the test ids.
  const title = stepTitleOf(cart);

  // Returns before any failure, spinner or list, so problems with the speeds are not shown for a
  // step that has not been reached.
  if (state === PENDING) {
    return (
      <StepHeading
        numberTestID={`${TEST_ID}_stepNumber`}
        step={DELIVERY_OPTIONS}
        title={title}
        titleTestID={`${TEST_ID}_deliveryOptionsHeaderText`}
      />
    );
  }

  // From here on the step is either complete or open: whatever is not COMPLETE gets the form with
  // its button.
  const isDone = state === COMPLETE;
  // Who has opened the step can go on choosing meanwhile.
  const isLoading = status === 'loading' || (isDone && speeds === 'coming');
  // pickup.save is handed over and not called here, so goOnFrom decides when it runs. The whole
  // goes through run, whose isBusy puts the spinner on the button.
  const goOn = () => run(() => goOnFrom(DELIVERY_OPTIONS, pickup.save));

  return (
    <View>
      <View style={[styles.column, isLoading && styles.waiting]} pointerEvents={isLoading ? 'none' : 'auto'}>
        {isDone ? (
          <DoneHeading
            editLabel={`edit ${title}`}
            editTestID={`${TEST_ID}_editButton`}
            iconTestID={`${TEST_ID}_checkboxCircleIcon`}
            onEdit={() => open(DELIVERY_OPTIONS)}
            title={title}
            titleTestID={`${TEST_ID}_titleText_${testIdOf(title)}`}
          />
        ) : (
          <StepHeading
            numberTestID={`${TEST_ID}_stepNumber_${numberOf(DELIVERY_OPTIONS, cart)}`}
            step={DELIVERY_OPTIONS}
            title={title}
            titleTestID={`${TEST_ID}_titleText_${testIdOf(title)}`}
          />
        )}
        {speeds === 'notLoaded' && <SpeedsFailure title="The delivery options couldn't be loaded." />}
        {isDone && speeds === 'notSet' && <SpeedsFailure title="The delivery speed couldn't be set." />}
        {isDone ? (
          <DeliveryOptionList cart={cart} deliveryOptions={options} />
        ) : (
          <>
            <ChangeDeliveryOptionList cart={cart} deliveryOptions={options} pickup={pickup} />
            <Button
              center
              disabled={!canContinue(cart, options)}
              large
              onPress={goOn}
              showSpinner={isBusy}
              testID={`${TEST_ID}_continueButton`}
              variant="contained"
            >
              Continue
            </Button>
          </>
        )}
      </View>
      {isLoading && (
        <View pointerEvents="none" style={styles.spinner}>
          <LoadingIndicator isLoading />
        </View>
      )}
    </View>
  );
}

/** Without speeds, the customer could only wonder why they can't go on. */
function SpeedsFailure({ title }: { title: string }) {
  // Fetched here and not passed down, since the visit is needed only for the retry. Both notices
  // load the speeds anew, also the one that says a speed couldn't be set.
  const visit = useCheckoutVisit();
  return <LoadFailure isSection onRetry={() => loadSpeeds(visit)} title={title} />;
}

/**
 * The spinner is laid over the column and takes up no room, so the content does not jump when
 * loading starts or ends.
 */
const styles = StyleSheet.create({
  column: { gap: 16 },
  waiting: { opacity: 0.5 },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
