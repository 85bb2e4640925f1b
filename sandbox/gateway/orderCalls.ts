/*
 * Answers three order calls with fixed, empty shapes; only the order's id comes from the shopper.
 */
import type { FastifyInstance } from 'fastify';
import { done } from './replies';

export function addOrderCalls(gateway: FastifyInstance) {
  // Stands bare, without the envelope that done() puts around the order summary below.
  gateway.post('/ecom/order-details/detailed', ({ shopper: { order } }) => ({
    order: {
      id: order.id,
      commerceItemCount: 0,
      commerceItems: [],
      relationships: [],
      shippingGroups: [],
      paymentGroups: [],
    },
    shippingPromotions: {},
  }));
  gateway.post('/ecom/order-details/genericOrderDetails', () => ({
    order: { shippingBillingErrorCheckout: null, commerceItems: [] },
  }));
  gateway.post('/ecom/order-details/v1/getOrderSummary', () => done({ orderSummaryDetails: { orderTotal: 0 } }));
}
