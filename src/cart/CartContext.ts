import { useEffect } from 'react';
import { useStore } from 'zustand';
import { sessionState } from '#/auth/session/sessionState';
import { useApi } from '#/core/holders/api';
import { createHolder } from '#/core/holders/createHolder';
import { cancelApiRequestFromActions } from '#/core/http/cancellation';
import { logDanger } from '#/core/log/console';
import { CANCELLED_INSTANCE_STATUS_CODE } from '#/core/store/requestStatus';
import { validateGetOrderDetails, validateGetOrderSummary } from '#/core/validation/validators';
import { showError } from '#/navigation/showError';
import { fetchOrderSummary, getOrderDetails } from './cartCalls';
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
  /**
   * Loads the order anew. When that fails, the customer is told, and what the cart held stays. Quiet, because nobody has
   * asked for it, it lets all other calls pass, and tells nothing.
   */
  refreshCart(options?: { isQuiet?: boolean }): Promise<void>;
  /** The same, for whoever has just changed the order. */
  refreshCartWithNewPrice(): Promise<void>;
  /** Loads what the order costs. */
  getShopOrderSummaryAction(options?: { isQuiet?: boolean }): Promise<void>;
  /** Tells over the screen what is wrong with the order. */
  handleShowErrorToastMessage(message?: string): void;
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

const SUMMARY_KEY = 'cartOrderSummary';

/** A newer call has taken its place, or the customer has left. */
const isDropped = ({ status }: { status: number }) => status === CANCELLED_INSTANCE_STATUS_CODE;

export const { Provider: CartContextProvider, useHolder: useCartContext } = createHolder(
  'cart',
  (set, get) => ({
    cartData: emptyCart,
    savedAddresses: [],
    cartWarningMessage: '',

    clearCartData: () => set({ cartData: emptyCart }),
    updateCartCount: (itemCount) => set(({ cartData }) => ({ cartData: { ...cartData, itemCount } })),

    async refreshCart({ isQuiet = false } = {}) {
      const awaitedBy = isQuiet ? 'nobody' : 'customer';
      if (!sessionState.getState().isAuthenticated) return;
      const api = useApi.getState();
      api.fetching('cart');
      try {
        const reply = await getOrderDetails(awaitedBy);
        const { success, errorMessage } = validateGetOrderDetails(reply);
        if (!success) {
          if (!isQuiet && !isDropped(reply)) get().handleShowErrorToastMessage(errorMessage);
          return api.failed('cart', errorMessage);
        }
        const order = reply.data?.order;
        set({
          cartData: order ? { items: await linesOf(order, awaitedBy), itemCount: order.commerceItemCount } : emptyCart,
        });
        await get().getShopOrderSummaryAction({ isQuiet });
        api.success('cart');
      } catch (error) {
        logDanger(`failed to refresh the cart with error: ${error}`);
        api.failed('cart');
      }
    },
    refreshCartWithNewPrice: () => get().refreshCart(),

    async getShopOrderSummaryAction({ isQuiet = false } = {}) {
      cancelApiRequestFromActions({ debugName: SUMMARY_KEY });
      const reply = await fetchOrderSummary(undefined, SUMMARY_KEY, isQuiet ? 'nobody' : 'customer');
      if (isDropped(reply)) return;
      const { success, errorMessage } = validateGetOrderSummary(reply);
      const total = reply.data?.response?.orderSummaryDetails?.orderTotal;
      if (!success && !isQuiet) get().handleShowErrorToastMessage(errorMessage);
      if (success && total !== undefined) set({ cartOrderSummary: { total } });
    },

    handleShowErrorToastMessage(message = 'Something went wrong with the order, please try again later!') {
      showError('cart', { body: message });
    },

    setAddressDetails: (savedAddresses) => set({ savedAddresses }),
    clearAddress: () => set({ savedAddresses: [] }),
    setCartWarningMessage: (cartWarningMessage) => set({ cartWarningMessage }),
  }),
  { useEffects: useCartEffects },
);

/** Every session has an order of its own. */
function useCartEffects() {
  const isAuthenticated = useStore(sessionState, (session) => session.isAuthenticated);
  useEffect(() => {
    if (isAuthenticated) useCartContext.getState().refreshCart({ isQuiet: true });
  }, [isAuthenticated]);
}
