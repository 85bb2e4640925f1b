import { useCartContext } from '#/cart/CartContext';
import {
  getDeliveryOptions,
  getPostOrderDeliveryOptions,
  type PostOrderShippingChoice,
  type ShippingChoice,
  setCartItemShippingMethod,
  updateDeliveryOptionsModifiedOrder,
} from '#/cart/calls/deliveryCalls';
import {
  type DeliveryOptionsByShippingGroup,
  parseCartDeliveryOptionFromResponse,
} from '#/cart/delivery/deliveryOptions';
import { sendAt } from '#/cart/operations/acceptedChanges';
import { changeOrder } from '#/cart/operations/changeOrder';
import { change, problemOf } from '#/core/change';
import { useApi } from '#/core/holders/api';
import { fieldOf, type Load, loadInto, notLoaded } from '#/core/load';
import { logDanger } from '#/core/log/console';
import { validatePostOrderDeliveryOptions } from '#/core/validation/validators';
import { useCustomer } from '#/customer/customer';
import { addCvv } from '#/payment/paymentCalls';

export type DeliveryState = {
  /** Those of the open order, for each of its parcels: one that isn't among them hasn't been asked about. */
  cartDeliveryOptions: Load<DeliveryOptionsByShippingGroup>;
  /** When they came. The days that they promise are counted from then. */
  speedsCameAt: number;
  /** Those of the placed order whose speed is being changed, and the name of its first parcel. */
  postOrderDeliveryOptions?: DeliveryOptionsByShippingGroup;
  shipMethodId?: string;
};

export const initialDeliveryState = {
  cartDeliveryOptions: notLoaded,
  speedsCameAt: 0,
  postOrderDeliveryOptions: undefined,
  shipMethodId: undefined,
} satisfies DeliveryState;

type CvvOfPlacedOrder = { isPostOrder: boolean; orderId: string; eProtectId: string; cvv: string; email?: string };

export type DeliveryOperations = {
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

/** Has a parcel of the open order travel at a speed. */
export const chooseSpeed = (choice: ShippingChoice) =>
  changeOrder(useCartContext, {
    send: () => setCartItemShippingMethod(choice),
    isMade: ({ cartData }) =>
      cartData.shippingGroups.some(
        ({ id, selectedShippingMethod }) =>
          id === choice.shippingGroupId && selectedShippingMethod === choice.shippingMethodId,
      ),
    // The caller tells of a failure: some speeds are chosen without the customer.
    onOutcome({ kind }) {
      if (kind === 'done') sendAt(useCartContext, choice);
    },
  });

type Store = { get(): DeliveryState; set(changed: Partial<DeliveryState>): void };

export const deliveryOperations = ({ get, set }: Store): DeliveryOperations => ({
  async getCartDeliveryOptions() {
    let hasNone = false;
    const ask = async () => {
      const asked = useCartContext.getState().cartData.shippingGroups.map(({ id }) => [id, []]);
      const { ok, data } = await getDeliveryOptions();
      hasNone = data?.response?.success === false;
      // The gateway leaves out those that have none.
      return ok ? { ...Object.fromEntries(asked), ...parseCartDeliveryOptionFromResponse(data) } : null;
    };
    const { status } = await loadInto(fieldOf(get, set, 'cartDeliveryOptions'), ask, 'deliveryOptions');
    if (status === 'loaded') set({ speedsCameAt: Date.now() });
    if (status === 'failed' && hasNone) {
      useApi.getState().failed('deliveryOptions', 'Failed because there are no delivery options for this cart');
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
    set({ postOrderDeliveryOptions, shipMethodId: reply.data?.response?.deliverySpeedList?.[0]?.shipMethodId });
    return postOrderDeliveryOptions;
  },

  async setCartItemShippingMethods(choice) {
    const outcome = await chooseSpeed(choice);
    const problem = problemOf(outcome);
    if (problem) logDanger(`The delivery speed was not set: ${problem}`);
    return outcome.kind === 'done';
  },

  async updateDeliveryOptionsPostOrder(choice) {
    const outcome = await change(() => updateDeliveryOptionsModifiedOrder(choice), {
      judge: ({ data }) => ({ success: Boolean(data?.successMsg) }),
    });
    return ['done', 'refused'].includes(outcome.kind) ? outcome.kind === 'done' : null;
  },

  async addCVVToPostOrder({ email, ...confirmation }) {
    const { atgProfile, guestEmail } = useCustomer.getState();
    const confirmed = { ...confirmation, email: email || atgProfile?.email || guestEmail };
    const outcome = await change(() => addCvv(confirmed), { judge: ({ ok }) => ({ success: ok }) });
    return outcome.kind === 'done';
  },
});
