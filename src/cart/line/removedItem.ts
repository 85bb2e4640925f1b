import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { putIntoCart } from '#/cart/adding/addPiece';
import { useCartContext } from '#/cart/CartContext';
import type { CartItemData } from '#/cart/order/cartData';
import { giverOf, isProtectionPlan } from './companions';
import { isGiftCardLine } from './price';

type RemovedItem = { item: CartItemData; position: number };

/**
 * The cart's items, and among them the one that the customer has just taken out: they can have it back until they take out
 * another or leave the cart.
 */
export function useItemsWithRemoved() {
  const items = useCartContext(({ cartData }) => cartData.items);
  const [removed, setRemoved] = useState<RemovedItem | null>(null);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) setRemoved(null);
  }, [isFocused]);

  /** Makes ready for the moment in which an item leaves the order, or learns that it stays after all. */
  function offerUndo(item: CartItemData, isLeaving: boolean) {
    if (!isLeaving) return setRemoved((latest) => (latest?.item.id === item.id ? null : latest));
    const { items } = useCartContext.getState().cartData;
    const position = items.findIndex(({ id }) => id === item.id);
    setRemoved(canComeBack(item, items) ? { item: { ...item, isSafeDeleted: true }, position } : null);
  }

  return {
    items: withRemoved(items, removed),
    removedItem: removed?.item,
    offerUndo,
    /** Gives whether the item is back. */
    async undo() {
      if (!removed) return false;
      const { ean, quantity, parentFormat: format } = removed.item;
      const { isAdded } = await putIntoCart({ ean, format, quantity });
      if (isAdded) setRemoved((latest) => (latest === removed ? null : latest));
      return isAdded;
    },
  };
}

function withRemoved(items: CartItemData[], removed: RemovedItem | null) {
  if (!removed || items.some(({ id }) => id === removed.item.id)) return items;
  return [...items.slice(0, removed.position), removed.item, ...items.slice(removed.position)];
}

/** Whether an item would be the same again: what was arranged for it is gone, and some things are never sold by themselves. */
export const canComeBack = (item: CartItemData, items: readonly CartItemData[]) =>
  item.shipItem &&
  !isGiftCardLine(item) &&
  !isProtectionPlan(item) &&
  !giverOf(item, items) &&
  !item.bookDetails?.outsourceEanDetails &&
  !item.protectionPlanItem &&
  !item.giftItem &&
  !item.hasGiftWrap;
