import { useEffect, useState } from 'react';
import { useCartContext } from '#/cart/CartContext';
import { Routes } from '#/navigation/routes';
import { useParams } from '#/navigation/useParams';
import { crashReporter } from '#/platform/crashReporter';
import { ScreenContainer } from '#/ui/screens/ScreenContainer';
import { readAddressBack } from '../address/orderAddress';
import { useOrderAddress } from '../address/useOrderAddress';
import { CartCheckoutContext } from '../CartCheckoutContext';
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
  const [visit] = useState(() => createCheckoutVisit(useCartContext.getState().cartData.bopisOnlyOrder));

  useEffect(() => {
    crashReporter.event('Cart_VIEWED');
    visit.setState({ isOpen: true });
    return () => visit.setState({ isOpen: false });
  }, [visit]);

  return (
    <CheckoutVisitProvider value={visit}>
      <CartCheckoutContext value={{ getCurrentShippingInfo: () => readAddressBack(visit, shouldGotoThirdStep) }}>
        <AddressUpkeep shouldGotoThirdStep={shouldGotoThirdStep} />
        <ScreenContainer>
          <CheckoutSteps />
        </ScreenContainer>
      </CartCheckoutContext>
    </CheckoutVisitProvider>
  );
}

/** Apart from the steps, so that it redraws none of them. */
function AddressUpkeep({ shouldGotoThirdStep }: { shouldGotoThirdStep: boolean }) {
  useOrderAddress(useCheckoutVisit(), shouldGotoThirdStep);
  return null;
}
