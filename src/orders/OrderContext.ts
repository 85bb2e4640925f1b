import { createHolder } from '#/core/holders/createHolder';

/** The customer's past orders. */
export type OrderContextValue = { orderHistory: object[]; clearOrders(): void };

declare module '#/core/holders/createHolder' {
  interface Holders {
    order: OrderContextValue;
  }
}

export const { Provider: OrderProvider, useHolder: useOrder } = createHolder('order', (set) => ({
  orderHistory: [],
  clearOrders: () => set({ orderHistory: [] }),
}));
