import type { GiftOptionSelection } from '#/cart/cartContextValue';
import type { CartItemData } from '#/cart/order/cartData';

/** What the customer wants for one item. */
export type GiftWishes = {
  hasReceipt: boolean;
  hasMessage: boolean;
  message: string;
  hasWrap: boolean;
};

export type GiftPart = 'receipt' | 'message' | 'wrap';

/** What the order holds. */
export const wishesOf = ({ giftItem, giftMessage, hasGiftWrap }: CartItemData): GiftWishes => ({
  hasReceipt: giftItem,
  hasMessage: giftMessage !== '',
  message: giftMessage,
  hasWrap: hasGiftWrap,
});

/** A message is printed on the receipt, and wrapped items come with one: without it, neither is possible. */
export const lacksReceipt = ({ hasReceipt, hasMessage, hasWrap }: GiftWishes) => !hasReceipt && (hasMessage || hasWrap);

/** The wishes after a press on one of the boxes. Message and wrap bring the receipt along. */
export function toggled(wishes: GiftWishes, part: GiftPart): GiftWishes {
  if (part === 'receipt') return { ...wishes, hasReceipt: !wishes.hasReceipt };
  if (part === 'message' && wishes.hasMessage) return { ...wishes, hasMessage: false, message: '' };
  if (part === 'wrap' && wishes.hasWrap) return { ...wishes, hasWrap: false };
  return { ...wishes, hasReceipt: true, [part === 'message' ? 'hasMessage' : 'hasWrap']: true };
}

/** What has to be told to the gateway: wishes unlike those that the order holds. */
export function changedWishes(items: readonly CartItemData[], wishes: Record<string, GiftWishes>): GiftOptionSelection {
  const changed = items.flatMap((item) => {
    const wished = wishes[item.id];
    if (!wished) return [];
    const { hasReceipt: isGift, hasWrap } = wished;
    // There is nothing else to print it on.
    const message = isGift || hasWrap ? wished.message.trim() : '';
    const isSame = isGift === item.giftItem && hasWrap === item.hasGiftWrap && message === item.giftMessage;
    return isSame ? [] : [[item.id, { isGift, hasWrap, message }] as const];
  });
  return Object.fromEntries(changed);
}
