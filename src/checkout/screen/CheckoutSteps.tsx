/*
 * Lays out the checkout in one scrolling column, from the address to the summary, with the bar
 * that places the order fixed beneath it. Whether the review step is complete is worked out from
 * the visit's progress; it decides if discounts, rewards and summary are shown, and the bar is
 * told as well. The payment and review parts report where they begin, and the scrolling uses those
 * places when payment turns out incomplete or the last step has just been completed. The bar
 * stands outside UntilSent, so it isn't dimmed or shut off with the rest.
 */
import { useRef } from 'react';
import { type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { useCartContext } from '#/cart/CartContext';
import { EnterDiscounts } from '#/cart/discounts/EnterDiscounts';
import { OrderSummary } from '#/cart/summary/OrderSummary';
import { useCustomer } from '#/customer/customer';
import { ScrollContainer } from '#/ui/screens/ScrollContainer';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { CartShippingAddress } from '../address/CartShippingAddress';
import { CartDeliveryOptions } from '../delivery/CartDeliveryOptions';
import { PaymentDetails } from '../payment/PaymentDetails';
import { ReviewSubmit } from '../review/ReviewSubmit';
import { StepArea } from '../StepArea';
import { CheckoutStep, CheckoutStepState } from '../steps';
import { useCheckoutVisit, useVisitState } from '../visit/checkoutVisit';
import { determineStep } from '../visit/progress';
import { GuestTerms } from './GuestTerms';
import { PlaceOrderBar } from './PlaceOrderBar';
import { RewardsOffer } from './RewardsOffer';
import { UntilSent } from './UntilSent';
import { UserEmailOptIn } from './UserEmailOptIn';

/** Everything from the address to the button that places the order. */
export function CheckoutSteps() {
  const visit = useCheckoutVisit();
  const isGuest = useCustomer(({ atgProfile }) => !atgProfile);
  // An order that is picked up entirely has no address step, so the parts below it start higher
  // up. That is one reason why their places are measured and not fixed.
  const isPickupOnly = useCartContext(({ cartData }) => cartData.bopisOnlyOrder);
  const isReviewed = useVisitState(
    ({ progress }) => determineStep(progress, CheckoutStep.REVIEW) === CheckoutStepState.COMPLETE,
  );
  const joinsRewards = useVisitState((state) => state.joinsRewards);
  const scrollView = useRef<ScrollViewInstance>(null);
  // A ref, because the places are read at the moment of scrolling and a new measurement needs no
  // redraw. Until the first layout both are 0, which is the top.
  const places = useRef({ payment: 0, review: 0 });
  const scrollTo = (place: 'payment' | 'review') =>
    scrollView.current?.scrollTo({ y: places.current[place], animated: true });

  return (
    <>
      <UntilSent>
        <ScrollContainer
          contentContainerStyle={styles.content}
          scrollRef={(view) => {
            // Filled by a callback, and emptied by it too if it is called with null; hence the
            // `?.` where the view is scrolled.
            scrollView.current = view;
          }}
        >
          <Text accessibilityRole="header" style={styles.title} testID="checkoutScreen_checkoutHeader">
            Checkout
          </Text>
          {!isPickupOnly && (
            <StepArea step={CheckoutStep.SHIPPING_ADDRESS}>
              <CartShippingAddress />
              <Divider />
            </StepArea>
          )}
          <StepArea step={CheckoutStep.DELIVERY_OPTIONS}>
            <CartDeliveryOptions />
          </StepArea>
          <Divider />
          <View
            onLayout={({ nativeEvent }) => {
              // This `y` counts from the parent, so it fits as a scroll offset only while the View
              // lies directly in the scrolled content. Wrapped in one more View, it would count
              // from that wrapper.
              places.current.payment = nativeEvent.layout.y;
            }}
          >
            <StepArea step={CheckoutStep.PAYMENT}>
              <PaymentDetails />
            </StepArea>
          </View>
          <Divider />
          <View
            onLayout={({ nativeEvent }) => {
              // Recorded before the early return below, so that the place is right whenever it is
              // needed and the scroll underneath already uses the new one.
              places.current.review = nativeEvent.layout.y;
              // Who has just completed the last step sees at once what comes of it.
              if (!isReviewed || !visit.getState().hasGoneOn) return;
              // Taken back before scrolling, since layout is reported again whenever the part
              // moves or changes size. Left set, it would pull the customer back here each time.
              visit.setState({ hasGoneOn: false });
              scrollTo('review');
            }}
          >
            <ReviewSubmit />
          </View>
          {isReviewed && <Divider />}
          <UserEmailOptIn />
          {isReviewed && (
            <>
              <EnterDiscounts giftCardVisible isCheckoutPage isJoinReward={joinsRewards} otherDiscountsVisible />
              <RewardsOffer />
              <OrderSummary />
            </>
          )}
          {isGuest && <GuestTerms />}
        </ScrollContainer>
      </UntilSent>
      <PlaceOrderBar isReviewed={isReviewed} onPaymentIncomplete={() => scrollTo('payment')} />
    </>
  );
}

/**
 * It may stand below the component that uses it, as may the styles: they are read when something
 * is drawn, after the whole module has run.
 */
const Divider = () => <View style={styles.divider} />;

const { palette, spacing, typography } = theme;

const styles = StyleSheet.create({
  content: { gap: spacing(3), paddingTop: spacing(2), paddingBottom: spacing(4) },
  title: { ...typography.heading2, color: palette.grey1 },
  divider: { height: 1, backgroundColor: palette.lightDisabledGrey },
});
