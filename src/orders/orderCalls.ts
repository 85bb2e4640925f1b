import type { Awaiter } from '#/core/gateway/awaiter';
import { CommerceEndpoints, type OrderDetailsPage } from '#/core/gateway/commerceEndpoints';
import { commerceGet } from '#/core/gateway/commerceGet';
import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';
import { getStandardFailureAPIResponse } from '#/core/http/apiResponse';
import { customerId } from '#/customer/customer';
import type { HistoryEntry } from './history/orderHistory';
import type { PickupStatusReply, PlacedOrderReply } from './placedOrderReply';

const OrderEndpoints = {
  GET_ORDER_HISTORY: '/order-details/getOHApp',
  GET_REASONS: '/cart-checkout/getReasonsListToCancelItems',
  SUBMIT_ORDER_TO_CANCEL: '/cart-checkout/cancelItem',
  GET_TRACKING_LINK: 'order-details/gtd',
} as const;

/** Like any other call of the gateway, but a customer who can't be signed in again gets a failed reply. */
const post = <Body>(...request: Parameters<typeof commercePost>) =>
  commercePost<Body>(...request).catch(getStandardFailureAPIResponse);

/** Loads a placed order, for the signed-in customer or for who knows its e-mail address. */
export const getSubmittedOrder = (email: string, orderId: string, pageType: OrderDetailsPage, awaitedBy?: Awaiter) =>
  post<PlacedOrderReply>(
    CommerceEndpoints.GET_SUBMITTED_ORDER,
    { pageType, profileId: customerId(), email, orderId },
    { awaitedBy },
  );

/** How far the store is with what is picked up there. */
export const getSubmittedBopisOrder = (qfOrderId: string) =>
  post<PickupStatusReply>(CommerceEndpoints.GET_SUBMITTED_BOPIS_ORDER_DETAILS, { qfOrderId });

const HISTORY_DAYS = 540;

/** The customer's orders, the latest first: all of them, or those that the account's first page shows. */
export const getOrderHistory = (profileId: string, seeAll = false, awaitedBy?: Awaiter) =>
  post<CommerceReply<unknown, { orderHistoryList: HistoryEntry[] | null }>>(
    OrderEndpoints.GET_ORDER_HISTORY,
    undefined,
    { params: { profileId, historyDaysBack: HISTORY_DAYS, pageType: seeAll ? 'seeAll' : 'account' }, awaitedBy },
  );

/** What a customer can give as reason for a cancellation; null when that can't be had. */
export async function getOrderCancellationReasons() {
  const { ok, data } = await commerceGet<{ itemCancellationReasons: string[] }>(OrderEndpoints.GET_REASONS, {});
  return (ok && data?.response?.itemCancellationReasons) || null;
}

/** The items are cancelled when the reply says so by a message of its own, whatever else it holds. */
export const submitOrderToCancel = (cancellation: Record<string, string>) =>
  post<CommerceReply<{ successMsg: string }>>(OrderEndpoints.SUBMIT_ORDER_TO_CANCEL, cancellation);

type TrackingReply = {
  response: { shipmentTrackings: { shipmentTracking: { trackingNumber: string; url: string }[] } };
};

/** Where the carriers tell of an order's parcels. */
export async function getTrackingLink(qfOrderId: string) {
  const { ok, data } = await post<CommerceReply<unknown, TrackingReply>>(OrderEndpoints.GET_TRACKING_LINK, {
    qfOrderId,
  });
  return (ok && data?.response?.response?.shipmentTrackings?.shipmentTracking) || [];
}
