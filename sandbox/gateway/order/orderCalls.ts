/*
 * Shows orders to the app in several forms: the full open order, a generic record, a summary and
 * the shipping address. The handlers pass the shopper's order to the record builders and change
 * nothing themselves. `openOrder` is shared with the cart calls, so a change to its shape reaches
 * their replies as well.
 */
import type { FastifyInstance } from 'fastify';
import { addressRecord } from '../../customers/records';
import { genericOrderRecord } from '../../orders/genericOrderRecord';
import { orderRecord } from '../../orders/orderRecord';
import { chosenOrder, type OrderChoice } from '../../orders/placedOrders';
import { shippingPromotions } from '../../orders/promotions';
import { summaryRecord } from '../../orders/summaryRecord';
import type { Shopper } from '../../session/shoppers';
import { done } from '../replies';

/** The open order, as all calls answer that change more of it than the app can foresee. They have no envelope. */
export const openOrder = ({ order, customer }: Shopper) => ({
  order: orderRecord(order, customer),
  shippingPromotions: shippingPromotions(order, customer),
});

export function addOrderCalls(gateway: FastifyInstance) {
  gateway.post('/ecom/order-details/detailed', ({ shopper }) => openOrder(shopper));

  gateway.post('/ecom/order-details/genericOrderDetails', ({ shopper: { order, customer } }) => ({
    order: genericOrderRecord(order, customer),
  }));

  // The summary can be of an order other than the open one, as `chosenOrder` decides from the
  // request.
  gateway.post<{ Body: OrderChoice }>('/ecom/order-details/v1/getOrderSummary', ({ body, shopper }) =>
    done({ orderSummaryDetails: summaryRecord(chosenOrder(shopper.order, body), shopper.customer) }),
  );

  // Without an address the field keeps the order's empty value, and `addressRecord` is not called.
  gateway.post('/ecom/order-details/v1/getCurrentOrderShippingInfo', ({ shopper: { order } }) => ({
    ...done(),
    hardGoodShippingAddress: order.shippingAddress && addressRecord(order.shippingAddress),
  }));
}
