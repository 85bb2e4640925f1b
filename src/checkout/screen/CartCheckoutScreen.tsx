/*
 * Creates one checkout visit for as long as the screen is mounted and hands it to everything below
 * through a provider. Beside the visible steps runs a component that draws nothing: it writes into
 * the visit whether the screen is in front, renews the order when the customer returns, and leaves
 * the checkout once the order has lost its items. Both sides share the visit, so neither has to
 * pass anything to the other.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useCartContext } from '#/cart/CartContext';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { crashReporter } from '#/platform/crashReporter';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { useUpToDate } from '#/ui/screens/useUpToDate';
import { useOrderAddress } from '../address/useOrderAddress';
import { renewOrder } from '../delivery/speeds';
import { useOrderAttempt } from '../order/attempt';
import { leaveGoneOrder } from '../order/showHeldOrder';
import { CheckoutVisitProvider, createCheckoutVisit, useCheckoutVisit } from '../visit/checkoutVisit';
import { CheckoutSteps } from './CheckoutSteps';

declare module '#/navigation/routes' {
  interface RouteParams {
    [Routes.CART__CHECKOUT]: { orderId?: string; shouldGotoThirdStep?: boolean };
  }
}

/** Where the customer says where the order goes, how fast, and who pays; and then places it. */
export function CartCheckoutScreen() {
  const { shouldGotoThirdStep = false } = useParams(Routes.CART__CHECKOUT);
  // The initializer runs on the first render alone, so redraws keep the same visit. It reads the
  // cart once, without subscribing: a later change of `bopisOnlyOrder` doesn't create another
  // visit.
  const [visit] = useState(() => createCheckoutVisit(useCartContext.getState().cartData.bopisOnlyOrder));

  useEffect(() => {
    crashReporter.event('Cart_VIEWED');
  }, []);

  return (
    <CheckoutVisitProvider value={visit}>
      <Upkeep shouldGotoThirdStep={shouldGotoThirdStep} />
      <ScreenContainer>
        <CheckoutSteps />
      </ScreenContainer>
    </CheckoutVisitProvider>
  );
}

/** Apart from the steps, so that it redraws none of them. */
function Upkeep({ shouldGotoThirdStep }: { shouldGotoThirdStep: boolean }) {
  const visit = useCheckoutVisit();
  const isFocused = useIsFocused();
  // An empty cart with the id "0" doesn't count as gone; without that exception it would send the
  // customer away too.
  const isOrderGone = useCartContext(({ cartData }) => cartData.id !== '0' && cartData.items.length === 0);
  useOrderAddress(visit, shouldGotoThirdStep);
  useUpToDate((isReturn) => {
    // An order that has been sent tells itself what has become of it.
    if (isReturn && useOrderAttempt.getState().stage !== 'sent') renewOrder(visit);
  });

  useEffect(() => {
    visit.setState({ isInFront: isFocused });
    // This runs before each change of focus as well as on unmounting, so a visit whose screen is
    // gone isn't left marked as in front.
    return () => visit.setState({ isInFront: false });
  }, [visit, isFocused]);

  useEffect(() => {
    // An order that is emptied while another screen is in front is left only when this one has the
    // focus again.
    if (isFocused && isOrderGone) leaveGoneOrder(visit);
  }, [visit, isFocused, isOrderGone]);

  return null;
}
