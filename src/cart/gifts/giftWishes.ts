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

/** The message is ticked, but nothing would be printed. */
export const lacksWords = ({ hasReceipt, hasMessage, message }: GiftWishes) =>
  hasReceipt && hasMessage && message.trim() === '';

/** The wishes after a press on one of the boxes. Message and wrap bring the receipt along. */
export function toggled(wishes: GiftWishes, part: GiftPart): GiftWishes {
  if (part === 'receipt') return { ...wishes, hasReceipt: !wishes.hasReceipt };
  if (part === 'message' && wishes.hasMessage) return { ...wishes, hasMessage: false, message: '' };
  if (part === 'wrap' && wishes.hasWrap) return { ...wishes, hasWrap: false };
  return { ...wishes, hasReceipt: true, [part === 'message' ? 'hasMessage' : 'hasWrap']: true };
}

/** What is told to the gateway: every gift, and what the order still takes for one. */
export function giftSelectionOf(
  items: readonly CartItemData[],
  wishes: Record<string, GiftWishes>,
): GiftOptionSelection {
  const selected = items.flatMap((item) => {
    const { hasReceipt: isGift, hasWrap, message } = wishes[item.id] ?? wishesOf(item);
    if (isGift || hasWrap) return [[item.id, { isGift, hasWrap, message: message.trim() }] as const];
    return isWrappedOrGift(item) ? [[item.id, NO_GIFT] as const] : [];
  });
  return Object.fromEntries(selected);
}

export const NO_GIFT = { isGift: false, hasWrap: false, message: '' };

/** The order holds something that makes the item a gift. */
export const isWrappedOrGift = ({ giftItem, hasGiftWrap, giftMessage }: CartItemData) =>
  giftItem || hasGiftWrap || giftMessage !== '';
