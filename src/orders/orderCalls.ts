import { useAuthContext } from '#/auth/session/AuthContext';
import { CommerceEndpoints, type OrderDetailsPage } from '#/core/gateway/commerceEndpoints';
import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';

type PlacedOrderReply = CommerceReply<
  unknown,
  { maOrderDetails: object | null; qfOrderDetails: object; atgOrderId: string }
>;

/** Loads a placed order, for the signed-in customer or for who knows its e-mail address. */
export const getSubmittedOrder = (email: string, orderId: string, pageType: OrderDetailsPage) =>
  commercePost<PlacedOrderReply>(CommerceEndpoints.GET_SUBMITTED_ORDER, {
    pageType,
    profileId: useAuthContext.getState().atgProfile?.atgUserId,
    email,
    orderId,
  });

type PickupOrderReply = CommerceReply<
  unknown,
  { bOPISOrderDetails: { orderLines: { ean: string; itemStatus: { quantityStatus: string }[] }[] } }
>;

export const getSubmittedBopisOrder = (qfOrderId: string) =>
  commercePost<PickupOrderReply>(CommerceEndpoints.GET_SUBMITTED_BOPIS_ORDER_DETAILS, { qfOrderId });
