/*
 * Lists a customer's placed orders, cancels items in them and gives tracking links for their
 * parcels. The list is found by the account's email address, while canceling and tracking start
 * from an order number. What has become of a line is left to `cancelLines` and `fateOf`.
 */
import type { FastifyInstance } from 'fastify';
import { cancelLines, fateOf } from '../../orders/fates';
import { orderHistoryRecord } from '../../orders/orderAccountRecord';
import { placedOrderByNumber, placedOrdersOf } from '../../orders/placedOrders';
import { ports } from '../../ports';
import { done, refusal } from '../replies';

const CANCELLATION_REASONS = ['Ordered by mistake', 'Found a better price', 'Arrives too late', 'Changed my mind'];
const NO_ORDERS = refusal('QF640', 'You have not placed any orders.');
const TOO_LATE = refusal('QF642', 'This item can no longer be canceled.');

/**
 * `commerceItemsToCancel` holds line ids separated by commas.
 */
type Cancellation = { orderIdToCancel?: string; commerceItemsToCancel?: string };

/** A customer's orders, where they are, and taking back what has not left yet. */
export function addOrderHistoryCalls(gateway: FastifyInstance) {
  gateway.post('/ecom/order-details/getOHApp', ({ shopper: { customer } }) => {
    // A guest is answered like a customer who has not ordered yet.
    const orders = customer ? placedOrdersOf(customer.email) : [];
    if (orders.length > 0) return done({ orderHistoryList: orders.map(orderHistoryRecord) });
    // A new object is built so that the shared `NO_ORDERS` stays as it is; the null list goes
    // inside `response`, beside the refusal.
    return { response: { ...NO_ORDERS.response, orderHistoryList: null } };
  });

  gateway.get('/ecom/cart-checkout/getReasonsListToCancelItems', () =>
    done({ itemCancellationReasons: CANCELLATION_REASONS }),
  );

  gateway.post<{ Body: Cancellation }>('/ecom/cart-checkout/cancelItem', ({ body }) => {
    const order = placedOrderByNumber(body.orderIdToCancel ?? '');
    // An unknown order number skips the canceling and ends in the same refusal as items that
    // cannot be canceled.
    const isCancelled = order && cancelLines(order, body.commerceItemsToCancel?.split(',') ?? []);
    return isCancelled ? { ...done(), successMsg: 'Your items have been canceled.' } : TOO_LATE;
  });

  gateway.post<{ Body: { qfOrderId?: string } }>('/ecom/order-details/gtd', ({ body }) => {
    const placed = placedOrderByNumber(body.qfOrderId ?? '');
    // Lines that travel together share a parcel, and the set names it once: two lines in one
    // parcel give one link. Lines without a parcel add nothing, and an unknown order gives an
    // empty list.
    const parcels = new Set(placed?.order.lines.flatMap((line) => fateOf(placed, line).parcel ?? []));
    const shipmentTracking = [...parcels].map((trackingNumber) => ({
      trackingNumber,
      url: `http://localhost:${ports.site}/parcel?number=${trackingNumber}`,
    }));
    return done({ response: { shipmentTrackings: { shipmentTracking } } });
  });
}
