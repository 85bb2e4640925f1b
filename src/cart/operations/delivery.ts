import { setDeliveryMethod, setPickupStore } from '#/cart/calls/deliveryCalls';
import type { CartStore, OrderOperations } from '#/cart/cartContextValue';
import { problemOf } from '#/core/change';
import { changeOrder, leadHomeIfRefused } from './changeOrder';
import { loadCart } from './loading';

type Names = 'setItemShippingStatusAction' | 'setItemPickupStoreAction';

export const deliveryOperations = (store: CartStore): Pick<OrderOperations, Names> => {
  const isShipped = (id: string) => store.getState().cartData.items.find((item) => item.id === id)?.shipItem;

  return {
    async setItemShippingStatusAction({ itemId, status }) {
      const outcome = await changeOrder(store, {
        send: () => setDeliveryMethod({ itemId, status }),
        isMade: () => isShipped(itemId) === status,
        onOutcome: () => {},
      });
      return outcome.kind === 'done' ? { success: true } : { success: false, message: problemOf(outcome, '') };
    },

    async setItemPickupStoreAction({ itemId, store: { id } }) {
      const isFirst = store.getState().cartData.items.every(({ shipItem }) => shipItem);
      if (isFirst) {
        const { kind } = await changeOrder(store, {
          send: () => setDeliveryMethod({ itemId, status: false }),
          isMade: () => isShipped(itemId) === false,
          isShownLater: true,
        });
        if (kind !== 'done') {
          await loadCart(store, { isQuiet: true });
          return;
        }
      }
      const outcome = await changeOrder(store, {
        send: () => setPickupStore({ store: { id } }),
        isMade: ({ cartData }) => cartData.items.some((item) => !item.shipItem && item.storePickUpDetails.id === id),
      });
      leadHomeIfRefused(outcome);
    },
  };
};
