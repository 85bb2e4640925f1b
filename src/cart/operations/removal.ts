/*
 * Takes an item out of the cart, together with a second line if one is named. The items are marked
 * in the store before the gateway is asked, and the marks are lifted once the outcome is known.
 * Only a removal that is done takes them out of the store and is reported to analytics.
 */
import { removeItems } from '#/cart/calls/cartCalls';
import type { CartStore, OrderOperations } from '#/cart/cartContextValue';
import type { CartItemData } from '#/cart/order/cartData';
import { addEvent } from '#/core/analytics/addEvent';
import { LL_REMOVE_FROM_CART } from '#/core/analytics/events';
import { type ErrorTexts, showRefusal } from '#/navigation/showError';
import { takeOut } from './acceptedChanges';
import { changeOrder } from './changeOrder';

type Names = 'hardRemoveItemAction' | 'safeRemoveItemAction';

export const removalOperations = (store: CartStore): Pick<OrderOperations, Names> => {
  const { getState, setState } = store;

  const mark = (ids: string[], isSafeDeleted: boolean) =>
    setState(({ cartData }) => {
      const items = cartData.items.map((item) => (ids.includes(item.id) ? { ...item, isSafeDeleted } : item));
      return { cartData: { ...cartData, items } };
    });

  async function hardRemoveItemAction(id: string, childId?: string, failure?: ErrorTexts) {
    // An item that is already marked isn't found, so a second press meanwhile sends nothing and
    // gets false.
    const item = getState().cartData.items.find((each) => each.id === id && !each.isSafeDeleted);
    if (!item) return false;
    const ids = childId ? [id, childId] : [id];
    mark(ids, true);
    // A number still waiting for this item would otherwise be left over for a line that is
    // leaving.
    if (getState().typedQuantity?.id === id) setState({ typedQuantity: undefined });
    const { kind } = await changeOrder(store, {
      endsWhenMade: true,
      send: () => removeItems(ids),
      // With two ids, both lines must have gone.
      isMade: ({ cartData }) => !cartData.items.some((each) => ids.includes(each.id)),
      onOutcome(outcome) {
        if (outcome.kind === 'done') takeOut(store, ids);
        else showRefusal(outcome, failure);
      },
    });
    // After a refusal the items count as ordinary ones again. Ids that are no longer in the cart
    // match nothing here.
    mark(ids, false);
    getState().setCartWarningMessage('');
    if (kind === 'done') reportRemoval(item);
    return kind === 'done';
  }

  return {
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
