import { useEffect } from 'react';
import { useAuthContext } from '#/auth/session/AuthContext';
import { fetchOrderSummary, getOrderDetails } from '#/core/gateway/cartCalls';
import { createHolder } from '#/core/holders/createHolder';
import { logDanger } from '#/core/log/console';
import { validateGetOrderDetails, validateGetOrderSummary } from '#/core/validation/validators';
import { type CartLine, linesOf } from './cartLines';

export type CartData = { items: CartLine[]; itemCount: number };

/** The customer's open order. */
export type CartContextValue = {
  cartData: CartData;
  cartOrderSummary?: { total: number };
  savedAddresses: object[];
  cartWarningMessage: string;
  clearCartData(): void;
  updateCartCount(itemCount: number): void;
  /** Loads the order anew. What the cart held stays when that fails. */
  refreshCart(): Promise<void>;
  /** The same, for whoever has just changed the order. */
  refreshCartWithNewPrice(): Promise<void>;
  setAddressDetails(addresses: object[]): void;
  clearAddress(): void;
  setCartWarningMessage(message: string): void;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    cart: CartContextValue;
  }
}

const emptyCart: CartData = { items: [], itemCount: 0 };

export const { Provider: CartContextProvider, useHolder: useCartContext } = createHolder(
  'cart',
  (set, get) => ({
    cartData: emptyCart,
    savedAddresses: [],
    cartWarningMessage: '',

    clearCartData: () => set({ cartData: emptyCart }),
    updateCartCount: (itemCount) => set(({ cartData }) => ({ cartData: { ...cartData, itemCount } })),

    async refreshCart() {
      if (!useAuthContext.getState().isAuthenticated) return;
      try {
        const reply = await getOrderDetails();
        const order = validateGetOrderDetails(reply).success && reply.data?.order;
        if (!order) return;
        set({ cartData: { items: await linesOf(order), itemCount: order.commerceItemCount } });
        const summary = await fetchOrderSummary();
        const total = summary.data?.response?.orderSummaryDetails?.orderTotal;
        if (validateGetOrderSummary(summary).success && total !== undefined) set({ cartOrderSummary: { total } });
      } catch (error) {
        logDanger(`failed to refresh the cart with error: ${error}`);
      }
    },
    refreshCartWithNewPrice: () => get().refreshCart(),

    setAddressDetails: (savedAddresses) => set({ savedAddresses }),
    clearAddress: () => set({ savedAddresses: [] }),
    setCartWarningMessage: (cartWarningMessage) => set({ cartWarningMessage }),
  }),
  useCartEffects,
);

/** Every session has an order of its own. */
function useCartEffects() {
  const isAuthenticated = useAuthContext((auth) => auth.isAuthenticated);
  useEffect(() => {
    if (isAuthenticated) useCartContext.getState().refreshCart();
  }, [isAuthenticated]);
}
