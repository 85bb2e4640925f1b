/*
 * Moves cart lines between shipping and pickup, and sets the store to pick up from. Both actions
 * hand changeOrder a call together with a test of whether its wish is fulfilled, and go by the
 * kind of outcome that comes back. Choosing a store may take two calls, the line's switch to
 * pickup and then the store itself, and a refusal of the second undoes the first.
 */
import { setDeliveryMethod, setPickupStore } from '#/cart/calls/deliveryCalls';
import type { CartStore, OrderOperations } from '#/cart/cartContextValue';
import { problemOf } from '#/core/change';
import { changeItems } from './acceptedChanges';
import { changeOrder, leadHomeIfRefused, type OrderChange } from './changeOrder';
import { loadCart } from './loading';

type Names = 'setItemShippingStatusAction' | 'setItemPickupStoreAction';

export const deliveryOperations = (store: CartStore): Pick<OrderOperations, Names> => {
  const isShipped = (id: string) => store.getState().cartData.items.find((item) => item.id === id)?.shipItem;

  const switchLine = (itemId: string, status: boolean, more: Pick<OrderChange, 'onOutcome' | 'isShownLater'> = {}) =>
    changeOrder(store, {
      send: () => setDeliveryMethod({ itemId, status }),
      isMade: () => isShipped(itemId) === status,
      ...more,
    });

  return {
    async setItemShippingStatusAction({ itemId, status }) {
      const outcome = await switchLine(itemId, status, {
        onOutcome({ kind }) {
          if (kind !== 'done') return;
          changeItems(store, (items) =>
            items.map((item) => (item.id === itemId ? { ...item, shipItem: status } : item)),
          );
        },
      });
      return outcome.kind === 'done' ? { success: true } : { success: false, message: problemOf(outcome, '') };
    },

    async setItemPickupStoreAction({ itemId, store: { id } }) {
      // Holds while no line is picked up, so also for an empty cart. Once one line is picked up,
      // only the store is sent.
      const isFirst = store.getState().cartData.items.every(({ shipItem }) => shipItem);
      if (isFirst) {
        const { kind } = await switchLine(itemId, false, { isShownLater: true });
        if (kind !== 'done') {
          await loadCart(store);
          return;
        }
      }
      const outcome = await changeOrder(store, {
        send: () => setPickupStore({ store: { id } }),
        // One pickup line with this store is enough, as the call names a store and no line.
        isMade: ({ cartData }) => cartData.items.some((item) => !item.shipItem && item.storePickUpDetails.id === id),
      });
      // Nobody has agreed to pick it up anywhere else.
      if (isFirst && outcome.kind === 'refused') await switchLine(itemId, true);
      leadHomeIfRefused(outcome);
    },
  };
};
