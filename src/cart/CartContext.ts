import { useEffect } from 'react';
import { onCustomerLeaving } from '#/core/customer';
import { createHolder } from '#/core/holders/createHolder';
import { notLoaded } from '#/core/load';
import { useLongAbsences } from '#/core/longAbsences';
import { storeBackDoor } from '#/core/store/backDoor';
import { useCustomer } from '#/customer/customer';
import { clearCheckoutStateFromLocalStorage } from './calls/lastCheckoutReply';
import { setCartItemCountAction } from './cartActionTypes';
import type { CartContextValue } from './cartContextValue';
import { addressOperations, initialAddressState } from './operations/address';
import { checkoutOperations } from './operations/checkout';
import { deliveryOperations } from './operations/delivery';
import { giftOperations } from './operations/gifts';
import { loadingOperations } from './operations/loading';
import { quantityOperations } from './operations/quantity';
import { removalOperations } from './operations/removal';
import { outdateOrder } from './operations/showOrder';
import { initialCartState } from './order/cartData';
import { parseCartFromResponse } from './order/parseCart';
import { useUpsell } from './screen/upsell';

declare module '#/core/holders/createHolder' {
  interface Holders {
    cart: CartContextValue;
  }
}

export const { Provider: CartContextProvider, useHolder: useCartContext } = createHolder(
  'cart',
  (setState, getState) => {
    const store = { setState, getState };
    return {
      cartData: initialCartState(),
      cartLoad: notLoaded,
      summaryLoad: notLoaded,
      cartWarningMessage: '',
      setCartData: (cartData) => setState({ cartData }),
      clearCartData() {
        outdateOrder();
        setState({ cartData: initialCartState() });
      },
      updateCartCount: (itemCount) => setState(({ cartData }) => ({ cartData: { ...cartData, itemCount } })),
      setCartWarningMessage: (cartWarningMessage) => setState({ cartWarningMessage }),
      parseCartFromResponse,
      ...loadingOperations(store),
      ...quantityOperations(store),
      ...removalOperations(store),
      ...deliveryOperations(store),
      ...giftOperations(store),
      ...checkoutOperations(store),
      ...initialAddressState,
      ...addressOperations(store),
    };
  },
  { useEffects: useCartEffects },
);

// What the customer was about to order stays on the phone for them alone.
onCustomerLeaving(clearCheckoutStateFromLocalStorage);

function useCartEffects() {
  const isAuthenticated = useCustomer((session) => session.isAuthenticated);
  const userId = useCustomer((session) => session.atgProfile?.atgUserId);

  // The central store knows the number, too.
  const itemCount = useCartContext(({ cartData }) => cartData.itemCount);
  useEffect(() => {
    storeBackDoor.dispatch(setCartItemCountAction(itemCount));
  }, [itemCount]);

  // A guest's cart joins that of the customer who signs in, and the sign-in tells what has come of it.
  const session = useCustomer(({ userLoginSession }) => userLoginSession);
  useEffect(() => {
    if (session?.cartWarningMessage) useCartContext.getState().setCartWarningMessage(session.cartWarningMessage);
  }, [session]);

  // Every session has an order of its own. After a long absence it may hold what its customer has chosen elsewhere.
  const absences = useLongAbsences();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them may bring another cart
  useEffect(() => {
    if (isAuthenticated) loadAhead();
  }, [isAuthenticated, absences]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: where a guest's order goes says nothing about the customer's
  useEffect(() => useCartContext.getState().clearAddress(), [userId]);
}

/** The cart then opens with all that is in it, and with what is recommended there. */
async function loadAhead() {
  const isLoaded = await useCartContext.getState().refreshCart({ isQuiet: true, awaitedBy: 'nobody' });
  if (isLoaded) useUpsell.getState().getRecommendation();
}
