import { useState } from 'react';
import { useCartContext } from '#/cart/CartContext';
import { isWrappedOrGift, NO_GIFT } from '#/cart/gifts/giftWishes';
import { useApi } from '#/core/holders/api';

/**
 * Whether the customer says that the order holds a gift. Until they say anything, the order tells. Taking it back takes
 * wrap, receipts and messages off the items.
 */
export function useGiftChoice() {
  const isGiftOrder = useCartContext(({ cartData }) => cartData.items.some(({ giftItem }) => giftItem));
  const [choice, setChoice] = useState<boolean | null>(null);
  const isChosen = choice ?? isGiftOrder;

  async function toggle() {
    setChoice(!isChosen);
    const gifts = useCartContext.getState().cartData.items.filter(isWrappedOrGift);
    if (!isChosen || gifts.length === 0) return;
    const isTaken = await useCartContext
      .getState()
      .sendCartAsGiftAction(Object.fromEntries(gifts.map(({ id }) => [id, NO_GIFT])));
    if (!isTaken) setChoice(null);
    // The gift options speak of their own attempts only.
    useApi.getState().reset('cartGift');
  }

  return { isChosen, toggle };
}
