import { removeItems, updateQuantity } from '#/cart/calls/cartCalls';
import type { CartStore, OrderOperations } from '#/cart/cartContextValue';
import { settle, showRefusal } from '#/cart/cartError';
import type { CartItemData } from '#/cart/order/cartData';
import { addEvent } from '#/core/analytics/addEvent';
import { LL_REMOVE_FROM_CART } from '#/core/analytics/events';
import { validateRemoveItems, validateUpdateQuantity } from '#/core/validation/validators';
import { showError } from '#/navigation/showError';
import { loadCart } from './loading';

const MAX_QUANTITY = 999_999;

export const itemOperations = (
  store: CartStore,
): Pick<OrderOperations, 'modifyCart' | 'hardRemoveItemAction' | 'safeRemoveItemAction'> => {
  /** An item that is being taken out counts as gone. */
  const findItem = (id: string) =>
    store.getState().cartData.items.find((item) => item.id === id && !item.isSafeDeleted);

  const mark = (ids: (string | undefined)[], isSafeDeleted: boolean) =>
    store.setState(({ cartData }) => {
      const items = cartData.items.map((item) => (ids.includes(item.id) ? { ...item, isSafeDeleted } : item));
      return { cartData: { ...cartData, items } };
    });

  async function hardRemoveItemAction(id: string, childId?: string) {
    const item = findItem(id);
    if (!item) return false;
    const ids = childId ? [id, childId] : [id];
    mark(ids, true);
    const reply = await settle(removeItems(ids));
    const judged = validateRemoveItems(reply);
    if (!judged.success) showRefusal(reply, judged);
    // After a refusal too: nobody knows what the order holds when the answer was lost.
    await loadCart(store, { isQuiet: !judged.success });
    mark(ids, false);
    store.getState().setCartWarningMessage('');
    if (judged.success) reportRemoval(item);
    return judged.success;
  }

  return {
    async modifyCart({ id, modifier }) {
      const item = findItem(id);
      if (!item) return;
      const quantity = Math.min(Math.max(item.quantity + modifier, 0), MAX_QUANTITY);
      const reply = await settle(updateQuantity(id, false, quantity));
      const judged = validateUpdateQuantity(reply);
      if (!judged.success) {
        showRefusal(reply, judged);
        await loadCart(store, { isQuiet: true });
        return reply;
      }
      const removedGift = reply.data?.gwp?.GWPItemRemoved;
      if (removedGift) showError('cart', { title: 'Cart has been updated', body: removedGift });
      await loadCart(store);
    },

    hardRemoveItemAction,
    safeRemoveItemAction: ({ id, idChild }) => hardRemoveItemAction(id, idChild),
  };
};

const reportRemoval = ({ parentFormat, displayName, ean, salePrice }: CartItemData) =>
  addEvent(LL_REMOVE_FROM_CART, {
    productFormat: parentFormat,
    productTitle: displayName,
    productID: ean,
    price: salePrice,
  });
