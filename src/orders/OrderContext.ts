import { whileCustomerStays } from '#/core/customer';
import { useApi } from '#/core/holders/api';
import { createHolder } from '#/core/holders/createHolder';
import { useFormContext } from '#/core/holders/forms';
import { fieldOf, type Load, loadInto, notLoaded } from '#/core/load';
import { CANCELLED_INSTANCE_STATUS_CODE } from '#/core/store/requestStatus';
import { useCustomer } from '#/customer/customer';
import { findByNumber, normalizeOrderHistoryData, type OrderHistoryRecord } from './history/orderHistory';
import { getOrderHistory, getSubmittedBopisOrder, getSubmittedOrder } from './orderCalls';
import {
  normalizePlacedOrder,
  type OrderDetailsRecord,
  type OrderToLoad,
  pickupNumberIn,
  pickupStatusesIn,
} from './placedOrder';

type LookUp = {
  /** Whoever asks for an order must know the address that it was placed with. */
  email: string;
  /** The form that shows why an order can't be had. */
  formId?: string;
  /** Keeps the other orders that have been looked up. */
  merge?: boolean;
};

/** The customer's past orders. */
type OrderContextValue = {
  /** The latest first. */
  orderHistory: Load<OrderHistoryRecord[]>;
  /** The order that was searched for and found. */
  searchedOrderHistory: OrderHistoryRecord[];
  /** The orders that have been looked up, by number. */
  orderDetails: Record<string, OrderDetailsRecord>;
  /** True until the history has been loaded once. */
  resetOrderDetails: boolean;
  /** How many orders a first look at the history shows. */
  maxNumberOfOrders: number;
  /** True until a look-up has ended. */
  loadingMoreOrders: boolean;
  /** A guest has no history. */
  getUserOrderHistory(seeAll?: boolean): Promise<void>;
  /** Looks orders up one after the other, until one can't be had. */
  getOrderDetails(orders: OrderToLoad[], lookUp: LookUp): Promise<void>;
  /** Finds an order of the history by its number, and keeps it as the one searched for. */
  searchOrderHistory(orderNumber: string): OrderHistoryRecord | undefined;
  setSearchedOrderHistory(orders: OrderHistoryRecord[]): void;
  setResetOrderDetails(isReset: boolean): void;
  clearOrders(): void;
};

declare module '#/core/holders/createHolder' {
  interface Holders {
    order: OrderContextValue;
  }
}

const NO_ORDERS_CODE = 'QF640';

const USUAL_NUMBER_OF_ORDERS = 10;
const nothing = { orderHistory: notLoaded, searchedOrderHistory: [], orderDetails: {}, resetOrderDetails: true };

export const { Provider: OrderProvider, useHolder: useOrder } = createHolder('order', (set, get) => ({
  ...nothing,
  maxNumberOfOrders: USUAL_NUMBER_OF_ORDERS,
  loadingMoreOrders: true,

  async getUserOrderHistory(seeAll) {
    const { atgProfile, atgConfig } = useCustomer.getState();
    const { initialOrderHistoryCount } = atgConfig?.data?.response?.qfConfiguration ?? {};
    set({ searchedOrderHistory: [], maxNumberOfOrders: initialOrderHistoryCount || USUAL_NUMBER_OF_ORDERS });
    const { atgUserId, email } = atgProfile ?? {};
    if (!atgUserId || !email) return;
    const { status } = await loadInto(
      fieldOf(get, set, 'orderHistory'),
      async () => {
        const { ok, data } = await getOrderHistory(atgUserId, seeAll);
        const { orderHistoryList, code } = data?.response ?? {};
        if (ok && orderHistoryList) return normalizeOrderHistoryData(orderHistoryList);
        return String(code) === NO_ORDERS_CODE && !orderHistoryList ? (get().orderHistory.data ?? []) : null;
      },
      'orderHistory',
    );
    if (status === 'loaded') set({ resetOrderDetails: false });
  },

  async getOrderDetails(orders, { email, formId, merge = false }) {
    const found = await whileCustomerStays(lookUp(orders, email, formId), () => null);
    if (!found) return;
    set(({ orderDetails }) => ({
      orderDetails: merge ? { ...orderDetails, ...found } : found,
      loadingMoreOrders: false,
    }));
  },

  searchOrderHistory(orderNumber) {
    const found = findByNumber(get().orderHistory.data ?? [], orderNumber);
    if (found) set({ searchedOrderHistory: [found] });
    return found;
  },

  setSearchedOrderHistory: (searchedOrderHistory) => set({ searchedOrderHistory }),
  setResetOrderDetails: (resetOrderDetails) => set({ resetOrderDetails }),

  clearOrders() {
    set(nothing);
    useApi.getState().reset('orderHistory');
  },
}));

async function lookUp(orders: OrderToLoad[], email: string, formId?: string) {
  const found: Record<string, OrderDetailsRecord> = {};
  for (const order of orders) {
    const { ok, status, data } = await getSubmittedOrder(email, order.orderNumber, 'MyAccount');
    if (status === CANCELLED_INSTANCE_STATUS_CODE) break;
    const pickupNumber = ok && pickupNumberIn(data);
    const statuses = pickupNumber ? await getSubmittedBopisOrder(pickupNumber) : null;
    const record = ok ? normalizePlacedOrder(order, data, pickupStatusesIn(statuses?.data ?? null)) : null;
    if (!record) {
      const reason = data?.response?.message ?? 'An error occured.';
      if (formId) useFormContext.getState().setformErrorMessagesAction(formId, formId, reason);
      break;
    }
    found[order.orderNumber] = { ...record, email };
  }
  return found;
}
