/*
 * Shows the total and takes the order from the press of the button to the point where it is
 * placed. A press passes several checks in turn: billing address, payment and a guest's e-mail,
 * the order as seen on screen, and the verification of the customer; each of them can end it. The
 * card check is prepared earlier, as soon as the button can be pressed and again when the total
 * changes. Refusals and errors come back through the visit and are shown as a toast or an alert.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useVerification } from '#/auth/account/useVerification';
import { useCartContext } from '#/cart/CartContext';
import { lacksSpeed } from '#/cart/delivery/parcels';
import { useIsPriceOpen } from '#/cart/order/openPrice';
import { PriceFailure, useKnownPrice } from '#/cart/summary/PriceFailure';
import { UNKNOWN } from '#/cart/summary/receipt';
import { nodeConfig } from '#/core/config/remoteConfig';
import { currencyFormatted } from '#/core/text/currency';
import { useCustomer } from '#/customer/customer';
import { accountEmailSelector } from '#/customer/selectors';
import { ProblemAlert } from '#/payment/cards/ProblemAlert';
import { timeAway } from '#/platform/appState';
import { Button } from '#/ui/buttons/Button';
import { useBusy } from '#/ui/buttons/useBusy';
import { Text } from '#/ui/text/Text';
import { theme } from '#/ui/theme/theme';
import { useToast } from '#/ui/toasts/ToastHost';
import { showFailedToCompleteOrderToast, showGuestCheckoutErrorToast } from '#/ui/toasts/toasts';
import { useSpeedsInSight } from '../delivery/speeds';
import { useOrderAttempt } from '../order/attempt';
import { prepareCvvCheck } from '../order/cvvCheck';
import { titleOf } from '../order/orderProblem';
import { orderOnScreen } from '../order/orderViews';
import { confirmCvv, placeOrder } from '../order/placeOrder';
import { isBillingMissing, isUnpaid } from '../payment/payment';
import { useShopContext } from '../ShopContext';
import { CheckoutStep } from '../steps';
import { useCheckoutVisit, useVisitState } from '../visit/checkoutVisit';
import { CvvDialog } from './CvvDialog';

/** From this sum on, a good score alone doesn't let an order through. */
const HIGH_TOTAL = 500;

/** A guest whose card the bank has refused that often may be trying stolen ones. */
const MOST_REFUSALS = 3;

type PlaceOrderBarProps = {
  isReviewed: boolean;
  /** Leads to the step that is still to be completed. */
  onPaymentIncomplete: () => void;
};

