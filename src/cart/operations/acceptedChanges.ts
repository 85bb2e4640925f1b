import type { ShippingChoice } from '#/cart/calls/deliveryCalls';
import type { CartStore } from '#/cart/cartContextValue';
import type { CartDiscounts, CartItemData, SelectedCartCard } from '#/cart/order/cartData';

// What the gateway has accepted stands in the record at once: the order may not be had anew.

export function changeItems({ setState }: CartStore, change: (items: CartItemData[]) => CartItemData[]) {
  setState(({ cartData }) => {
    const items = change(cartData.items);
    const itemCount = cartData.itemCount + countPieces(items) - countPieces(cartData.items);
    return { cartData: { ...cartData, items, itemCount } };
  });
}

const countPieces = (items: CartItemData[]) => items.reduce((sum, { quantity }) => sum + quantity, 0);

/** Something has come into the cart. Until that is loaded, nobody knows more than that it isn't empty. */
export function noteAddition({ getState }: CartStore) {
  const { cartData, updateCartCount } = getState();
  updateCartCount(Math.max(cartData.itemCount, 1));
}

/** A card has come to pay for the order. */
export function payWith({ getState, setState }: CartStore, card: Omit<SelectedCartCard, 'creditCardNumber'>) {
  const { cartData } = getState();
  const { displayNumber, creditCardType, nameOnCard, billingAddress } = card;
  // The order has been loaded since, and spells it in its own way.
  if (cartData.selectedCard?.displayNumber === displayNumber) return;
  const selectedCard = { creditCardNumber: displayNumber, displayNumber, creditCardType, nameOnCard, billingAddress };
  setState({ cartData: { ...cartData, selectedCard } });
}

/** A parcel has got another speed. */
export const sendAt = ({ setState }: CartStore, { shippingGroupId, shippingMethodId }: ShippingChoice) =>
  setState(({ cartData }) => {
    const shippingGroups = cartData.shippingGroups.map((group) =>
      group.id === shippingGroupId ? { ...group, selectedShippingMethod: shippingMethodId } : group,
    );
    return { cartData: { ...cartData, shippingGroups } };
  });

/** Something counts for the order, or doesn't any more. */
export const changeDiscounts = ({ setState }: CartStore, discounts: Partial<CartDiscounts>) =>
  setState(({ cartData }) => ({ cartData: { ...cartData, discounts: { ...cartData.discounts, ...discounts } } }));

/** Items leave the cart, each with its protection plan. */
export const takeOut = (store: CartStore, ids: string[]) =>
  changeItems(store, (items) => {
    const plans = items.flatMap(({ id, protectionPlanItem }) =>
      protectionPlanItem && ids.includes(id) ? protectionPlanItem.originalItemId : [],
    );
    return items.filter(({ id }) => !ids.includes(id) && !plans.includes(id));
  });
