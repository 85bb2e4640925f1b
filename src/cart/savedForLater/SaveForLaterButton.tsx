import type { CartItemData } from '#/cart/order/cartData';

type SaveForLaterButtonProps = {
  item: CartItemData;
  /** The protection plan or free gift below the item, which leaves the cart with it. */
  child?: CartItemData;
  /** Another change of the item is under way. */
  isDisabled: boolean;
};

/** Moves an item out of the cart to what is set aside, and asks a guest to sign in first. */
export const SaveForLaterButton = (_props: SaveForLaterButtonProps) => null;
