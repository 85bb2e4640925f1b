import type { ActionFunction } from '#/core/store/actions';
import { makeApiActions } from '#/core/store/requestStatus';
import { customerId } from '#/customer/customer';
import { findByNumber, type OrderHistoryRecord } from './history/orderHistory';
import { useOrder } from './OrderContext';
import type { OrderDetailsRecord, OrderToLoad } from './placedOrder';
import { orderEmail } from './rules';

// For whoever has the central store's `dispatch`: the operations of the orders' holder.

export const setOrderHistoryApiStatusActions = makeApiActions('setOrderHistory', 'SET_ORDER_HISTORY');

/** @public */ export const setOrderHistory =
  (orderHistory: OrderHistoryRecord[]): ActionFunction =>
  () =>
    useOrder.setState({ orderHistory: { data: orderHistory, status: 'loaded' } });

/** Other orders that are known stay so. @public */
export const setOrderDetails =
  (orders: Record<string, OrderDetailsRecord>): ActionFunction =>
  () =>
    useOrder.setState(({ orderDetails }) => ({ orderDetails: { ...orderDetails, ...orders } }));

/** Looks up to `count` orders up. Each is there as soon as its own reply is, and none waits for another to succeed. */
export const getOrderDetailsAction =
  (orders: OrderToLoad[], email: string, count: number, formFieldId?: string): ActionFunction =>
  () => {
    const { getOrderDetails } = useOrder.getState();
    for (const order of orders.slice(0, count)) getOrderDetails([order], { email, formId: formFieldId, merge: true });
  };

const MOST_LOOK_UPS = 100;

/** Loads the customer's history, and starts to look its orders up. @public */
export const getOrderHistoryAction = (): ActionFunction<Promise<void>> => async (dispatch) => {
  if (!customerId()) return;
  const { inProgress, success, failed } = setOrderHistoryApiStatusActions.actions;
  dispatch(inProgress);
  await useOrder.getState().getUserOrderHistory();
  const { data: orders, status } = useOrder.getState().orderHistory;
  if (!orders || status === 'failed') return void dispatch(failed);
  dispatch(success);
  dispatch(getOrderDetailsAction(orders, orderEmail(), MOST_LOOK_UPS));
};

/** An order of the customer's history with its details; nothing when either can't be had. @public */
export const searchOrderHistoryAction =
  (orderNumber: string): ActionFunction<Promise<FoundOrder | undefined>> =>
  async () => {
    const { getUserOrderHistory, getOrderDetails } = useOrder.getState();
    await getUserOrderHistory();
    const orderHistory = findByNumber(useOrder.getState().orderHistory.data ?? [], orderNumber);
    if (!orderHistory) return;
    await getOrderDetails([orderHistory], { email: orderEmail(), merge: true });
    const orderDetails = useOrder.getState().orderDetails[orderHistory.orderNumber];
    return orderDetails && { orderDetails, orderHistory };
  };

type FoundOrder = { orderDetails: OrderDetailsRecord; orderHistory: OrderHistoryRecord };
