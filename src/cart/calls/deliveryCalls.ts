/*
 * Covers how and where an order is delivered: shipping speed, home or store, pickup notices, a
 * pickup proxy and the shipping address. Each function makes one post and keeps no state. Several
 * rename or convert their arguments on the way, because the gateway's field names differ from
 * those the callers use, and between endpoints too.
 */
import type { SavedAddress } from '#/addresses/addressCalls';
import type { OrderReply } from '#/cart/order/orderReply';
import type { Awaiter } from '#/core/gateway/awaiter';
import { CommerceEndpoints } from '#/core/gateway/commerceEndpoints';
import { type CommerceReply, commercePost } from '#/core/gateway/commercePost';

/** How a line of the order reaches the customer. */
export const SHIP_TO_HOME = 'shipToHome';
/**
 * This value and `SHIP_TO_HOME` are sent as they stand in `receiveProductAs`, so changing the text
 * changes the request.
 */
export const BOPIS = 'BOPIS';

type DeliverySpeed = { id: string; deliveryPromise: string; displayName: string; shippingPrice: number };
export type DeliveryOptionsReply = CommerceReply<
  unknown,
  { deliverySpeedList: { originalSGId: string; shipMethodId: string; deliverySpeed: DeliverySpeed[] }[] }
>;

/**
 * Sends no body, while `getPostOrderDeliveryOptions` asks the same endpoint about a placed order
 * by sending its number.
 */
export const getDeliveryOptions = (awaitedBy?: Awaiter) =>
  commercePost<DeliveryOptionsReply>(CommerceEndpoints.GET_ORDER_DELIVERY_OPTIONS, undefined, { awaitedBy });

export const getPostOrderDeliveryOptions = (order: { isPostOrder: boolean; orderNumber: string }) =>
  commercePost<DeliveryOptionsReply>(CommerceEndpoints.GET_ORDER_DELIVERY_OPTIONS, order);

export type ShippingChoice = { shippingMethodId: string; shippingGroupId: string };

/**
 * Both fields are renamed: `shippingMethodId` goes out as `shipMethodId`, and `shippingGroupId` as
 * `shippingGroupID` with a capital D.
 */
export const setCartItemShippingMethod = ({ shippingMethodId, shippingGroupId }: ShippingChoice) =>
  commercePost(CommerceEndpoints.SET_CART_ITEM_DELIVERY_OPTION, {
    shipMethodId: shippingMethodId,
    shippingGroupID: shippingGroupId,
  });

/**
 * These fields are posted unchanged, so they already carry the gateway's spelling, unlike those of
 * `ShippingChoice`.
 */
export type PostOrderShippingChoice = { shippingGroupID: string; shipMethodId: string; orderId: string; email: string };

export const updateDeliveryOptionsModifiedOrder = (choice: PostOrderShippingChoice) =>
  commercePost<CommerceReply<{ successMsg: string }>>(CommerceEndpoints.UPDATE_SHIPPING_METHOD_POST_ORDER, choice);

/** With `status` the line is shipped, without it the customer picks it up. */
export const setDeliveryMethod = ({ itemId, status }: { itemId: string; status: boolean }) =>
  commercePost(CommerceEndpoints.SET_DELIVERY_METHOD, { receiveProductAs: status ? SHIP_TO_HOME : BOPIS, itemId });

/**
 * Takes any object with a store in it, but only the store's id is sent.
 */
export const setPickupStore = ({ store }: { store: { id: string } }) =>
  commercePost<OrderReply>(CommerceEndpoints.SET_PICKUP_STORE, { storeId: store.id });

export const setBopisTextNotification = (phoneNo: string) =>
  commercePost<OrderReply>(CommerceEndpoints.ADD_BOPIS_TEXT_NOTIFICATION, { phoneNo });

/**
 * Identified by the shipping group, not by the phone number that was given when the notification
 * was added.
 */
export const removeBopisTextNotification = (shippingGroupId: string) =>
  commercePost<OrderReply>(CommerceEndpoints.REMOVE_BOPIS_TEXT_NOTIFICATION, { shippingGroupId });

/**
 * The flag is sent inverted, as `selfPickUp`. Details left out are undefined and vanish from the
 * JSON, so `proxyPickUp` false alone gives just `{"selfPickUp":true}`.
 */
type PickupProxy = { phoneNumber?: string; name?: string; email?: string; proxyPickUp: boolean };

/** Names somebody else who picks the order up; `proxyPickUp` false alone takes that back. */
export const setBopisProxy = ({ phoneNumber, name, email, proxyPickUp }: PickupProxy) =>
  commercePost<OrderReply>(CommerceEndpoints.SET_BOPIS_PROXY, {
    proxyPhone: phoneNumber,
    proxyName: name,
    proxyEmail: email,
    selfPickUp: !proxyPickUp,
  });

type AddressReply = CommerceReply<{ shippingAddress: object }>;

export const addAddress = (address: object) =>
  commercePost<OrderReply>(CommerceEndpoints.ADD_SHIPPING_ADDRESS, address);

export const editShippingAddress = (address: object) =>
  commercePost<AddressReply>(CommerceEndpoints.EDIT_SHIPPING_ADDRESS, address);

/**
 * `isPostOrder` may be a boolean or the text 'true', and is posted in whichever form it came. The
 * double N in `shippingNNameId` is part of the field name that is sent.
 */
type AddressChoice = { isPostOrder: boolean | 'true'; shippingNNameId: string; orderNumber?: string };

export const selectShippingAddress = (choice: AddressChoice) =>
  commercePost<AddressReply & { shippingGroupId?: string }>(CommerceEndpoints.SELECT_SHIPPING_ADDRESS, choice);

/**
 * The address can be null in a reply that worked, so callers have to check for it.
 */
export const getCurrentOrderShippingInfo = (awaitedBy?: Awaiter) =>
  commercePost<CommerceReply<{ hardGoodShippingAddress: SavedAddress | null }>>(
    CommerceEndpoints.GET_CURRENT_ORDER_SHIPPING_INFO,
    undefined,
    { awaitedBy },
  );
