import { checkout } from '#/cart/calls/checkoutCalls';
import type { CartStore, OrderOperations } from '#/cart/cartContextValue';
import { change, NOT_ARRIVED } from '#/core/change';
import { showRefusal } from '#/navigation/showError';
import { pauseInFront } from '#/platform/appState';
import { areChangesMade } from './changeOrder';
import { letPressPass, loadCart } from './loading';
import { showOrder } from './showOrder';

/** What took the reply gets so much time to pass. */
const PAUSE_MS = 1000;

export const checkoutOperations = (store: CartStore): Pick<OrderOperations, 'getCheckout'> => ({
  async getCheckout() {
    const isAccepted = await beginCheckout(store);
    // The customer stays with the cart, which may have changed on the way.
    if (!isAccepted) await loadCart(store);
    return isAccepted;
  },
});

async function beginCheckout(store: CartStore, isSecondTry = false): Promise<boolean> {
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
  if (outcome.kind === 'refused' && outcome.code === NOT_ARRIVED && !isSecondTry) {
    await pauseInFront(PAUSE_MS);
    // With what the customer wants by then.
    return beginCheckout(store, true);
  }
  showRefusal(outcome);
  if (outcome.kind !== 'done') return false;
  await showOrder(store, outcome.data, { shippingMessage, beginsCheckout: true });
  return true;
}
