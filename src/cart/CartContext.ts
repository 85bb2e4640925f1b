import { useEffect } from 'react';
import { addressOperations, initialAddressState } from '#/addresses/addressOperations';
import { createHolder } from '#/core/holders/createHolder';
import { storeBackDoor } from '#/core/store/backDoor';
import { useCustomer } from '#/customer/customer';
import { setCartItemCountAction } from './cartActionTypes';
import type { CartContextValue } from './cartContextValue';
import { deliveryOperations } from './operations/delivery';
import { giftOperations } from './operations/gifts';
import { itemOperations } from './operations/items';
import { loadingOperations } from './operations/loading';
import { initialCartState } from './order/cartData';
import { parseCartFromResponse } from './order/parseCart';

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
      cartWarningMessage: '',
      setCartData: (cartData) => setState({ cartData }),
      clearCartData: () => setState({ cartData: initialCartState() }),
      updateCartCount: (itemCount) => setState(({ cartData }) => ({ cartData: { ...cartData, itemCount } })),
      setCartWarningMessage: (cartWarningMessage) => setState({ cartWarningMessage }),
      parseCartFromResponse,
      ...loadingOperations(store),
      ...itemOperations(store),
      ...deliveryOperations(store),
      ...giftOperations(store),
      ...initialAddressState,
      ...addressOperations(store),
    };
  },
  { useEffects: useCartEffects },
);

function useCartEffects() {
  const isAuthenticated = useCustomer((session) => session.isAuthenticated);
  const userId = useCustomer((session) => session.atgProfile?.atgUserId);

  // The central store knows the number, too.
  const itemCount = useCartContext(({ cartData }) => cartData.itemCount);
  useEffect(() => {
    storeBackDoor.dispatch(setCartItemCountAction(itemCount));
  }, [itemCount]);

  // Every session has an order of its own.
  useEffect(() => {
    if (isAuthenticated) useCartContext.getState().refreshCart({ isQuiet: true, awaitedBy: 'nobody' });
  }, [isAuthenticated]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a warning about an address is for the customer who typed it
  useEffect(() => useCartContext.getState().clearWarningMessages(), [userId]);
}
