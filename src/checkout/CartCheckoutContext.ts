import { createContext } from 'react';

/** What the checkout screen does for all below it. Elsewhere there is nothing to do. */
export const CartCheckoutContext = createContext({
  /** Reads back from the gateway where the order goes. */
  getCurrentShippingInfo: async () => {},
});
