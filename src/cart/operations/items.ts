/*
 * Changes quantities and takes items out of the cart. A typed number waits in typedQuantity until
 * takeTypedQuantity sends it, and modifyCart asks for that first, so that its step counts from the
 * typed number. What the gateway accepts is written into cartData by the outcome handlers, through
 * note. Lines on their way out are marked isSafeDeleted while the call runs, and a second press on
 * them finds nothing to act on.
 */
import { removeItems, updateQuantity } from '#/cart/calls/cartCalls';
import type { CartStore, OrderOperations } from '#/cart/cartContextValue';
import type { CartItemData } from '#/cart/order/cartData';
import { addEvent } from '#/core/analytics/addEvent';
import { LL_REMOVE_FROM_CART } from '#/core/analytics/events';
import { showError, showRefusal } from '#/navigation/showError';
import { changeOrder, makeChange } from './changeOrder';
import { outdateArrivedOrders } from './loading';

const MAX_QUANTITY = 999_999;

type Names =
  'modifyCart' | 'typeQuantity' | 'takeTypedQuantity' | 'forgetItems' | 'hardRemoveItemAction' | 'safeRemoveItemAction';

export const itemOperations = (store: CartStore): Pick<OrderOperations, Names> => {
  const { getState, setState } = store;

  /** An item that is being taken out counts as gone. */
  const findItem = (id: string) => getState().cartData.items.find((item) => item.id === id && !item.isSafeDeleted);

  /** Notes in the record what the gateway has accepted: the order may not be had anew. */
  function note(change: (items: CartItemData[]) => CartItemData[]) {
    outdateArrivedOrders();
    setState(({ cartData }) => {
      const items = change(cartData.items);
      // Only the difference is added: with 3 and 1 pieces and a count of 4, raising the first line
      // to 5 gives 4 + 6 - 4 = 6. A count that differs from the sum of the lines keeps that
      // difference.
      const itemCount = cartData.itemCount + countPieces(items) - countPieces(cartData.items);
      return { cartData: { ...cartData, items, itemCount } };
    });
  }
  const forgetItems = (ids: string[]) => note((items) => items.filter(({ id }) => !ids.includes(id)));

  /** A protection plan leaves with its product. */
  const withPlans = (ids: string[]) => [
    ...ids,
    ...getState().cartData.items.flatMap(({ id, protectionPlanItem }) =>
      protectionPlanItem && ids.includes(id) ? protectionPlanItem.originalItemId : [],
    ),
  ];

  // Uses makeChange because changeOrder lets a typed number go first: called from orderTyped, it
  // would wait for the very chain it is part of.
  const setQuantity = (id: string, quantity: number) =>
    makeChange(store, {
      send: () => updateQuantity(id, false, quantity),
      // A line that is gone counts as quantity 0, so that setting 0 is recognised as done.
      isMade: ({ cartData }) => (cartData.items.find((item) => item.id === id)?.quantity ?? 0) === quantity,
      onOutcome(outcome) {
        if (outcome.kind !== 'done') return showRefusal(outcome);
        // The plans are looked up before the lines are dropped, while the product can still be
        // found in the cart.
        if (quantity === 0) forgetItems(withPlans([id]));
        else note((items) => items.map((item) => (item.id === id ? { ...item, quantity } : item)));
        const removedGift = outcome.data?.gwp?.GWPItemRemoved;
        if (removedGift) showError('cart', { title: 'Cart has been updated', body: removedGift });
      },
    });

  async function orderTyped() {
    const { typedQuantity } = getState();
    if (!typedQuantity) return true;
    const { id, text } = typedQuantity;
    // Kept as an object of its own, to be compared by identity after the call: whoever types
    // meanwhile puts another object there, and that one must stay.
    const typed = { id, text, isOrdered: true };
    setState({ typedQuantity: typed });
    const item = findItem(id);
    // An empty text, the quantity that is there already and a line that is gone send nothing, and
    // count as success.
    const isNew = item && text !== '' && Number(text) !== item.quantity;
    const outcome = isNew && (await setQuantity(id, Number(text)));
    // Another number may stand there by now.
    if (getState().typedQuantity === typed) setState({ typedQuantity: undefined });
    return !outcome || outcome.kind === 'done';
  }

  /** Numbers are ordered in turn, and whoever asks meanwhile hears of all. */
  let ordering: Promise<boolean> | null = null;

  const mark = (ids: string[], isSafeDeleted: boolean) =>
    setState(({ cartData }) => {
      const items = cartData.items.map((item) => (ids.includes(item.id) ? { ...item, isSafeDeleted } : item));
      return { cartData: { ...cartData, items } };
    });

  async function hardRemoveItemAction(id: string, childId?: string) {
    const item = findItem(id);
    if (!item) return false;
    const ids = childId ? [id, childId] : [id];
    // Marked before the call, so that the lines can't be changed or bought while it runs.
    mark(ids, true);
    if (getState().typedQuantity?.id === id) setState({ typedQuantity: undefined });
    const { kind } = await changeOrder(store, {
      send: () => removeItems(ids),
      isMade: ({ cartData }) => !cartData.items.some((each) => ids.includes(each.id)),
      onOutcome(outcome) {
        if (outcome.kind === 'done') forgetItems(withPlans(ids));
        else showRefusal(outcome);
      },
    });
    // After a failure this brings the lines back. After a success they have left the cart, and
    // nothing matches.
    mark(ids, false);
    getState().setCartWarningMessage('');
    if (kind === 'done') reportRemoval(item);
    return kind === 'done';
  }

  return {
    async modifyCart({ id, modifier }) {
      await getState().takeTypedQuantity();
      const item = findItem(id);
      if (!item) return;
      // With 3 in the cart, a modifier of -5 sends 0, and one of 2,000,000 sends 999,999.
      const outcome = await setQuantity(id, Math.min(Math.max(item.quantity + modifier, 0), MAX_QUANTITY));
      return outcome.kind === 'done' ? undefined : outcome;
    },

    typeQuantity: (id, text) => setState({ typedQuantity: { id, text } }),
    takeTypedQuantity() {
      const former = ordering ?? Promise.resolve(true);
      // The typed number is sent even if a former one has failed, but the answer is true only if
      // both went well.
      const latest = former.then(async (isFormerDone) => (await orderTyped()) && isFormerDone);
      ordering = latest;
      return latest.finally(() => {
        // Only the last in the chain clears it. If an earlier one did, the next caller would no
        // longer wait for those still running.
        if (ordering === latest) ordering = null;
      });
    },

    forgetItems,
    hardRemoveItemAction,
    safeRemoveItemAction: ({ id, idChild }) => hardRemoveItemAction(id, idChild),
  };
};

const countPieces = (items: CartItemData[]) => items.reduce((sum, { quantity }) => sum + quantity, 0);

const reportRemoval = ({ parentFormat, displayName, ean, salePrice }: CartItemData) =>
  addEvent(LL_REMOVE_FROM_CART, {
    productFormat: parentFormat,
    productTitle: displayName,
    productID: ean,
    price: salePrice,
  });
