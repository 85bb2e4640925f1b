import { getOrderDetails } from '#/core/gateway/cartCalls';
import { getAuth } from '#/core/holders/accessors';
import { createHolder } from '#/core/holders/createHolder';

export type CartLine = { ean: string; quantity: number; skuType: string; isSafeDeleted: boolean };
export type CartData = { items: CartLine[]; itemCount: number };

/** The customer's open order. */
export type CartContextValue = {
  cartData: CartData;
  cartOrderSummary?: { total: number };
  savedAddresses: object[];
  cartWarningMessage: string;
  clearCartData(): void;
  updateCartCount(itemCount: number): void;
  refreshCart(): Promise<void>;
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

export const { Provider: CartContextProvider, useHolder: useCartContext } = createHolder('cart', (set) => ({
  cartData: emptyCart,
  savedAddresses: [],
  cartWarningMessage: '',

  clearCartData: () => set({ cartData: emptyCart }),
  updateCartCount: (itemCount) => set(({ cartData }) => ({ cartData: { ...cartData, itemCount } })),
  async refreshCart() {
    // The reply brings the item count along.
    if (getAuth()?.isAuthenticated) await getOrderDetails().catch(() => {});
  },
  setAddressDetails: (savedAddresses) => set({ savedAddresses }),
  clearAddress: () => set({ savedAddresses: [] }),
  setCartWarningMessage: (cartWarningMessage) => set({ cartWarningMessage }),
}));
