import type { CartStore } from '#/cart/cartContextValue';
import type { CartItemData } from '#/cart/order/cartData';

// What the gateway has accepted stands in the record at once: the order may not be had anew.

export function changeItems({ setState }: CartStore, change: (items: CartItemData[]) => CartItemData[]) {
  setState(({ cartData }) => {
    const items = change(cartData.items);
    const itemCount = cartData.itemCount + countPieces(items) - countPieces(cartData.items);
    return { cartData: { ...cartData, items, itemCount } };
  });
}

const countPieces = (items: CartItemData[]) => items.reduce((sum, { quantity }) => sum + quantity, 0);

/** Items leave the cart, each with its protection plan. */
export const takeOut = (store: CartStore, ids: string[]) =>
  changeItems(store, (items) => {
    const plans = items.flatMap(({ id, protectionPlanItem }) =>
      protectionPlanItem && ids.includes(id) ? protectionPlanItem.originalItemId : [],
    );
    return items.filter(({ id }) => !ids.includes(id) && !plans.includes(id));
  });
