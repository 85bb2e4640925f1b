import { useCartContext } from '#/cart/CartContext';
import {
  getDeliveryOptions,
  getPostOrderDeliveryOptions,
  type PostOrderShippingChoice,
  type ShippingChoice,
  setCartItemShippingMethod,
  updateDeliveryOptionsModifiedOrder,
} from '#/cart/calls/deliveryCalls';
import { isUnanswered, settle } from '#/cart/cartError';
import { useApi } from '#/core/holders/api';
import { logDanger } from '#/core/log/console';
import { validatePostOrderDeliveryOptions, validateSetCartDeliveryOption } from '#/core/validation/validators';
import { useCustomer } from '#/customer/customer';
import { addCvv } from '#/payment/paymentCalls';
import { type DeliveryOptionsByShippingGroup, parseCartDeliveryOptionFromResponse } from './deliveryOptions';

export type DeliveryState = {
  /** Those of the open order; absent until they have been loaded once. */
  cartDeliveryOptions?: DeliveryOptionsByShippingGroup;
  /** Those of the placed order whose speed is being changed, and the name of its first parcel. */
  postOrderDeliveryOptions?: DeliveryOptionsByShippingGroup;
  shipMethodId?: string;
};

export const initialDeliveryState: { [Field in keyof Required<DeliveryState>]: DeliveryState[Field] } = {
  cartDeliveryOptions: undefined,
  postOrderDeliveryOptions: undefined,
  shipMethodId: undefined,
};

type CvvOfPlacedOrder = { isPostOrder: boolean; orderId: string; eProtectId: string; cvv: string; email?: string };

export type DeliveryOperations = {
  /** How that ends stands in the request status "deliveryOptions". What was loaded before stays after a failure. */
  getCartDeliveryOptions(): Promise<void>;
  /** Gives the same as it keeps; nothing when that failed. */
  getPostOrderDeliveryOptionsAction(order: {
    isPostOrder: boolean;
    orderNumber: string;
  }): Promise<DeliveryOptionsByShippingGroup | undefined>;
  /** Whether the parcel now travels at that speed. The order has been loaded anew then, with its new price. */
  setCartItemShippingMethods(choice: ShippingChoice): Promise<boolean>;
  /** The same for a placed order; null when nobody has answered, and it may have changed or not. */
  updateDeliveryOptionsPostOrder(choice: PostOrderShippingChoice): Promise<boolean | null>;
  /** Confirms the card of a placed order. */
  addCVVToPostOrder(confirmation: CvvOfPlacedOrder): Promise<boolean>;
};

/** After a lost reply, the order itself tells. */
const hasSpeed = ({ shippingGroupId, shippingMethodId }: ShippingChoice) =>
  useCartContext
    .getState()
    .cartData.shippingGroups.some(
      ({ id, selectedShippingMethod }) => id === shippingGroupId && selectedShippingMethod === shippingMethodId,
    );

export const deliveryOperations = (setState: (changed: DeliveryState) => void): DeliveryOperations => ({
  async getCartDeliveryOptions() {
    const api = useApi.getState();
    api.fetching('deliveryOptions');
    try {
      const { ok, data } = await getDeliveryOptions();
      if (!ok) {
        const hasNone = data?.response?.success === false;
        return api.failed(
          'deliveryOptions',
          hasNone ? 'Failed because there are no delivery options for this cart' : undefined,
        );
      }
      setState({ cartDeliveryOptions: parseCartDeliveryOptionFromResponse(data) });
      api.success('deliveryOptions');
    } catch (error) {
      logDanger(`The delivery options could not be loaded: ${error}`);
      api.failed('deliveryOptions');
    }
  },

  async getPostOrderDeliveryOptionsAction(order) {
    const reply = await getPostOrderDeliveryOptions(order);
    const { success, errorMessage } = validatePostOrderDeliveryOptions(reply);
    if (!success) {
      logDanger(`The delivery options of an order could not be loaded: ${errorMessage}`);
      return;
    }
    const postOrderDeliveryOptions = parseCartDeliveryOptionFromResponse(reply.data);
    setState({ postOrderDeliveryOptions, shipMethodId: reply.data?.response?.deliverySpeedList?.[0]?.shipMethodId });
    return postOrderDeliveryOptions;
  },

  async setCartItemShippingMethods(choice) {
    const reply = await settle(setCartItemShippingMethod(choice));
    const { success, errorMessage } = validateSetCartDeliveryOption(reply);
    if (!success) logDanger(`The delivery speed was not set: ${errorMessage}`);
    if (success || isUnanswered(reply)) await useCartContext.getState().refreshCartWithNewPrice();
    return success || hasSpeed(choice);
  },

  async updateDeliveryOptionsPostOrder(choice) {
    const { status, data } = await updateDeliveryOptionsModifiedOrder(choice);
    return status === 0 ? null : Boolean(data?.successMsg);
  },

  async addCVVToPostOrder({ email, ...confirmation }) {
    const { atgProfile, guestEmail } = useCustomer.getState();
    const { ok } = await addCvv({ ...confirmation, email: email || atgProfile?.email || guestEmail });
    return ok;
  },
});
