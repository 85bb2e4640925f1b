import type { Reducer } from '#/core/store/makeReducer';
import { useOrder } from './OrderContext';

declare module '#/core/store/rootState' {
  interface RootState {
    accountOrders: typeof orders;
  }
}

/** What the orders' holder keeps, for code that knows the central store alone. Components read the holder. */
const orders = Object.freeze({
  get orderHistory() {
    return useOrder.getState().orderHistory.data ?? [];
  },
  get orderDetails() {
    return useOrder.getState().orderDetails;
  },
});

export const accountOrders: Reducer<typeof orders> = () => orders;
