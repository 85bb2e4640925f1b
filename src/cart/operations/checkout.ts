import { checkout } from '#/cart/calls/checkoutCalls';
import type { CartStore, OrderOperations } from '#/cart/cartContextValue';
import { change } from '#/core/change';
import { showRefusal } from '#/navigation/showError';
import { areChangesMade } from './changeOrder';
import { letPressPass, loadCart } from './loading';
import { showOrder } from './showOrder';

export const checkoutOperations = (store: CartStore): Pick<OrderOperations, 'getCheckout'> => ({
  async getCheckout() {
    const isAccepted = await beginCheckout(store);
    // The customer stays with the cart, which may have changed on the way.
    if (!isAccepted) await loadCart(store);
    return isAccepted;
  },
});

async function beginCheckout(store: CartStore) {
  const { takeTypedQuantity } = store.getState();
  const areMade = await Promise.all([takeTypedQuantity({ isShownLater: true }), areChangesMade()]);
  const { items, shippingMessage } = store.getState().cartData;
  const wanted = items.filter(({ isSafeDeleted }) => !isSafeDeleted);
  // Why a change has failed is told already.
  if (areMade.includes(false) || wanted.length === 0) return false;

  letPressPass();
  const quantities = Object.fromEntries(wanted.map(({ ean, quantity }) => [ean, quantity]));
  // Whether it was begun makes no difference: it can be begun anew.
  const outcome = await change(() => checkout(quantities), { hasHappened: () => false });
  showRefusal(outcome);
  if (outcome.kind !== 'done') return false;
  await showOrder(store, outcome.data, { shippingMessage, beginsCheckout: true });
  return true;
}
