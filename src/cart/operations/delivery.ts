import { setDeliveryMethod, setPickupStore } from '#/cart/calls/deliveryCalls';
import type { CartStore, OrderOperations } from '#/cart/cartContextValue';
import { settle, showRefusal } from '#/cart/cartError';
import { initialCartState } from '#/cart/order/cartData';
import { parseCartFromResponse } from '#/cart/order/parseCart';
import { validateSetPickupStore } from '#/cart/validators';
import { validateSetDeliveryMethod } from '#/core/validation/validators';
import { loadCart } from './loading';

export const deliveryOperations = (
  store: CartStore,
): Pick<OrderOperations, 'setItemShippingStatusAction' | 'setItemPickupStoreAction'> => ({
  async setItemShippingStatusAction(change) {
    const reply = await settle(setDeliveryMethod(change));
    const { success, errorMessage: message } = validateSetDeliveryMethod(reply);
    await loadCart(store, { isQuiet: !success });
    return success ? { success } : { success, message };
  },

  async setItemPickupStoreAction({ itemId, store: pickupStore }) {
    const isFirst = store.getState().cartData.items.every(({ shipItem }) => shipItem);
    if (isFirst) {
      const reply = await settle(setDeliveryMethod({ itemId, status: false }));
      if (!reply.ok) {
        showRefusal(reply, validateSetDeliveryMethod(reply));
        return loadCart(store, { isQuiet: true });
      }
    }
    const reply = await settle(setPickupStore({ store: pickupStore }));
    const judged = validateSetPickupStore(reply);
    if (!judged.success) {
      showRefusal(reply, judged);
      return loadCart(store, { isQuiet: true });
    }
    store.setState({ cartData: (await parseCartFromResponse(reply)) ?? initialCartState() });
    // What is picked up costs no shipping.
    if (isFirst) await store.getState().getShopOrderSummaryAction();
  },
});
