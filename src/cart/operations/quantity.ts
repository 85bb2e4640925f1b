/*
 * Changes how many pieces of an item are ordered, by a step or by a typed number. A typed number
 * waits in the store as `typedQuantity` until `takeTypedQuantity` orders it. A step has that
 * number ordered first and then counts from the quantity the cart holds after it. Both ways end in
 * `order`, which sends the new quantity and, once it is accepted, changes the items in the store.
 */
import { updateQuantity } from '#/cart/calls/cartCalls';
import type { CartStore, OrderOperations } from '#/cart/cartContextValue';
import type { CartItemData } from '#/cart/order/cartData';
import { showError, showRefusal } from '#/navigation/showError';
import { changeItems, takeOut } from './acceptedChanges';
import { makeChange } from './changeOrder';
import { loadCart } from './loading';

const MAX_QUANTITY = 999_999;

type Names = 'modifyCart' | 'typeQuantity' | 'takeTypedQuantity';

export const quantityOperations = (store: CartStore): Pick<OrderOperations, Names> => {
  const { getState, setState } = store;

  /** An item that is being taken out counts as gone. */
  const findItem = (id: string) => getState().cartData.items.find((item) => item.id === id && !item.isSafeDeleted);

  async function order(id: string, quantity: number, isShownLater = false) {
    const outcome = await makeChange(store, {
      isShownLater,
      endsWhenMade: true,
      send: () => updateQuantity(id, false, quantity),
      // An item that isn't in the order counts as 0, so ordering 0 is made as soon as its line has
      // gone.
      isMade: ({ cartData }) => (cartData.items.find((item) => item.id === id)?.quantity ?? 0) === quantity,
      onOutcome(outcome) {
        if (outcome.kind !== 'done') return showRefusal(outcome);
        if (quantity === 0) takeOut(store, [id]);
        else changeItems(store, (items) => items.map((item) => (item.id === id ? inQuantity(item, quantity) : item)));
        const removedGift = outcome.data?.gwp?.GWPItemRemoved;
        if (removedGift) showError('cart', { title: 'Cart has been updated', body: removedGift });
      },
    });
    getState().setCartWarningMessage('');
    return outcome;
  }

  async function orderTyped(isShownLater: boolean) {
    const { typedQuantity } = getState();
    if (!typedQuantity) return true;
    const { id, text } = typedQuantity;
    // This very object is the mark to compare with afterwards: `typeQuantity` puts a new one in
    // its place, so a number typed during the call isn't wiped out, even if it is the same.
    const typed = { id, text, isOrdered: true };
    setState({ typedQuantity: typed });
    const item = findItem(id);
    // An emptied field orders nothing. `Number('')` is 0 and would take the item out.
    const isNew = item && text !== '' && Number(text) !== item.quantity;
    const outcome = isNew && (await order(id, Number(text), isShownLater));
    // Another number may stand there by now.
    if (getState().typedQuantity === typed) setState({ typedQuantity: undefined });
    return !outcome || outcome.kind === 'done';
  }

  let ordering: Promise<boolean> | null = null;

  return {
    async modifyCart({ id, modifier }) {
      const { typedQuantity, takeTypedQuantity } = getState();
      await takeTypedQuantity({ isShownLater: true });
      const item = findItem(id);
      if (!item) {
        // It has gone with the number that was typed.
        if (typedQuantity) await loadCart(store);
        return;
      }
      // With 2 pieces, a modifier of -3 gives 0 instead of -1, and 0 takes the item out.
      const outcome = await order(id, Math.min(Math.max(item.quantity + modifier, 0), MAX_QUANTITY));
      return outcome.kind === 'done' ? undefined : outcome;
    },

    typeQuantity: (id, text) => setState({ typedQuantity: { id, text } }),

    /** One number after the other; whoever asks meanwhile hears of all. */
    takeTypedQuantity({ isShownLater = false } = {}) {
      const former = ordering ?? Promise.resolve(true);
      // An earlier number that was refused makes the answer false for later callers too, but
      // theirs is still ordered.
      const latest = former.then(async (isFormerDone) => (await orderTyped(isShownLater)) && isFormerDone);
      ordering = latest;
      return latest.finally(() => {
        // A later call may have joined the chain, which then has to stay for the next one to wait
        // for.
        if (ordering === latest) ordering = null;
      });
    },
  };
};

/** One piece costs as much as before, until the order tells. */
const inQuantity = (item: CartItemData, quantity: number): CartItemData => ({
  ...item,
  quantity,
  totalAmount: (item.totalAmount / Math.max(item.quantity, 1)) * quantity,
});