/** What the order costs, and the button that places it. */
export function PlaceOrderBar({ isReviewed, onPaymentIncomplete }: PlaceOrderBarProps) {
  const visit = useCheckoutVisit();
  const orderError = useVisitState((state) => state.orderError);
  const refusals = useVisitState((state) => state.refusals);
  // Undefined means that no total is known, which disables the button. A total of 0 is a known
  // one: it is shown as a sum and can be ordered.
  const total = useKnownPrice()?.total;
  const isGuest = useCustomer(({ atgProfile }) => !atgProfile);
  // Any stage but null counts, so the spinner can go on after the press itself has finished.
  const isRunning = useOrderAttempt(({ stage }) => stage !== null);
  const isPriceComing = useIsPriceComing();
  const speeds = useSpeedsInSight();
  const verification = useVerification();
  const { isBusy, run } = useBusy();
  const toast = useToast();
  const { bottom } = useSafeAreaInsets();

  // Without a configured number the third refusal blocks: 2 >= 3 is false, 3 >= 3 is true. A
  // configured 0 is kept by `??` and would block each guest from the start. Customers with a
  // profile are not blocked here.
  const isBlocked = isGuest && refusals >= (nodeConfig().guestCheckoutFailureAttempts ?? MOST_REFUSALS);

  // An effect event sees the latest `isBlocked` without being a dependency. As a dependency, it
  // would bring up another toast when a customer signs in or out, though no card was refused.
  const tellRefusal = useEffectEvent(() => {
    if (isBlocked) showGuestCheckoutErrorToast(toast);
    else showFailedToCompleteOrderToast(toast);
  });
  useEffect(() => {
    // The effect also runs on mounting, when there may be nothing to tell; hence the check for 0.
    if (refusals > 0) tellRefusal();
  }, [refusals]);

  // Nobody orders before they can see how fast it travels.
  const canPress = isReviewed && !isBlocked && !isPriceComing && total !== undefined && speeds === 'seen';
  // Reads the order at the time of the call. When there is none on screen, nothing is prepared,
  // and the press below stops at the same question.
  const prepare = useEffectEvent(() => {
    const order = orderOnScreen(visit);
    if (order) prepareCvvCheck(order);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another total may ask for another proof
  useEffect(() => {
    if (canPress) prepare();
  }, [canPress, total]);

  const press = () =>
    run(async () => {
      // Both are read before the first wait, so they belong to the moment of the press. Read after
      // the verification, they could no longer tell what happened during it.
      const [pressedAt, awayBefore] = [Date.now(), timeAway()];
      // Read from the store and not from the last render, so the checks judge the cart as it is at
      // the press.
      const cart = useCartContext.getState();
      if (isBillingMissing(cart)) return onPaymentIncomplete();
      // A guest has no account to take an address from, so a missing or empty e-mail stops the
      // order just as a missing payment does. Here the payment step is opened before scrolling to
      // it; for a missing billing address the bar only scrolls.
      if (isUnpaid(cart) || (isGuest && !accountEmailSelector())) {
        // Gift cards had paid for everything, so nobody has asked for a card or where the confirmation goes.
        visit.getState().open(CheckoutStep.PAYMENT);
        return onPaymentIncomplete();
      }
      // What the customer agrees to is settled before the verification, which may take a while.
      // The same value goes on to `placeOrder`, and it isn't fetched again afterwards.
      const agreed = orderOnScreen(visit);
      if (!agreed) return;
      // The limit itself is included: 499.99 passes without the extra demand, 500 doesn't.
      const alwaysWantsCode = cart.cartData.priceInfo.total >= HIGH_TOTAL;
      // Anything but a successful verification ends the press here, before an order has been
      // started.
      if (!(await verification.verify({ trustsRecentCode: true, alwaysWantsCode }))) return;
      // Who has entered a one-time code meanwhile has said it once more.
      const hasSaidItAgain = (useCustomer.getState().askForTfaDate ?? 0) > pressedAt;
      // A code entered after the press replaces the earlier reading of `timeAway` with a new one:
      // pressed at 1000 and dated 1500, it counts; dated 900, it doesn't. A missing date is taken
      // as 0 and so doesn't count either.
      await placeOrder(visit, agreed, hasSaidItAgain ? timeAway() : awayBefore);
    });

  return (
    <View style={[styles.bar, { paddingBottom: 12 + bottom }]} testID="checkoutScreen_placeOrderButtonSection">
      <PriceFailure />
      <View style={styles.row}>
        <View style={[styles.total, isPriceComing && styles.coming]}>
          <Text style={styles.label} testID="checkoutScreen_orderTotalText">
            Total:
          </Text>
          <Text style={styles.sum} testID="checkoutScreen_orderTotal">
            {total === undefined ? UNKNOWN : `$${currencyFormatted(total)}`}
          </Text>
        </View>
        <View style={styles.button}>
          <Button
            disabled={!canPress}
            large
            onPress={press}
            // Whoever has opened a step knows that nothing is being ordered.
            showSpinner={isReviewed && (isBusy || isRunning)}
            testID="checkoutScreen_placeOrderButton"
            variant="contained"
          >
            Place order
          </Button>
        </View>
      </View>
      <CvvDialog onConfirm={() => confirmCvv(visit)} />
      <ProblemAlert
        onDismiss={() => visit.setState({ orderError: '' })}
        problem={orderError}
        title={titleOf(orderError)}
      />
      {verification.sheet}
    </View>
  );
}

/** Nobody orders at a price that is still being worked out. */
function useIsPriceComing() {
  const isOpen = useIsPriceOpen();
  const lacksSomeSpeed = useCartContext(({ cartData }) => lacksSpeed(cartData));
  const areSpeedsLoading = useShopContext(({ cartDeliveryOptions }) => cartDeliveryOptions.status === 'loading');
  // A missing speed holds the order up only while the speeds are loading. Once loading has ended,
  // even without success, the price is no longer called coming; the button then still depends on
  // `speeds` being "seen".
  return isOpen || (lacksSomeSpeed && areSpeedsLoading);
}

const { palette, typography } = theme;

/**
 * The sum uses digits of equal width, so it doesn't jitter when the total changes, and it is
 * dimmed while a new price is coming.
 */
const styles = StyleSheet.create({
  bar: {
    gap: 8,
    paddingTop: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: palette.disabledGrey,
    backgroundColor: palette.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  total: { minWidth: 88 },
  coming: { opacity: 0.5 },
  label: { ...typography.body2, color: palette.grey3 },
  sum: { ...typography.title, fontSize: 20, color: palette.grey1, fontVariant: ['tabular-nums'] },
  button: { flex: 1 },
});
