import type { CartItemData } from '#/cart/order/cartData';

const NOT_IN_STORES = ['Used Textbooks', 'Print Newsstand'];

/** A seller's used copy, a used textbook and a magazine can only be sent home. */
export const hasItemThatCantBePickedUp = ({ bookDetails }: Pick<CartItemData, 'bookDetails'>) =>
  Boolean(bookDetails?.outsourceEanDetails?.outsourceUsed) ||
  Boolean(bookDetails?.parentCategories?.some(({ displayName }) => NOT_IN_STORES.includes(displayName)));
